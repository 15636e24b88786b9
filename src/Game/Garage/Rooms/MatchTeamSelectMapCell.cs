/*
 * Builds one tile of the map grid: a button that hands its number to MatchTeamSelectMapView, with
 * the map's picture or, for 0, a question mark.
 */
using Game.Battle.Arenas;
using Game.Data.Scenes;

namespace Game.Garage.Rooms;

/// <summary>A map to choose.</summary>
public sealed class MatchTeamSelectMapCell : VComponent
{
    public static readonly Vector2 Size = new(194, 156);

    /// <summary>Its number; 0 for any.</summary>
    public required int index { get; init; }

    public required Button bg { get; init; }

    public static string NameOf(int map) => ArenaNames.KeyOf(SceneOf(map));

    public static UiObject Build(int map) => new($"{map}", size: Size)
    {
        new Button { Radius = 18, Clicked = () => MatchTeamSelectMapView.instance?.OnMapSelected(map) }.As(out var key),
        map > 0 ? ArenaFace.Build(SceneOf(map), Size) : Any(),
        new MatchTeamSelectMapCell { index = map, bg = key },
    };

    public void Mark(bool isChosen) => bg.Tone = isChosen ? Tone.Blue : Tone.Slate;

    /// <summary>
    /// Number 3 gives Game_OL_3. 0 gives Game_OL_0, which here serves only to look up a name, as
    /// Build draws no arena face for it.
    /// </summary>
    static string SceneOf(int map) => $"Game_OL_{map}";

    static UiObject[] Any() =>
    [
        new("any", Anchor.Top, at: new(0, -14), size: new(100)) { new Icon("question") },
        new("name", Anchor.Bottom, at: new(0, 10), size: new(Size.X - 20, 28)) { new Label { Key = NameOf(0), Style = TextStyles.Caption, Shrinks = true } },
    ];
}

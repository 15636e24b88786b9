using Game.Data.Scenes;
using Game.Showcase;

namespace Game.Garage.Rooms;

/// <summary>A map to choose.</summary>
public sealed class MatchTeamSelectMapCell : VComponent
{
    public static readonly Vector2 Size = new(194, 156);

    /// <summary>Its number; 0 for any.</summary>
    public required int index { get; init; }

    public required Button bg { get; init; }

    public static string NameOf(int map) => ArenaNames.KeyOf($"Game_OL_{map}");

    public static UiObject Build(int map) => new($"{map}", size: Size)
    {
        new Button { Radius = 18, Clicked = () => MatchTeamSelectMapView.instance?.OnMapSelected(map) }.As(out var key),
        map > 0 ? Photo.Build($"Game_OL_{map}", new(0, -8), new(Size.X - 16, 110), out _) : new("any", Anchor.Top, at: new(0, -14), size: new(100)) { new Icon("question") },
        new("name", Anchor.Bottom, at: new(0, 10), size: new(Size.X - 20, 28)) { new Label { Key = NameOf(map), Style = TextStyles.Caption, Shrinks = true } },
        new MatchTeamSelectMapCell { index = map, bg = key },
    };

    public void Mark(bool isChosen) => bg.Tone = isChosen ? Tone.Blue : Tone.Slate;
}

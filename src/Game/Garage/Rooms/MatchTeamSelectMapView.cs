using Game.Battle;
using Game.Data.Scenes;
using Game.Presentation.Views;

namespace Game.Garage.Rooms;

/// <summary>All maps, for the host of a room to choose from.</summary>
public sealed class MatchTeamSelectMapView : BaseView
{
    const int Columns = 6;
    const float Gap = 12;

    /// <summary>That of the scene, be it open or not.</summary>
    public static MatchTeamSelectMapView? instance => Scene.Active.FindBelow<MatchTeamSelectMapView>(inactive: true);

    public required MatchTeamSelectMapCell[] cells { get; init; }

    public static UiObject Build()
    {
        int[] maps = [0, .. ArenaNames.ForSix];
        var cells = maps.Select(MatchTeamSelectMapCell.Build).ToArray();
        var view = new MatchTeamSelectMapView { StartsHidden = true, cells = [.. cells.Select(static cell => cell.Get<MatchTeamSelectMapCell>())] };
        var frame = HomeScreens.Frame("maps", view,
            new UiObject("grid", size: new(Columns * (MatchTeamSelectMapCell.Size.X + Gap) - Gap, 0))
            {
                new VScale { from = new(0.85f), duration = 0.25f, animationCurve = Ease.Spring },
                new Grid { Cell = MatchTeamSelectMapCell.Size, Gap = new(Gap), Columns = Columns, Hugs = true },
                cells,
            });
        frame.Add(new Box(Looks.Sheet));
        frame.Add(new Modal { Dismissed = view.OnBGClick });
        return frame;
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        InitMap();
    }

    /// <summary>Lets each map show whether it is the one. None is if one plays on a map of the players.</summary>
    public void InitMap()
    {
        foreach (var cell in cells)
            cell.Mark(NetMatchTeamModule.roomSetting is { cmapCode: "", pvpMapIndex: var map } && cell.index == map);
    }

    public void OnMapSelected(int map)
    {
        MatchTeamView.instance?.OnMapSelected(map);
        PresentView(false);
    }

    public void OnBGClick() => PresentView(false);
}

using Game.Combat;
using Game.Combat.Paints;

namespace Game.Devices;

/// <summary>Paints what belongs to a team as the player sees it: blue if it is his, red if not, white if it is nobody's.</summary>
public sealed class SideColor : Component
{
    Color? shown;

    public int Team { get; set; }

    /// <summary>What a team's things look like to the player. Until he has a team, he is for the first.</summary>
    public static Color Of(int team) => team <= 0 ? Color.White : team == Math.Max(1, BaseCampObject.localTeamID) ? TeamColors.Own : TeamColors.Enemy;

    protected override void OnUpdate()
    {
        var color = Of(Team);
        if (color == shown)
            return;
        shown = color;
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            view.TeamColor = color;
    }
}

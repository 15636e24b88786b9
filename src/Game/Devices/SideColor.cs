using Game.Combat;
using Game.Combat.Paints;

namespace Game.Devices;

/// <summary>Paints what belongs to a team as the player sees it: blue if it is his, red if not, white if it is nobody's.</summary>
public sealed class SideColor : Component
{
    Color? shown;

    public int Team { get; set; }

    protected override void OnUpdate()
    {
        var own = BaseCampObject.localTeamID > 0 ? BaseCampObject.localTeamID : 1;
        var color = Team <= 0 ? Color.White : Team == own ? TeamColors.Own : TeamColors.Enemy;
        if (color == shown)
            return;
        shown = color;
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            view.TeamColor = color;
    }
}

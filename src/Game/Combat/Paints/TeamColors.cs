namespace Game.Combat.Paints;

/// <summary>
/// Paints a tank as the player at this device sees it: blue fights on his side, red against him. His own shows even behind walls. It lies beside the body.
/// </summary>
public sealed class TeamColors : VComponent
{
    public static readonly Color Own = Color.Hex(0x2E7FE0), Enemy = Color.Hex(0xE5482F);

    BaseCampObject camp = null!;
    bool? isEnemy, isOwn;
    bool hasNewParts;

    /// <summary>The tank has got parts that wear other colours.</summary>
    public void Renew() => hasNewParts = true;

    protected override void OnCreate() => camp = Object.Get<BaseCampObject>();

    /// <summary>Sides may change, and the player's tank may come later than the others.</summary>
    protected override void OnUpdate()
    {
        var player = BaseCampObject.localCampObject;
        var now = player != null ? !player.IsAlly(camp) : BaseCampObject.localTeamID is > 0 and var own ? camp.IsHostile(own) : isEnemy ?? camp.teamID == 2;
        var mine = player == camp && camp is not BaseLifeObject { hp: <= 0 }; // a wreck sinks, and would shine through the ground
        if (now == isEnemy && mine == isOwn && !hasNewParts)
            return;
        (isEnemy, isOwn, hasNewParts) = (now, mine, false);
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            (view.TeamColor, view.HiddenColor) = (now ? Enemy : Own, mine ? Own : null);
    }
}

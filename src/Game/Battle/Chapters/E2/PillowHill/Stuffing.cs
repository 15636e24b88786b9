using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.RunningGear;

namespace Game.Battle.Chapters.E2;

/// <summary>Cushions lose their down where shells burst on them, and where tanks come down hard.</summary>
sealed class Stuffing : Component
{
    /// <summary>How far above a cushion a shell may burst, in metres.</summary>
    const float Near = 1;

    public required BattleMap Ground { get; init; }

    protected override void OnEnable()
    {
        CommandAbleExplosionObject.onCommandableObjectExplod += OnShell;
        TankLanding.Landed += OnLanded;
    }

    protected override void OnDisable()
    {
        CommandAbleExplosionObject.onCommandableObjectExplod -= OnShell;
        TankLanding.Landed -= OnLanded;
    }

    void OnShell(CommandAbleExplosionObject shell) => Burst(shell.Object.Position);
    void OnLanded(BaseTankBody tank) => Burst(tank.Object.Position);

    void Burst(Vector3 place)
    {
        var on = Object.PointToLocal(place);
        if (Ground[on] is { Earth: > 0 } cushion && on.Y < cushion.Earth + Near)
            Template.Make("Effects/Down", at: place);
    }
}

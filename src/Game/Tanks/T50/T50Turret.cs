using Game.Combat.Turrets;

namespace Game.Tanks.T50;

/// <summary>A magnet. It has no gun: it fires with what it has stolen. Until then its driver fires its sides with it.</summary>
public sealed class T50Turret : BaseInstallableTurret
{
    /// <summary>How far off the side that is next may point when a computer fires it, in degrees.</summary>
    const float GoodEnoughForSide = 30;

    /// <summary>How many turrets it can steal.</summary>
    public int Room { get; set; } = 2;

    public override int MaxTurretCount => Room;

    /// <summary>As long as it has stolen nothing, its sides are all that it has.</summary>
    public override bool AimsWithHull => turrets.Count == 0;

    public override bool TurnsToFire => AimsWithHull;

    public override bool KeepsAiming => AimsWithHull && Sides is { IsFiring: true };

    /// <summary>Where its driver points. Null if he has not yet.</summary>
    public Vector3? Mark { get; private set; }

    Broadsides? Sides => (TankBody as T50Tank)?.Sides;

    public override float LoadedFor(Vector3 targetPos) => AimsWithHull && Sides is { } sides ? sides.Cooldown.CDPercent : base.LoadedFor(targetPos);

    public override bool CanPullTrigger => AimsWithHull ? Sides?.Cooldown is { FinishedCD: true, Enable: true } : base.CanPullTrigger;

    public override void LookAt(Vector3 place)
    {
        base.LookAt(place);
        Mark = place;
    }

    public override void PullTrigger(Vector3 targetPos)
    {
        Mark = targetPos;
        if (AimsWithHull)
            Sides?.Use(default);
        else
            base.PullTrigger(targetPos);
    }

    public override Vector3 HullFor(Vector3 way) => Vector3.Transform(way, Space.Turn(0, Sides?.LooksLeft == true ? 90 : -90));

    public override bool IsAimedAt(Vector3 place) => AimsWithHull && TankBody is { } tank
        ? Space.Angle(tank.Object.Forward with { Y = 0 }, HullFor(place - tank.Object.Position) with { Y = 0 }) < GoodEnoughForSide : base.IsAimedAt(place);
}

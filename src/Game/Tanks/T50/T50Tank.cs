using Game.Combat.Movement;
using Game.Combat.Skills;

namespace Game.Tanks.T50;

/// <summary>The Magnet. Explosions do not move it. As long as it has stolen no turret, whoever drives it fires its sides.</summary>
public sealed class T50Tank : SingleSkillTankBody
{
    /// <summary>How far it turns in a step to point a side at somebody, in degrees: it is about before the first gun fires.</summary>
    const float Turn = 5;

    public override TankType tankType => TankType.T50;
    public override bool CanBeAddRangeExplosionForce => false;

    /// <summary>The level of its sides.</summary>
    public int Skill1PropertyLevel => Sides.Level;

    internal Broadsides Sides => (Broadsides)Skills[0];

    public override bool AIFinishCD() => turret is { CanPullTrigger: true };

    public override void AIRequestFireAt(Vector3 targetPos)
    {
        if (turret is not { AimsWithHull: true } || turret.IsAimedAt(targetPos))
            turret?.PullTrigger(targetPos);
    }

    /// <summary>Nobody could point a side with the mouse. So while one fires, the hull turns it to where its driver points, and drives on only along that.</summary>
    protected override MoveInput Steer(in MoveInput wish)
    {
        if (!controledByPlayer || !CanMove || !Sides.IsFiring || turret is not T50Turret { Mark: { } mark } gun)
            return wish;
        var (ahead, goal) = (Object.Forward with { Y = 0 }, gun.HullFor(mark - Object.Position) with { Y = 0 });
        var turn = Math.Clamp(Space.Angle(ahead, goal, Vector3.UnitY), -Turn, Turn);
        var way = Vector3.Transform(ahead, Space.Turn(0, turn)).XZ_To_Vector2().Normalised();
        return wish with { IsSet = true, Direction = way, Share = wish.Share * Math.Max(0, Vector2.Dot(wish.Direction, way)) };
    }
}

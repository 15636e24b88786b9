using Game.Combat.Movement;
using Game.Combat.Skills;

namespace Game.Tanks.GatherTank;

/// <summary>The Gramophone. Nothing on it turns to an enemy, so its hull does, just before it fires.</summary>
public sealed class GatherTank : SkillTankBody
{
    /// <summary>Seconds for which it keeps looking there. The others hear of it in that time, whatever is lost on the way.</summary>
    const float Aiming = 0.15f;

    Vector3 mark;
    double aimedUntil;

    public override TankType tankType => TankType.GatherTank;

    /// <summary>It fires with its nose, however its player likes to drive.</summary>
    public override bool AllowReverse => !IsAiming && base.AllowReverse;

    bool IsAiming => Time.Now < aimedUntil;

    /// <summary>Turns the hull to a place, if anything can turn it now.</summary>
    public void TurnTo(Vector3 place)
    {
        if (CanMove)
            (mark, aimedUntil) = (place, Time.Now + Aiming);
    }

    /// <summary>Meanwhile it drives on only as far as that leads to the place.</summary>
    protected override MoveInput Steer(in MoveInput wish)
    {
        var way = (mark - Object.Position).XZ_To_Vector2().Normalised();
        return IsAiming && way != default
            ? wish with { IsSet = true, Direction = way, Share = wish.Share * Math.Max(0, Vector2.Dot(wish.Direction, way)) } : wish;
    }
}

using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T70;

/// <summary>
/// The Reaper turns his right side to whom his driver points at, lifts his scythe, and lets a missile go: see <see cref="T70_Missile"/>. He may drive meanwhile,
/// and its way begins where he is then. His gun is out.
/// </summary>
public sealed class ReaperLaunch : MissileLaunch
{
    /// <summary>Seconds in which the turret first looks ahead, and after which the scythe rises.</summary>
    const float Ahead = 0.4f, Bow = 0.2f;

    /// <summary>Seconds in which the scythe rises or sinks, and in which it is on its hook, or off it.</summary>
    const float Lift = 0.85f, hookTime = 1 / 3f;

    /// <summary>Seconds by which the turret has turned before the scythe is up, for which he aims, and for which he looks after his missile.</summary>
    const float Early = 0.1f, Aiming = 0.2f, Rest = 1.5f;

    public required T70Turret Gun { get; init; }

    protected override bool GoesOn => Gun.IsAtWork;

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override Vector3 Start => default;

    /// <summary>The order says where it goes as seen from the turret.</summary>
    protected override Place Aim(Vector2 touch) =>
        new(Gun.GetOffsetedTargetPos(Tank.PlaceAt(touch).at, Gun.Object.Position + Gun.Object.Right * T70Model.Reach) - Gun.Object.Position);

    protected override bool IsPossible => Tank.turret == Gun;

    protected override bool CanLeave(Vector3 target) => (target with { Y = 0 }) != default;

    protected override IEnumerator<Wait> Launch(Vector3 way)
    {
        Gun.Reap(Steps(way));
        yield break;
    }

    IEnumerator<Wait> Steps(Vector3 way)
    {
        using var silent = Gun.fireCD.Hold();
        Gun.Animate_RotateTurretLocalDir(Vector3.UnitZ, Ahead);
        yield return Wait.Seconds(Bow);
        Gun.Scythe.Play(true);
        yield return Wait.Seconds(hookTime);
        Gun.Animate_RotateTurretWorldDir(T70Turret.SideOn(way), Lift - hookTime - Early);
        yield return Wait.Seconds(Lift - hookTime + Aiming - NetFrame.TurretDelay);
        Gun.LaunchReaper(way, missileDamage);
        yield return Wait.Seconds(NetFrame.TurretDelay + Rest);
        Gun.Scythe.Play(false);
        Gun.Animate_RotateTurretLocalDir(Vector3.UnitZ, Lift - hookTime);
        yield return Wait.Seconds(Lift);
    }
}

using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T2;

/// <summary>
/// The Wasp lifts its rump, and the sting flies to where its driver points: see <see cref="T2Missile"/>. Until a new one has grown, its beam is out.
/// </summary>
public sealed class StingLaunch : MissileLaunch
{
    /// <summary>Seconds for which the rump stays up.</summary>
    const float Rest = 1;

    public required T2Turret Gun { get; init; }

    /// <summary>Where the sting begins.</summary>
    public required SceneObject Muzzle { get; init; }

    protected override bool IsPossible => StandsUpright;

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        using var silent = Gun.fireCD.Hold();
        Gun.laser?.CloseLaser();
        try
        {
            Gun.LookAhead(Gun.Rump.Length / 2);
            yield return Wait.Seconds(Gun.Rump.Play(true) - NetFrame.TurretDelay);
            Send(ExplosionObjectType.T2Missile, Muzzle, -Gun.Object.Forward, target, missileDamage);
            yield return Wait.Seconds(NetFrame.TurretDelay + Rest);
            yield return Wait.Seconds(Gun.Rump.Play(false));
        }
        finally
        {
            Gun.LookAbout();
        }
    }
}

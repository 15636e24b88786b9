using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.ArmadaTank;

/// <summary>
/// The Galleon sends the blade of its guillotine up into the sky, to come down where its driver points: see <see cref="GuillotineMissile"/>. Meanwhile it
/// stands still.
/// </summary>
public sealed class GuillotineLaunch : MissileLaunch
{
    /// <summary>Seconds for which it stands still after that.</summary>
    const float Rest = 0.6f;

    /// <summary>How the guillotine winds itself up, and gets a new blade.</summary>
    public required Folding Frame { get; init; }

    /// <summary>Where the blade begins; it leaves upwards.</summary>
    public required SceneObject missileOrigin { get; init; }

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        using (Tank.HoldStill())
        {
            yield return Wait.Seconds(Frame.Play(true) - NetFrame.TurretDelay);
            Send(ExplosionObjectType.GuillotineMissile, missileOrigin, missileOrigin.Up, target, missileDamage);
            yield return Wait.Seconds(NetFrame.TurretDelay + Rest);
        }
        Frame.Play(false);
    }
}

using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T60;

/// <summary>A gumball machine rises between the guns of the Pinwheel, and shoots two sticky missiles to where its driver points. Meanwhile it stands still.</summary>
public sealed class GumLaunch : MissileLaunch
{
    /// <summary>Seconds for which it stands still when they are off, and after which the machine goes down.</summary>
    const float Rest = 0.5f, Lowering = 1.5f;

    /// <summary>Metres above the ground at which they arrive.</summary>
    const float Height = 0.3f;

    /// <summary>How much more armour the missiles pierce with each level.</summary>
    const int PiercingPerLevel = 4;

    public required Folding Machine { get; init; }

    /// <summary>What the tubes stand on. It looks to where they are to fire.</summary>
    public required SceneObject Launcher { get; init; }

    /// <summary>Where the missiles begin: left, then right.</summary>
    public required SceneObject[] Muzzles { get; init; }

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        (missileDamage.isRealDamage, missileDamage.ap) = (false, PiercingPerLevel * level);
    }

    protected override bool IsPossible => StandsUpright;

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        using (Tank.HoldStill())
        {
            LookTo(target);
            yield return Wait.Seconds(Machine.Play(true) - NetFrame.TurretDelay);
            LookTo(target); // a gun may have turned the hull meanwhile
            foreach (var muzzle in Muzzles) // side by side, as they have left; but not as high, or they would fly over him
                Send(ExplosionObjectType.T60Missile, muzzle, muzzle.Forward, target + (muzzle.Position - Tank.Object.Position) with { Y = Height }, missileDamage);
            yield return Wait.Seconds(NetFrame.TurretDelay + Rest);
        }
        yield return Wait.Seconds(Lowering);
        Machine.Play(false);
    }

    void LookTo(Vector3 target) => Launcher.Rotation = Space.Look((target - Launcher.Position).OnPlane(Tank.Object.Up), Tank.Object.Up);
}

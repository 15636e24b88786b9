using Game.Combat.Lasers;
using Game.Combat.Skills;

namespace Game.Tanks.T4;

/// <summary>The two beams of the Dragonfly. While the drone is out, they look at nothing else.</summary>
public sealed class T4Turret : LaserTurret
{
    Vector3? upThere;
    Vector3 startDir;
    double startTime;
    float turnTime;

    /// <summary>How the drone gets ready to leave, and settles down again.</summary>
    public required Folding Pad { get; init; }

    /// <summary>Lies under the drone, and points at it from there.</summary>
    public required SceneObject Needle { get; init; }

    public override float TurretHeight => 0.7f;

    /// <summary>Where its beams would begin if it looked in this direction.</summary>
    public Vector3 EyeTowards(Vector3 ahead) => Object.Position + Vector3.Transform(Object.PointToLocal(Eye), Space.Look(ahead));

    /// <summary>Turns to a place above, and stays on it however its tank drives, until <see cref="LookDown"/>.</summary>
    public void LookUp(Vector3 place, float seconds) => (upThere, startDir, startTime, turnTime) = (place, (gunRoot ?? Object).Forward, Time.Now, seconds);

    public void LookDown()
    {
        if (upThere == null)
            return;
        upThere = null;
        LockDir = Object.Forward;
        Needle.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Lets its beams burn so many times as hard as usual.</summary>
    public void Focus(float strength)
    {
        foreach (var beam in Lasers)
            beam.damage.extraDamageMulti = strength;
    }

    public override void MLateUpdate_CheckAndLockTarget()
    {
        if (upThere is { } place)
        {
            LockDir = Space.Slerp(startDir, place - Eye, Ease.Smooth(Math.Clamp((float)(Time.Now - startTime) / turnTime, 0, 1)));
            Needle.Rotation = Space.Look(place - Needle.Position, Object.Up);
        }
        base.MLateUpdate_CheckAndLockTarget();
    }

    /// <summary>Its beams meet on the ground, and not on the drone.</summary>
    protected override void Converge()
    {
        if (upThere is { } place)
            MeetAt(place, DroneMirror.Stretch / (1 + DroneMirror.Stretch));
        else
            base.Converge();
    }

    public override void OnDead()
    {
        base.OnDead();
        upThere = null;
    }

    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        CloseLasers();
        LookDown();
        Pad.Set(false);
    }
}

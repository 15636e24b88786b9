namespace Game.Combat.Turrets;

// How the computer aims: it swings the turret, and players see in time whom it means.
public partial class BaseTurret
{
    /// <summary>Degrees per second.</summary>
    const float ComputerSwing = 170;

    /// <summary>How far off it may point when the computer fires, in degrees.</summary>
    const float GoodEnough = 20;

    /// <summary>Whom the computer has chosen.</summary>
    protected BaseLifeObject? aiLockTarget { get => field.Alive(); private set; }

    Vector3? aiGaze;

    /// <summary>Server: keeps it aimed at somebody on all peers; at nobody any more with null.</summary>
    public void SerAILockTarget(BaseLifeObject? target) => netTurret?.S2C_LockTarget(target);

    /// <summary>Server: turns it on all peers.</summary>
    public void SerAIRotateTowards(Vector3 dir) => netTurret?.S2C_TurretRotateTowards(dir);

    /// <summary>Whether it points there, more or less.</summary>
    public virtual bool IsAimedAt(Vector3 place) => Space.Angle((gunRoot ?? Object).Forward with { Y = 0 }, (place - Object.Position) with { Y = 0 }) < GoodEnough;

    /// <summary>Seconds until what it fires now is at a place. So long the computer's enemy drives on.</summary>
    public virtual float SecondsTo(Vector3 place) => Vector3.Distance(place, Object.Position) / ShellSpeed;

    /// <summary>Where the hull must look to hit what lies in a direction, if it aims with the hull.</summary>
    public virtual Vector3 HullFor(Vector3 way) => way;

    /// <summary>Whether it must go on aiming: some shots of the last order are still to come.</summary>
    public virtual bool KeepsAiming => false;

    /// <summary>The server has chosen its target.</summary>
    public virtual void S2C_AISetLockTarget(BaseLifeObject? target) => aiLockTarget = target;

    /// <summary>The server wants it to look there.</summary>
    public virtual void S2C_AITurnTowards(Vector3 dir)
    {
        if (!IsAimedBySkill)
            aiGaze = dir.Normalised(); // clients have their say here, and may send monstrous lengths
    }

    /// <summary>Follows whom the computer has chosen, as long as he lives.</summary>
    protected virtual void CheckAILockTarget()
    {
        if (gunRoot != null && aiLockTarget is { hp: > 0 } target)
            aiGaze = target.Object.Position - gunRoot.Position;
        if (aiGaze is not { } gaze)
            return;
        var (most, missing) = (ComputerSwing * Time.Delta, Space.Angle(LockDir with { Y = 0 }, gaze with { Y = 0 }, Vector3.UnitY));
        LockDir = Math.Abs(missing) <= most ? gaze : Vector3.Transform(LockDir with { Y = 0 }, Space.Turn(0, MathF.CopySign(most, missing)));
        if (Math.Abs(missing) > most)
            aiGaze = gaze; // there is still some way to go
    }
}

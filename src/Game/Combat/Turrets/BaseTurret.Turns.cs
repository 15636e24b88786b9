namespace Game.Combat.Turrets;

// Turns that take their time, as skills want them.
public partial class BaseTurret
{
    /// <summary>The length of directions that are swung between: the turret looks at something far off.</summary>
    const float FarOff = 50;

    AniTurretRotateType aniRotateType;
    bool looksAhead;
    float currentRotateTime, aniRotateDuration;
    Vector3 lockAbsTargetPos, startDir, endDir, tempStartForward;

    /// <summary>Whether such a turn is on its way.</summary>
    protected bool isTurretRotating { get; private set; }

    /// <summary>How much of the time of the turn has passed, from 0 to 1.</summary>
    public float TurretRotatePercent => aniRotateDuration > 0 ? currentRotateTime / aniRotateDuration : 1;

    /// <summary>Where a turn to a point begins.</summary>
    public Vector3 AniTurretStartDir { get; set; }

    /// <summary>Where a turn to a point ends, seen from where the turret is now.</summary>
    public Vector3 AniTurretEndDir => ((lockAbsTargetPos - Object.Position) with { Y = 0 }).Normalised() * FarOff;

    /// <summary>Whether turns to a point are slow at both ends.</summary>
    public virtual bool UseSmoothTurretRotate => true;

    /// <param name="dur">Seconds.</param>
    public void Animate_RotateTurretTarget(Vector3 absPos, float dur)
    {
        lockAbsTargetPos = absPos;
        AniTurretStartDir = tempStartForward = Object.Forward * FarOff;
        StartTurn(AniTurretRotateType.AbsuloteTargetPos, dur);
    }

    /// <param name="localDir">Seen from what the turret stands on.</param>
    /// <param name="dur">Seconds.</param>
    public void Animate_RotateTurretLocalDir(Vector3 localDir, float dur)
    {
        (startDir, endDir) = (Object.Parent!.DirectionToLocal((gunRoot ?? Object).Forward), localDir);
        StartTurn(AniTurretRotateType.LocalDir, dur);
    }

    /// <param name="dur">Seconds.</param>
    public void Animate_RotateTurretWorldDir(Vector3 worldDir, float dur)
    {
        (startDir, endDir) = (Object.Forward, worldDir.Normalised());
        StartTurn(AniTurretRotateType.WorldDir, dur);
    }

    /// <summary>Turns to where the tank looks, with a level gun, and stays so, whatever its driver wants, until <see cref="LookAbout"/>.</summary>
    /// <param name="dur">Seconds.</param>
    public void LookAhead(float dur = 0)
    {
        if (looksAhead)
            return;
        looksAhead = true;
        gunRoot?.LocalRotation = Quaternion.Identity;
        Animate_RotateTurretLocalDir(Vector3.UnitZ, dur);
    }

    /// <summary>Its driver aims it again.</summary>
    public void LookAbout()
    {
        if (!looksAhead)
            return;
        (looksAhead, isTurretRotating, lockTurretDirFlag) = (false, false, true);
        LockDir = Object.Forward;
    }

    /// <summary>Goes on with the turn. True in the frame in which it ends.</summary>
    protected bool SetLockDir_ByAnimateRotateTurret()
    {
        if (!isTurretRotating)
            return false;
        currentRotateTime += Time.Delta;
        if (currentRotateTime >= aniRotateDuration)
            (currentRotateTime, isTurretRotating) = (aniRotateDuration, false);
        LockDir = aniRotateType switch
        {
            AniTurretRotateType.AbsuloteTargetPos when UseSmoothTurretRotate =>
                Space.Slerp(AniTurretStartDir, AniTurretEndDir, Ease.Smooth(TurretRotatePercent)),
            AniTurretRotateType.AbsuloteTargetPos => Space.Slerp(tempStartForward, AniTurretEndDir,
                isTurretRotating ? Time.Delta / (aniRotateDuration - currentRotateTime) : 1),
            AniTurretRotateType.LocalDir => Object.Parent!.DirectionToWorld(Space.Slerp(startDir, endDir, TurretRotatePercent)),
            _ => Space.Slerp(startDir.OnPlane(Object.Up), endDir.OnPlane(Object.Up), Ease.Smooth(TurretRotatePercent)),
        };
        return !isTurretRotating;
    }

    /// <summary>Such a turn has ended.</summary>
    protected virtual void OnRotateTurretFinished()
    {
        lockTurretDirFlag &= !looksAhead;
        FireAimed();
    }

    void StartTurn(AniTurretRotateType type, float dur) => (aniRotateType, aniRotateDuration, currentRotateTime, isTurretRotating) = (type, dur, Time.Late, true);
}

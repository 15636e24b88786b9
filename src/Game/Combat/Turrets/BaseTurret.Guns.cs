using Game.Combat.Cooldowns;
using Game.Combat.Frames;

namespace Game.Combat.Turrets;

// Most have one barrel and one pause. Others have more barrels, which fire in turn at each order, or more guns, each with its own pause and number.
public partial class BaseTurret
{
    /// <summary>A shot that waits until the turret has turned.</summary>
    (Vector3 Target, int Gun)? aimed;

    /// <summary>Those that fire after the first one, <see cref="gap"/> seconds apart.</summary>
    public Barrel[] moreBarrels { get; init; } = [];

    /// <inheritdoc cref="moreBarrels"/>
    public float gap { get; init; }

    /// <summary>Where a shot goes for which the turret turns now.</summary>
    protected Vector3? AimedAt => aimed?.Target;

    /// <summary>Whether the turret turns for a shot, or is about to.</summary>
    protected bool IsAiming => aimed != null || waiting.Exists(static one => one.Shot.turn > 0);

    /// <summary>How many guns with pauses of their own there are.</summary>
    public virtual int GunCount => 1;

    /// <summary>The pause of a gun.</summary>
    public virtual MagTimeCD PauseOf(int gun) => fireCD;

    /// <summary>Whether nothing forbids a gun to fire, loaded or not: who holds <see cref="fireCD"/> silences all guns. The server asks too.</summary>
    public virtual bool MayFire(int gun) => fireCD.Enable && PauseOf(gun).Enable && TankBody?.BuffFireLimit.EndV != true;

    /// <summary>Seconds until all its guns are loaded.</summary>
    public float Loading
    {
        get
        {
            var most = 0f;
            for (var gun = 0; gun < GunCount; gun++)
                most = Math.Max(most, PauseOf(gun).Remaining);
            return most;
        }
    }

    /// <summary>It comes into the battle with nothing in its guns.</summary>
    public void Unload()
    {
        for (var gun = 0; gun < GunCount; gun++)
            if (PauseOf(gun).FinishedCD)
                PauseOf(gun).StartCoolDown();
    }

    /// <summary>The pause of the gun that would fire there.</summary>
    public MagTimeCD PauseFor(Vector3 targetPos) => PauseOf(GunFor(targetPos));

    /// <summary>How far the gun is loaded that would fire there: its player sees it. It can fire at 1.</summary>
    public virtual float LoadedFor(Vector3 targetPos) => PauseFor(targetPos).Readiness;

    public virtual void WriteWear(PacketWriter writer)
    {
        for (var gun = 0; gun < GunCount; gun++)
            PauseOf(gun).Write(writer);
    }

    public virtual void ReadWear(ref PacketReader reader, float age)
    {
        for (var gun = 0; gun < GunCount; gun++)
            PauseOf(gun).Read(ref reader, age);
    }

    /// <summary>Its driver wants to hit something: with which gun?</summary>
    protected virtual int GunFor(Vector3 targetPos) => 0;

    /// <summary>Server: fires a gun now.</summary>
    public virtual void FireAt(Vector3 targetPos, int gun) => FireAt(targetPos);

    /// <summary>A gun fires in this frame, as all peers see it.</summary>
    protected virtual void TurretFX(Vector3 targetPos, int gun) => TurretFX(targetPos);

    /// <summary>Server: turns the turret on all peers, and lets a gun fire when it is there. Then <see cref="Launch"/> runs here.</summary>
    protected void FireAfterTurn(Vector3 targetPos, int gun, float seconds) => SetTurretFXCommand(targetPos, gun: gun, turn: seconds);

    /// <summary>All peers see it turn now, and then a gun fires.</summary>
    /// <param name="seconds">That the turn takes.</param>
    protected virtual void OnTurnToFire(Vector3 targetPos, float seconds) { }

    /// <summary>Server: the turret has turned, and this gun fires.</summary>
    protected virtual void Launch(Vector3 targetPos, int gun) { }

    /// <summary>The frame of a shot has come.</summary>
    void Begin(Vector3 targetPos, GunShot shot)
    {
        if (shot.turn <= 0)
        {
            TurretFX(targetPos, shot.gun);
            return;
        }
        FireAimed(); // it has to look elsewhere now
        aimed = (targetPos, shot.gun);
        Animate_RotateTurretWorldDir(targetPos - Object.Position, shot.turn);
        OnTurnToFire(targetPos, shot.turn);
    }

    void FireAimed()
    {
        if (aimed is not { } shot)
            return;
        aimed = null;
        if (Network.IsServer)
            ActionInTankMovePredict(() => Launch(shot.Target, shot.Gun));
        TurretFX(shot.Target, shot.Gun);
    }

    void LaunchMoreBarrels(Vector3 targetPos)
    {
        for (var i = 0; i < moreBarrels.Length; i++)
            LaunchShellLater((i + 1) * gap - NetFrame.TurretDelay, moreBarrels[i], targetPos);
    }

    void ShowMoreBarrels()
    {
        for (var i = 0; i < moreBarrels.Length; i++)
            if (moreBarrels[i].Fire is { } fire)
                After((i + 1) * gap, fire.StartFX);
    }
}

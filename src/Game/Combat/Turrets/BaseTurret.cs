using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.RunningGear;
using Game.Presentation.Effects;

namespace Game.Combat.Turrets;

/// <summary>
/// A turret with a gun. Whoever drives the tank asks for a shot with <see cref="RequestFireAt"/>; the server lets the turret <see cref="FireAt(Vector3)"/>, and
/// all peers see its <see cref="TurretFX(Vector3)"/> in the same frame. Tanks with guns of their own override these.
/// </summary>
public partial class BaseTurret : OriginTurret, ITouchAimed, IEndsWithTank, IWearsOut
{
    /// <summary>The height of a gun above the foot of a tank without suspension, in metres.</summary>
    const float UsualGunHeight = 0.55f;

    /// <summary>How far below a hit on something that moves the gun aims, in metres: a shell must not fly over it.</summary>
    const float BelowHit = 0.1f;

    float? gunRootHeight;

    /// <summary>What the gun turns on; its forward is where it fires. It hangs right below the turret.</summary>
    public SceneObject? gunRoot { get; set => (field, gunRootHeight) = (value, null); }

    /// <summary>The muzzle: projectiles begin here and fly along its forward.</summary>
    public SceneObject? shellOriginRoot { get; set; }

    /// <summary>What is seen and heard when it fires.</summary>
    public BaseFX? baseFX { get; set; }

    /// <summary>What its projectiles sound like when they leave; as all of their kind do, unless set.</summary>
    public Sound? launchSound { get; init; }

    /// <summary>The light of its standard shells; as of all others, unless set. Special shells keep theirs, so that one knows them.</summary>
    public Color? shotLight { get; init; }

    /// <summary>How many times as broad as usual the light of its shells is.</summary>
    public float shotBreadth { get; init; } = 1;

    public MagTimeCD fireCD { get; init; } = new();

    /// <summary>Goes with each of its projectiles.</summary>
    public DamageInfo shellDamage { get; init; } = new();

    /// <summary>What it fires. Read <see cref="ShellType"/>, which leaves out what its gun cannot take.</summary>
    public ExplosionObjectType shellType { get; set; }

    public ExplosionObjectType ShellType
    {
        get
        {
            var first = (int)MyWeaponType * 1000;
            return TankEnumTool.AllExploObjectTypes.Contains(shellType) && (int)shellType >= first && (int)shellType < first + 1000 ? shellType : (ExplosionObjectType)first;
        }
        set => shellType = value;
    }

    /// <summary>What it fires now and then instead, if it has a second kind.</summary>
    public ExplosionObjectType SecondShellType { get; private set; }

    /// <summary>Whether all peers are shown that it fires. One that stands on others goes with them.</summary>
    public bool canSendTurretFX { get; set; } = true;

    /// <summary>Whether it decides itself what a tap means, loaded or not.</summary>
    public virtual bool ComplexTurret => false;

    /// <summary>Whether its usual gun may fire: see <see cref="MayFire"/>.</summary>
    public bool IsFireAllowed => MayFire(0);

    /// <summary>How near somebody must be to be hit, in metres. Most reach whomever they see.</summary>
    public virtual float Range => float.PositiveInfinity;

    /// <summary>What has fired a shell of this kind: one knows it by its sound and its light.</summary>
    public virtual BaseTurret GunOf(ExplosionObjectType shell) => this;

    /// <summary>Whether one of its guns can fire now.</summary>
    public virtual bool CanFireAndFinishedCD()
    {
        for (var gun = 0; gun < GunCount; gun++)
            if (IsReady(gun))
                return true;
        return false;
    }

    /// <summary>Whether anything happens when its driver pulls the trigger.</summary>
    public virtual bool CanPullTrigger => CanFireAndFinishedCD();

    /// <summary>Its driver wants a shot there. As a rule that is one of this gun.</summary>
    public virtual void PullTrigger(Vector3 targetPos) => RequestFireAt(targetPos);

    /// <summary>Asks the server for a shot.</summary>
    public virtual void RequestFireAt(Vector3 targetPos)
    {
        var gun = GunFor(targetPos);
        if (netTurret == null || !IsReady(gun))
            return;
        netTurret.L2S_FireAt(targetPos, gun == 0 ? default : Payload.Of(new GunNumber((byte)gun)));
        if (Network.IsServer)
            return;
        PauseOf(gun).StartCoolDown(); // the server counts for itself
        LockDir = targetPos - Eye; // the player need not wait for its answer
    }

    /// <summary>Where the gun aims if somebody points at this: over the ground, it aims as high as it stands.</summary>
    public virtual Vector3 GetPropertyFirePosition(Hit hit) => hit.Body != null ? hit.Point - new Vector3(0, BelowHit, 0)
        : hit.Point + hit.Normal * (Vector3.Dot(Object.Up, hit.Normal) * GunRootHeight());

    /// <summary>How high the gun stands in its tank, in metres.</summary>
    public virtual float GunRootHeight() => gunRootHeight ??=
        Object.FindAbove<DamperBody>()?.Object.PointToLocal((gunRoot ?? Object).Position).Y ?? UsualGunHeight;

    public virtual void SetFireCD(float seconds) => fireCD.SetTotalCDTime(seconds);

    public virtual void InitSecondShell(ExplosionObjectType type) => SecondShellType = type;

    protected bool IsReady(int gun) => PauseOf(gun).FinishedCD && MayFire(gun);

    /// <summary>It has been knocked off its tank.</summary>
    public virtual void OnRemoveFromTankBody()
    {
        isTurretRotating = false;
        LookAbout();
    }

    /// <summary>It stands on another tank now.</summary>
    public virtual void OnPutOnOtherTankBody(NetTankBody newBody) => (TankBody, gunRootHeight) = (newBody, null);

    /// <summary>Its tank has died.</summary>
    public virtual void OnDead()
    {
        (TankBody, isTurretRotating, aimed) = (null, false, null);
        waiting.Clear();
        StopRoutines();
    }

    protected override void OnCreate() => LockDir = Object.Forward;

    protected override void OnStart() => LockDir = Object.Forward;
}

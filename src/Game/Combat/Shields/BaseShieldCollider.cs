using Game.Combat.Projectiles;
using Game.Combat.Projectiles.Special;

namespace Game.Combat.Shields;

/// <summary>
/// A shield that does not let shells in. One that derives from it says which shells come against it, and what becomes of them. Every peer stops its own
/// copies at once, and hears from the server how they really fly on.
/// </summary>
public abstract partial class BaseShieldCollider : BaseNetComponent, IShellGuard
{
    int rungIn;

    /// <summary>What is seen of it while it is open.</summary>
    public required SceneObject shieldMesh { get; init; }

    /// <summary>Is heard when it has stopped something.</summary>
    public required SoundSource reflectSound { get; init; }

    public bool open { get; private set; }

    /// <summary>Whose it is, also while it stands elsewhere.</summary>
    public BaseTankBody? tankBody { get => field.Alive(); private set; }

    /// <summary>What beams meet. It lies beside it, and is a trigger: a solid one would set off what is to fly on.</summary>
    protected Collider Area => field ??= Object.Get<Collider>();

    public void Open() => Stand(true);
    public void Close() => Stand(false);

    public void Meet(IShell shell)
    {
        if (!open || shell is not { MyRigidBody: { } body, MyCollider: SphereCollider ball } || body.Velocity == default)
            return;
        var (place, way) = (body.Object.Position, body.Velocity * Time.Step);
        if (IsOutward(place, way))
        {
            if (shell is IOnThroughShield { OnThroughTriggered: false } leaving && Holds(place, way))
            {
                leaving.OnThroughTriggered = true;
                leaving.OnThroughShield(this);
            }
            return;
        }
        var tip = place + way.Normalised() * ball.Radius;
        if (!Holds(tip, way) || !Stop(shell, tip))
            return;
        (shell as IOnHitShield)?.OnHitShield(this);
        if (!Network.IsServer)
            return;
        ShowStop(tip);
        RpcShowStop(tip);
    }

    /// <summary>Server to all others, who often hear of it before they see it: it has stopped something at this place.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcShowStop(Vector3 place);
    void OnRpcShowStop(Vector3 place) => ShowStop(place);

    /// <summary>Whether what flies there comes from the side that it protects.</summary>
    protected abstract bool IsOutward(Vector3 place, Vector3 way);

    /// <summary>Whether a point that flies so far in this step is in the shield then, or comes through it.</summary>
    protected abstract bool Holds(Vector3 point, Vector3 way);

    /// <summary>Turns a shell back, or sets it off. False if it may pass.</summary>
    /// <param name="tip">Its foremost point.</param>
    protected abstract bool Stop(IShell shell, Vector3 tip);

    /// <summary>Lets it be seen and heard that it has stopped something.</summary>
    protected virtual void ShowStop(Vector3 place)
    {
        if (rungIn != Time.StepCount) // several at once ring once
            reflectSound.Play();
        rungIn = Time.StepCount;
    }

    /// <summary>An enemy's shell is the owner's from now on.</summary>
    protected void TakeOver(IShell shell)
    {
        if (IsHostile(shell))
            shell.MyDamageSource = tankBody!.Object;
    }

    /// <summary>Lets a shell fly elsewhere.</summary>
    protected static void Turn(IShell shell, Vector3 direction, float velocityMultiply)
    {
        shell.ChangeDirction(direction, velocityMultiply);
        shell.SerTellTurned();
    }

    /// <summary>Whether an enemy has fired it.</summary>
    protected bool IsHostile(IShell shell) => tankBody is { } own && shell.ShellDamage.By.IsHostile(own);

    protected override void OnCreate()
    {
        tankBody = Object.FindAbove<BaseTankBody>();
        Close();
    }

    protected override void OnEnable() => ShellWalk.Guards.Add(this);
    protected override void OnDisable() => ShellWalk.Guards.Remove(this);

    void Stand(bool isOpen)
    {
        open = Area.IsEnabled = isOpen;
        shieldMesh.SetActive(isOpen);
    }
}

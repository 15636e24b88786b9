using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.Driving;
using Game.Combat.Frames;

namespace Game.Combat.Skills;

/// <summary>
/// What a tank can do besides firing. It lies beside the body: its driver asks with an order, the server allows it or not, and all peers do it in the same
/// frame. Derive from <see cref="Skill{TOrder}"/>, which asks for just these three, or from <see cref="FormSkill"/> for a tank that changes its shape.
/// </summary>
public abstract partial class Skill : BaseNetComponent, IEndsWithTank, IWearsOut
{
    /// <summary>An order for a frame that is farther ahead than this is no honest one.</summary>
    const int FarthestAhead = 50;

    (int Frame, Payload Order)? waiting;
    (double At, Payload Order)? begun;

    /// <summary>What the others have begun before this peer came in, and seconds since then.</summary>
    (float Ago, Payload Order)? missed;
    IDisposable? claim, idle;

    /// <summary>Its pause. What the server counts decides.</summary>
    public TimeCD Cooldown { get; } = new();

    /// <summary>Whether it protects whoever is there: nobody means an enemy with it.</summary>
    public virtual bool IsForFriends => false;

    public NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    /// <summary>After the body, before the turret.</summary>
    protected override int Weight => 9;

    /// <summary>The frame after which it happens, if it is ordered now.</summary>
    protected virtual int DueFrame => NetFrame.TurretDelayedFrame;

    /// <summary>Whether anything would come of it as things are, wherever its driver points. If not, its key is grey, and the server refuses it.</summary>
    protected virtual bool IsPossible => true;

    /// <summary>
    /// What must not begin any more once the server has allowed this, such as another skill. It is given back when the skill begins to be done: what that needs
    /// for longer it takes itself.
    /// </summary>
    protected virtual IDisposable? Claim() => null;

    /// <summary>
    /// Whether one sees it go on now: as a rule, as long as it <see cref="Component.IsAtWork"/>. Who comes into the battle then does it too, and is at once as far as all others: see
    /// <see cref="Time.GoBack"/>. What must not happen again, such as a leap, says no.
    /// </summary>
    protected virtual bool GoesOn => false;

    /// <summary>Whether this peer has just come in, and is about to do what the others have begun.</summary>
    protected bool IsBehind => missed != null;

    /// <summary>Whether it has left the tank otherwise than it was made: folded up, or without its bomb. Every peer knows that before <c>OnStart</c>.</summary>
    protected bool HasChanged { get; set; }

    TankPropertiesTableData Row => TableReader.TankPropertiesTable[(int)Tank.tankType];
    bool IsFirst => Tank.SkillAt(0) == this;

    /// <summary>Its player wants it. Without effect while it cools down, or may not be used.</summary>
    /// <param name="touch">Where he points, in pixels.</param>
    public void Use(Vector2 touch)
    {
        if (Cooldown is { Enable: true, FinishedCD: true })
            Show(touch);
    }

    /// <summary>A lesson lets it happen, even if the player may not use it yet.</summary>
    public void Show(Vector2 touch)
    {
        var order = Pack(touch);
        if (Check(ref order))
            Ask(order, DueFrame);
    }

    /// <summary>Sets it up for a level, before the battle: the higher, the shorter its pause.</summary>
    public virtual void SetLevel(int level)
    {
        var (most, least) = IsFirst ? (Row.skill1_max_cd, Row.skill1_cd) : (Row.skill2_max_cd, Row.skill2_cd);
        if (most > 0)
            Cooldown.SetTotalCDTime(ValueAlgorithm.Algorithm_CDBy_Max_Min_Level(most, least, level));
    }

    /// <summary>What the table says that it is worth at a level: as a rule, the damage that it does.</summary>
    protected int ValueAt(int level)
    {
        var (first, step) = IsFirst ? (Row.skill1_value, Row.skill1_value_d) : (Row.skill2_value, Row.skill2_value_d);
        return ValueAlgorithm.Algorithm_ValueBy_Base_D_Level((int)first, (int)step, level);
    }

    /// <summary>Driver to server. It is worth an order that arrives: a key that does nothing seems broken.</summary>
    [Command] public partial void Ask(Payload order, int frame);
    void OnAsk(Payload order, int frame)
    {
        if (!MayStart(frame) || !Check(ref order))
            return; // no pause has begun
        order = Decide(order);
        Await(order, frame);
        Begin(order, frame);
    }

    /// <summary>Server to all.</summary>
    [ClientCall(SkipHost = true)] public partial void Begin(Payload order, int frame);
    void OnBegin(Payload order, int frame) => Await(order, frame);

    public virtual void WriteWear(PacketWriter writer)
    {
        writer.Write(HasChanged);
        Cooldown.Write(writer);
    }

    public virtual void ReadWear(ref PacketReader reader, float age)
    {
        reader.Read(out bool hasChanged);
        HasChanged = hasChanged;
        Cooldown.Read(ref reader, age);
    }

    protected override void OnCreate() => SetLevel(0);

    /// <summary>Nothing of it goes on when its tank is dead: whatever a routine has taken, its <c>using</c> gives back.</summary>
    protected override void OnDisable()
    {
        StopRoutines();
        claim?.Dispose();
        Offer(true);
        begun = null;
    }

    protected override void OnFixedUpdate()
    {
        if (missed is var (ago, order))
        {
            missed = null;
            using (Time.GoBack(ago))
                Execute(order);
        }
        if (waiting is { } due && due.Frame < NetFrame.CurrentFrame)
        {
            (waiting, begun) = (null, (Time.Now, due.Order));
            Execute(due.Order);
            claim?.Dispose();
        }
        Offer(IsPossible);
    }

    // Who joins in between does it with the others.
    protected override void WriteInitial(PacketWriter writer)
    {
        writer.Write(waiting?.Frame ?? int.MinValue);
        writer.Write(waiting?.Order ?? default);
        var (at, order) = GoesOn && begun is { } going ? going : (Time.Now + 1, default);
        writer.Write((float)(Time.Now - at));
        writer.Write(order);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out int frame);
        reader.Read(out Payload order);
        if (frame != int.MinValue)
            waiting = (frame, order);
        reader.Read(out float ago);
        reader.Read(out Payload going);
        if (ago >= 0)
            missed = (ago, going);
    }

    private protected abstract Payload Pack(Vector2 touch);
    private protected abstract bool Check(ref Payload order);

    /// <summary>Server: makes of an order what all peers are told to do.</summary>
    private protected abstract Payload Decide(Payload order);

    private protected abstract void Execute(Payload deed);

    /// <summary>A client is not believed that it has looked itself whether skills are allowed now.</summary>
    bool MayStart(int frame) => Tank.hp > 0 && Cooldown.FinishedCD && frame <= NetFrame.CurrentFrame + FarthestAhead
        && (Net.Owner is not { IsLocal: false } || Cooldown.Enable && BaseTankController.tankControllerTrigger);

    void Offer(bool isPossible)
    {
        if (!isPossible)
            idle ??= Cooldown.Hold();
        else if (idle != null)
        {
            idle.Dispose();
            idle = null;
        }
    }

    void Await(Payload order, int frame)
    {
        Cooldown.StartCoolDown();
        waiting = (frame, order);
        claim?.Dispose();
        claim = Claim();
    }
}

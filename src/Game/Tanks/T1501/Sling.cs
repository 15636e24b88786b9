using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.T1501;

/// <summary>
/// The neck of the Ostrich is a sling: its head rises and stays where it is, and the tank drives off below. What it throws in the end flies from above the tank
/// through the head, the faster the longer it has waited. Its driver asks for the throw, and the server throws by itself if he does not.
/// </summary>
public sealed partial class Sling : Skill<Place>
{
    /// <summary>Seconds from the throw until the ball is in the hand, from there until it is gone, and until the tank can drive again.</summary>
    const float BALL_TO_HAND_DELAY = 1 / 3f, BALL_FIRE_DELAY = 0.1f, BALL_RECOVER_DELAY = 0.5666667f;

    /// <summary>Seconds that a driver has more than he needs.</summary>
    const float SERVER_FALLBACK_GRACE = 1;

    /// <summary>How high above the hull the ball begins, and how far from there a driver can say that it does, in metres.</summary>
    const float BallHeight = 1.5f, MostAside = 1;

    MarkController mark = null!;
    (Vector3 Place, float Seconds)? before;
    (Vector3 From, Vector3 Velocity) ball;
    Vector3 pressedAt;
    double start;
    bool fireRequested, isEmpty;

    /// <summary>Metres that the head rises.</summary>
    public float skillHeight { get; init; } = 3;

    /// <summary>How much faster the ball flies for each second, and at most, in metres per second.</summary>
    public float chargeSpeed { get; init; } = 5;

    /// <inheritdoc cref="chargeSpeed"/>
    public float maxChargeValue { get; init; } = 20;

    public required T1501Turret Gun { get; init; }

    public required Neck Neck { get; init; }

    /// <summary>Throws the ball; backwards, there is a new one.</summary>
    public required Folding Arm { get; init; }

    /// <summary>Creaks as long as the neck is stretched.</summary>
    public required SoundSource Creak { get; init; }

    public DamageInfo basketballDamage { get; } = new();

    /// <summary>Whether the neck is being stretched.</summary>
    public bool IsSkillActive { get; private set; }

    /// <summary>Where its tank looks while it throws: to where its head was. Null if it does not.</summary>
    public Vector2? ThrowWay { get; private set; }

    /// <summary>Seconds until it throws as hard as it can.</summary>
    public float MaxSkillTime => maxChargeValue / chargeSpeed;

    /// <summary>How hard it would throw now, from 0 to 1.</summary>
    public float ChargePercent => IsSkillActive ? Math.Clamp(Seconds / MaxSkillTime, 0, 1) : 0;

    float Seconds => (float)(Time.Now - start);

    SceneObject Hull => Tank.DumperBodyTrans ?? Tank.Object;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        basketballDamage.damage = ValueAt(level);
    }

    /// <summary>Its driver has let go: he wants the throw.</summary>
    public void OnTankStopTrigSkill()
    {
        if (!IsSkillActive || fireRequested || !Tank.IsHeldObject)
            return;
        fireRequested = true;
        var (from, velocity) = Tool_GetFirePosAndVelo();
        CmdFireBasketBall(from, velocity);
    }

    [Command] public partial void CmdFireBasketBall(Vector3 firePos, Vector3 velocity);
    void OnCmdFireBasketBall(Vector3 firePos, Vector3 velocity) => SerFireBasketBall(firePos, velocity);

    [ClientCall(SkipHost = true)] public partial void RpcFireBasketBall();
    void OnRpcFireBasketBall() => IsSkillActive = false;

    /// <summary>Server: throws. From his tank, through its head, and no faster than here: more is nobody's to say.</summary>
    public void SerFireBasketBall(Vector3 firePos, Vector3 velocity)
    {
        if (!IsSkillActive)
            return;
        var aside = firePos - Hull.Position - new Vector3(0, BallHeight, 0);
        ball = Through(Hull.Position + aside.Normalised() * Math.Min(aside.Length(), MostAside), Math.Min(velocity.Length(), ChargePercent * maxChargeValue));
        IsSkillActive = false;
        RpcFireBasketBall();
    }

    /// <summary>Where the ball would begin now, and how fast.</summary>
    public (Vector3 From, Vector3 Velocity) Tool_GetFirePosAndVelo() => Through(Hull.Position, ChargePercent * maxChargeValue);

    /// <summary>Where it would come down first.</summary>
    public Vector3 Landing()
    {
        const float Step = 0.06f, Longest = 4;
        var (from, velocity) = Tool_GetFirePosAndVelo();
        var place = from;
        for (var time = Step; time < Longest; time += Step)
        {
            var next = VTool_Tank.GetParabolaPosition(from, velocity, CommonValue.TankShellGravity, time);
            if (World.Ray(place, next - place, out var hit, Layer.Default, Vector3.Distance(place, next), triggers: false))
                return hit.Point;
            place = next;
        }
        return place;
    }

    protected override Place Aim(Vector2 touch) => new(Hull.Position);

    /// <summary>The server may see the tank a little behind, but no head rises elsewhere.</summary>
    protected override bool Allows(ref Place order)
    {
        if (Vector3.Distance(order.at, Hull.Position) > MostAside * 2)
            order.at = Hull.Position;
        return Tank.turret == Gun && !IsSkillActive;
    }

    protected override void Do(in Place order) => Run(Stretch(order.at, seconds: 0));

    protected override void OnCreate()
    {
        base.OnCreate();
        mark = Tank.Object.Add(MarkController.Make()).Get<MarkController>();
    }

    protected override void OnEnable() => Cooldown.onCDFinished += Refill;

    /// <summary>A wreck gets no new ball.</summary>
    protected override void OnDisable()
    {
        Cooldown.onCDFinished -= Refill;
        base.OnDisable();
    }

    protected override void OnStart()
    {
        if (before is { } stretched)
            Run(Stretch(stretched.Place, stretched.Seconds));
        else if (!Cooldown.FinishedCD)
            Arm.Set(isEmpty = true);
    }

    protected override void OnUpdate()
    {
        Neck.Tension = ChargePercent;
        if (IsSkillActive && BaseCampObject.localCampObject == Tank)
            mark.PutMarkTo(Landing());
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(IsSkillActive);
        writer.Write(pressedAt);
        writer.Write(Seconds);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out bool isStretched);
        reader.Read(out Vector3 place);
        reader.Read(out float seconds);
        before = isStretched ? (place, seconds) : null;
    }

    public override void WriteWear(PacketWriter writer)
    {
        base.WriteWear(writer);
        writer.Write(IsSkillActive);
    }

    /// <summary>Who comes back has let go of it.</summary>
    public override void ReadWear(ref PacketReader reader, float age)
    {
        base.ReadWear(ref reader, age);
        reader.Read(out bool wasStretched);
        if (wasStretched)
            Cooldown.StartCoolDown();
    }

    /// <param name="hull">Where that is.</param>
    (Vector3 From, Vector3 Velocity) Through(Vector3 hull, float speed) => (hull + new Vector3(0, BallHeight, 0), (Gun.StableWorldPos - hull).Normalised() * speed);

    IEnumerator<Wait> Stretch(Vector3 place, float seconds)
    {
        using var silent = Gun.fireCD.Hold();
        try
        {
            (IsSkillActive, fireRequested, pressedAt, start) = (true, false, place, Time.Now - seconds);
            Cooldown.ResetAndStop();
            Gun.EnterSkillMode(place + new Vector3(0, skillHeight, 0));
            Creak.Play();
            Hull.Find<DamperBody>()?.Bump(0.8f);
            while (IsSkillActive)
            {
                yield return Wait.Step;
                if (Seconds >= MaxSkillTime)
                    OnTankStopTrigSkill();
                if (Network.IsServer && Seconds >= MaxSkillTime + SERVER_FALLBACK_GRACE)
                    SerFireBasketBall(Tool_GetFirePosAndVelo().From, new(maxChargeValue));
            }
        }
        finally
        {
            IsSkillActive = false;
            Cooldown.StartCoolDown();
            Creak.Stop();
            mark.GetBackMark();
        }
        using var steps = Throw(silent);
        while (steps.MoveNext())
            yield return steps.Current;
    }

    /// <param name="silent">Keeps the gun from firing until the ball is gone.</param>
    IEnumerator<Wait> Throw(IDisposable silent)
    {
        try
        {
            ThrowWay = (Gun.StableWorldPos - Tank.Object.Position).XZ_To_Vector2().Normalised();
            using var still = Tank.HoldStill();
            yield return Wait.Step; // it has turned there
            Gun.ExitSkillMode();
            isEmpty = true;
            Arm.Play(true);
            yield return Wait.Seconds(BALL_TO_HAND_DELAY + BALL_FIRE_DELAY - NetFrame.TurretDelay);
            if (Network.IsServer)
                Tank.S2C_SendExploObjectCommand(ExplosionObjectType.BasketBallBomb, Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, ball.From, ball.Velocity)),
                    basketballDamage);
            yield return Wait.Seconds(NetFrame.TurretDelay);
            silent.Dispose();
            yield return Wait.Seconds(BALL_RECOVER_DELAY);
        }
        finally
        {
            ThrowWay = null;
        }
    }

    void Refill(bool isLoaded)
    {
        if (!isLoaded || !isEmpty)
            return;
        isEmpty = false;
        Arm.Play(false);
    }
}

using Game.Combat.Cooldowns;
using Game.Combat.Deaths;
using Game.Combat.Driving;
using Game.Presentation.Effects;
using static Game.Tanks.T61.T61PaddleState;

namespace Game.Tanks.T61;

/// <summary>
/// Rows a boat. Whoever drives it sees his stroke at once, and it pushes him on; the server lets the others see it too. It lies beside the body.
/// </summary>
public sealed partial class Rowing : BaseNetComponent, IEndsWithTank
{
    /// <summary>Seconds between two strokes, and between two that the server passes on.</summary>
    const float PADDLE_CD = 1, LeastPause = 0.8f;

    /// <summary>Seconds from the beginning of a stroke until the blades are in the water.</summary>
    const float Dip = 0.1666f;

    /// <summary>What a stroke adds, in metres and in radians per second.</summary>
    const float WATER_FORWARD_FORCE = 6, ROTATE_FORCE = 2;

    /// <summary>How much of its way leads ahead if it goes straight on, if both oars pull, and if it goes straight back: cosines.</summary>
    const float onlyForwardV = 0.9848077f, BothOars = 0.2f, onlyBackV = -0.95105654f;

    /// <summary>Metres from the middle of the boat to where a blade dips in, to the side and along it.</summary>
    const float Reach = 1.5f;

    double lastPaddleTimeOnServer = double.NegativeInfinity;

    public required Oar LeftOar { get; init; }
    public required Oar RightOar { get; init; }

    public TimeCD paddleCD { get; } = new() { totalCDTime = PADDLE_CD };

    T61Tank Tank => field ??= Object.Get<T61Tank>();

    /// <summary>Its player wants a stroke. Without effect so soon after the last one.</summary>
    public void Use(Vector3 worldPos)
    {
        if (!paddleCD.FinishedCD)
            return;
        paddleCD.StartCoolDown();
        Paddle(worldPos);
    }

    /// <summary>One stroke towards a place. Beside the boat, it also turns it away from there.</summary>
    public void Paddle(Vector3 worldPos)
    {
        var (forward, way) = ((Object.Forward with { Y = 0 }).Normalised(), ((worldPos - Object.Position) with { Y = 0 }).Normalised());
        var (ahead, aside) = (Vector3.Dot(forward, way), Vector3.Cross(forward, way).Y);
        var stroke = KindOf(ahead, aside);
        PlayHolderFX(stroke);
        if (Tank.IsHeldObject)
            CmdHolderPaddle(stroke);
        After(Dip, () => Push(forward * (ahead > 0 || stroke == Backward ? ahead : 0), stroke is ForWard or Backward ? 0 : -aside));
    }

    /// <summary>Lets a stroke be seen and heard.</summary>
    public void PlayHolderFX(T61PaddleState stroke)
    {
        if (stroke != Left)
            Swing(RightOar, stroke != Backward, isBig: stroke != LeftForward);
        if (stroke != Right)
            Swing(LeftOar, stroke != Backward, isBig: stroke != RightForward);
    }

    /// <summary>Whoever drives it has rowed. Only a boat in the water comes farther by that than it drives.</summary>
    [Command] public partial void CmdHolderPaddle(T61PaddleState stroke);
    void OnCmdHolderPaddle(T61PaddleState stroke)
    {
        if (!Enum.IsDefined(stroke) || Tank is not { State: T61State.Boat, inWater: true } || Time.Now - lastPaddleTimeOnServer < LeastPause
            || Net.Owner is { IsLocal: false } && !BaseTankController.tankControllerTrigger)
            return;
        lastPaddleTimeOnServer = Time.Now;
        Tank.SerAllowWay(WATER_FORWARD_FORCE / Tank.InWaterDrag);
        RpcHolderPaddle(stroke);
    }

    [ClientCall(SkipOwner = true)] public partial void RpcHolderPaddle(T61PaddleState stroke);
    void OnRpcHolderPaddle(T61PaddleState stroke)
    {
        if (!Tank.IsHeldObject)
            PlayHolderFX(stroke);
    }

    protected override void OnDisable() => StopRoutines();

    static T61PaddleState KindOf(float ahead, float aside) => ahead > onlyForwardV ? ForWard : ahead <= onlyBackV ? Backward
        : ahead > BothOars ? aside > 0 ? RightForward : LeftForward
        : aside > 0 ? Right : Left;

    void Swing(Oar oar, bool isForward, bool isBig)
    {
        oar.Swing(isForward, isBig);
        After(Dip, () => Splash(new(oar.Side * Reach, 0, isForward ? Reach : -Reach), isBig));
    }

    void Splash(Vector3 place, bool isBig)
    {
        if (Tank.WaterLevel is not { } level || !Config.activateFX)
            return;
        place = Object.PointToWorld(place);
        T61Sounds.Stroke.PlayAt(place);
        if (FXPoolController.instance.Alive()?.FetchFX("WaterFoam") is not WaterFoam foam)
            return;
        foam.Object.Position = place;
        foam.InitWithWaterY(level, isBig);
        foam.PlayPooledFX(ifAutoRecycle: true);
    }

    void Push(Vector3 ahead, float turn)
    {
        if (!Tank.inWater || Tank.RigidBody is not { } body)
            return;
        body.Velocity += ahead * WATER_FORWARD_FORCE;
        body.AngularVelocity += Vector3.UnitY * (turn * ROTATE_FORCE);
    }
}

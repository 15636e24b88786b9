using Game.Combat;

namespace Game.Workshop.Bridge;

/// <summary>
/// The bridge by which one comes to a map, and from there to the next. Its x leads on: the exit that one leaves by lies at -21, the next way in at 0. It says
/// where the player is, and whoever leads the run lets it come and go.
/// </summary>
public sealed class Construct_Bridge : VComponent
{
    /// <summary>Metres from an exit to the next way in; and where somebody stands who comes to the first map.</summary>
    const float Way = 7 * CMapCommon.RECT_WIDTH, Start = -9;

    /// <summary>Metres along the way: from there on he is on the podium.</summary>
    const float Stage = -12;

    /// <summary>Seconds between two looks at the tank.</summary>
    const float INTERVAL = 0.5f;

    /// <summary>How high the boards are above the foot of a way in, in metres: one drives on the tops of blocks.</summary>
    public const float Deck = CMapCommon.RECT_HEIGHT;

    float t;
    bool isAnimatingOut;
    Action? waitAnimateIn;

    /// <summary>The tank has come from a map, has gone onto one, or has arrived where the run ends.</summary>
    [field: ThreadStatic] public static event Action? OnTankEnter;

    /// <inheritdoc cref="OnTankEnter"/>
    [field: ThreadStatic] public static event Action? OnTankLeft;

    /// <inheritdoc cref="OnTankEnter"/>
    [field: ThreadStatic] public static event Action? OnTankArrivedEndPoint;

    /// <summary>The player likes the map that he has finished, or wants to find it again.</summary>
    [field: ThreadStatic] public static event Action<bool>? onLikePressed;

    /// <inheritdoc cref="onLikePressed"/>
    [field: ThreadStatic] public static event Action<bool>? onFavoPressed;

    /// <summary>What one drives on: to the next way in, from the last exit, and where the run ends.</summary>
    public required SceneObject entrancePart { get; init; }

    /// <inheritdoc cref="entrancePart"/>
    public required SceneObject exitPart { get; init; }

    /// <inheritdoc cref="entrancePart"/>
    public required SceneObject endPart { get; init; }

    /// <summary>All that is seen of it.</summary>
    public required SmoothMotion Look { get; init; }

    public required Podium Podium { get; init; }
    internal FoldingRule Rule { get; init; } = null!;
    internal BridgeLift Lift { get; init; } = null!;

    /// <summary>Lets nobody back onto a map that is leaving.</summary>
    internal Barrier Flap { get; init; } = null!;

    /// <summary>Lets nobody on before the next one is there.</summary>
    internal Barrier Bar { get; init; } = null!;

    internal IReadOnlyList<BridgePad> Pads { get; init; } = [];

    public CMapBridgeMode BridgeMode { get; private set; }
    public CMapBridgeTankState TankState { get; private set; }

    /// <summary>Whether the player is on it, between two maps or before the first.</summary>
    public bool HasTank => TankState != CMapBridgeTankState.AllTankLeftEntrance;

    /// <summary>Where a tank begins, or comes back: above the boards, should they be on their way.</summary>
    public Vector3 TankStartPosition() => Object.PointToWorld(new(Start, Deck + 0.1f, 0)) + new Vector3(0, Math.Max(0, Lift.Goal - Object.Position.Y), 0);

    public Quaternion TankStartRotation() => Object.Rotation * Space.Turn(0, 90);

    /// <summary>Unfolds it from an exit, as soon as it is free.</summary>
    /// <param name="rotation">Where it leads: along its x.</param>
    /// <param name="position">The foot of the exit.</param>
    public void SetModeAndAnimateIn(CMapBridgeMode mode, Quaternion rotation, Vector3 position)
    {
        if (isAnimatingOut)
        {
            waitAnimateIn = () => SetModeAndAnimateIn(mode, rotation, position);
            return;
        }
        TankState = CMapBridgeTankState.AllTankLeftEntrance; // he stands at an exit, however quickly he has come there from the last bridge
        Put(position + Vector3.Transform(new(Way, 0, 0), rotation), rotation);
        SetBridgeMode(mode, isOpen: false);
        Rule.Unfold();
    }

    /// <summary>Nobody needs it any more: it folds up.</summary>
    public void AnimateOut()
    {
        isAnimatingOut = true;
        entrancePart.SetActive(false);
        exitPart.SetActive(false);
        Flap.Stop.IsEnabled = false;
        Rule.FoldUp(() =>
        {
            isAnimatingOut = false;
            Look.Object.SetActive(false);
            var next = waitAnimateIn;
            waitAnimateIn = null;
            next?.Invoke();
        });
    }

    /// <summary>Stands ready for the first map.</summary>
    /// <param name="height">Of the foot of its way in.</param>
    public void Begin(float height)
    {
        Put(new(0, height, 0), Quaternion.Identity);
        SetBridgeMode(CMapBridgeMode.EntranceOnly, isOpen: true);
    }

    /// <summary>The next map is there: one can drive on as soon as the bridge is as high.</summary>
    public void Open() => Run(OpenWhenLevel());

    IEnumerator<Wait> OpenWhenLevel()
    {
        yield return Wait.Until(() => !Lift.IsMoving);
        Bar.Set(isShut: false);
    }

    protected override void OnCreate() => Begin(0);

    protected override void OnUpdate()
    {
        if (!Network.IsServer || (t += Time.Delta) <= INTERVAL)
            return;
        t = 0;
        if (BaseCampObject.localCampObject is { } tank)
            Notice(Object.PointToLocal(tank.Object.Position));
    }

    void Notice(Vector3 tank)
    {
        switch (BridgeMode, TankState)
        {
            case (CMapBridgeMode.EntranceOnly, CMapBridgeTankState.AllTankInEntrance) or (CMapBridgeMode.EntranceAndExit, CMapBridgeTankState.AllTankEnteredBridge) when tank.X > 0:
                TankState = CMapBridgeTankState.AllTankLeftEntrance;
                OnTankLeft.Tell();
                break;
            case (CMapBridgeMode.EntranceAndExit or CMapBridgeMode.End, CMapBridgeTankState.AllTankLeftEntrance)
                when tank is { Z: > -1.5f and < 1.5f, Y: > 1.6f and < 4, X: > -18 and < -3 }:
                TankState = CMapBridgeTankState.AllTankEnteredBridge;
                Flap.Set(isShut: true);
                OnTankEnter.Tell();
                break;
            case (CMapBridgeMode.End, CMapBridgeTankState.AllTankEnteredBridge) when tank.X > Stage:
                TankState = CMapBridgeTankState.TankArrivedExit;
                OnTankArrivedEndPoint.Tell();
                break;
        }
    }

    internal static void SayLike() => onLikePressed.Tell(true);
    internal static void SayFavourite() => onFavoPressed.Tell(true);

    void Put(Vector3 position, Quaternion rotation)
    {
        (Object.Position, Object.Rotation) = (position, rotation);
        Look.Restart();
    }

    void SetBridgeMode(CMapBridgeMode mode, bool isOpen)
    {
        BridgeMode = mode;
        Look.Object.SetActive(true);
        entrancePart.SetActive(mode != CMapBridgeMode.End);
        exitPart.SetActive(mode != CMapBridgeMode.EntranceOnly);
        endPart.SetActive(mode == CMapBridgeMode.End);
        Podium.Object.SetActive(mode == CMapBridgeMode.End);
        var first = mode == CMapBridgeMode.EntranceOnly ? BridgeTemplate.FirstOfEntrance : 0;
        Rule.Show(first, (mode == CMapBridgeMode.End ? BridgeTemplate.FirstOfEntrance : RuleModel.Boards) - first, isOpen);
        Flap.Look.SetParent(Rule.Boards[first], keepPlace: false);
        Flap.Stop.Object.LocalPosition = new(BridgeTemplate.HingeOf(first), 0, 0);
        Flap.Set(isShut: mode == CMapBridgeMode.EntranceOnly, atOnce: true);
        Bar.Set(isShut: mode != CMapBridgeMode.End, atOnce: true);
        var isAsked = CMapGameSceneModule.Instance?.Content is { } map && CMapCenter.AsksFor(map.map_id);
        foreach (var pad in Pads)
        {
            pad.Object.SetActive(mode != CMapBridgeMode.EntranceOnly && isAsked);
            pad.Renew();
            pad.Object.LocalRotation = Quaternion.Inverse(Object.Rotation); // its picture is for the player, whichever way the bridge leads
        }
    }
}

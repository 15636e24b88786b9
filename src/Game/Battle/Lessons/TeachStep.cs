using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Devices.Detectors;

namespace Game.Battle.Lessons;

/// <summary>
/// A step of a lesson. It stands where the player has to go or to do something, says so, and shows how. Once that is done, the next one begins;
/// after the last the level is won. <see cref="TeachStepRoot"/> holds them.
/// </summary>
public sealed partial class TeachStep : TankEnterDetector
{
    /// <summary>Seconds of real time in which the player enjoys his victory.</summary>
    const float VictoryTime = 3;

    readonly List<BaseLifeObject> enemyTanksPool = [];

    public bool IsFinished { get; private set; }

    /// <summary>The one that has begun last.</summary>
    [field: ThreadStatic] public static TeachStep? currentTeachStep { get => field.Alive(); private set; }

    /// <summary>A step has been done.</summary>
    [field: ThreadStatic] public static event Action<TeachStep>? onFinished;

    public SceneObject? nextTeachStep { get; set; }
    public FinishWay finishWay { get; init; } = FinishWay.OnTankEnter;

    /// <summary>What has to blow up for <see cref="FinishWay.OnExplosion"/>.</summary>
    public ExplosionObject? fiWayExploObject { get; init; }

    /// <summary>Through here leads the way, for whoever is farther off. Null if any way will do.</summary>
    public Vector3? Entrance { get; init; }

    /// <summary>Marks the place, if it is to be seen.</summary>
    public SceneObject? locateImage { get; init; }

    public bool showLocateImage { get; init; } = true;
    public GestureType gestureType { get; init; } = GestureType.Tap;

    /// <summary>Says what to do, by a <see cref="VController"/>.</summary>
    public SceneObject? introText { get; init; }

    static NetTankBody? playerTank => BaseCampObject.localCampObject as NetTankBody;

    /// <summary>Where one drives first from a place.</summary>
    public Vector3 GoalFrom(Vector3 place) => Entrance is { } entrance && Vector3.Distance(place, Object.Position) > Vector3.Distance(entrance, Object.Position) ? entrance : Object.Position;

    /// <summary>Begins it.</summary>
    public void DoAction()
    {
        currentTeachStep = this;
        Log.Info($"教学步骤开始：{Object.Name}");
        introText?.Get<VController>().Play(true);
        if (!showLocateImage)
            locateImage?.SetActive(false);
        if (finishWay is FinishWay.OnSwipeUp or FinishWay.OnSwipeDown)
            WaitForSwipe();
        else if (finishWay == FinishWay.OnEnemyTankDead)
            WaitForDeaths();
        else if (gestureType is GestureType.SwipUp or GestureType.SwipDown)
            WaitForSwipe();
        else if (finishWay == FinishWay.OnExplosion)
            WaitForExplosion();
        SwitchControls();
    }

    /// <summary>It is done: on to the next.</summary>
    public void FinishStep()
    {
        if (IsFinished)
            return; // both tracks of a tank have come in
        IsFinished = true;
        Log.Info($"教学步骤完成：{Object.Name}");
        StopListening();
        GesturesController.instance?.CloseAllGesture();
        introText?.Get<VController>().Play(false);
        onFinished.Tell(this);
        if (nextTeachStep == null)
            AfterReal(VictoryTime, static () => NetGameController.instance?.GameOverStandAlone(win: true, CubeBonus.gotCubeBonus));
        else if (!nextTeachStep.IsSwitchedOn)
            Begin(nextTeachStep);
        if (finishWay == FinishWay.OnEnemyTankDead)
            locateImage?.SetActive(false); // the wrecks stay
        else
            Object.Destroy();
    }

    /// <summary>For a scene's animations: it is done if they have switched off the first thing below it.</summary>
    public void CheckOnChildrenDisable()
    {
        if (Object.Children is [{ IsActive: false }, ..])
            FinishStep();
    }

    protected override void OnTankEnter(BaseTankBody tank)
    {
        if (finishWay == FinishWay.OnTankEnter && tank.teamID == 0)
            FinishStep();
    }

    protected override void OnDestroy() => StopListening();

    /// <summary>What stands below a step is not in the battle before. The player may have driven ahead, and stand where a tank comes.</summary>
    static void Begin(SceneObject step)
    {
        foreach (var tank in step.FindAllBelow<NetTankBody>(inactive: true))
            tank.Object.Position = ElbowRoom.At(tank.Object.Position, tank.Object.Forward);
        step.SetActive(true);
        foreach (var thing in step.FindAllBelow<NetObject>())
            if (!thing.IsSpawned && Network.IsServer)
                Network.Spawn(thing.Object);
        step.Get<TeachStep>().DoAction();
    }

    void WaitForDeaths()
    {
        Object.FindAllBelow(inactive: true, into: enemyTanksPool);
        foreach (var enemy in enemyTanksPool)
            enemy.controledByPlayer = false;
        BaseLifeObject.onDeadGlobal += OnEnemyTankDead;
        GesturesController.instance?.ShowGestureType(gestureType, Object);
    }

    void OnEnemyTankDead(BaseLifeObject dead)
    {
        enemyTanksPool.Remove(dead);
        if (enemyTanksPool.Count == 0)
            FinishStep();
    }

    void WaitForExplosion()
    {
        if (fiWayExploObject.Alive() is { Exploded: false } explosive)
            explosive.onExploded += FinishStep;
        else
            FinishStep();
    }

    void StopListening()
    {
        BaseLifeObject.onDeadGlobal -= OnEnemyTankDead;
        fiWayExploObject?.onExploded -= FinishStep;
        StopWaitingForSwipe();
    }
}

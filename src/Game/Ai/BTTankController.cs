using Game.Ai.Trees;
using Game.Battle;
using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Ai;

/// <summary>Steers a tank by a tree of conditions and behaviours, and keeps in mind what it has seen, heard and felt.</summary>
public sealed class BTTankController : NPCTankController
{
    /// <summary>How far it hears shots, in metres.</summary>
    const float hearRange = 14;

    /// <summary>Where something stands in its way: the box ahead of it, in metres.</summary>
    static readonly Vector3 DetectorPlace = new(0, 0, 2), DetectorSize = new(4.8f, 1, 1.5f);

    List<BTObject> btObjects = [];
    BTNode? rootNode;

    /// <summary>The node at which the next step begins, if the tree does not begin at its root.</summary>
    public BTNode? continueNode { get; set; }

    public BaseTurret? turret { get => field.Alive(); private set; }

    /// <summary>Where it is at home.</summary>
    public Vector3 StartPosition { get; set; }

    /// <summary>The enemy that it fights.</summary>
    public BaseLifeObject? target { get => field.Alive(); set; }

    /// <summary>Where it stood when it saw him.</summary>
    public Vector3 selfPosWhenFoundTarget { get; set; }

    /// <summary>The enemy of whom it has lost sight, and where.</summary>
    public BaseLifeObject? lastTarget { get => field.Alive(); set; }

    /// <inheritdoc cref="lastTarget"/>
    public Vector3 lastTargetPosition { get; set; }

    /// <summary>It has been hit, from there.</summary>
    public bool receiveDamage { get; set; }

    /// <inheritdoc cref="receiveDamage"/>
    public Vector3 damageSourcePos { get; private set; }

    /// <summary>It has heard an enemy fire, there.</summary>
    public bool hearFire { get; set; }

    /// <inheritdoc cref="hearFire"/>
    public Vector3 hearFirePos { get; private set; }

    public override void MFixedUpdate()
    {
        if (!Activated || rootNode == null)
            return;
        foreach (var part in btObjects)
            part.BeforeUpdateAction();
        (continueNode ?? rootNode).UpdateAction();
        foreach (var part in btObjects)
            part.AfterUpdateAction();
    }

    /// <summary>Drives over the ground in a direction, x and z. False if somebody stands in its way.</summary>
    public bool AIMoveTowards(Vector2 dir)
    {
        var body = TankBody!;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life != body && IsInWay(body.Object.PointToLocal(life.Object.Position)))
                return false;
        body.ApplyMoveTowards(dir, 1);
        return true;
    }

    public void AIRotateTowrads(Vector2 dir)
    {
        if (TankBody is { CanMove: true } body)
            body.RotateTowards(dir, ignoreThresholdLimit: false);
    }

    public void RequestFireAtTarget()
    {
        if (target is { } enemy)
            TankBody!.AIRequestFireAt(enemy.Center);
    }

    public bool AIFinisheCD() => TankBody!.AIFinishCD();

    protected override void OnStart()
    {
        turret = Object.FindBelow<BaseTurret>();
        StartPosition = selfPosWhenFoundTarget = Object.Position;
        rootNode = FindTree();
        if (rootNode == null)
        {
            IsEnabled = false;
            return;
        }
        rootNode.Init(this);
        btObjects = rootNode.Object.FindAllBelow<BTObject>();
        TankBody!.onSerGetDamageFromSource += OnGetDamage;
        FlyerExplosionObject.onFlyerObjectInit += OnHearFire;
    }

    protected override void OnDestroy()
    {
        TankBody?.onSerGetDamageFromSource -= OnGetDamage;
        FlyerExplosionObject.onFlyerObjectInit -= OnHearFire;
    }

    static bool IsInWay(Vector3 place)
    {
        var way = Vector3.Abs(place - DetectorPlace) * 2;
        return way.X < DetectorSize.X && way.Y < DetectorSize.Y && way.Z < DetectorSize.Z;
    }

    /// <summary>The tree that stands on the tank already, or the one of its level.</summary>
    BTNode? FindTree()
    {
        if (Object.FindBelow<BTNode>() is { } own)
            return own;
        BTAILevel? level = TankBaseSceneController.GetGameSceneType() == GameSceneType.OnLine
            ? NetGameControllerBase.serverOnlineGameRoomType == FightServerRoomType.CasualMode ? BTAILevel.CasualPVPAI : BTAILevel.DodgePVPAI
            : Object.Find<TankPropertySetter>()?.btaiLevel;
        return level is { } known ? VTool_Tank.InstantiateResourceAndSetRoot<BTNode>(ResourcePath.GetBTAIPath(known), Object) : null;
    }

    void OnGetDamage(SceneObject? source)
    {
        if (source != null)
            (receiveDamage, damageSourcePos) = (true, source.Position);
    }

    void OnHearFire(FlyerExplosionObject shell)
    {
        if (shell.MyDamageSource.Alive()?.Find<BaseLifeObject>() is { } shooter && TankBody!.IsHostile(shooter)
            && Vector3.DistanceSquared(shell.initPos, Object.Position) < hearRange * hearRange)
            (hearFire, hearFirePos) = (true, shell.Object.Position);
    }
}

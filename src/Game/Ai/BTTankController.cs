using Game.Ai.Trees;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Equipment;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.Data.Scenes;

namespace Game.Ai;

/// <summary>Steers a tank by a tree of conditions and behaviours, and keeps in mind what it has seen, heard and felt.</summary>
public sealed partial class BTTankController : NPCTankController
{
    /// <summary>Seconds at most until it sets out in arenas, where it plays as people do: they do not start all at once.</summary>
    const float LongestYawn = 1.2f;

    List<BTObject> btObjects = [];
    double? awakeAt;
    BTNode? rootNode;

    /// <summary>Who drives. Unless set, that follows from the room online, and from what the tank was given in a level.</summary>
    public BTAILevel? Character { get; init; }

    /// <summary>Seconds that it leaves others to look round before it sets out, unless they hit it.</summary>
    public float Courtesy { get; set; }

    /// <summary>It need not wait any longer.</summary>
    public void SetOut() => awakeAt = Time.Now;

    /// <summary>The node at which the next step begins, if the tree does not begin at its root.</summary>
    public BTNode? continueNode { get; set; }

    public BaseTurret? turret { get => field.Alive(); private set; }

    /// <summary>Where it is at home.</summary>
    public Vector3 StartPosition
    {
        get;
        set => (field, homeGround) = (value, (-1, -1));
    }

    /// <summary>The enemy that it fights.</summary>
    public BaseLifeObject? target { get => field.Alive(); set; }

    /// <summary>Where it stood when it saw him.</summary>
    public Vector3 selfPosWhenFoundTarget { get; set; }

    /// <summary>The enemy of whom it has lost sight, and where.</summary>
    public BaseLifeObject? lastTarget { get => field.Alive(); set; }

    /// <inheritdoc cref="lastTarget"/>
    public Vector3 lastTargetPosition { get; set; }

    public override void MFixedUpdate()
    {
        if (!Activated || rootNode == null || Time.Now < (awakeAt ??= Time.Now + Courtesy + (IsOnline ? Chance.Between(0, LongestYawn) : 0)))
            return;
        WatchTarget();
        LookForOpening();
        foreach (var part in btObjects)
            part.BeforeUpdateAction();
        (continueNode ?? rootNode).UpdateAction();
        foreach (var part in btObjects)
            part.AfterUpdateAction();
        WatchProgress();
    }

    static bool IsOnline => SceneFacts.Here.IsOnline;

    protected override void OnStart()
    {
        if (IsOnline && !NetGameControllerBase.aiObjectPool.Contains(TankBody!))
            NetGameControllerBase.aiObjectPool.Add(TankBody!);
        turret = Object.FindBelow<BaseTurret>();
        StartPosition = selfPosWhenFoundTarget = progressMark = Object.Position;
        FavouriteSide = Chance.Between(0, 1) * 2 - 1;
        rootNode = FindTree();
        if (rootNode == null)
        {
            IsEnabled = false;
            return;
        }
        rootNode.Init(this);
        btObjects = rootNode.Object.FindAllBelow<BTObject>();
        TankBody!.onSerGetDamageFromSource += OnGetDamage;
        Bang.Heard += OnHearFire;
        CommandAbleExplosionObject.onCommandableObjectExplod += OnShellBurst;
    }

    protected override void OnDestroy()
    {
        if (TankBody is { } tank)
            NetGameControllerBase.aiObjectPool.Remove(tank);
        TankBody?.onSerGetDamageFromSource -= OnGetDamage;
        Bang.Heard -= OnHearFire;
        CommandAbleExplosionObject.onCommandableObjectExplod -= OnShellBurst;
    }

    /// <summary>The tree that stands on the tank already, or the one of its character.</summary>
    BTNode? FindTree()
    {
        if (Object.FindBelow<BTNode>() is { } own)
            return own;
        BTAILevel? character = Character ?? (IsOnline
            ? NetGameControllerBase.serverOnlineGameRoomType == FightServerRoomType.CasualMode ? BTAILevel.CasualPVPAI : BTAILevel.DodgePVPAI
            : Object.Find<TankPropertySetter>()?.btaiLevel);
        return character is { } known ? VTool_Tank.InstantiateResourceAndSetRoot<BTNode>(ResourcePath.GetBTAIPath(known), Object) : null;
    }
}

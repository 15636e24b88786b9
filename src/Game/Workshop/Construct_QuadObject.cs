using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Workshop.Blocks;

namespace Game.Workshop;

/// <summary>
/// Lets fire wear down one kind of brick of the map on its object, quarter by quarter. The server decides, and all see it; who comes later finds the same holes.
/// </summary>
public sealed partial class Construct_QuadObject : BaseNetComponent, IConstruct_QuadObject
{
    /// <summary>Seconds in which a beam wears a quarter by one.</summary>
    const float LASER_HIT_TIME_AP = 2, LASER_HIT_TIME_NORMAL = 0.5f;

    /// <summary>So many punches wear a quarter of tin by one.</summary>
    const int PunchesOnTin = 3;

    /// <summary>What lasers and fists have begun, by the cell and its quarter.</summary>
    readonly Dictionary<(XYZPos Cell, int Quarter), (float Burnt, int Punched)> begun = [];

    readonly List<(int Position, QuadLife Life)> clientWaitProcessQuad = [];

    /// <summary>A shell may touch two parts of a brick at once. It counts once.</summary>
    (IShell Shell, double At) lastHit;

    bool isExplained;

    /// <summary>Then tin stays shut: a map must not be public that nobody gets through without shells that many don't have.</summary>
    static bool IsExam => CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.SelfReviewMode;

    /// <summary>Its number in the table of things.</summary>
    public required int Kind { get; init; }

    /// <summary>Whether only what goes through armour wears it, or explodes.</summary>
    public bool onlyWorkByAPShell { get; init; }

    CMapRoot Root => field ??= Object.Get<CMapRoot>();

    public void OnHitByShell(IShell shell, in Contact collision)
    {
        var damage = shell.ShellDamage;
        if (!Network.IsServer || lastHit == (shell, Time.Now) || Find(collision.Point, collision.Normal) is not { } cell)
            return;
        lastHit = (shell, Time.Now);
        if (onlyWorkByAPShell && damage is { ap: <= 0, extraAP: <= 0 } && (IsExam || !damage.isAreaDamage))
            Explain(shell);
        else if (QuarterAt(cell, collision.Point) is >= 0 and var quarter)
            Wear(cell, quarter, CostOf(damage));
    }

    /// <summary>Tells the player once why his shells do nothing.</summary>
    void Explain(IShell shell)
    {
        if (isExplained || BaseCampObject.localCampObject is not { } player || shell.MyDamageSource != player.Object)
            return;
        isExplained = true;
        Toast.Show(Localization.Get(IsExam ? "tin_in_exam" : "tin_needs_shell"));
    }

    public void OnHitByLaser(Hit hit, bool hasAP)
    {
        if (!Network.IsServer || onlyWorkByAPShell && !hasAP || Find(hit.Point, hit.Normal) is not { } cell || QuarterAt(cell, hit.Point) is not (>= 0 and var quarter))
            return;
        var (burnt, punched) = begun.GetValueOrDefault((cell, quarter));
        var enough = onlyWorkByAPShell ? LASER_HIT_TIME_AP : LASER_HIT_TIME_NORMAL;
        burnt += Time.Delta;
        var isEnough = burnt >= enough - 0.001f; // a sum of steps
        begun[(cell, quarter)] = (isEnough ? burnt - enough : burnt, punched);
        if (isEnough)
            Wear(cell, quarter, 1);
    }

    public void OnHitByKongFuPunch(Hit hit)
    {
        if (!Network.IsServer || Find(hit.Point, hit.Normal) is not { } cell || QuarterAt(cell, hit.Point) is not (>= 0 and var quarter))
            return;
        var (burnt, punched) = begun.GetValueOrDefault((cell, quarter));
        var isEnough = !onlyWorkByAPShell || ++punched >= PunchesOnTin;
        begun[(cell, quarter)] = (burnt, isEnough ? 0 : punched);
        if (isEnough)
            Wear(cell, quarter, 1);
    }

    /// <summary>Server: something strikes a brick from within, on all sides. The third blow breaks it.</summary>
    public void Knock(XYZPos cell)
    {
        for (var quarter = 0; quarter < QuadLife.Length && Root.Blocks?[cell] is { IsAir: false } block && block.RawID == Kind; quarter++)
            if (block.Wear[quarter] < QuadLife.Gone)
                Wear(cell, quarter, cost: 1);
    }

    /// <summary>Server: something goes right through a brick.</summary>
    public void Smash(XYZPos cell) => Leave(cell, QuadLife.AllGone, isOpen: true);

    /// <inheritdoc cref="Smash(XYZPos)"/>
    /// <param name="hit">Where it meets something. Nothing happens unless that is one of these bricks.</param>
    public void Smash(in Hit hit)
    {
        if (Network.IsServer && Find(hit.Point, hit.Normal) is { } cell)
            Smash(cell);
    }

    /// <summary>The block at a place is worn like this now.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcSetQuad(int intPos, QuadLife life);
    void OnRpcSetQuad(int intPos, QuadLife life) => Set(intPos, life, isSeen: true);

    protected override void OnCreate() => CMapRoot.onBuildInGameScene += BeginAnew;
    protected override void OnDestroy() => CMapRoot.onBuildInGameScene -= BeginAnew;

    protected override void WriteInitial(PacketWriter writer)
    {
        var worn = (Root.Blocks?.Worn ?? []).Where(block => IsOwn(block.Block)).ToArray();
        writer.Write(worn.Length);
        foreach (var (cell, block) in worn)
        {
            writer.Write(CMapCommon.XYZPos_To_IntPos(cell, Root.boundXZ));
            writer.Write(block.Wear);
        }
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out int count);
        for (var i = 0; i < count && !reader.Failed; i++)
        {
            reader.Read(out int position);
            reader.Read(out QuadLife life);
            clientWaitProcessQuad.Add((position, life));
        }
    }

    /// <summary>The one for clay also remembers the wood that has fallen.</summary>
    bool IsOwn(Block block) => block.RawID == Kind || Kind == Block.Brick && !block.IsBreakable;

    /// <summary>Another map stands here. What was known of it before it came holds now.</summary>
    void BeginAnew(CMapRoot root)
    {
        begun.Clear();
        isExplained = false;
        foreach (var (position, life) in clientWaitProcessQuad)
            Set(position, life, isSeen: false);
        clientWaitProcessQuad.Clear();
    }

    /// <summary>The brick of its kind that has been hit at a place, or null.</summary>
    XYZPos? Find(Vector3 point, Vector3 normal)
    {
        const float Skin = 0.1f; // metres
        var cell = MapBlocks.CellAt(Object.PointToLocal(point - normal * Skin));
        return Root.Blocks?[cell] is { IsAir: false } block && block.RawID == Kind ? cell : null;
    }

    int QuarterAt(XYZPos cell, Vector3 point)
    {
        var place = Object.PointToLocal(point) - MapBlocks.PlaceOf(cell);
        return Root.Blocks![cell].Wear.StruckAt(new(place.X, place.Z));
    }

    int CostOf(Damage damage)
    {
        var (isPiercing, isWide) = (damage.ap + damage.extraAP > 0, damage.isAreaDamage);
        return onlyWorkByAPShell ? (isPiercing || damage.isRealDamage ? 1 : 0) + (isWide ? 2 : 0) : 1 + (isPiercing ? 1 : 0) + (isWide ? 2 : 0);
    }

    void Wear(XYZPos cell, int quarter, int cost)
    {
        var life = Root.Blocks![cell].Wear;
        life[quarter] = Math.Min(life[quarter] + cost, QuadLife.Gone);
        Leave(cell, life, isOpen: life[quarter] >= QuadLife.Gone);
    }

    /// <param name="life">What is left of a brick.</param>
    /// <param name="isOpen">Whether there is a new way.</param>
    void Leave(XYZPos cell, QuadLife life, bool isOpen)
    {
        Tell(cell, life);
        if (life.IsGone)
            foreach (var fallen in Root.Blocks!.FallWith(cell))
                Tell(fallen, QuadLife.AllGone);
        if (isOpen)
            Root.RequestUpdateNavMesh();
    }

    void Tell(XYZPos cell, QuadLife life)
    {
        var position = CMapCommon.XYZPos_To_IntPos(cell, Root.boundXZ);
        Set(position, life, isSeen: true);
        RpcSetQuad(position, life);
    }

    void Set(int position, QuadLife life, bool isSeen)
    {
        if (Root.Blocks is not { } blocks || position < 0)
            return;
        var cell = CMapCommon.IntPos_To_XYZPos(position, blocks.Bound);
        if (blocks[cell] is not { IsAir: false } block)
            return;
        life = life.Possible;
        blocks[cell] = block with { Wear = life };
        if (isSeen && Config.activateFX)
            BlockEffects.Play(Object, Root.Views.Dress, cell, block, life);
    }
}

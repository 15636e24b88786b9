using Game.Combat.Deaths;
using Game.Combat.Paints;

namespace Game.Combat.Turrets;

/// <summary>
/// Has its tank steal turrets: when it drives up to one that lies about, that jumps onto its roof and fires for it. It lies beside the body of a tank with a
/// <see cref="BaseInstallableTurret"/>. Who joins later finds the same guns there.
/// </summary>
public sealed partial class TurretThief : BaseNetComponent, IEndsWithTank, IWearsOut
{
    /// <summary>How near a turret must lie, in metres.</summary>
    public const float Reach = 2;

    /// <summary>How broad a turret is, in metres.</summary>
    const float Breadth = 0.9f;

    readonly List<StolenTurret> loot = [];
    BoxCollider tower = null!;
    bool isReady;

    public required BaseInstallableTurret Roof { get; init; }

    /// <summary>What it has stolen, the first first.</summary>
    public IReadOnlyList<StolenTurret> Loot => loot;

    /// <summary>After the body, before the turrets.</summary>
    protected override int Weight => 9;

    /// <summary>Server to all. A turret has a number, and not a place in a list: no two peers need to have seen the same.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcCheckAndAddTurret(StolenTurret turret);
    void OnRpcCheckAndAddTurret(StolenTurret turret) => Take(turret);

    /// <summary>Shells meet what it has stolen, but no gate is too low for it.</summary>
    protected override void OnCreate() =>
        Object.Add(new SceneObject("loot", at: Object.PointToLocal(Roof.Object.Position), layer: Layer.ShellBound) { new BoxCollider { IsEnabled = false }.As(out tower) });

    protected override void OnStart()
    {
        isReady = true;
        foreach (var turret in loot)
            Mount(turret);
    }

    protected override void OnUpdate()
    {
        if (Network.IsServer)
            CheckAndAddTurret();
    }

    public void WriteWear(PacketWriter writer) => writer.Write([.. loot], static (to, turret) => to.Write(turret));

    public void ReadWear(ref PacketReader reader, float age)
    {
        reader.Read(out StolenTurret[]? stolen, static (ref from, out turret) => from.Read(out turret));
        loot.AddRange(stolen ?? []);
    }

    void CheckAndAddTurret()
    {
        var lying = FlyOffedTurret.flyOffedTurretList;
        for (var i = lying.Count - 1; i >= 0; i--)
            if (lying[i] is { HasLanded: true } found && Vector3.DistanceSquared(found.Object.Position, Object.Position) < Reach * Reach
                && Roof.HasRoomFor(found.Turret))
            {
                var stolen = new StolenTurret(found.From, found.Tank, found.Turret.ShellType, found.Turret.shellDamage.damage);
                Take(stolen);
                RpcCheckAndAddTurret(stolen);
            }
    }

    void Take(in StolenTurret stolen)
    {
        loot.Add(stolen);
        if (isReady)
            Mount(stolen);
    }

    void Mount(StolenTurret stolen)
    {
        var lying = FlyOffedTurret.flyOffedTurretList.Find(one => one.From == stolen.from);
        var turret = (lying ?? FlyOffedTurret.Make(stolen)).Turret;
        var (place, turn) = (turret.Object.Position, turret.Object.Rotation);
        Roof.AddTurret(turret.Object.Get<FlyOffedTurret>());
        (tower.Center, tower.Size, tower.IsEnabled) = (new(0, Roof.Top / 2, 0), new(Breadth, Roof.Top, Breadth), true);
        if (lying != null)
            turret.Object.Add(new RoofLeap(place, turn));
        Object.Find<HealthColor>()?.AddMeshRenderers([.. turret.Object.FindAllBelow<ModelView>(inactive: true)]);
        Object.Find<TeamColors>()?.Renew();
    }
}

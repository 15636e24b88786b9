using Game.Combat;

namespace Game.Tanks.Kit;

/// <summary>Lets a missile smear those whom it hits, for all to see. It lies beside it. Who comes into the battle later finds them as sticky as they are.</summary>
public sealed partial class Sticky : BaseNetComponent
{
    /// <summary>Whom it has covered, by their network numbers, and when.</summary>
    readonly List<(uint Tank, double At)> covered = [];

    /// <inheritdoc cref="Smear.Look"/>
    public required Model Look { get; init; }

    /// <inheritdoc cref="Smear.Seconds"/>
    public required float Seconds { get; init; }

    /// <summary>Server: covers a tank.</summary>
    public void Cover(NetTankBody tank)
    {
        covered.RemoveAll(one => one.Tank == tank.Net.Id || Time.Now - one.At > Seconds);
        covered.Add((tank.Net.Id, Time.Now));
        OnRpcCover(tank);
        RpcCover(tank);
    }

    /// <summary>Server to all others.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcCover(NetTankBody? tank);
    void OnRpcCover(NetTankBody? tank) => Smear.Cover(tank, Look, Seconds);

    /// <summary>Now all tanks are there.</summary>
    protected override void OnStart()
    {
        foreach (var (tank, at) in covered)
            using (Time.GoBack((float)(Time.Now - at)))
                OnRpcCover(Network.Find(tank)?.Object.Find<NetTankBody>());
    }

    protected override void WriteInitial(PacketWriter writer) => writer.Write([.. covered], static (to, one) =>
    {
        to.Write(one.Tank);
        to.Write((float)(Time.Now - one.At));
    });

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out (uint, double)[]? before, static (ref from, out one) =>
        {
            from.Read(out uint tank);
            from.Read(out float ago);
            one = (tank, Time.Now - ago);
        });
        covered.AddRange(before ?? []);
    }
}

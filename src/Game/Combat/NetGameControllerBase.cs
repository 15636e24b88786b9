using Game.Data.Battles;

namespace Game.Combat;

/// <summary>The battle, as far as those know it who fight in it: who takes part, what counts, and how a tank comes in.</summary>
public abstract partial class NetGameControllerBase : BaseNetComponent
{
    static readonly BattleOrder Usual = new("");

    /// <summary>That of the scene; null outside battles.</summary>
    [field: ThreadStatic] public static NetGameControllerBase? instance { get => field.Alive(); private set; }

    /// <summary>The tanks of the players.</summary>
    [field: ThreadStatic] public static List<BaseLifeObject> playersObjectPool => field ??= [];

    /// <summary>The tanks that the computer drives.</summary>
    [field: ThreadStatic] public static List<BaseLifeObject> aiObjectPool => field ??= [];

    /// <summary>What scores count, by the rules that came last.</summary>
    [field: ThreadStatic] public static ScoreType CurrentScoreType { get; set; }

    /// <summary>Server: which battle it leads.</summary>
    [field: ThreadStatic] public static BattleOrder Order { get => field ?? Usual; set; }

    /// <summary>Server: what its room is for.</summary>
    public static FightServerRoomType serverOnlineGameRoomType => Order.RoomType;

    /// <summary>Client: what the server's room is for.</summary>
    public FightServerRoomType clientOnlineGameRoomType { get; private set; }

    /// <summary>Seconds that are left of what is going on now. Only the server counts.</summary>
    public float countDown { get; protected set; } = 3;

    /// <summary>Server: puts a tank into the battle.</summary>
    /// <param name="initAction">Sets it up before it lives.</param>
    public SceneObject CreateTank_StandAlone(Vector3 position, Quaternion rotation, TankType tType, SceneObject root, Action<SceneObject>? initAction = null)
    {
        var tank = NetTemplatesController.GetATank(tType);
        (tank.LocalPosition, tank.LocalRotation) = (root.PointToLocal(position), Quaternion.Inverse(root.Rotation) * rotation);
        initAction?.Invoke(tank);
        root.Add(tank);
        Network.Spawn(tank);
        return tank;
    }

    /// <summary>Server: lets the computer drive a tank.</summary>
    public abstract void GiveToComputer(NetTankBody tank);

    /// <summary>Server: where somebody comes down whom a skill takes across the map to a place.</summary>
    public abstract Vector3 LandingFor(Vector3 place);

    /// <summary>Shows the player how many seconds are left.</summary>
    protected abstract void ShowLastTime(float seconds);

    protected override void OnCreate()
    {
        instance = this;
        playersObjectPool.Clear();
        aiObjectPool.Clear();
    }

    // Who joins in the middle has to know this.
    protected override void WriteInitial(PacketWriter writer)
    {
        writer.Write(countDown);
        writer.WriteEnum(serverOnlineGameRoomType);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out float left);
        reader.ReadEnum(out FightServerRoomType room);
        (countDown, clientOnlineGameRoomType) = (left, room);
        ShowLastTime(left);
        DLog.L(() => $"房间类型：{room}");
    }
}

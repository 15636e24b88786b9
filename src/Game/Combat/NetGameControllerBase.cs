namespace Game.Combat;

/// <summary>What a client has to know of a battle that it joins in the middle.</summary>
public abstract partial class NetGameControllerBase : BaseNetComponent
{
    /// <summary>Seconds that are left of what is going on now. Only the server counts.</summary>
    public float countDown { get; protected set; } = 3;

    /// <summary>Client: what the server's room is for.</summary>
    public FightServerRoomType clientOnlineGameRoomType { get; private set; }

    /// <summary>Server: what its room is for. It says so when it starts.</summary>
    [field: ThreadStatic] public static FightServerRoomType serverOnlineGameRoomType { get; set; }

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
        if (float.IsFinite(left))
            Battle.Hud.GameInfoText.Instance?.SetLastTime(left);
        DLog.L(() => $"房间类型：{room}");
    }
}

using Game.Combat.Projectiles;

namespace Game.Combat.Frames;

/// <summary>
/// The frame clock: it counts the steps of a battle on every peer, so that all do the same thing in the same step.
/// Each battle scene has one. Stamp what is to happen everywhere with <see cref="TurretDelayedFrame"/>.
/// </summary>
public partial class NetFrame : BeManageredNetBehaviour
{
    /// <summary>Seconds between two reports of the server.</summary>
    const float sendInterval = 2;

    /// <summary>
    /// A client that is a little behind catches up with this report in a row that finds it so; who is farther behind would see no shots, and does not wait.
    /// </summary>
    const int PatientReports = 4, LittleBehind = CommandAbleExplosionObject.RANGE_FRAME;

    /// <summary>By how many frames an honest client can be ahead or behind: either end may have stood still for some seconds.</summary>
    const int MostAhead = 150, MostBehind = 1500;

    float intervalTime;
    bool clientFrameInited;
    int clientDelayShorted, clientMaxFrameDelay;

    [field: ThreadStatic] public static NetFrame? instance { get => field.Alive(); private set; }

    /// <summary>This step. It begins with 0 in every battle.</summary>
    [field: ThreadStatic] public static int CurrentFrame { get; private set; }

    /// <summary>The step in which a shot or a skill that is ordered now happens on all peers.</summary>
    public static int TurretDelayedFrame => CurrentFrame + Config.TurretFrameDelay;

    /// <summary>Seconds until then: what is to leave at some moment is ordered so much earlier.</summary>
    public static float TurretDelay => Time.Step * Config.TurretFrameDelay;

    /// <summary>Server: by how many frames each client has been behind at best, by the id of its connection.</summary>
    [field: ThreadStatic] static Dictionary<int, int> dicDelayFrame => field ??= [];

    /// <summary>Before all that asks which frame it is.</summary>
    public override int ExecuteWeight() => 1000;

    /// <summary>Server: whether a client can honestly count this frame now.</summary>
    public static bool IsNear(int frame) => (long)frame - CurrentFrame is >= -MostBehind and <= MostAhead;

    /// <summary>Server: a client has told its frame.</summary>
    public static void OnGotClientSyncMsg(Connection client, int frame)
    {
        if (!IsNear(frame))
            return;
        var delay = CurrentFrame - frame;
        if (!dicDelayFrame.TryGetValue(client.Id, out var best) || delay < best)
            dicDelayFrame[client.Id] = delay;
    }

    /// <summary>Server: by how many frames a client has been behind at best; null if it has not told yet.</summary>
    public static int? GetDelayFrame(Connection client) => dicDelayFrame.TryGetValue(client.Id, out var delay) ? delay : null;

    public override void MFixedUpdate()
    {
        CurrentFrame++;
        if (!Network.IsServer || (intervalTime += Time.Step) <= sendInterval)
            return;
        intervalTime = 0;
        RpcSyncFrame(CurrentFrame - 1); // whoever hears of it has this step still before him
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcSyncFrame(int serverFrame);
    void OnRpcSyncFrame(int serverFrame)
    {
        if (!clientFrameInited || serverFrame < CurrentFrame)
        {
            (clientFrameInited, clientDelayShorted) = (true, 0);
            Adopt(serverFrame);
        }
        else if (serverFrame > CurrentFrame)
            FallBehind(serverFrame - CurrentFrame);
    }

    protected override void OnCreate()
    {
        (instance, CurrentFrame) = (this, 0);
        dicDelayFrame.Clear();
    }

    protected override void WriteInitial(PacketWriter writer) => writer.Write(CurrentFrame);

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out int frame);
        CurrentFrame = frame;
    }

    void FallBehind(int delay)
    {
        clientMaxFrameDelay = Math.Max(clientMaxFrameDelay, delay);
        if (++clientDelayShorted < PatientReports && delay <= LittleBehind || clientMaxFrameDelay <= 1)
            return;
        delay = clientMaxFrameDelay;
        (clientDelayShorted, clientMaxFrameDelay) = (0, 0);
        Adopt(CurrentFrame + delay);
    }

    static void Adopt(int frame)
    {
        CurrentFrame = frame;
        Network.SendToServer(new NetFrameInfo(frame));
    }
}

using Game.Battle.Frames;

namespace Game.Combat;

// Each driver counts frames by his own clock. The others find out by how much it differs from theirs.
public partial class NetTankBody
{
    /// <summary>Steps between two reports.</summary>
    const int SYNC_LOCAL_FRAME_INTERVAL = 100;

    int cacheSendInterval, delayedFrame;

    /// <summary>The frame that its driver counts now.</summary>
    public int LocalFrame => NetFrame.CurrentFrame + delayedFrame;

    /// <summary>The frame in which it is seen where somebody else drives it.</summary>
    public int DelayedLocalFrame => LocalFrame - Config.CachedDelayCount;

    [Command(Channel.Unreliable)] public partial void CmdSyncFrame(int frame);
    void OnCmdSyncFrame(int frame)
    {
        Adopt(frame);
        RpcSyncFrame(frame);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcSyncFrame(int frame);
    void OnRpcSyncFrame(int frame) => Adopt(frame);

    void ReportFrame()
    {
        if (++cacheSendInterval <= SYNC_LOCAL_FRAME_INTERVAL)
            return;
        cacheSendInterval = 0;
        if (Network.IsClient)
            CmdSyncFrame(LocalFrame);
    }

    /// <summary>A difference of one frame is only the way of the news.</summary>
    void Adopt(int frame)
    {
        if (!IsHoldedObject && Math.Abs(frame - NetFrame.CurrentFrame - delayedFrame) > 1)
            delayedFrame = frame - NetFrame.CurrentFrame;
    }
}

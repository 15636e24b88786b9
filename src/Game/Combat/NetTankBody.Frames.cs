using Game.Combat.Frames;

namespace Game.Combat;

// Each driver counts frames by his own clock. The others find out by how much it differs from theirs.
public partial class NetTankBody
{
    /// <summary>Steps between two reports.</summary>
    const int SYNC_LOCAL_FRAME_INTERVAL = 100;

    /// <summary>Frames by which others catch up at once, and not one in each step.</summary>
    const int FrameLeap = 10;

    /// <summary>One late record weighs as much as so many in time, and so much is too much.</summary>
    const int LateWeight = 4, MostLateness = 12;

    int cacheSendInterval, seenFrame, delayedFrame, rightDelay, lateness;

    /// <summary>The frame that its driver counts now.</summary>
    public int LocalFrame => NetFrame.CurrentFrame + delayedFrame;

    /// <summary>The frame in which it is seen where somebody else drives it.</summary>
    public int DelayedLocalFrame => LocalFrame - Config.CachedDelayCount;

    [Command(Channel.Unreliable)] public partial void CmdSyncFrame(int frame);
    void OnCmdSyncFrame(int frame)
    {
        if (IsHeldObject || !NetFrame.IsNear(frame))
            return;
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
        TellFrame();
        toldPlace = null; // on other peers, somebody may have pushed it away
    }

    void TellFrame()
    {
        if (Network.IsServer)
            RpcSyncFrame(LocalFrame);
        else
            CmdSyncFrame(LocalFrame);
    }

    /// <summary>A difference of one frame is only the way of the news.</summary>
    void Adopt(int frame)
    {
        if (!IsHeldObject && Math.Abs(frame - NetFrame.CurrentFrame - rightDelay) > 1)
            rightDelay = frame - NetFrame.CurrentFrame;
    }

    /// <summary>A record has come. If many come too late, it is time to follow farther behind; if one comes far too early, its driver's clock has leapt.</summary>
    void CheckTime(int frame)
    {
        var delay = DelayedLocalFrame - frame;
        if (delay < -MostBehind)
            Adopt(frame);
        lateness = delay > 0 ? lateness + LateWeight : Math.Max(0, lateness - 1);
        if (lateness < MostLateness)
            return;
        lateness = 0;
        rightDelay -= delay;
    }

    /// <summary>Goes on counting as the driver does, when this peer's own clock is put right, and catches up with him.</summary>
    void CountFrame()
    {
        var jump = NetFrame.CurrentFrame - seenFrame - 1;
        seenFrame = NetFrame.CurrentFrame;
        (delayedFrame, rightDelay) = (delayedFrame - jump, rightDelay - jump);
        if (IsHeldObject)
        {
            if (IsLocalPlayer && Math.Abs(delayedFrame) > FrameLeap) // it has only now heard of the server's clock
                (delayedFrame, cacheSendInterval) = (0, SYNC_LOCAL_FRAME_INTERVAL);
            rightDelay = delayedFrame;
        }
        else if (rightDelay - delayedFrame is var missing && Math.Abs(missing) <= FrameLeap)
            delayedFrame += Math.Sign(missing);
        else
        {
            delayedFrame = rightDelay;
            if (cacheControlList.Count > 0)
                Replay(last = cacheControlList.Last); // or nobody would see a driver who puts his clock about all the time
            cacheControlList.Clear();
        }
    }
}

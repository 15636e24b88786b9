using Game.Combat.Movement;

namespace Game.Combat;

// The way of a record: from whoever drives the tank to the server, and from there to all.
public partial class NetTankBody
{
    [Command(Channel.Unreliable)] public partial void CmdAddMovement(FrameMovementElement record);
    void OnCmdAddMovement(FrameMovementElement record) => SerAddMovement(record);

    [Command] public partial void CmdAddMovementReliable(FrameMovementElement record);
    void OnCmdAddMovementReliable(FrameMovementElement record) => SerAddMovement(record);

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcAddMovement(FrameMovementElement record);
    void OnRpcAddMovement(FrameMovementElement record)
    {
        if (!IsHoldedObject)
            Hear(record);
    }

    void Hear(in FrameMovementElement record)
    {
        CheckTime(record.frame);
        cacheControlList.Add(record);
    }

    void Send(in FrameMovementElement record, bool isReliable)
    {
        if (isReliable)
            CmdAddMovementReliable(record);
        else
            CmdAddMovement(record);
    }

    void SerAddMovement(in FrameMovementElement record)
    {
        if (!IsHoldedObject)
        {
            if (!IsHonest(record))
                return;
            Hear(record);
        }
        RpcAddMovement(record);
    }
}

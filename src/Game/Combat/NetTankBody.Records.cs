using Game.Combat.Movement;

namespace Game.Combat;

// The way of a record: from whoever drives the tank to the server, and from there to all.
public partial class NetTankBody
{
    [Command(Channel.Unreliable)] public partial void CmdAddMovement(FrameMovementElement record);
    void OnCmdAddMovement(FrameMovementElement record) => SerAddMovement(record, isReliable: false);

    [Command] public partial void CmdAddMovementReliable(FrameMovementElement record);
    void OnCmdAddMovementReliable(FrameMovementElement record) => SerAddMovement(record, isReliable: true);

    [ClientCall(Channel.Unreliable, SkipHost = true, SkipOwner = true)] public partial void RpcAddMovement(FrameMovementElement record);
    void OnRpcAddMovement(FrameMovementElement record) => Hear(record);

    [ClientCall(SkipHost = true, SkipOwner = true)] public partial void RpcAddMovementReliable(FrameMovementElement record);
    void OnRpcAddMovementReliable(FrameMovementElement record) => Hear(record);

    /// <summary>The owner knows best where his tank is, unless the server drives it.</summary>
    [TargetCall] public partial void TargetAddMovement(Connection? owner, FrameMovementElement record);
    void OnTargetAddMovement(FrameMovementElement record) => Hear(record);

    void Hear(in FrameMovementElement record)
    {
        if (IsHeldObject)
            return;
        CheckTime(record.frame);
        cacheControlList.Add(record);
    }

    /// <param name="isReliable">Whether it must arrive: it is the last one for a while. Others are soon out of date, and nobody should wait for them.</param>
    void Send(in FrameMovementElement record, bool isReliable)
    {
        if (Network.IsServer)
            TellAll(record, isReliable);
        else if (isReliable)
            CmdAddMovementReliable(record);
        else
            CmdAddMovement(record);
    }

    /// <summary>A client has driven. If the server has just taken the tank over, he does not know yet.</summary>
    void SerAddMovement(in FrameMovementElement record, bool isReliable)
    {
        if (IsHeldObject || !IsHonest(record))
            return;
        SerHasActed = SerHasActed || IsSteered(record);
        Hear(record);
        TellAll(record, isReliable);
    }

    void TellAll(in FrameMovementElement record, bool isReliable)
    {
        if (isReliable)
            RpcAddMovementReliable(record);
        else
            RpcAddMovement(record);
        if (lostLocalControl)
            TargetAddMovement(OtherOwner, record);
    }
}

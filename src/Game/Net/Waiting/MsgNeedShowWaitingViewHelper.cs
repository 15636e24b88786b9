namespace Game.Net.Waiting;

/// <summary>Sees to it that the player waits for the answer to what he has asked.</summary>
[ClientModule]
public sealed class MsgNeedShowWaitingViewHelper : ClientMsgHandler
{
    /// <summary>The last request that he waits for.</summary>
    ushort currentMsg;

    public override void InitComponent()
    {
        base.InitComponent();
        client.onSendMsg += ClientOnSendMsg;
        clinetMsgDespatcher.onReceiveMsg += OnReceiveMsg;
    }

    /// <summary>Begins to wait, if this is a message whose answer matters to him.</summary>
    public void ClientOnSendMsg(ushort msg)
    {
        if (!Msg.ControlledByUser.Contains(msg))
            return;
        currentMsg = msg;
        NetRequestWaitingView.RequestMsgCommand(msg);
    }

    /// <summary>For a request that is answered by another message.</summary>
    public void OpenWaitViewForMsg(ushort msg) => ClientOnSendMsg(msg);

    protected override void OnDestroy()
    {
        client?.onSendMsg -= ClientOnSendMsg;
        clinetMsgDespatcher?.onReceiveMsg -= OnReceiveMsg;
    }

    void OnReceiveMsg(ushort msg)
    {
        if (msg == currentMsg)
            NetRequestWaitingView.FinishMsgCommand();
    }
}

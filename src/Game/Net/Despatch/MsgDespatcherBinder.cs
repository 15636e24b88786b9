using Game.Net.Servers;

namespace Game.Net.Despatch;

/// <summary>Lets the despatcher on this object hear what the servers, or the client, beside it receive.</summary>
public sealed class MsgDespatcherBinder : ObjectInActor
{
    public override void PreInitComponent()
    {
        var despatcher = Object.Get<MsgDespatcher>();
        var client = Object.Find<BaseClient>();
        foreach (var component in Object.Components)
            if (component is BaseServer server)
                (server.msgHandler, client) = (despatcher.HandlerMsg, null);
        if (client != null)
            client.msgHandler = despatcher.HandlerMsg;
    }
}

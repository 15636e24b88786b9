using Game.Net;

namespace Game.Data.DataSets;

/// <summary>Brings the data that the game server sends to the components beside it that own them.</summary>
public sealed class NetComponentDataSyncModule : ClientMsgHandler
{
    readonly Dictionary<string, Action<string, string>> dic = [];

    public override void Init() => RegisterHandler(Msg.SYNC_COMPONENT_DATA, OnResponseClientRequestSyncComponentData);

    /// <summary>The first one who names a key gets its data.</summary>
    public void RegisterSyncData(string key, Action<string, string> callback) => dic.TryAdd(key, callback);

    void OnResponseClientRequestSyncComponentData(JsonValue? answer)
    {
        if (answer?["key"]?.Content is string key && answer["content"]?.Content is string content && dic.TryGetValue(key, out var callback))
            callback(key, content);
    }
}

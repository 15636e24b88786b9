using Game.Net;

namespace Game.Data.DataSets;

/// <summary>
/// A component with data that the game server owns. It begins with what this device has kept, and gets what is newer at each connection.
/// It needs a <see cref="NetComponentDataSyncModule"/> beside it.
/// </summary>
public abstract class BaseNetDataSyncComponent : ClientMsgHandler
{
    readonly OrderedDictionary<string, Action<string>> dataSyncDic = [];

    NetComponentDataSyncModule syncModule => field ??= Object.Find<NetComponentDataSyncModule>()
        ?? throw new InvalidOperationException($"{this} needs a {nameof(NetComponentDataSyncModule)} beside it.");

    /// <summary>Its data are kept under this name and their own.</summary>
    public string SyncDataMainName => GetType().Name;

    public override void Init()
    {
        base.Init();
        client.onConnect += OnConnected;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        client?.onConnect -= OnConnected;
    }

    /// <summary>Names data that it owns.</summary>
    /// <param name="initialise">Gets the data as JSON: at once if the device has them, and whenever the server sends them.</param>
    protected void RegisterSyncData(string key, Action<string> initialise)
    {
        dataSyncDic.TryAdd(key, initialise);
        if (LocalDBCtrl.HasKey(SyncDataMainName + key))
            dataSyncDic[key](LocalDBCtrl.GetString(SyncDataMainName + key));
        else
            RequestSyncData(key);
    }

    /// <summary>Asks the server whether it has something newer.</summary>
    protected void RequestSyncData(string key)
    {
        syncModule.RegisterSyncData(key, OnReceiveSyncData);
        Send(Msg.SYNC_COMPONENT_DATA, new JsonValue { ["key"] = key, ["content"] = STool.GetMD5(LocalDBCtrl.GetString(SyncDataMainName + key)) });
    }

    void OnReceiveSyncData(string key, string json)
    {
        LocalDBCtrl.SetString(SyncDataMainName + key, json);
        dataSyncDic.GetValueOrDefault(key)?.Invoke(json);
    }

    void OnConnected()
    {
        foreach (var key in dataSyncDic.Keys.ToArray())
            RequestSyncData(key);
    }
}

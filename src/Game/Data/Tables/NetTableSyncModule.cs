using Game.Net;

namespace Game.Data.Tables;

/// <summary>Keeps the designers' tables in step with the game server: it tells the hashes of those that the game has, and gets those that differ.</summary>
[ClientModule]
public sealed class NetTableSyncModule : ClientMsgHandler, IInitAfterConnected
{
    public override void Init() => RegisterHandler<Dictionary<string, string?>?>(Msg.TABLE_SYNC, OnSyncTablesCallBack);

    /// <summary>Each time anew: what has come since is not sent again, but what did not fit into the last answer.</summary>
    public void InitAfterConnected() => RequestSyncTables(TableReader.Hashes());

    public void RequestSyncTables(Dictionary<string, string> md5Dic) => Send(Msg.TABLE_SYNC, md5Dic);

    static void OnSyncTablesCallBack(Dictionary<string, string?>? tables)
    {
        DLog.L(() => "收到更新表数据");
        foreach (var (name, json) in tables ?? [])
            TableReader.TakeOver(name, json ?? "null");
    }
}

using Game.Net;

namespace Game.Data.Tables;

/// <summary>Keeps the designers' tables in step with the game server: it tells the hashes of those that the game has, and gets those that differ.</summary>
[ClientModule]
public sealed class NetTableSyncModule : ClientMsgHandler, IInitAfterConnected
{
    public override void Init() => RegisterHandler<JsonValue?>(Msg.TABLE_SYNC, OnSyncTablesCallBack);

    /// <summary>Each time anew: what has come since is not sent again, but what did not fit into the last answer.</summary>
    public void InitAfterConnected() => RequestSyncTables(TableReader.Hashes());

    public void RequestSyncTables(Dictionary<string, string> md5Dic) => Send(Msg.TABLE_SYNC, md5Dic);

    /// <summary>One that is damaged hinders no other.</summary>
    static void OnSyncTablesCallBack(JsonValue? tables)
    {
        DLog.L(() => "收到更新表数据");
        foreach (var (name, json) in (tables ?? JsonValue.Null).Members)
            TableReader.TakeOver(name, json.Content as string ?? "null");
    }
}

using Game.Net;

namespace Game.Data.Tables;

/// <summary>Keeps the designers' tables in step with the game server: it tells the hashes of those that the game has, and gets those that differ.</summary>
public sealed class NetTableSyncModule : ClientMsgHandler, IInitAfterConnected
{
    Dictionary<string, string> dicMD5 = [];

    public override void Init()
    {
        RegisterHandler<Dictionary<string, string?>?>(Msg.TABLE_SYNC, OnSyncTablesCallBack);
        dicMD5 = TableReader.Hashes();
    }

    public void InitAfterConnected() => RequestSyncTables(dicMD5);

    public void RequestSyncTables(Dictionary<string, string> md5Dic) => Send(Msg.TABLE_SYNC, md5Dic);

    static void OnSyncTablesCallBack(Dictionary<string, string?>? tables)
    {
        DLog.L(() => "收到更新表数据");
        foreach (var (name, json) in tables ?? [])
            TableReader.TakeOver(name, json ?? "null");
    }
}

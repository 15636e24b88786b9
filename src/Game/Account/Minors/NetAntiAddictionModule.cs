using Game.Net;

namespace Game.Account.Minors;

/// <summary>Lets the game server find out how old a player is.</summary>
[ClientModule]
public sealed class NetAntiAddictionModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetAntiAddictionModule? singleton { get; private set; }

    public override void Init() => singleton = this;

    /// <param name="name">As it stands in his papers. Neither it nor their number is kept anywhere.</param>
    /// <param name="cid">The number of his identity card.</param>
    /// <param name="callBack">Gets an empty document if the server can't be reached.</param>
    public void RequestVerify(string name, string cid, Action<JsonValue> callBack) =>
        Ask(Msg.ANTIADI_VERIFY, [new JsonValue { ["name"] = name, ["content"] = cid }], (JsonValue? answer) => callBack(answer ?? new()), () => callBack(new()));

    /// <param name="gameTime">Seconds.</param>
    public void RequestReportGameTime(int gameTime) => Send(Msg.ANTIADI_REPORT_GAMETIME, gameTime);
}

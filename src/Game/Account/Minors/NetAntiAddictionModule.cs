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
    public void RequestVerify(string name, string cid, Action<JsonValue> callBack)
    {
        Run(Ask());

        IEnumerator<Wait> Ask()
        {
            var answer = SendAndWaitMsgCallBack(Msg.ANTIADI_VERIFY, new() { ["name"] = name, ["content"] = cid });
            yield return Wait.For(answer);
            callBack(answer.IsCompletedSuccessfully ? answer.Result : new());
        }
    }

    /// <param name="gameTime">Seconds.</param>
    public void RequestReportGameTime(int gameTime) => Send(Msg.ANTIADI_REPORT_GAMETIME, gameTime);
}

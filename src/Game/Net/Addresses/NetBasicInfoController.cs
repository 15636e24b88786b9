using Game.Account;

namespace Game.Net.Addresses;

/// <summary>Tells a web server once that this version has started, and keeps the game server's address that it answers.</summary>
public sealed class NetBasicInfoController : ClientMsgHandler
{
    [field: ThreadStatic] public static event Action? onGetBasicInfo;

    /// <summary>The web server, such as https://info.example.org.</summary>
    public required string Host { get; init; }

    string URLBase => $"{Host}/Func/BasicInfo.php?";

    protected override void OnStart() => Run(Request());

    IEnumerator<Wait> Request()
    {
        var request = new WebRequest($"{URLBase}version={Application.Version}&channel={MarketChannel.CurrentChannel}").Get();
        yield return Wait.For(request);
        if (request.Result is { IsGood: false } bad)
        {
            DLog.L(() => $"php请求错误：代码为{bad.Error}");
            yield break;
        }
        var info = JsonValue.Parse(request.Result.Text);
        DLog.L(() => $"收到基础信息数据:{request.Result.Text}");
        LocalDBCtrl.SetString(S.ip, info[S.ip]!.To<string>());
        LocalDBCtrl.SetInt(S.port, info[S.port]!.To<int>());
        onGetBasicInfo.Tell();
    }
}

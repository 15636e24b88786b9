using System.Text;

namespace Game.DevTools.Load;

/// <summary>Asks the service that knows the game server's address, and logs whether it answers as it should.</summary>
public sealed class WebPostTester : VComponent
{
    const string Success = "success";

    public string url { get; init; } = "http://127.0.0.1:2999/GateAddresses/";

    protected override void OnEnable() => Run(Ask());

    IEnumerator<Wait> Ask()
    {
        var request = new WebRequest(url);
        request.Form["test"] = "test";
        var asked = request.Post();
        yield return Wait.For(asked);
        var answer = asked.Result;
        if (!answer.IsGood)
        {
            DLog.L(() => answer.Error);
            yield break;
        }
        DLog.L(() => $"{answer.Text == Success}");
        var bytes = answer.Bytes.AsSpan();
        var isSuccess = Encoding.UTF8.GetString(bytes.StartsWith(Encoding.UTF8.Preamble) && bytes.Length > 2 ? bytes[3..] : bytes) == Success;
        DLogDetail.L(() => $"{isSuccess}");
    }
}

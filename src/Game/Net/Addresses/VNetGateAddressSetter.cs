using Game.Net.Clients;

namespace Game.Net.Addresses;

/// <summary>
/// Asks a web server where the game servers are, and leads the client beside it to the next one after every break, so that a dead one keeps nobody out.
/// </summary>
public sealed class VNetGateAddressSetter : ObjectInActor
{
    /// <summary>Under which key the address in use is remembered, by its place in the list.</summary>
    const string strGateAddressIndex = "GateAddressIndex";

    const int REQUEST_ON_EVERY_DISCONNECT = 8;

    BaseTcpClient? client;
    string[] addresses = [];
    int aIndex, disCount;

    /// <summary>The web server, such as https://gate.example.org.</summary>
    public required string address { get; init; }

    public int port { get; init; } = 3000;

    public string rawUrl { get; init; } = "/GateAddresses/";

    /// <summary>Under which key the list is remembered: one "address:port" on each line.</summary>
    public string saveKey { get; init; } = "GateAddress";

    public override void InitComponent()
    {
        client = Object.Get<BaseTcpClient>();
        client.onDisconnect += OnDisconnect;
        var text = LocalDBCtrl.GetString(saveKey);
        if (text.StartsWith('\uFEFF'))
            LocalDBCtrl.SetString(saveKey, text = text[1..]);
        addresses = Split(text);
        aIndex = Math.Max(0, LocalDBCtrl.GetInt(strGateAddressIndex));
        if (addresses.Length > 0)
            GoTo(addresses[aIndex % addresses.Length]);
    }

    public override void Init() => Run(Fetch());

    protected override void OnDestroy() => client?.onDisconnect -= OnDisconnect;

    static string[] Split(string text) => text.Split("\r\n", StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The new list counts from the next break on.</summary>
    IEnumerator<Wait> Fetch()
    {
        var request = new WebRequest($"{address}:{port}{rawUrl}") { Body = [] }.Post();
        yield return Wait.For(request);
        if (request.Result is not { IsGood: true, Text: var text })
            yield break;
        DLogDetail.L(() => $"获得网关地址：{text}");
        LocalDBCtrl.SetString(saveKey, text);
        if (text.Length > 0)
            addresses = Split(text);
    }

    void OnDisconnect()
    {
        if (addresses.Length > 0)
        {
            aIndex = (aIndex + 1) % addresses.Length;
            LocalDBCtrl.SetInt(strGateAddressIndex, aIndex);
            DLog.L(() => $"断开后，重新分配地址：{addresses[aIndex]}");
            GoTo(addresses[aIndex]);
        }
        if (++disCount < REQUEST_ON_EVERY_DISCONNECT)
            return;
        disCount = 0;
        Run(Fetch());
    }

    void GoTo(string line) => (client!.ip, client.port) = (STool.GetIP(line), STool.GetPort(line));
}

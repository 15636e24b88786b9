using Game.Net.Addresses;

namespace Game.DevTools.Load;

/// <summary>Asks a store's server whether a login is good, and logs what it says.</summary>
public sealed class HttpsLoginVerifyTest : VComponent
{
    public string url { get; init; } = $"{BuildSettings.Current.gate}:2999/GateAddresses/";
    public required string appId { get; init; }
    public required string session { get; init; }
    public required string uid { get; init; }
    public required string signature { get; init; }

    protected override void OnStart()
    {
        KeyValuePair<string, string>[] form = [new("appId", appId), new("session", session), new("uid", uid), new("signature", signature)];
        VWeb.Post(url, form, static answer => DLog.L(() => answer));
        DLog.L(() => $"formData:{string.Join(',', form.Select(static field => field.Key))}"); // what they hold is secret
    }
}

using System.Text.Json;

namespace GameServer.Accounts;

/// <summary>Asks WeChat who has sent a code. Only who has the game's secret there can do that, and each code answers once.</summary>
/// <param name="appId">By which number WeChat knows the game.</param>
public sealed class WeChat(string appId, string secret)
{
    /// <summary>Seconds. Two more, and the game takes this server for lost: nobody would read why.</summary>
    const int Patience = 5;

    /// <summary>Where it is asked.</summary>
    public string Address { get; init; } = "https://api.weixin.qq.com";

    /// <returns>Null if WeChat does not know the code, or does not answer; and why.</returns>
    public async Task<(string? Person, string Error)> PersonOf(string code)
    {
        var (id, key, sent) = (Uri.EscapeDataString(appId), Uri.EscapeDataString(secret), Uri.EscapeDataString(code));
        var answer = await new WebRequest($"{Address}/sns/oauth2/access_token?appid={id}&secret={key}&code={sent}&grant_type=authorization_code") { Timeout = Patience }.Get();
        if (!answer.IsGood)
            return (null, answer.Error);
        try
        {
            var word = JsonValue.Parse(answer.Text);
            return (word["openid"]?.Content as string, $"{word["errmsg"]}");
        }
        catch (JsonException error)
        {
            return (null, error.Message);
        }
    }
}

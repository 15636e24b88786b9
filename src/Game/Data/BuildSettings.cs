using System.Net;

namespace Game.Data;

/// <summary>
/// For whom this build of the game is, and with whom it talks: content/Build.json. Whoever starts the program may change it before the first scene.
/// </summary>
public sealed class BuildSettings
{
    [field: ThreadStatic] public static BuildSettings Current => field ??= Resources.Read("Build", JsonValue.Parse).To<BuildSettings>();

    /// <summary>The store that offers it, as <see cref="MarketChannelType"/> names it.</summary>
    public string channel { get; set; } = "";

    /// <summary>The game server, as "address:port". Without one there are no accounts, and nothing is kept.</summary>
    public string server { get; set; } = "";

    /// <summary>The name in the game server's certificate, if it is another than its address. With one, even a server on this machine has to prove it.</summary>
    public string server_name { get; set; } = "";

    /// <summary>A web server that knows all game servers, such as https://gate.example.org; empty if there is but one.</summary>
    public string gate { get; set; } = "";

    /// <summary>A web server that counts the starts of the game, or empty.</summary>
    public string basic_info { get; set; } = "";

    /// <summary>Pages with the whole user agreement and the whole privacy policy. Without them the game shows its own.</summary>
    public string agreement_url { get; set; } = "";

    /// <inheritdoc cref="agreement_url"/>
    public string privacy_url { get; set; } = "";

    /// <summary>By which number QQ knows the game, and through what its login reaches the game's files.</summary>
    public string qq_app_id { get; set; } = "";

    /// <inheritdoc cref="qq_app_id"/>
    public string qq_file_provider { get; set; } = "";

    /// <summary>By which number WeChat knows it. The secret that belongs to it is the game server's.</summary>
    public string wx_app_id { get; set; } = "";

    /// <summary>By which number TapTap knows it, and its page there.</summary>
    public string taptap_client_id { get; set; } = "";

    /// <inheritdoc cref="taptap_client_id"/>
    public string taptap_url { get; set; } = "";

    /// <summary>Accounts for tests, each as "number password". Only a developer's build has any.</summary>
    public string[] test_accounts { get; set; } = [];

    /// <summary>Whether all that the game says to its server stays on this machine, and needs no secrets.</summary>
    public bool IsLocal => server_name.Length == 0 && (gate.Length == 0 || Uri.TryCreate(gate, UriKind.Absolute, out var web) && web.IsLoopback)
        && (STool.GetIP(server) is "" or "localhost" || IPAddress.TryParse(STool.GetIP(server), out var address) && IPAddress.IsLoopback(address));
}

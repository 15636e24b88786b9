using Game.Account;
using Game.Battle.Screens;
using Game.Net;
using Game.Net.Connections;

namespace Game.Garage.Start;

/// <summary>Offers the player to play at home, if his friend's game server does not answer.</summary>
sealed class WayHome : VComponent
{
    /// <summary>Seconds in which it should have.</summary>
    const float Patience = 5;

    static readonly Vector2 KeySize = new(330, 104);

    float silence;

    public required UiObject Offer { get; init; }

    /// <summary>Says what is wrong.</summary>
    public required Label Why { get; init; }

    /// <summary>The ways into the game. They lead home as well.</summary>
    public required UiObject[] Others { get; init; }

    public static UiObject Build(params UiObject[] others) => new("way home", Anchor.Fill)
    {
        new UiObject("home", out var offer, Anchor.Fill, active: false)
        {
            new("why", Anchor.Top, at: new(0, -176), size: new(820, 84)) // below the title; what the network has to say stands above the key
            {
                new Box(Looks.Toast, 28),
                new("words", Anchor.Fill, size: new(-60, -14)) { new Label("", TextStyles.Name) { Size = 22, Align = Anchor.Centre, Wraps = true, Shrinks = true }.As(out var why) },
            },
            new("key", Anchor.Bottom, at: new(0, 34), size: KeySize) { Key(Tone.Yellow), new Shortcut { Key = Engine.Input.Key.Enter }, new Beckoning() },
        },
        new WayHome { Offer = offer, Why = why, Others = others },
    };

    public static Button Key(Tone tone) => new(tone) { Icon = "home", Key = "play_at_home", Clicked = static () => FriendServer.GoTo(null) };

    protected override void OnUpdate()
    {
        silence = VNetworkManager.IsConnected ? 0 : silence + Time.RealDelta;
        var isOffered = silence >= Patience && !Array.Exists(Others, static way => way.IsActive);
        if (isOffered == Offer.IsActive)
            return;
        Offer.SetActive(isOffered);
        var isAnother = VNetworkManager.instance?.client.conn is TCPTlsConn { IsAnother: true };
        Why.Text = Localization.Get(isAnother ? "server_another" : "server_gone", FriendServer.Current?.Host ?? "");
    }
}

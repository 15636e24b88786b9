using Game.Account;
using Game.Net;
using Game.Net.Addresses;
using Game.Net.Connections;

namespace Game.Social.Servers;

/// <summary>Looks whether a friend's server is there, and whether it is the right one, before the player leaves the one on which he plays.</summary>
public sealed class Knocker : VComponent
{
    /// <summary>Seconds for an answer.</summary>
    const float Patience = 5;

    TCPTlsConn? conn;

    public required TextField Line { get; init; }

    /// <summary>Goes to the server of the line. If that can't be, the player reads why, and stays.</summary>
    public void Knock()
    {
        Focus.Set(Line.Rect); // whoever reads that he has mistyped it goes on writing there
        if (Invitation.Read(Line.Text) is not { } invitation)
        {
            AlertView.ShowAlertViewByLocalizeKey("server_line_wrong", null);
            return;
        }
        if (conn != null || VNetworkManager.instance.Alive() is not { } network)
            return; // he has pressed twice
        AlertView.ShowAlertView(Localization.Get("server_looking", invitation.Host));
        conn = new() { Seal = invitation.Seal, Patience = TimeSpan.FromSeconds(Patience), onConnect = _ => Go(invitation), onDisconnect = _ => Stay(invitation) };
        conn.Init(network.client.actor, null);
        conn.Connect(invitation.Host, invitation.Port);
    }

    protected override void OnDestroy() => HangUp();

    void Go(Invitation invitation)
    {
        HangUp();
        AlertView.HideView();
        FriendServer.GoTo(invitation);
    }

    void Stay(Invitation invitation)
    {
        var isAnother = conn is { IsAnother: true };
        HangUp();
        AlertView.ShowAlertView(Localization.Get(isAnother ? "server_another" : "server_silent", invitation.Host), null);
    }

    void HangUp()
    {
        var last = conn;
        conn = null;
        last?.Dispose();
    }
}

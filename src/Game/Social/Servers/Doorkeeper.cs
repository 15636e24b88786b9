/*
 * Invite starts a task and OnUpdate polls it, so the game runs on while the server opens.
 */
using Game.Account;
using Game.Net.Addresses;

namespace Game.Social.Servers;

/// <summary>Opens the player's own server to his friends, and gives him the line that leads them there.</summary>
public sealed class Doorkeeper : VComponent
{
    Task<Invitation>? opening;

    public void Invite()
    {
        // A second press while a task is pending keeps that task.
        opening ??= FriendServer.Invite?.Invoke();
        if (opening == null)
            AlertView.ShowAlertViewByLocalizeKey("server_not_open", null);
    }

    protected override void OnUpdate()
    {
        if (opening is not { IsCompleted: true } done)
            return;
        // Cleared before the outcome is handled, so that it is reported once and Invite can start
        // anew, even after a failure.
        opening = null;
        if (done.Exception is { } error)
        {
            Log.Info($"{error.InnerException!.Message}");
            AlertView.ShowAlertViewByLocalizeKey("server_not_open", null);
            return;
        }
        Clipboard.Text = $"{done.Result}";
        AlertView.ShowAlertView(Localization.Get("server_open", done.Result), null);
    }
}

using Game.Account.Channels;

namespace Game.Account.Buttons;

/// <summary>Logs the player in at the store that this build is for. An account of a store belongs to no other.</summary>
/// <param name="refusalKey">Says why nothing can be bound.</param>
public class StoreLoginButton<T>([TextKey] string refusalKey) : BaseLoginButton where T : PhoneStoreController
{
    protected override void OnRequestLogin()
    {
        if (bind)
            AlertView.ShowAlertViewByLocalizeKey(refusalKey, null);
        else
            (ChannelController.instance.Alive() as T)?.Login();
    }
}

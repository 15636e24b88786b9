namespace Game.Account.Channels;

/// <summary>A store that logs its players in itself, and has a part of its own on their phones.</summary>
public abstract class PhoneStoreController : ChannelController
{
    public override bool AllowFastLogin => false;
    public override bool allowGetUDID => false;
    public override bool NeedAntiCheck => false;
    public override bool isHardCoreChannel => true;

    /// <summary>Opens the store's own login.</summary>
    public abstract void Login();

    /// <summary>The store's part on the phone has something to say.</summary>
    public virtual void OnNativeCall(string callback, string text)
    {
        switch (callback)
        {
            case "J2U_ExitGame":
                BaseAppController.Quit();
                break;
            case "J2U_Log":
                DLog.L(() => text);
                break;
            case "J2U_Alert":
                AlertView.ShowAlertView(text, null);
                break;
            case "J2U_FinishInit":
                OnFinishInit();
                break;
            case "J2U_OnLogin":
                OnLogin(text);
                break;
        }
    }

    protected virtual void OnFinishInit() { }

    /// <summary>The player has logged in at the store.</summary>
    protected abstract void OnLogin(string result);

    /// <summary>Tells the other side whom it answers.</summary>
    protected override void OnStart() => CallJava.Call("U2J_SetCbObjName", Object.Name);
}

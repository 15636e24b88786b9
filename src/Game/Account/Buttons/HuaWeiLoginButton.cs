/*
 * Keeps the login key unusable until the store is ready, listening to HuaWeiChannelController only
 * while enabled.
 */
using Game.Account.Channels;

namespace Game.Account.Buttons;

/// <summary>Rests until the store is ready.</summary>
public sealed class HuaWeiLoginButton() : StoreLoginButton<HuaWeiChannelController>("huawei_direct_login_only")
{
    protected override void OnEnable()
    {
        base.OnEnable();
        HuaWeiChannelController.onHuaWeiSDKInited += OnInited;
        // The event brings only what happens after subscribing, so the present state is applied by
        // hand. A binding key need not wait: its press just shows the refusal.
        OnInited(bind || HuaWeiChannelController.HuaWeiSDKInited);
    }

    protected override void OnDisable()
    {
        HuaWeiChannelController.onHuaWeiSDKInited -= OnInited;
        base.OnDisable();
    }

    protected override void OnRequestLogin()
    {
        if (!bind)
            Key = "logging_in";
        base.OnRequestLogin();
    }

    void OnInited(bool isReady) => (IsUsable, Key) = (isReady, isReady ? "huawei_account_login" : "huawei_initializing");
}

/*
 * Checks two parts of the settings: the key that names a guest's account or logs the player out,
 * and the text showing what his account is linked with. Both follow the player's data, which
 * Change alters one column at a time as if the server had sent it. The first test walks from guest
 * to named player to the start screen, so its steps build on one another.
 */
using Game.Account;
using Game.Account.Buttons;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Account;

/// <summary>What the player finds about his account among the settings.</summary>
public class SettingsTests
{
    static void Change(string column, JsonValue value) => PlayerData.Singleton.ReceiveChangeJdata(new() { [column] = value });

    [GameTest]
    public void A_guest_can_name_his_account_and_everybody_else_can_leave_it()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        var (client, login) = (new MemoryClient(), new NetPlayerLoginModule());
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), login, new MsgNeedShowWaitingViewHelper() });
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        UiPlay.Canvas().Add(new UiObject("registration", out var registration) { new BaseView { StartsHidden = true }.As(out var view) });
        UiPlay.Canvas().Add(new UiObject("key", size: new(200, 60))
        {
            new BaseViewControlCenter().As(out var views), new Label().As(out var label),
            new LogOutOrRegisterButton { buttonText = label, viewControlCenter = views, targetView = view }.As(out var key),
        });
        Frames(2);
        Assert.That(label.Text, Is.EqualTo("Name your account"));
        UiPlay.Click(label);
        Assert.That(registration.IsActive);
        view.PresentViewImmediatly(false);

        // An account_id makes the guest a named player: the key changes its text and its task, and
        // the success alert appears without a click.
        Change("account_id", "tim");
        Assert.That((label.Text, AlertView.instance!.alertText.Text), Is.EqualTo(("Log out", Localization.Get(AltKey.Alt_Succeeded))));
        // This confirmation only dismisses the success alert; the one after the next click answers
        // the question about logging out.
        AlertView.instance.OnConfirmButtonClick();
        Frames(30);
        UiPlay.Click(label);
        AlertView.instance.OnConfirmButtonClick();
        // Comparing the whole list shows that opening the registration and dismissing the alert
        // sent nothing.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """2{"0":"{}"}""" }));
        // Logging out ends in another scene, and the key must be gone with the old one.
        Visitor.Until(() => Scene.Active.Name == "0Start", "the start screen");
        Assert.That(key.IsDestroyed);
    }

    /// <summary>
    /// Only an account without a link is offered the keys for linking. TapTap is shown by name,
    /// whereas Oppo gets the general "Linked".
    /// </summary>
    [TestCase(SocialType.None, "Not linked", true)]
    [TestCase(SocialType.Oppo, "Linked", false)]
    [TestCase(SocialType.TapTap, "TapTap", false)]
    [GameTest]
    public void The_player_sees_with_what_his_account_is_linked(SocialType platform, string expected, bool canBind)
    {
        Localization.language = "English";
        // Set before the text exists, so BindSocialUI has to read the present value when it is
        // added and cannot rely on hearing of a change.
        Change("social_type", (int)platform);
        UiPlay.Canvas().Add(new UiObject("keys", out var keys));
        UiPlay.Canvas().Add(new UiObject("text", size: new(200, 40)) { new Label().As(out var label), new BindSocialUI { socialTypeText = label, bindButtonsRoot = keys } });
        Assert.That((label.Text, keys.IsActive), Is.EqualTo((expected, canBind)));
    }
}

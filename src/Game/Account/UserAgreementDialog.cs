/*
 * Builds the agreement dialog and wires its keys to the view that decides when it is shown.
 * Dismissing it leads to the question whether to quit, not to agreement.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Account;

/// <summary>How <see cref="UserAgreementView"/> asks.</summary>
static class UserAgreementDialog
{
    public static UiObject Build()
    {
        // The lambdas below capture the variable, not its value, so they find the view assigned at
        // the end; none may run before that.
        UserAgreementView agreement = null!;
        var message = Message(out var text);
        text.Key = "user_agreement_question";
        // Hidden at first, because the view presents it at its start only if the player has not
        // yet agreed.
        var dialog = new BaseView { StartsHidden = true };
        var modal = new Modal { Dismissed = BaseAppController.AskToQuit, Submitted = () => agreement.OnAgreeButtonClick() };
        var root = new UiObject("agreement", Anchor.Fill)
        {
            Frame("dialog", dialog, modal, Emblem("shield", out _),
                message,
                Keys(Page("user_agreement", UserAgreementView.OnShowAgreementURLClick), Page("privacy_policy", UserAgreementView.OnShowPrivacyURLClick)),
                Keys(
                    Key(Tone.Slate, "quit_game", () => agreement.OnDontAgreeAndQuitButtonClick()),
                    Key(Tone.Yellow, "agree", () => agreement.OnAgreeButtonClick()))),
        };
        agreement = root.Add(new UserAgreementView { view = dialog });
        return root;
    }

    static UiObject Page([TextKey] string key, Action clicked) =>
        new(key, size: new(230, 46)) { new Button(Tone.Blue) { Key = key, Icon = "list", Clicked = clicked } };
}

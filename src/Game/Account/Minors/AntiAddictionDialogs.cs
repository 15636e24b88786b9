/*
 * Builds the object tree that holds the controller and its seven dialogs on one canvas. Build
 * makes the views first, because the controller requires them when it is created, then the
 * controller, then the frames around the views. Keys and frames call back into the controller,
 * while the controller shows and hides the views. The small helpers below give the parts that
 * several dialogs share.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Account.Minors;

/// <summary>The dialogs of <see cref="AntiAddictionController"/>, with it. They outlive scenes.</summary>
static class AntiAddictionDialogs
{
    /// <summary>Below the alerts of all scenes.</summary>
    const int Order = 890;

    public static UiObject Build()
    {
        // Null only while the tree is being built. The lambdas below capture the variable, not its
        // value, so they find the controller once somebody presses a key; none of them may run
        // before the assignment.
        AntiAddictionController leader = null!;
        var (name, number) = (new TextField { MaxLength = 40 }, new TextField { MaxLength = 18 });
        var (verify, choose, failed) = (Hidden(), Hidden(), Hidden());
        var back = new GoToViewButton { targetView = choose };
        // Dismissing this dialog and its "later" key both go through back, which at first leads to
        // the choice. The key's own action is empty because the component added to it does the
        // work.
        var verifyFrame = Frame("verify", verify, new() { Dismissed = back.GoToView, Submitted = () => leader.OnVerifyView_ConfirmButtonClick() }, Emblem("person", out _),
            Words("minors_verify"), Line(name, "minors_name"), Line(number, "minors_number"),
            Keys(Key(Tone.Slate, "minors_later", static () => { }).With(back), Key(Tone.Yellow, "ok", () => leader.OnVerifyView_ConfirmButtonClick())));
        // Makes a new key at each call, since each stands in another dialog. It is given the view
        // it stands in and the shared back button.
        UiObject ToVerify(BaseView from) => Key(Tone.Blue, "minors_verify_now", static () => { })
            .With(new AntiAdi_GoToViewAndSetViewButton { targetView = verify, myView = from, targetGoToViewButton = back });

        // Dismissing the choice counts as playing without proof, just like its yellow key.
        void PlayNow() => leader.OnChooseVerifyView_EnterGameButtonClick();

        var limitText = Message(out var limitWords);
        var switchKey = Key(Tone.Blue, "minors_switch", () => leader.OnArriveTimeView_SwitchAccountButtonClick());
        // Empty holders break a circle: a view needs its verify button when it is created, but
        // ToVerify needs the finished view. So limitVerify and leftVerify are filled only after
        // their views exist.
        var (limitVerify, tipVerify, leftVerify) = (new UiObject("verify", size: new(200, 58)), new UiObject("verify", size: new(200, 58)), new UiObject("verify", size: new(200, 58)));
        // Its frame has no key that merely hides it, and dismissing it asks whether to quit:
        // closing it must not let the player into the game.
        var limit = new AntiAdi_ArriveTimeLimitView { StartsHidden = true, contentText = limitWords, switchAccountButton = switchKey, gotoVerifyAccountButton = limitVerify };
        var tipText = Message(out var tipWords);
        var tip = new AntiAdi_HealthyGameTipView { StartsHidden = true, contentText = tipWords, gotoVerifyAccountButton = tipVerify };
        var leftText = Message(out var leftWords);
        var left = new AntiAdi_RemainingTimeView { StartsHidden = true, contentText = leftWords, gotoVerifyAccountButton = leftVerify };
        var doneText = Message(out var doneWords);
        var done = new AntiAdi_AlertView { StartsHidden = true, text = doneWords };
        limitVerify.Add(ToVerify(limit));
        leftVerify.Add(ToVerify(left));

        leader = new()
        {
            chooseVerifyView = choose, verifyView = verify, nameInputField = name, cidInputField = number, healthyTipView = tip, arriveTimeLimitView = limit,
            remainingTimeView = left, alertVerifySucceedView = done, alertVerifyFailedView = failed,
        };
        return new("minors")
        {
            new Canvas { Order = Order },
            leader,
            Frame("choose", choose, new() { Dismissed = PlayNow, Submitted = PlayNow }, Emblem("question", out _),
                Words("minors_choose"), Keys(ToVerify(choose), Key(Tone.Yellow, "minors_without", PlayNow))),
            verifyFrame,
            Frame("tip", tip, Closes(tip), Emblem("clock", out _), tipText, Keys(Key(Tone.Yellow, "ok", () => tip.PresentView(false)))),
            Frame("left", left, Closes(left), Emblem("clock", out _), leftText, Keys(leftVerify, Key(Tone.Yellow, "ok", () => left.PresentView(false)))),
            Frame("limit", limit, new() { Dismissed = BaseAppController.AskToQuit }, Emblem("clock", out _),
                limitText, Keys(switchKey, limitVerify, Key(Tone.Slate, "quit_game", AntiAddictionController.OnArriveTimeView_QuitGameButtonClick))),
            Frame("failed", failed, Closes(failed), Emblem("alert", out _), Words("minors_failed"), Keys(Key(Tone.Yellow, "ok", () => failed.PresentView(false)))),
            Frame("done", done, new() { Dismissed = done.OnClick, Submitted = done.OnClick }, Emblem("check", out _), doneText),
        };
    }

    static BaseView Hidden() => new() { StartsHidden = true };

    /// <summary>
    /// Both ways out just hide the view. For the tip that is enough to enter the game, because the
    /// controller presents it with EnterGame as the callback for closing.
    /// </summary>
    static Modal Closes(BaseView view) => new() { Dismissed = () => view.PresentView(false), Submitted = () => view.PresentView(false) };

    static UiObject Words([TextKey] string key) =>
        new(key, size: new(TextWidth, 84)) { new Label { Key = key, Size = 21, Align = Anchor.Centre, Wraps = true, Shrinks = true } };

    /// <summary>
    /// The hint's key also names the object; its text is looked up once, while building.
    /// </summary>
    static UiObject Line(TextField field, [TextKey] string hint)
    {
        field.Placeholder = Localization.Get(hint);
        return new(hint, size: new(TextWidth, 54)) { field, new AntiAdi_ResetInputField() };
    }

    /// <summary>
    /// Returns the key itself, so that a component can be added in the middle of an expression.
    /// </summary>
    static UiObject With(this UiObject key, Component component)
    {
        key.Add(component);
        return key;
    }
}

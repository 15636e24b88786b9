/*
 * Builds the objects for the toast, the alert, the amount chooser and the text prompt, with their
 * views hidden at the start. Build sets them under one canvas. Each of the other methods makes the
 * labels, fields and keys first, then hands them to a view, which later fills and shows them. The
 * three dialogs also pass through Frame with a Modal that tells what dismissing and submitting do;
 * the toast, which waits for no answer, does without both.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Framework.Dialogs;

/// <summary>The dialogs that every scene has, for whoever calls <see cref="AlertView"/> and its kin.</summary>
[Resource("System/Dialogs")]
sealed class SceneDialogs : Template
{
    /// <summary>Above all screens, and below the black between two scenes.</summary>
    public const int Order = 900;

    protected override SceneObject Build(string name) => new UiObject(name)
    {
        new Canvas { Order = Order },
        new("dialogs", Anchor.Fill) { Amount(), Text(), Alert() }, // the last to open comes to the front
        Word(),
        new("no clicks", Anchor.Fill) { new AvoidClickController() },
    };

    /// <summary>
    /// The view needs the label and the button needs the view, so both are added after the tree is
    /// there.
    /// </summary>
    static UiObject Word()
    {
        // It slides in from y 60, beyond the upper edge, to -26, which has to stay equal to the
        // resting place in "at". The text is 84 narrower than the toast and moved by 14, which
        // leaves 56 on the left, just past the emblem's end at 12 + 40 = 52, and 28 on the right.
        var toast = new UiObject("toast", Anchor.Top, at: new(0, -26), size: new(200, 52))
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.2f },
            new VUIPosY { yFrom = 60, yTo = -26, animationCurve = Ease.Spring },
            new Box(Looks.Toast, 26),
            new Hug { Margin = 104, MinWidth = 200, MaxWidth = 900 },
            new("emblem", Anchor.Left, at: new(12, 0), size: new(40, 40)) { new Icon("chat") },
            new("text", Anchor.Fill, at: new(14, 0), size: new(-84, 0))
            {
                new Label("", TextStyles.Name) { Shrinks = true, Align = Anchor.Centre }.As(out var text),
            },
        };
        var view = toast.Add(new Toast { StartsHidden = true, contentText = text });
        toast.Add(new Button(null) { Clicked = view.OnClick });
        return toast;
    }

    static UiObject Alert()
    {
        // The keys are made before the view, yet have to call it. Their lambdas read this variable
        // only at the click, when it is set; a plain method group would bind the null at once and
        // fail.
        AlertView view = null!;
        var (emblem, message) = (Emblem("alert", out var picture), Message(out var text));
        var more = new UiObject("more", size: new(TextWidth, 0)) { new Column { Hugs = true, Gap = 6 } };
        var ok = Key(Tone.Yellow, "ok", () => view.OnConfirmButtonClick());
        var confirm = HiddenKeys(out var confirmKeys, ok);
        var (no, yes) = (Key(Tone.Slate, "no", () => view.OnCancelButtonClick()), Key(Tone.Yellow, "yes", () => view.OnConfirmButtonClick()));
        var query = HiddenKeys(out var queryKeys, no, yes);
        // The view gets both sets of keys, the single ok and the pair for a question. The pair is
        // laid out as no, yes, but queryButtons takes yes first.
        view = new()
        {
            StartsHidden = true,
            alertText = text,
            emblem = picture,
            more = more,
            confirmButton = ok.Get<Button>(),
            confirmButtonController = confirmKeys,
            queryButtonsController = queryKeys,
            queryButtons = (yes.Get<Button>(), no.Get<Button>()),
        };
        return Frame("alert", view, new() { Dismissed = view.Dismiss, Submitted = view.Submit }, emblem, message, more, query, confirm);
    }

    static UiObject Amount()
    {
        // Null until the keys exist, as in Alert, so the lambdas below must stay lambdas.
        ChooseAmountView view = null!;
        var message = Message(out var text);
        var number = new UiObject("amount", size: new(TextWidth, 64))
        {
            new Row { Align = 0.5f, Gap = 14 },
            new("less", size: new(64, 58)) { new Button { Icon = "minus", Clicked = () => view.OnReduceButtonClick() } },
            new("number", size: new(150, 60)) { new TextField { IsNumber = true, IsCentred = true, Size = 30, MaxLength = 6 }.As(out var field) },
            new("more", size: new(64, 58)) { new Button { Icon = "plus", Clicked = () => view.OnAddButtonClick() } },
        };
        // The label "1" is fixed and has to agree with the slider's Min. The upper end is not
        // known here: its label starts empty and goes to the view as mostText.
        var slider = new UiObject("slider", size: new(TextWidth, 30))
        {
            new Row { Align = 0.5f, Gap = 14 },
            new("least", size: new(34, 30)) { new Label("1", TextStyles.Detail) { Align = Anchor.Right } },
            new("slider", size: new(300, 30)) { new Slider { Min = 1, Step = 1 }.As(out var knob) },
            new("most", size: new(34, 30)) { new Label("", TextStyles.Detail) { Align = Anchor.Left }.As(out var most) },
        };
        var ok = Key(Tone.Yellow, "ok", () => view.OnConfirmButtonClick());
        var cancel = Key(Tone.Slate, "cancel", () => view.OnCancelButtonClick());
        view = new() { StartsHidden = true, contentText = text, amountText = field, amountSlider = knob, mostText = most, confirmButton = ok.Get<Button>(), CancelKey = cancel };
        // Dismissing runs the same method as the cancel key, and submitting the same as ok, so the
        // caller can't tell them apart.
        return Frame("amount", view, new() { Dismissed = view.OnCancelButtonClick, Submitted = view.OnConfirmButtonClick }, Emblem("shop", out _),
            message, number, slider, Keys(cancel, ok));
    }

    static UiObject Text()
    {
        var message = Message(out var tips, 240);
        var line = new UiObject("line", size: new(TextWidth, 54)) { new TextField().As(out var field) };
        // This view needs no key, so it can be made before them, and method groups do below. The
        // whole message object serves as tipsWindow, since ShowView hides it when there are no
        // tips.
        var view = new TextModifyView { StartsHidden = true, tipsContent = tips, tipsWindow = message, textInput = field };
        var modal = new Modal { WantsAnswer = true, Dismissed = view.OnCancelButtonClick, Submitted = view.OnConfirmButtonClick, First = line };
        return Frame("text", view, modal, Emblem("pencil", out _),
            message, line, Keys(Key(Tone.Slate, "cancel", view.OnCancelButtonClick), Key(Tone.Yellow, "ok", view.OnConfirmButtonClick)));
    }
}

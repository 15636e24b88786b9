/*
 * Checks the two dialogs that ask for input: ChooseAmountView for a number and TextModifyView for
 * a line of text. Amount and Text make the dialog template when no instance exists yet, so the
 * tests touch them before calling the static ShowView. A test then types, clicks or calls the
 * button methods and compares what the callbacks wrote to the journal, which is emptied by
 * reading. Way is the number of frames allowed for a dialog to open or close.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Framework;

public class InputDialogTests
{
    const int Way = 16;

    static ChooseAmountView Amount
    {
        get
        {
            if (ChooseAmountView.instance == null)
                Template.Make("System/Dialogs");
            return ChooseAmountView.instance!;
        }
    }

    static TextModifyView Text
    {
        get
        {
            if (TextModifyView.Instance == null)
                Template.Make("System/Dialogs");
            return TextModifyView.Instance!;
        }
    }

    [GameTest]
    public void An_amount_stays_between_one_and_the_most()
    {
        _ = Amount;
        // The upper limit is the given most, but no more than 100 and no less than 1: 500 with
        // "300" gives 100, and 0 with "5" gives 1. Blanks and a plus sign are accepted; text that
        // is no number counts as 1.
        foreach (var (max, typed, expected) in new[] { (0, "5", 1), (500, "300", 100), (20, "250", 20), (20, " +7 ", 7), (20, "-3", 1), (20, "", 1), (20, "many", 1) })
        {
            ChooseAmountView.ShowView(null, null, max, "How many?");
            Assert.That((Amount.Amount, Amount.amountText.Text), Is.EqualTo((1, "1")));
            Amount.amountText.Text = typed;
            Amount.OnAmountButtonFinishEdit();
            Assert.That((Amount.Amount, Amount.amountText.Text, Amount.amountSlider.Value), Is.EqualTo((expected, $"{expected}", (float)expected)), $"\"{typed}\" of {max}");
        }
        ChooseAmountView.ShowView(null, null, 2, "How many?");
        Amount.OnReduceButtonClick();
        Assert.That(Amount.Amount, Is.EqualTo(1));
        Amount.OnAddButtonClick();
        Amount.OnAddButtonClick();
        Assert.That(Amount.Amount, Is.EqualTo(2));
    }

    [GameTest]
    public void An_amount_is_written_at_once_and_confirmed_by_a_click_or_by_Enter([Values] bool isClickedFirst, [Values] bool byClick, [Values] bool hasPrice)
    {
        _ = Amount;
        ChooseAmountView.ShowView(amount => Probe.Write($"{amount}"), null, 50, "How many?", hasPrice ? ("coin", 30) : null);
        Frames(Way);
        if (isClickedFirst)
            Click(Amount.amountText);
        // The digits replace the 1 that stands there at first, with or without a click before, so
        // the result is 15 and not 115.
        Write("1");
        Write("5");
        if (byClick)
            Click(Amount.confirmButton);
        else
            Strike(Key.Enter);
        // With a price, Enter confirms on the second stroke; the first one must not buy anything.
        if (hasPrice && !byClick)
        {
            AssertJournal("");
            Strike(Key.Enter); // he has seen what it costs
        }
        AssertJournal("15");
    }

    [GameTest]
    public void The_key_says_what_the_amount_costs_that_is_just_being_written()
    {
        _ = Amount;
        ChooseAmountView.ShowView(null, null, 50, "How many?", ("coin", 30), canPay: static amount => amount <= 10);
        Frames(Way);
        Click(Amount.amountText);
        Write("8");
        Assert.That((Amount.confirmButton.Text, Amount.amountText.Text, Amount.confirmButton.Tone), Is.EqualTo(("240", "8", Tone.Yellow)));
        // The field keeps the 80 as written, while the price is reckoned for the allowed 50: 50
        // times 30 is 1500. canPay refuses more than 10, hence the other tone.
        Write("0");
        Assert.That((Amount.confirmButton.Text, Amount.amountText.Text), Is.EqualTo(("1500", "80")), "of 50 at most; he may still be writing");
        Assert.That(Amount.confirmButton.Tone, Is.EqualTo(Tone.Slate), "he has too little for those");
    }

    [GameTest]
    public void Each_choice_of_an_amount_is_answered_once()
    {
        _ = Amount;
        ChooseAmountView.ShowView(amount => Probe.Write($"{amount}"), () => Probe.Write("cancelled"), 20, "How many?");
        Amount.amountSlider.Value = 12;
        Amount.OnConfirmButtonClick();
        // The first click uses up both callbacks, so neither a second confirmation nor a cancel
        // after it says anything.
        Amount.OnConfirmButtonClick();
        Amount.OnCancelButtonClick();
        AssertJournal("12");
        ChooseAmountView.ShowView(amount => Probe.Write($"{amount}"), () => Probe.Write("cancelled"), 20, "How many?");
        Amount.OnCancelButtonClick();
        AssertJournal("cancelled");
        // Null callbacks are allowed, and the dialog closes all the same.
        ChooseAmountView.ShowView(null, null, 20, "How many?");
        Amount.OnConfirmButtonClick();
        Frames(Way);
        Assert.That(Amount.Object.IsActive, Is.False);
    }

    [GameTest]
    public void Who_hears_an_amount_may_ask_for_the_next()
    {
        _ = Amount;
        // The callback opens the next question in the same dialog while the first is being closed;
        // "1 2" shows that it has its own callback and starts at 1 again.
        ChooseAmountView.ShowView(first => ChooseAmountView.ShowView(second => Probe.Write($"{first} {second}"), null, 5, "And now?"), null, 5, "How many?");
        Frames(Way);
        Amount.OnConfirmButtonClick();
        Frames(Way);
        Amount.OnAddButtonClick();
        Amount.OnConfirmButtonClick();
        AssertJournal("1 2");
    }

    [GameTest]
    public void A_line_is_written_and_confirmed_without_a_mouse()
    {
        _ = Text;
        TextModifyView.ShowView("Otto", (isDone, text) => Probe.Write($"{isDone} {text}"), "Your name", "Name");
        Frames(Way);
        Strike(Key.End); // or what he writes takes the place of all
        Write("_88");
        Strike(Key.Enter);
        AssertJournal("True Otto_88");
        Frames(Way);
        // The field must give up the focus when the dialog closes, or later keys could still go to
        // it.
        Assert.That((Text.Object.IsActive, Focus.Current), Is.EqualTo((false, (UiObject?)null)));
    }

    [GameTest]
    public void Who_clicks_beside_the_line_that_he_writes_writes_on()
    {
        _ = Text;
        TextModifyView.ShowView("", (isDone, text) => Probe.Write($"{isDone} {text}"), "", "Name");
        Frames(Way);
        Write("Ot");
        Drag(new Vector2(60, 60));
        Write("to");
        Strike(Key.Enter);
        AssertJournal("True Otto");
    }

    [GameTest]
    public void A_cancelled_line_tells_nothing_of_what_was_written_and_each_is_answered_once()
    {
        _ = Text;
        // Both ways of cancelling must pass an empty text and not the written "abc".
        foreach (var cancel in new Action[] { Text.OnCancelButtonClick, () => Strike(Key.Escape) })
        {
            TextModifyView.ShowView("", (isDone, text) => Probe.Write($"{isDone}:{text}"), "", "Name");
            Frames(Way);
            Write("abc");
            Drag(new Vector2(60, 60)); // a slip of the hand
            AssertJournal("");
            cancel();
            AssertJournal("False:");
            Text.OnConfirmButtonClick();
            // A view without a callback follows, to show that the earlier one is not kept for it.
            TextModifyView.ShowView("", null, "", "Name");
            Text.OnConfirmButtonClick();
            AssertJournal("");
            Frames(Way);
        }
    }

    [GameTest]
    public void A_dialog_shows_only_the_tips_that_there_are()
    {
        _ = Text;
        TextModifyView.ShowView("", null, "", "Name");
        Frames(Way);
        Assert.That((Text.tipsWindow.IsActive, Text.textInput.Placeholder), Is.EqualTo((false, "Name")));
        TextModifyView.ShowView("", null, "Tips", "Name");
        Assert.That((Text.tipsWindow.IsActive, Text.tipsContent.Text), Is.EqualTo((true, "Tips")));
    }
}

/*
 * Plays toasts, a query and the click blocker frame by frame with simulated clicks and keys. The
 * System/Dialogs template is made before anything is shown, and callbacks write to Probe, whose
 * journal tells what got through.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Framework;

public class ToastTests
{
    [GameTest]
    public void A_toast_comes_goes_and_comes_back_with_its_text()
    {
        Template.Make("System/Dialogs");
        foreach (var word in new[] { "one", "two" })
        {
            Toast.Show(word, () => Probe.Write("gone"));
            // After 40 frames (0.8 s) the toast stands; 80 more are enough for it to close and
            // call back. The second word shows that a closed toast can be shown again.
            Frames(40);
            var toast = Toast.instance!;
            Assert.That((toast.Object.IsActive, toast.contentText!.IsActive, toast.contentText.Text), Is.EqualTo((true, true, word)));
            Frames(80);
            Assert.That((toast.Object.IsActive, Probe.Read()), Is.EqualTo((false, "gone")));
        }
    }

    [GameTest]
    public void A_click_sends_a_toast_away_and_reaches_the_game_beside_it()
    {
        Template.Make("System/Dialogs");
        Gestures.Tapped += _ => Probe.Write("tap");
        Toast.Show("word");
        Frames(20);
        Drag(new Vector2(640, 300));
        AssertJournal("tap");
        Drag(CentreOf((UiObject)Toast.instance!.Object));
        // The empty journal proves that the click on the toast was not passed on to the game as a
        // tap.
        Assert.That((Toast.instance.viewState, Probe.Read()), Is.EqualTo((ViewState.Closing, "")));
    }

    [GameTest]
    public void Nothing_can_be_clicked_or_answered_while_something_must_not_be_interrupted()
    {
        Template.Make("System/Dialogs");
        AlertView.ShowQueryView("?", isYes => Probe.Write($"{isYes}"));
        Frames(20);
        AvoidClickController.ActivateAvoid(true);
        Drag(new Vector2(60, 60));
        Strike(Key.Enter);
        Strike(Key.Escape);
        AssertJournal("");
        AvoidClickController.ActivateAvoid(false);
        // The same click as before, which now answers the query with False.
        Drag(new Vector2(60, 60));
        AssertJournal("False");
    }
}

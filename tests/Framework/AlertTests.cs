/*
 * Checks the message dialog behind AlertView: what it shows, which key or click answers it, and
 * which callback gets that answer. The tests ask through static methods, let Way frames pass for
 * the dialog to open or close, act on it by method or by simulated input, and compare the journal
 * that Answer writes. The static methods do nothing while no dialog exists, so tests usually touch
 * Alert first, often as a bare discard. Reading the journal empties it, which lets a later check
 * prove that an answer came once.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Framework;

public class AlertTests
{
    /// <summary>Frames in which a dialog has come, or gone.</summary>
    const int Way = 16;

    /// <summary>
    /// A point outside the dialog's window; a Drag to it serves as a click beside the dialog.
    /// </summary>
    static readonly Vector2 BesideTheDialog = new(60, 60);

    static AlertView Alert
    {
        get
        {
            // Making the template is expected to set AlertView.instance; the property then returns
            // that same dialog for as long as it stays set.
            if (AlertView.instance == null)
                Template.Make("System/Dialogs");
            return AlertView.instance!;
        }
    }

    static Action<bool> Answer(string to) => isYes => Probe.Write($"{to}:{(isYes ? "yes" : "no")}");

    [GameTest]
    public void Without_a_dialog_in_the_scene_nothing_happens()
    {
        // Alert must not be touched before these calls, since the property would create the very
        // dialog whose absence is being checked.
        AlertView.ShowQueryView("?", Answer("query"));
        AlertView.ShowAlertView("!", null);
        AlertView.ShowButton(null);
        AlertView.HideView();
        ChooseAmountView.ShowView(null, null, 3, "");
        TextModifyView.ShowView("", null, "", "");
        AssertJournal("");
    }

    [GameTest]
    public void An_alert_comes_and_goes()
    {
        Assert.That(Alert.Object.IsActive, Is.False);
        AlertView.ShowAlertView("Halt!", Answer("alert"), Anchor.Left);
        Assert.That((Alert.alertText.Text, Alert.alertText.Align, Alert.viewState), Is.EqualTo(("Halt!", Anchor.Left, ViewState.Presenting)), "it opens by its tweens the first time too");
        Frames(Way);
        Assert.That((Alert.viewState, Alert.confirmButtonController.Object.IsActive, Alert.queryButtonsController.Object.IsActive), Is.EqualTo((ViewState.Idle, true, false)));
        Alert.OnConfirmButtonClick();
        AssertJournal("alert:yes");
        Frames(Way);
        // IsSwitchedOn looks at the key's own switch, which IsActive could not tell apart under an
        // inactive dialog.
        Assert.That((Alert.Object.IsActive, Alert.confirmButtonController.Object.IsSwitchedOn), Is.EqualTo((false, false)));
        // Called with text alone, the alert shows no key until ShowButton adds one along with its
        // answer.
        AlertView.ShowAlertView("Wait.");
        Frames(Way);
        Assert.That((Alert.Object.IsActive, Alert.confirmButtonController.Object.IsActive), Is.EqualTo((true, false)));
        AlertView.ShowButton(Answer("button"));
        Alert.OnConfirmButtonClick();
        AssertJournal("button:yes");
    }

    [GameTest]
    public void A_long_text_begins_at_its_top_wherever_the_last_one_was_left()
    {
        var pages = Enumerable.Range(1, 2).Select(static page => string.Join('\n', Enumerable.Repeat($"Line on page {page}", 60))).ToArray();
        var scroll = Alert.alertText.Object.FindAbove<ScrollView>()!;
        AlertView.ShowAlertView(pages[0]);
        Frames(Way);
        scroll.Part = Vector2.One;
        Frames(2);
        Assert.That(scroll.Part.Y, Is.EqualTo(1).Within(0.01f));
        Alert.OnConfirmButtonClick();
        Frames(Way);
        AlertView.ShowAlertView(pages[1]);
        Frames(Way);
        Assert.That(scroll.Part.Y, Is.Zero.Within(0.01f));
    }

    [GameTest]
    public void An_alert_without_an_answer_of_its_own_leaves_that_of_the_last_alert()
    {
        _ = Alert;
        AlertView.ShowAlertView("A", Answer("A"));
        // B comes while A is still unanswered and brings no callback, so A's stays and the first
        // click runs it. The second click finds none left.
        AlertView.ShowAlertView("B", null);
        Alert.OnConfirmButtonClick();
        Alert.OnConfirmButtonClick();
        AssertJournal("A:yes");
    }

    /// <summary>Whatever else is said or asked, before or after.</summary>
    [GameTest]
    public void Why_the_player_stands_where_he_stands_is_there_until_he_has_read_it()
    {
        _ = Alert;
        void Check(string text, string answer)
        {
            Frames(Way);
            Assert.That(Alert.alertText.Text, Is.EqualTo(text));
            Alert.OnConfirmButtonClick();
            AssertJournal(answer);
            Frames(Way);
        }
        // The reasons collect above the other text, one per line, with a blank line between the
        // two. "The server is new." is given twice and appears once.
        AlertView.Explain("The server is new.", "Your room is gone.");
        AlertView.ShowAlertView("You have got a tank.", null);
        AlertView.Explain("The server is new.", "Your battle has ended.");
        Check("The server is new.\nYour room is gone.\nYour battle has ended.\n\nYou have got a tank.", "");
        // A query marked isReason joins the reasons, so the next explanation follows it without a
        // blank line, and its callback still gets the answer.
        AlertView.ShowQueryView("You are cut off.", Answer("return"), isReason: true);
        AlertView.Explain("Your room is gone.");
        Check("You are cut off.\nYour room is gone.", "return:yes");
        AlertView.Explain("Your room is gone.");
        AlertView.ShowAlertView("Well done.", null);
        Check("Your room is gone.\n\nWell done.", "");
        AlertView.ShowAlertView("Well done.", null);
        Check("Well done.", "");
    }

    /// <summary>He sees what has become of something, and is asked what he has asked for meanwhile. Each question keeps its answer.</summary>
    [GameTest]
    public void News_wait_until_the_player_has_seen_and_answered_all_else()
    {
        _ = Alert;
        string Shown() => Alert.Object.IsActive ? Alert.alertText.Text : "";
        AlertView.HoldBack(1);
        AlertView.TellGain("You have bought it.");
        AlertView.ShowNews("Your map is on its way.", Answer("map"));
        AlertView.ShowNews("You have won a tank.");
        Frames(Way);
        Assert.That(Shown(), Is.Empty);
        AlertView.ShowQueryView("Buy another one?", Answer("buy"));
        // Waits far longer than the dialog needs to open, to prove that the waiting news do not
        // push an unanswered question aside.
        Frames(2 * Second);
        Assert.That(Shown(), Is.EqualTo("Buy another one?"));
        Alert.OnConfirmButtonClick();
        AssertJournal("buy:yes");
        AlertView.ShowAlertView("You have too little.", null);
        Frames(Way);
        Assert.That(Shown(), Is.EqualTo("You have too little."));
        foreach (var (news, answer) in new[] { ("Your map is on its way.", "map:yes"), ("You have won a tank.", "") })
        {
            // Closes what stands in the way: first the alert about too little, then the "Halt!"
            // from the previous round. Twice Way covers its closing and the opening of the news.
            Alert.OnConfirmButtonClick();
            Frames(2 * Way);
            Assert.That(Shown(), Is.EqualTo(news));
            Alert.OnConfirmButtonClick();
            AssertJournal(answer);
            AlertView.ShowAlertView("Halt!", null);
        }
    }

    [GameTest]
    public void A_key_says_what_it_does_as_long_as_it_does_that()
    {
        _ = Alert;
        AlertView.ShowAlertView("Game over.", Answer("quit"), confirm: "quit_game");
        // This alert brings no callback, so the quit callback stays and the key's label must stay
        // with it. Once that callback is used up, the label falls back to "ok".
        AlertView.ShowAlertView("The server rests at noon.", null);
        Assert.That(Alert.confirmButton.Key, Is.EqualTo("quit_game"));
        Alert.OnConfirmButtonClick();
        AssertJournal("quit:yes");
        AlertView.ShowAlertView("Well done.", null);
        Assert.That(Alert.confirmButton.Key, Is.EqualTo("ok"));
    }

    [GameTest]
    public void What_was_asked_is_never_answered_by_a_key_for_something_else()
    {
        _ = Alert;
        // Four follow-ups, with and without hiding first, give eight rounds. Unlike an alert over
        // an alert, nothing here may inherit the callback of the unanswered query, or a click on a
        // mere notice would buy something.
        foreach (var next in new Action[]
        {
            () => AlertView.ShowAlertView("The server rests at noon.", null),
            () => AlertView.ShowAlertView("The server rests at noon."),
            () => AlertView.ShowQueryView("Again?", null),
            () =>
            {
                AlertView.ShowButton(null);
                AlertView.ShowAlertView("The server rests at noon.", null);
            },
        })
            foreach (var isHiddenFirst in new[] { false, true })
            {
                AlertView.ShowQueryView("Buy it?", Answer("buy"));
                if (isHiddenFirst)
                    AlertView.HideView();
                next();
                Alert.OnConfirmButtonClick();
                AssertJournal("");
            }
    }

    [GameTest]
    public void An_alert_over_a_query_adds_its_key_and_its_answer()
    {
        _ = Alert;
        AlertView.ShowQueryView("?", Answer("query"));
        AlertView.ShowAlertView("!", Answer("alert"));
        Frames(Way);
        Assert.That((Alert.confirmButtonController.Object.IsActive, Alert.queryButtonsController.Object.IsActive), Is.EqualTo((true, true)));
        Alert.OnConfirmButtonClick();
        AssertJournal("alert:yes");
    }

    [GameTest]
    public void An_answer_may_lead_to_the_next_question()
    {
        _ = Alert;
        // The callback opens a new question while the old one is being closed; the dialog must
        // still be there after Way frames.
        AlertView.ShowQueryView("Leave?", isYes => AlertView.ShowQueryView("Really?", Answer("really")));
        Frames(Way);
        Alert.OnConfirmButtonClick();
        Frames(Way);
        Assert.That((Alert.alertText.Text, Alert.Object.IsActive), Is.EqualTo(("Really?", true)));
        Alert.OnCancelButtonClick();
        AssertJournal("really:no");
    }

    [GameTest]
    public void A_new_scene_closes_an_alert_and_answers_nothing()
    {
        _ = Alert;
        AlertView.ShowAlertView("!", Answer("alert"));
        Frames(Way);
        Scene.Load("Gallery/Icons", additive: true);
        Frames(Way + 2);
        // Closing by a scene change runs no callback but keeps it: the direct call below still
        // finds it.
        Assert.That((Alert.Object.IsActive, Probe.Read()), Is.EqualTo((false, "")));
        Alert.OnConfirmButtonClick();
        AssertJournal("alert:yes");
    }

    [GameTest]
    public void Keys_and_a_click_beside_it_answer_as_well()
    {
        _ = Alert;
        // Waits out the closing as well, so that the next check starts from a closed dialog.
        void Check(Action ask, Action act, string expected)
        {
            ask();
            Frames(Way);
            act();
            AssertJournal(expected);
            Assert.That(Alert.viewState, Is.EqualTo(ViewState.Closing));
            Frames(Way);
        }
        void Query() => AlertView.ShowQueryView("?", Answer("query"));
        void Tell() => AlertView.ShowAlertView("!", Answer("alert"));
        Check(Query, () => Strike(Key.Enter), "query:yes");
        Check(Query, () => Strike(Key.Escape), "query:no");
        Check(Query, () => Drag(BesideTheDialog), "query:no");
        Check(Tell, () => Strike(Key.Enter), "alert:yes");
        Check(Tell, () => Strike(Key.Escape), "alert:yes");
        Check(Tell, () => Drag(BesideTheDialog), "alert:yes");
        Check(() => AlertView.ShowAlertView("…"), () => Strike(Key.Escape), "");
        // Enter means no to a costly question, whereas it means yes to the plain query above.
        Check(() => AlertView.ShowQueryView("Buy it?", Answer("query"), isCostly: true), () =>
        {
            Click(Alert.emblem); // he has only pressed on the window
            Strike(Key.Enter);
        }, "query:no");
        Check(Query, () => Click(Alert.queryButtonsController.Object.FindBelow<Button>()!), "query:no");
        Check(Query, () =>
        {
            Strike(Key.Tab); // to a key: Escape there means the dialog too
            Strike(Key.Escape);
        }, "query:no");
        // Right and Left lead back to the key that Tab reached, and Enter presses that one instead
        // of giving its usual yes.
        Check(Query, () =>
        {
            Strike(Key.Tab);
            Strike(Key.Right);
            Strike(Key.Left);
            Strike(Key.Enter);
        }, "query:no");
    }

    /// <summary>The result of a run comes while he still fires for joy.</summary>
    [GameTest]
    [TestCase("leave_battle", false, true), TestCase("go_on", true, false), TestCase("ok", false, false)]
    public void A_click_beside_a_message_does_not_press_a_key_that_leads_elsewhere(string key, bool mayBeLeft, bool stays)
    {
        _ = Alert;
        AlertView.ShowAlertView("!", Answer("alert"), confirm: key, mayBeLeft: mayBeLeft);
        Frames(Way);
        Drag(BesideTheDialog);
        Assert.That(Alert.viewState == ViewState.Idle, Is.EqualTo(stays));
        // A window that ignored the click must still be answerable by Enter. With mayBeLeft the
        // click closes it and runs no callback.
        if (stays)
            Strike(Key.Enter);
        AssertJournal(mayBeLeft ? "" : "alert:yes");
    }

    [GameTest]
    public void A_shot_is_no_answer_to_a_question_in_a_battle()
    {
        _ = Alert;
        AlertView.ShowQueryView("?", Answer("query"), wantsAnswer: true);
        Frames(Way);
        Drag(BesideTheDialog);
        AssertJournal("");
        Strike(Key.Escape);
        AssertJournal("query:no");
    }

    [GameTest]
    public void The_game_has_no_keys_while_a_dialog_is_open()
    {
        _ = Alert;
        AlertView.ShowAlertView("!", null);
        Frames(Way);
        InputDevices.Press(Key.W);
        Frames(2);
        Assert.That(GameKeys.IsHeld(Key.W), Is.False);
        InputDevices.Press(Key.Escape);
        Frames();
        Assert.That((GameKeys.WasPressed(Key.Escape), Alert.viewState), Is.EqualTo((false, ViewState.Closing)));
        // W was never released, so the game sees it held again after two frames, well before the
        // Way frames allowed for closing are over.
        Frames(2);
        Assert.That(GameKeys.IsHeld(Key.W));
    }

    [GameTest]
    public void A_hasty_second_click_answers_nothing_that_has_just_come()
    {
        Canvas().Add(new UiObject("buy", Anchor.Fill) { new Button { Clicked = () => AlertView.ShowQueryView("Buy it?", Answer("buy")) } });
        _ = Alert;
        // The first click presses the button that fills the canvas and opens the query; the second
        // lands beside the dialog while it is still opening and must not count as a no.
        Drag(BesideTheDialog);
        Drag(BesideTheDialog);
        Frames(Way);
        Assert.That((Alert.viewState, Alert.Object.IsActive, Probe.Read()), Is.EqualTo((ViewState.Idle, true, "")));
    }

    [GameTest]
    public void What_is_said_while_a_scene_begins_stays_to_be_read()
    {
        // No dialog is made beforehand, so the loaded scene has to bring one by the time this
        // handler runs.
        Scene.Loaded += _ => AlertView.ShowAlertView("Welcome back!", Answer("greeting"));
        Screen.IsWhole = false;
        Scene.Load("Tests/Scenes/Home");
        Frames(60);
        // While Screen.IsWhole is false, Enter must be ignored even 60 frames after the load; the
        // same key answers once it is true.
        Strike(Key.Enter); // in the dark
        AssertJournal("");
        Screen.IsWhole = true;
        Frames(40);
        Assert.That((Alert.Object.IsActive, Alert.alertText.Text), Is.EqualTo((true, "Welcome back!")));
        Strike(Key.Enter);
        AssertJournal("greeting:yes");
    }
}

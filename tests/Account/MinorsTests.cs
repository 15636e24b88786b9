/*
 * Checks who is let into the game by age group, hour, weekday and time already played. LogIn sets
 * the clock, the player's data and an in-memory connection, builds the dialogs and starts
 * AfterLogin, whose callback sets isIn. A test then reads isIn together with Open, since being let
 * in and seeing a dialog are two answers to one question. LogIn has to come first, because minors
 * is null until then.
 */
using Game.Account;
using Game.Account.Minors;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.GameNet;

namespace Tests.Account;

/// <summary>Where the law asks for it, minors play only at their hour.</summary>
public class MinorsTests
{
    readonly MemoryClient client = new();
    AntiAddictionController minors = null!;
    bool isIn;

    /// <summary>
    /// The names come in child order with a space between them, so two dialogs open at once still
    /// make one text to compare; an empty text means that none is open.
    /// </summary>
    string Open => string.Join(' ', minors.Object.Children.ToArray().Where(static dialog => dialog.IsActive).Select(static dialog => dialog.Name));

    void LogIn(UserType user, int hour, int played = 0, int day = 25, int daysAgo = 0)
    {
        Localization.language = "English";
        Time.Date = new(2026, 12, day, hour, 0, 0, TimeSpan.Zero); // the 25th is a Friday
        Template.Make("System/Dialogs");
        Scene.Active.Name = "0Start";
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        (PlayerData.Singleton.playerData!.antiadi_level, PlayerData.Singleton.playerData.antiadi_today_game_time) = ((int)user, played);
        // With daysAgo 0 the time played counts as today's; with 1 it belongs to a day that is
        // over, and the same number must no longer count.
        PlayerData.Singleton.playerData.daily_refresh_date = Time.Date.UtcDateTime.AddDays(-daysAgo);
        Place(new("network")
        {
            new Actor(),
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            new NetAntiAddictionModule(),
            new MsgNeedShowWaitingViewHelper(),
            new NetPlayerLoginModule(),
        });
        minors = Scene.Active.Add(AntiAddictionDialogs.Build()).Get<AntiAddictionController>();
        minors.AfterLogin(() => isIn = true);
        Frames(30);
    }

    /// <summary>
    /// A teen gets the tip at 20 but the limit at 19 and 21, so the open hour runs from eight until
    /// nine. For the young, the day counts as well: 5400 played still passes on Friday the 25th but
    /// is too much on Wednesday the 23rd, and 10800 is too much even on the Friday.
    /// </summary>
    [GameTest]
    [TestCase(UserType.Adult, 3, 0, 25, true, ""), TestCase(UserType.Teen, 20, 0, 25, false, "tip"), TestCase(UserType.Teen, 19, 0, 25, false, "limit")]
    [TestCase(UserType.Teen, 21, 0, 25, false, "limit"), TestCase(UserType.Young, 20, 10800, 25, false, "limit"), TestCase(UserType.Young, 20, 5400, 25, false, "tip")]
    [TestCase(UserType.Young, 20, 5400, 23, false, "limit"), TestCase(UserType.Unknown, 20, 0, 25, false, "verify")]
    public void The_hour_the_age_and_the_time_played_today_decide(UserType user, int hour, int played, int day, bool isLetIn, string dialog)
    {
        LogIn(user, hour, played, day);
        Assert.That((isIn, Open), Is.EqualTo((isLetIn, dialog)));
        if (dialog != "tip")
            return;
        // Closing the tip is what lets him in; until then isIn was false although the hour was
        // right.
        minors.healthyTipView.PresentView(false);
        Frames(30);
        Assert.That(isIn);
        // 20 becomes 21, the hour at which a teen gets the limit above. Nobody calls AfterLogin
        // again, so the controller has to notice it by itself while the frames run.
        Time.Date = Time.Date.AddHours(1);
        Frames(30);
        Assert.That(Open, Is.EqualTo("limit"), "at nine it is over");
        minors.OnArriveTimeView_SwitchAccountButtonClick();
        Assert.That(AntiAddictionController.sceneState, Is.EqualTo(AntiAdiSceneState.LoginScene));
        Assert.That(client.Line.Sent.Last(), Does.StartWith($"{Msg.LOGOUT}{{"), "the game server knows that he is gone");
    }

    [GameTest]
    public void What_he_played_yesterday_takes_nothing_from_today()
    {
        LogIn(UserType.Young, 20, played: 10800, daysAgo: 1);
        Assert.That(Open, Is.EqualTo("tip"));
    }

    [GameTest]
    public void Who_loses_his_line_while_he_reads_is_not_let_in()
    {
        LogIn(UserType.Teen, 20);
        // Closed this way, unlike by closing the tip itself, the callback must not run, and the
        // state goes back to the login scene.
        minors.CloseOpenedViews();
        Frames(30);
        Assert.That((isIn, Open, AntiAddictionController.sceneState), Is.EqualTo((false, "", AntiAdiSceneState.LoginScene)));
    }

    [GameTest]
    [TestCase("success", UserType.Adult, true, ""), TestCase("success", UserType.Teen, false, "tip"), TestCase("failed", UserType.Unknown, false, "verify failed")]
    public void Who_says_how_old_he_is_goes_on_as_the_server_says(string state, UserType user, bool isLetIn, string dialog)
    {
        LogIn(UserType.Unknown, 20);
        (minors.nameInputField.Text, minors.cidInputField.Text) = ("Ann", "110101200001010011");
        minors.OnVerifyView_ConfirmButtonClick();
        Assert.That(client.Line.Sent.Single(), Does.StartWith("70{").And.Contain("Ann"));
        // The answer below carries only a state, no age, so the new level must be in the player's
        // data before it arrives.
        PlayerData.Singleton.playerData!.antiadi_level = (int)user;
        // Argument "0" is itself JSON text and not an object, hence the inner ToJson before the
        // outer one.
        client.Line.Receive(Msg.ANTIADI_VERIFY, new JsonValue { ["0"] = new JsonValue { ["state"] = state }.ToJson() }.ToJson());
        Frames(150);
        Assert.That((isIn, Open), Is.EqualTo((isLetIn, dialog)));
    }
}

/*
 * Builds the battle settings on an empty canvas and checks that switches, stored values and alerts
 * agree. Open sets up dialogs, the expert mode controller and the settings, so whatever the view
 * should find at its start has to be set before it. Changes then come from clicks, from the
 * server's word through PlayerData, or from the local store, and the view has to follow each of
 * them.
 */
using Game.Garage.Settings;
using Game.Presentation.Expert;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>How the player likes his battles.</summary>
public class BattleSettingsTests
{
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    static TankSettingController Open()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        Place(new("expert") { new ExpertModeController() });
        UiPlay.Canvas().Add(BattleSettings.Build());
        Frames(2);
        return Scene.Find<TankSettingController>()!;
    }

    [GameTest]
    [TestCase(true), TestCase(false)]
    public void Each_switch_of_the_protection_but_the_first_is_told_and_that_may_be_the_settings_own(bool before)
    {
        // Set before Open, because the view must take over the stored value without an alert.
        TankSettingController.FailSafeModeProperty.V = before;
        var settings = Open();
        Assert.That((settings.failSafeModeToggle.IsOn, Alert), Is.EqualTo((before, "")));
        // If the protection was off, this first click turns it on and stays silent. Either way it
        // is on afterwards, so the last click turns it off and must be told.
        if (!before)
        {
            UiPlay.Click(settings.failSafeModeToggle);
            Assert.That((TankSettingController.FailSafeModeProperty.V, Alert), Is.EqualTo((true, "")));
        }
        UiPlay.Click(settings.failSafeModeToggle);
        Assert.That((TankSettingController.FailSafeModeProperty.V, Alert), Is.EqualTo((false, Localization.Get("failure_protection_mode_off"))));
    }

    [GameTest]
    public void The_level_limit_is_the_server_s_and_shows_when_that_has_changed_it()
    {
        // The player's data must be there before the view is built, which reads the limit from it.
        PlayerData.Singleton.InitByJsonString(Account.AccountDesk.Welcome(5, "word")["content"]!);
        var settings = Open();
        // A limit counts as chosen if its label is black and its mark is enabled as well. The
        // texts are joined, so two chosen at once would show up as something like "∞3".
        string Chosen() => string.Concat(settings.matchLevelLimits
            .Where((limit, i) => limit.Color == Color.Black && settings.Chosen[i].IsEnabled).Select(static limit => limit.Text));
        // No limit is the value 0 and shows as "∞"; finding it at the start is no change and
        // raises no alert.
        Assert.That((Chosen(), Alert), Is.EqualTo(("∞", "")));
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["match_level_limit"] = 3 });
        Assert.That((Chosen(), Alert), Is.EqualTo(("3", Localization.Get("matchmaking_level_restriction", 3))));
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["match_level_limit"] = 0 });
        Assert.That((Chosen(), Alert), Is.EqualTo(("∞", Localization.Get("downgrade_matchmaking_cancelled"))));
    }

    [GameTest]
    public void Who_fights_for_fun_takes_that_along()
    {
        Open();
        var choice = Scene.Find<VToggleProperty>()!;
        UiPlay.Click(choice);
        Assert.That((LocalDBCtrl.GetBool(TankConfigName.SPVP_CasualMode), choice.IsOn), Is.EqualTo((true, true)));
        LocalDBCtrl.SetBool(TankConfigName.SPVP_CasualMode, false);
        Assert.That(choice.IsOn, Is.False, "it follows whoever else changes it");
    }

    [GameTest]
    [TestCase(0, "all", ""), TestCase(1, "some", "minimalist_ui_mode_hidden_icons"), TestCase(2, "", "hide_most_ui_for_recording")]
    public void The_screen_of_the_next_battle_has_only_what_the_player_wants(int level, string seen, string alert)
    {
        Open();
        // Starts from another level, so that the click on level 0 has something to change.
        if (level == 0)
            ExpertModeController.SetExpertModeLevel(ExpertModeLevel.Expert);
        var keys = Scene.FindAll<ExpertModeSetButton>().ToList();
        UiPlay.Click(keys.Single(key => (int)key.expertLevel == level));
        Assert.That(Alert, Is.EqualTo(alert == "" ? "" : Localization.Get(alert)));
        // Exactly one key may carry the check mark, so the former one must have lost it.
        Assert.That(keys.Where(static key => key.checkMark.IsEnabled).Select(static key => (int)key.expertLevel), Is.EqualTo(new[] { level }));
        Assert.That(LocalDBCtrl.GetExpertModeLevel(), Is.EqualTo(level));
        // Stand for parts of the battle screen and are made after the click, as they read the
        // level when they start. The query is lazy: it places them when it is counted, so it may
        // be run just once.
        var parts = new[] { ExpertModeLevel.Simple, ExpertModeLevel.Expert }.Select(static from => Place(new UiObject($"{from}") { new ExpertPlayerObjSetter { objExpertModeLevel = from } }));
        // A part without a UiGroup gives null, which is not 0, and so counts as seen. Only a group
        // with an alpha of 0 is hidden.
        var left = parts.Count(static part => part.Find<UiGroup>()?.Alpha != 0);
        Assert.That(left, Is.EqualTo(seen switch { "all" => 2, "some" => 1, _ => 0 }));
    }
}

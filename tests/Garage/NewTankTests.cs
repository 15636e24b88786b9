/*
 * Checks how home presents tanks that the player has just received. ComeHome logs in and loads the
 * scene, Give adds a tank to the player's data, and after some frames the test reads the current
 * view and the tank on the stand. ShowSingleTankController tells apart the tank that is shown from
 * the one that is selected to drive.
 */
using Game.Battle.Hud;
using Game.DevTools.Gallery;
using Game.Garage.Home;
using Game.Showcase;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>A tank that the player gets is not lost in a long row: it introduces itself.</summary>
public sealed class NewTankTests
{
    static BaseView? View => HomeSceneController.instance!.canvas3D.currentView;

    /// <summary>
    /// The format D writes the number of the enum value, used both as key and as tank_id.
    /// </summary>
    static void Give(TankType tank) => PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new() { [$"{tank:D}"] = $$"""{"tank_id":{{tank:D}}}""" } });

    static void ComeHome()
    {
        Localization.language = "English";
        HomeGallery.LogIn();
        Scene.Load("1Home");
        Frames(60);
        // Without this a tank left to introduce would spoil what the tests see after Give.
        Assert.That(View, Is.TypeOf<HomeView>(), "he knows all that he has");
    }

    [GameTest]
    public void It_stands_on_the_stand_as_soon_as_the_player_has_time_and_only_once()
    {
        ComeHome();
        // An open alert keeps the player busy, so both tanks must wait until it is hidden.
        AlertView.ShowAlertView("Something else", null);
        Give(TankType.T31);
        Give(TankType.T4);
        AlertView.TellGain("You got a tank");
        Frames(60);
        Assert.That((View, AlertView.instance!.alertText.Text), Is.EqualTo(((BaseView?)Scene.Active.FindBelow<HomeView>(), "Something else")));
        AlertView.HideView();
        // T4 comes first although it was given last. Each Escape makes room for the next, and
        // after both home is back.
        foreach (var tank in new[] { TankType.T4, TankType.T31 })
        {
            Frames(60);
            Assert.That((View?.GetType(), ShowSingleTankController.CurrentTankType), Is.EqualTo((typeof(NewTankScreen), tank)));
            Assert.That(View!.Object.FindAllBelow<Label>().Select(static label => label.Text), Has.Member(Localization.Get($"{tank}")).And.Member(Localization.Get($"{tank}Desc")));
            UiPlay.Strike(Key.Escape);
        }
        Frames(60);
        Assert.That(View, Is.TypeOf<HomeView>());
        Assert.That(ShowSingleTankController.GetSelectedOwnedTankType(), Is.EqualTo(TankType.E1), "he has only looked at them");
    }

    [GameTest]
    public void Who_buys_the_tank_that_stands_before_him_drives_it()
    {
        ComeHome();
        // The tank stands there before it is given, and that makes it the selected one; in the
        // test above the selection stays at E1.
        ShowSingleTankController.instance!.ShowTargetTank(TankType.T31);
        Give(TankType.T31);
        Frames(90);
        Assert.That((View?.GetType(), ShowSingleTankController.GetSelectedOwnedTankType()), Is.EqualTo((typeof(NewTankScreen), TankType.T31)));
    }

    [GameTest]
    public void One_key_leads_into_it_and_to_a_place_that_tells_what_one_does_there()
    {
        ComeHome();
        Give(TankType.T31);
        Frames(90);
        // Enter selects the tank and loads another scene, so the test waits for conditions, not
        // for a number of frames.
        UiPlay.Strike(Key.Enter);
        Visitor.Until(static () => Scene.Active.Name == "ProvingGround", "a place to try it out");
        Assert.That(ShowSingleTankController.GetSelectedOwnedTankType(), Is.EqualTo(TankType.T31), "he drives it from now on");
        Visitor.Until(static () => GameInfoText.Instance is { infoTextRoot.IsActive: true }, "a word on it");
        Assert.That(GameInfoText.Instance!.infoText.Text, Is.EqualTo(Localization.Get("PG_Task")).And.Contains(Localization.Get("leave_battle")));
    }
}

/*
 * Checks the gate over the key to online play: what it says, when a click opens it, and that it
 * then stays open. Choose loads the view afresh and sends the levels won, Click presses the middle
 * of "arenas", and Gate and Open read what came of it.
 */
using Game.Battle.Arenas;
using Game.Garage.Home;
using Game.Garage.Play;
using Game.Presentation.Views;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>Online play opens when the first chapter is won, with a click. Nothing else is barred.</summary>
public sealed class UnlockGateTests
{
    /// <summary>
    /// An opened gate is inactive, so the search has to include inactive objects.
    /// </summary>
    static UIUnlockTool Gate => Scene.FindNamed("arenas")!.FindBelow<UIUnlockTool>(inactive: true)!;

    static BaseView? Open => HomeSceneController.instance!.canvas3D.currentView;

    static void Choose(string won)
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/SelectGameView");
        Frames(60);
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["e1_levels"] = won });
        Frames(2);
    }

    static void Click()
    {
        // Aims at a place and not at an object: whichever lies on top there, gate or key, gets the
        // click.
        UiPlay.Drag(UiPlay.CentreOf((UiObject)Scene.FindNamed("arenas")!));
        Frames(40);
    }

    [GameTest]
    public void It_says_what_is_missing_until_it_can_be_opened_and_stays_open()
    {
        Choose("33331");
        Assert.That((Scene.FindAll<UIUnlockTool>().Count, Gate.text.Text, Gate.Barred.TakesFocus), Is.EqualTo((1, "Opens when you complete chapter 1", false)));
        Click();
        Assert.That((Open, AlertView.instance!.alertText.Text), Is.EqualTo((HomeScreens.Find<SelectGameView>(), "Opens when you complete chapter 1")));
        AlertView.instance.OnConfirmButtonClick();
        Frames(30);

        PlayerData.Singleton.ReceiveChangeJdata(new() { ["e1_levels"] = "33332" });
        Assert.That((Gate.text.Text, Gate.text.Color), Is.EqualTo(("Click to open it!", new Color(0, 1, 1))));
        // The first click only takes the gate away and leaves the view as it was; the second
        // reaches the key beneath and opens the arenas.
        Click();
        Assert.That((Gate.Object.IsActive, Open), Is.EqualTo((false, HomeScreens.Find<SelectGameView>())));
        Click();
        Assert.That(Open, Is.TypeOf<ArenasScreen>());
        Choose("33332");
        Assert.That((Gate.Object.IsActive, Gate.Barred.IsUsable), Is.EqualTo((false, true)), "next time, too");
    }

    [GameTest]
    public void Some_gates_go_by_the_player_s_level()
    {
        Choose("10000");
        var key = new Button();
        Scene.FindNamed("canvas")!.Add(new UiObject("late", size: new(300, 200)) { new("way", Anchor.Fill) { key }, UIUnlockTool.Build(UnlockType.Level_10, key) });
        Frames(2);
        var gate = Scene.FindNamed("late")!.FindBelow<UIUnlockTool>()!;
        Assert.That((gate.text.Text, key.IsUsable), Is.EqualTo(("Opens at player level 10", false)));
        // Finds the least experience that gives level 10, so that one point less must still be
        // barred and this very number must be enough.
        var exp = Enumerable.Range(0, 100_000).First(static exp => ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(exp) >= 10);
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["exp"] = exp - 1 });
        Assert.That(gate.text.Text, Is.EqualTo("Opens at player level 10"));
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["exp"] = exp });
        Assert.That(gate.text.Text, Is.EqualTo("Click to open it!"));
    }
}

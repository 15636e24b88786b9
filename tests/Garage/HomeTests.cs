/*
 * Plays a new player's first steps against a real game server run by the test: a won level, its
 * rewards, an upgrade and the way out of a battle. BeginAsNew starts the server and logs in, after
 * which he stands in his first lesson; ComeHome leaves that level, and CloseTheNews clears the
 * pop-ups that would catch keys and clicks. Because answers come over the network, the tests wait
 * with Visitor.Until for a visible result and not for a fixed number of frames. The card of the
 * next tank is tested without a server, by feeding changes to the player's data directly.
 */
using Game.Account.Buttons;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Scenes;
using Game.Garage.Home;
using Game.Garage.Upgrades;
using Game.Net;
using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;
using GameServer;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The player's home, with what a real game server keeps for him.</summary>
public class HomeTests
{
    [GameTest]
    public void A_new_player_wins_his_first_level_and_finds_at_home_what_it_has_brought()
    {
        using var server = BeginAsNew();
        server.Post(static () => Time.Date = Time.Date.AddMinutes(3));
        NetGameController.instance!.GameOverStandAlone(win: true, gotCube: true);
        // Each digit stands for a level of E1: 3 is won with its cube, 1 is open, 0 is locked.
        // Winning the first with its cube therefore gives "31000", and the second opens.
        Visitor.Until(() => PlayerData.Singleton.playerData!.e1_levels == "31000", "the game server's word");
        ComeHome();
        Visitor.Until(() => Count("coin") == "1400" && Count("cube") == "1", "the rewards");
        Visitor.Until(static () => Scene.Find<Windfall>() != null, "the way into his purse");
        CloseTheNews();
        // The first Enter opens the choice of battles, and the second presses its main key, which
        // starts the next level. The frames between let the screen arrive.
        UiPlay.Strike(Key.Enter);
        Frames(60);
        UiPlay.Strike(Key.Enter);
        Visitor.Until(() => Scene.Active.Name == "Game_SA_E1_1", "the next level");
        ComeHome();
        CloseTheNews();
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<LevelScreen>(), "he goes on where he was");
        Assert.That(Scene.FindAll<LevelButton>().Select(level => level.state), Is.EqualTo("31000"));
        UiPlay.Strike(Key.Escape);
        Frames(120);
        CloseTheNews();
        Assert.That(ShowSingleTankController.CurrentTank?.Name, Is.EqualTo("E1"), "his first tank");

        // Single also proves that just one task can be claimed. It brings 200 coins, from 1400 to
        // 1600, and its key then carries a check.
        UiPlay.Click(Scene.FindAll<Button>().Single(button => button is { IsUsable: true, Object.Name: "claim" }));
        Visitor.Until(() => Count("coin") == "1600", "the reward of a task");
        Assert.That(AlertView.IsShown, Is.False, "he sees it fly into his purse");
        Assert.That(Scene.FindAll<Button>().Count(button => button is { Icon: "check", Object.Name: "claim" }), Is.EqualTo(1));

        LeaveTheProvingGround();
        Assert.That(Scene.Active.Name, Is.EqualTo("1Home"));
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the server does
    }

    [GameTest]
    public void A_step_that_he_takes_in_the_garage_counts_in_his_next_battle()
    {
        using var server = BeginAsNew();
        Assert.That(((BaseLifeObject)BaseCampObject.localCampObject!).hp, Is.EqualTo(3000));
        ComeHome();
        CloseTheNews();
        HomeScreens.Open<UpgradeView>();
        Frames(60);
        UiPlay.Click(Scene.FindAll<TankPropertyCell>().Single(static cell => cell.tankPropertiesType == TankProperty.Health).upgradePropertyBtn);
        // The new count shows that the server has accepted the step; only then may the battle
        // begin, or the tank could be built from the old values.
        Visitor.Until(() => Count("diamond") == "19", "the price of the first step");
        TankBaseSceneController.GoToLevel(TankType.E1, 0);
        Visitor.Until(() => Scene.Active.Name == "Game_SA_E1_0" && BaseCampObject.localCampObject != null, "his tank");
        Frames();
        // One step of health adds 45 to the 3000 he had in his first lesson.
        Assert.That(((BaseLifeObject)BaseCampObject.localCampObject!).hp, Is.EqualTo(3045));
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the server does
    }

    [GameTest]
    public void The_card_of_the_next_tank_leads_to_levels_then_to_what_he_can_save_up_for_and_at_last_to_boxes()
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(30);
        var card = Scene.Find<NextTankCard>()!;
        Assert.That((card.Name.Key, card.Count.Text), Is.EqualTo(("E2", "Levels won: 2/5")));
        // A third of the price keeps E4 out of reach, so the card has a part of the way to show.
        var (price, coins) = (Price.Of(TankType.E4), Price.Of(TankType.E4) / 3);
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = coins });
        PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = JsonValue.Parse("""{"2":{"tank_id":2},"3":{"tank_id":3}}""") });
        Assert.That((card.Name.Key, card.Bar.Segments), Is.EqualTo(("E4", 1)), "he has bought what the levels bring");
        // With all levels of E1 won, the card must stay with E4 and count coins, not return to
        // levels.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["e1_levels"] = "22222" });
        Assert.That((card.Name.Key, card.Count.Text, card.Bar.Value), Is.EqualTo(("E4", $"{coins} of {price} Coins", (float)coins / price)));
        UiPlay.Click(card.Key);
        Assert.That(ShowSingleTankController.CurrentTankType, Is.EqualTo(TankType.E4));

        // Gives the player every tank that is unlocked in one of these ways and returns what the
        // card then says. What he gets stays his, so the calls build on each other: coins, then
        // cubes, then diamonds and the boxes.
        string NextOnce(params string[] ways)
        {
            foreach (var row in TableReader.TankPropertiesTable.Values.Where(row => ways.Contains(row.unlock_type)))
                PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new() { [$"{row.id}"] = $$"""{"tank_id":{{row.id}}}""" } });
            return $"{card.Name.Key}: {card.Count.Text}";
        }
        Assert.That(NextOnce("coin"), Is.EqualTo($"T2: 3 of {Price.Of(TankType.T2)} Cubes"));
        Assert.That(NextOnce("cube"), Is.EqualTo($"T100: 20 of {Price.Of(TankType.T100)} Diamonds"));
        Assert.That(NextOnce("store"), Is.EqualTo($"T1500: {Localization.Get("UnlockInNormalGiftBox")}"));
        NextOnce("normal_gift_box", "battle_gift_box", "royal_gift_box");
        Assert.That(card.Object.IsActive, Is.False, "he has them all");
    }

    [GameTest]
    public void Who_plays_without_an_account_goes_back_to_the_start()
    {
        // No login has happened here, so the same way out that leads a known player to "1Home"
        // ends at "0Start".
        LeaveTheProvingGround();
        Assert.That(Scene.Active.Name, Is.EqualTo("0Start"));
    }

    /// <summary>Somebody who has never been here logs in to a game server of his own, and finds himself in his first lesson.</summary>
    static Server BeginAsNew()
    {
        var server = Server.Start(new() { Folder = Path.Combine(Application.Current.Folder, "server") });
        // The address must be known before the start scene loads, since the connection is made
        // there. The login is clicked only once it stands.
        BuildSettings.Current.server = server.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        Scene.Load("0Start");
        Visitor.Until(() => Scene.Active.Name == "0Start" && VNetworkManager.IsConnected, "the connection");
        Frames(30);
        UiPlay.Click(Scene.Find<VisitorLoginButton>()!);
        Visitor.Until(() => Scene.Active.Name == "Game_SA_E1_0", "his first lesson");
        return server;
    }

    static void LeaveTheProvingGround()
    {
        Scene.Load("ProvingGround");
        // The battle is left only when his tank is there, so that a running battle is what ends.
        // Afterwards the network must be back at Offline.
        Visitor.Until(() => BaseCampObject.localCampObject != null, "his tank");
        TankBaseSceneController.LeaveBattle();
        Visitor.Until(() => Scene.Active.Name != "ProvingGround", "the way out");
        Assert.That(Network.Role, Is.EqualTo(Role.Offline));
    }

    static void ComeHome()
    {
        NetGameController.instance!.QuitStandAlone();
        // The scene's name changes before the curtain is gone, so both are awaited.
        Visitor.Until(() => Scene.Active.Name == "1Home" && !BlackImageController.IsDark, "the home");
        Frames(30);
    }

    /// <summary>What a new day brings pops up first.</summary>
    static void CloseTheNews()
    {
        // Several pop-ups may wait in a row. The 60 frames give the next one time to open before
        // the loop looks again.
        while (HomeSceneController.instance!.canvas2D.currentView != null)
        {
            UiPlay.Strike(Key.Escape);
            Frames(60);
        }
    }

    /// <summary>
    /// Reads the purse on the screen, not the player's data, so a reward counts only when he can
    /// see it. "coin" leads to canvas/purse/coin/count.
    /// </summary>
    static string Count(string currency) => Scene.Active.Find($"canvas/purse/{currency}/count")!.Get<Label>().Text;
}

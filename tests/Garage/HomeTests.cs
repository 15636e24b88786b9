using Game.Account.Buttons;
using Game.Battle;
using Game.Combat;
using Game.Garage.Showcase;
using Game.Net;
using GameServer;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The player's home, with what a real game server keeps for him.</summary>
public class HomeTests
{
    [GameTest]
    public void A_new_player_sees_what_he_has_and_is_paid_for_his_first_task()
    {
        using var server = Server.Start(new() { Folder = Path.Combine(Application.Current.Folder, "server") });
        BuildSettings.Current.server = server.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        Scene.Load("0Start");
        Visitor.Until(() => Scene.Active.Name == "0Start" && VNetworkManager.IsConnected, "the connection");
        Frames(30);
        UiPlay.Click(Scene.Find<VisitorLoginButton>()!);
        Visitor.Until(() => Scene.Active.Name == "Game_SA_E1_0", "his first lesson");
        TankBaseSceneController.LeaveBattle();
        Visitor.Until(() => Scene.Active.Name == "1Home", "the home");
        Frames(120);
        Assert.That(ShowSingleTankController.CurrentTank?.Name, Is.EqualTo("E1"), "his first tank");
        Assert.That(Coins(), Is.EqualTo("1000"));

        UiPlay.Click(Scene.FindAll<Button>().First(button => button.Object.Name == "claim" && button.IsUsable));
        Visitor.Until(() => Coins() == "1200", "the reward");
        Assert.That(Scene.FindAll<Button>().First(button => button.Object.Name == "claim").Icon, Is.EqualTo("coin"), "what is claimed goes last");

        LeaveTheProvingGround();
        Assert.That(Scene.Active.Name, Is.EqualTo("1Home"));
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the server does
    }

    [GameTest]
    public void Who_plays_without_an_account_goes_back_to_the_start()
    {
        LeaveTheProvingGround();
        Assert.That(Scene.Active.Name, Is.EqualTo("0Start"));
    }

    static void LeaveTheProvingGround()
    {
        Scene.Load("ProvingGround");
        Visitor.Until(() => BaseCampObject.localCampObject != null, "his tank");
        TankBaseSceneController.LeaveBattle();
        Visitor.Until(() => Scene.Active.Name != "ProvingGround", "the way out");
        Assert.That(Network.Role, Is.EqualTo(Role.Offline));
    }

    static string Coins() => Scene.Active.Find("canvas/purse/coin/count")!.Get<Label>().Text;
}

using Game.Account;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Account;

/// <summary>What the game server says of levels.</summary>
public sealed class LevelModuleTests
{
    MemoryClient client = null!;

    void Begin()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        client = new();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetPlayerInfoModule() });
        Frames(2);
    }

    [GameTest]
    public void A_victory_is_told_and_brings_what_the_server_says()
    {
        Begin();
        FinishLevelCallBack? reward = null;
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, 4, '3', record => reward = record);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1420{"0":2,"1":4,"2":51}""" }));
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"coinBonus\":120,\"levelCubeBonus\":1,\"unlockTank\":true,\"tankType\":3}"}""");
        Assert.That(reward, Is.EqualTo(new FinishLevelCallBack(120, 1, true, TankType.E3)));
        Frames(2);
        Assert.That(AlertView.instance!.alertText.Text, Does.Contain(Localization.Get("E3")));
    }
}

/*
 * Puts one module at a time into the scene beside an in-memory client and plays the server by
 * hand. Begin comes first in each test, as it places the module and calls its InitAfterLogin. Then
 * client.Line.Receive delivers a message, and the outcome is read from client.Line.Sent, from the
 * static state of the module or from the views in the scene.
 */
using Game.Garage.Home;
using Game.Net;
using Game.Net.Despatch;
using Game.Social.Boards;
using Game.Social.Notices;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Social;

/// <summary>What the game server tells everybody: notices, words that pop up, and boards.</summary>
public sealed class NoticeModuleTests
{
    readonly MemoryClient client = new();

    void Begin(ClientMsgHandler module)
    {
        Localization.language = "English";
        // Nobody logs in here, so InitAfterLogin is called by hand once the module is placed. The
        // first requests are out when Begin returns.
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), module });
        ((IInitAfterLogin)module).InitAfterLogin();
    }

    [GameTest]
    public void The_server_hears_which_notice_the_player_has()
    {
        Begin(new NetNoticeModule());
        // Request 600 carries the MD5 of the notice in hand. Before one has come, that is a fixed
        // Chinese text and not the localized one that is shown.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { $$"""600{"0":"{{STool.GetMD5("当前公告为空")}}"}""", """620{"0":0}""" }));
        Assert.That((NetNoticeModule.ShownNotice, NetNoticeModule.NoticeChanged), Is.EqualTo((Localization.Get("notice_none"), false)));
        client.Line.Receive(Msg.NOTICE, """{"0":"A new tank!"}""");
        Assert.That((NetNoticeModule.ShownNotice, NetNoticeModule.NoticeChanged), Is.EqualTo(("A new tank!", true)));
        NetNoticeModule.Singleton!.RequestNotice();
        Assert.That(client.Line.Sent[^1], Is.EqualTo($$"""600{"0":"{{STool.GetMD5("A new tank!")}}"}"""));
    }

    [GameTest]
    public void A_new_notice_opens_by_itself_at_home_and_by_its_key()
    {
        Begin(new NetNoticeModule());
        client.Line.Receive(Msg.NOTICE, """{"0":"A new tank!"}""");
        Open("Gallery/Home/HomeTank");
        Assert.That(Scene.Active.FindBelow<NoticeView>(), Is.Null, "no news come there");
        UiPlay.Click(Scene.Active.FindBelow<NoticeButton>()!);
        Frames(40);
        Assert.That(Scene.Active.FindBelow<NoticeText>()!.noticeText.Text, Is.EqualTo("A new tank!"));
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(Scene.Active.FindBelow<NoticeView>(), Is.Null);

        // The notice was read through its button already, and still opens by itself here.
        Open("1Home");
        Assert.That((HomeSceneController.instance!.canvas2D.currentView, NetNoticeModule.NoticeChanged), Is.EqualTo((Scene.Active.FindBelow<NoticeView>(), false)));
        // Without a view, the comparison above could hold with null on both sides.
        Assert.That(Scene.Active.FindBelow<NoticeView>(), Is.Not.Null);

        static void Open(string home)
        {
            Scene.Load(home);
            Frames(60);
        }
    }

    [GameTest]
    public void A_word_stays_for_five_seconds_and_the_next_one_takes_its_place()
    {
        Begin(new NetNoticeModule());
        client.Line.Receive(Msg.PUSH, """{"0":"One"}""");
        // "Two" comes at 4 s. At 8 s it has stood for 4 s and is still there, at 10 s it has had 6
        // s and is gone.
        Frames(4 * Second);
        client.Line.Receive(Msg.PUSH, """{"0":"<color=red>Two</color>"}""");
        Frames(4 * Second);
        var note = PushView.instance!;
        Assert.That((note.Object.IsActive, note.text.Text, note.text.IsPlain), Is.EqualTo((true, "<color=red>Two</color>", true)));
        Frames(2 * Second);
        Assert.That(note.Object.IsActive, Is.False);
    }

    [GameTest]
    public void Only_the_boards_that_have_changed_come_again()
    {
        var told = new List<RankType>();
        Begin(new NetRankModule());
        NetRankModule.onRankUpdate += told.Add;
        Assert.That(client.Line.Sent.Single(), Is.EqualTo("""510{"0":"{\"0\":\"\",\"1\":\"\",\"2\":\"\"}"}"""));
        client.Line.Receive(Msg.RANKING_UPDATE, """{"0":"{\"1\":[{\"rankid\":9,\"id\":5,\"nickname\":\"Ann\",\"score\":30,\"updateAction\":0}]}"}""");
        Assert.That((told, NetRankModule.dicRanks.Keys), Is.EqualTo((new[] { RankType.Tank }, new[] { 1 })));
        NetRankModule.Singleton!.RequestUpdateAllRank();
        // The hash runs over id, nickname and score, here 5, Ann and 30, without rankid and
        // updateAction.
        Assert.That(client.Line.Sent[^1], Does.Contain($$"""{\"1\":\"{{STool.GetMD5("5Ann30")}}\",\"0\":\"\",\"2\":\"\"}"""));
    }
}

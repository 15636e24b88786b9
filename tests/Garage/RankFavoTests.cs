using Game.Data.Workshop;
using Game.Garage.Maps;
using Game.Workshop.Talk;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>Where the player finds the maps of others.</summary>
public sealed class RankFavoTests
{
    static T[] Cells<T>() where T : BaseCMapFavoRankCell => [.. Scene.FindAll<T>().OrderBy(static cell => cell.DataIndex)];

    static string Count => ((UiObject)Scene.FindNamed("favourites")!.Find("count")!).Get<Label>().Text;

    static void Open()
    {
        Scene.Load("Gallery/Home/CMapHome_UIRankFavoController");
        Frames(60);
    }

    [GameTest]
    [TestCase(3, 1, 33), TestCase(0, 0, 100), TestCase(7, 7, 100), TestCase(3, 2, 66)]
    public void The_pass_rate_is_whole_percent(int plays, int finishes, int rate) =>
        Assert.That(CMapHome_UIRankCell.PassRateOf(new() { play_count = plays, finish_count = finishes }), Is.EqualTo(rate));

    [GameTest]
    public void Ranks_show_what_the_server_has_sent_and_the_first_three_wear_ribbons()
    {
        Open();
        var maps = NetCMapModule.dicRankInfo;
        string First() => Cells<CMapHome_UIRankCell>()[0].mapTitle.Text;
        Assert.That(Cells<CMapHome_UIRankCell>().Take(4).Select(static cell => (cell.rankID.Text, cell.Ribbon.IsEnabled)), Is.EqualTo(new[] { ("#1", true), ("#2", true), ("#3", true), ("#4", false) }));
        Assert.That(First(), Is.EqualTo(maps[CMapRankType.NewMap][0].map_title));
        UiPlay.Click(Scene.FindAll<CmapHome_UIRankTypeButton>().Find(static key => key.rankType == CMapRankType.MostPlayed)!);
        Frames(2);
        Assert.That(First(), Is.EqualTo(maps[CMapRankType.MostPlayed][0].map_title));
        Open();
        Assert.That((First(), CmapHome_UIRankTypeButton.SelectedButton!.rankType), Is.EqualTo((maps[CMapRankType.MostPlayed][0].map_title, CMapRankType.MostPlayed)), "he looks at these, wherever he has been");
        NetCMapModule.dicRankInfo = new Dictionary<CMapRankType, List<CmapRankAndFavoData>>();
        CMapHome_UIRankFavoController.Singleton!.OnClickRankType(CMapRankType.NewMap);
        Frames(2);
        Assert.That((Cells<CMapHome_UIRankCell>().Length, Scene.FindNamed("ranks")!.Find("list/nothing")!.IsActive), Is.EqualTo((0, true)));
    }

    [GameTest]
    public void A_click_on_a_map_offers_to_play_it_in_the_words_of_who_has_built_it()
    {
        Open();
        UiPlay.Click(Cells<CMapHome_UIRankCell>()[3].Key);
        var alert = AlertView.instance!;
        Assert.That((alert.alertText.Text, alert.alertText.IsPlain), Is.EqualTo((Localization.Get("challenge_map_prompt", "<color=red>{0}"), true)));
        AlertView.ShowAlertView("<color=red>!</color>");
        Assert.That(alert.alertText.IsPlain, Is.False);
    }

    [GameTest]
    public void A_favourite_that_is_not_public_any_more_has_its_code_and_can_be_removed()
    {
        Open();
        var lost = Cells<CMapHome_UIFavoCell>().Single(static cell => cell.mapID == 99999);
        Assert.That((lost.mapTitle.Text, lost.mapAuthor.Text, lost.mapCode.Text, Count), Is.EqualTo(("", "", CMapCommon.MapCode_IntToCode(99999), "4/20")));
        lost.OnPointerClick();
        Assert.That(AlertView.instance!.alertText.Text, Does.Contain(lost.mapCode.Text));
        foreach (var id in PlayerData.Singleton.GetAllCmap_favosData().Keys.ToArray())
            PlayerData.Singleton.ReceiveRemoveJdata(JsonValue.Parse($"{{\"cmap_favos\":[{id}]}}"));
        Frames(2);
        Assert.That((Cells<CMapHome_UIFavoCell>().Length, Count), Is.EqualTo((0, "0/20")));
    }
}

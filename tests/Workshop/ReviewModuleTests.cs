/*
 * Checks how the review module talks with the game server and what the player sees of it. Begin
 * logs a player in with a given review weight and places the module beside a MemoryClient, which
 * keeps what is sent in Line.Sent and takes answers through Line.Receive. So a test calls a
 * request, hands in the answer by itself, and then looks at the sent messages, the alert or the
 * key.
 */
using Game.Data.Workshop;
using Game.Net;
using Game.Net.Despatch;
using Game.Workshop.Review;
using Game.Workshop.Talk;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Workshop;

public class ReviewModuleTests
{
    readonly MemoryClient client = new();
    readonly NetCMapReviewModule reviews = new();

    static AlertView? Alert => AlertView.instance is { Object.IsActive: true } alert ? alert : null;

    /// <summary>
    /// The weight is written after the welcome data has been read in, for it belongs to the player
    /// data which that call fills. It has to be there before a request is made: with 0 nothing is
    /// sent.
    /// </summary>
    void Begin(int weight)
    {
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        PlayerData.Singleton.FindOrAdd<Player_extraDataClass>(0).cmap_review_weight = weight;
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), reviews });
    }

    [GameTest]
    public void Only_who_may_judge_maps_asks_about_them([Values(0, 1)] int weight)
    {
        Begin(weight);
        reviews.RequestHasMapToReview();
        reviews.RequestReviewAMap();
        reviews.RequestFinishReviewMap(3, new() { score = 7, difficulty = 2, extraInfo = "Olé!" });
        // The verdict travels as JSON text inside JSON, hence the escaped quotes, while the é
        // stays as it is.
        Assert.That(client.Line.Sent, Is.EqualTo(weight == 0 ? [] : new[] { "2230", "2231", """2232{"0":3,"1":"{\"score\":7,\"difficulty\":2,\"extraInfo\":\"Olé!\"}"}""" }));
    }

    /// <summary>It asks once in ten seconds, however often the player comes back to it.</summary>
    [GameTest]
    public void The_key_says_how_many_maps_wait()
    {
        Begin(weight: 1);
        NetCMapReviewModule.onHasMapReviewCB += static () => Probe.Write($"{NetCMapReviewModule.WaitReviewCount}");
        Frames(1);
        var key = CMapReviewButton.Build(new(300, 60));
        Place(new UiObject("screen") { new Canvas(), key });
        var button = key.Get<CMapReviewButton>();
        for (var i = 0; i < 3; i++)
        {
            key.SetActive(false);
            key.SetActive(true);
        }
        Assert.That((client.Line.Sent.Count, button.text.Key), Is.EqualTo((1, "review")));
        // Only before the 3 do eleven seconds pass, which is longer than the ten for which the key
        // keeps quiet. The second 2 changes nothing, so three answers leave just "2 3" in the
        // journal.
        foreach (var count in new[] { 2, 2, 3 })
        {
            if (count == 3)
                Frames(11 * Second);
            key.SetActive(false);
            key.SetActive(true);
            reviews.RequestHasMapToReview();
            client.Line.Receive(Msg.CMAP_RV_HAS_MAP_TO_REVIEW, $$"""{"0":true,"1":{{count}}}""");
        }
        Assert.That((button.text.Key, button.countText.Text), Is.EqualTo(("pending_review", "3")));
        AssertJournal("2 3");
        PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse("""{"player_extra":{"0":{"cmap_review_weight":0}}}"""));
        Assert.That(key.IsActive, Is.False);
    }

    /// <summary>
    /// One answer carries -1 and an empty object, the other a map with bounds of 9000 by 9000. Both
    /// have to end in the same alert, with no map set.
    /// </summary>
    [GameTest]
    [TestCase("""{"0":-1,"1":"{}"}"""), TestCase("""{"0":4,"1":"{\"map_id\":7,\"data\":{\"boundXY\":{\"x\":9000,\"z\":9000}}}"}""")]
    public void Without_a_map_nobody_leaves_home(string answer)
    {
        Begin(weight: 1);
        reviews.RequestReviewAMap();
        client.Line.Receive(Msg.CMAP_RV_REVIEW_A_MAP, answer);
        Assert.That((Alert!.alertText.Text, CMapCenter.CurrentSAMapDic), Is.EqualTo((Localization.Get("no_maps_to_review"), (object?)null)));
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "2231", "2230" }), "the key does not go on telling of maps");
    }

    [GameTest]
    [TestCase("1Home", true), TestCase("ConstructDesignScene", false, Description = "he no longer wanted to wait")]
    public void A_map_to_judge_takes_him_there_from_home_only(string scene, bool goes)
    {
        Scene.Load(scene);
        Frames(2);
        Begin(weight: 1);
        reviews.RequestReviewAMap();
        client.Line.Receive(Msg.CMAP_RV_REVIEW_A_MAP, new JsonValue
        {
            ["0"] = 4, ["1"] = JsonValue.From(new CMapContent { map_id = 7, data = MapDrawing.Read("SinglePlay\nE#X").data }).ToJson(),
        }.ToJson());
        // The count is null where no map was taken over, so the other case needs the cast to int?
        // to give both tuples one type.
        Assert.That((CMapCenter.CurrentSAMapDic?.Count, CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.ReviewMode), Is.EqualTo(goes ? (1, true) : ((int?)null, false)));
    }

    /// <summary>
    /// A null answer stands for a line that breaks before the server has replied; it is told like a
    /// refusal.
    /// </summary>
    [GameTest, TestCase(0, "review_completed"), TestCase(-1, "review_not_counted"), TestCase(null, "review_not_counted")]
    public void The_reviewer_hears_whether_his_verdict_counts(int? answer, string key)
    {
        Begin(weight: 1);
        reviews.RequestFinishReviewMap(3, new());
        if (answer == null)
            client.Line.Disconnect();
        else
            client.Line.Receive(Msg.CMAP_RV_FINISH_REVIEW_A_MAP, $$"""{"0":{{answer}}}""");
        Frames(2);
        Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get(key)));
    }
}

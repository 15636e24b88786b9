/*
 * Plays the view of gift boxes from the click to the moment the prize is put away. Open loads a
 * scene, connects a MemoryClient and tells how many boxes there are; clicks then leave requests in
 * client.Line.Sent. Answers come in through Answer, by way of the network, or straight through
 * Box.OnGetAGift when only the show matters. The box plays its animation, then Bow names the
 * prize, and a click puts it away. Most tests advance the frames by hand, so their waits have to
 * cover the animation.
 */
using Game.Data.Store;
using Game.Data.Tanks;
using Game.Garage.Boxes;
using Game.Net.Despatch;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>A click asks for a box, and what the game server has found in it is shown before it is named.</summary>
public sealed class GiftBoxViewTests
{
    readonly MemoryClient client = new();

    /// <summary>
    /// Searches inactive objects too, since the view is hidden while the player is at home or has
    /// left it.
    /// </summary>
    static GiftBoxView View => Scene.Active.FindBelow<GiftBoxView>(inactive: true)!;

    /// <summary>
    /// Follows the box that is open now, so it gives another controller after a switch to the
    /// battle or royal box.
    /// </summary>
    static BaseGiftBoxController Box => View.currentOpenedCtrl.Get<BaseGiftBoxController>();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    void Open(string scene = "GiftBoxView")
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{scene}");
        Frames(60);
        // The modules must be in place before Tell and before any answer comes.
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetStoreModule(), new NetTankInfoModule() });
        // Two normal boxes, no battle box and one royal box: the tests count on these numbers,
        // such as the 3 on the lawn.
        Tell(("normal_gift_box", "2"), ("battle_gift_box", "0"), ("royal_gift_box", "1"), ("open_box_total_times", "0"));
        Frames();
    }

    /// <summary>The game server's word.</summary>
    static void Tell(params (string Column, string Value)[] news)
    {
        var document = new JsonValue();
        // The values are read as JSON, so "2" becomes a number and not a text.
        foreach (var (column, value) in news)
            document[column] = JsonValue.Parse(value);
        PlayerData.Singleton.ReceiveChangeJdata(document);
    }

    /// <summary>
    /// A record of a table is itself JSON text, stored under its id.
    /// </summary>
    static void Own(string table, int id, string record) => PlayerData.Singleton.ReceiveAddJdata(new() { [table] = new JsonValue { [$"{id}"] = record } });

    void Answer(ushort message, string gift) => client.Line.Receive(message, new JsonValue { ["0"] = gift }.ToJson());

    [GameTest]
    [TestCase("""{"state":"success","type":"diamond","count":50}""", "50 Diamonds")]
    [TestCase("""{"state":"success","type":"shell","shell_type":"vampire","count":2}""", "2 pieces of Vampire Shell")]
    [TestCase("""{"state":"success","type":"tank","tank_type":"t200","count":1}""", "T200 Clover")]
    [TestCase("""{"state":"success","type":"tank_component","tank_type":"E1","count":5}""", "5 E1 Pip parts")]
    public void A_box_opens_and_what_was_in_it_takes_its_bow(string gift, string words)
    {
        Open();
        UiPlay.Click(View.MainKey.Get<Button>());
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "1330" }));
        Box.OnGetAGift(JsonValue.Parse(gift));
        // One second in, the box is still opening: the prize is there, but the key is locked and
        // nothing has been named.
        Frames(Play.Second);
        Assert.That((Box.IsShowing, View.MainKey.Get<Button>().IsUsable, Alert, Box.giftContentRoot.Children.Count), Is.EqualTo((true, false, "", 1)));
        // Neither Escape nor a switch to another box may get through while the animation runs.
        UiPlay.Strike(Key.Escape);
        View.OpenRoyalBoxCtrl();
        Assert.That((View.Object.IsActive, View.currentOpenedCtrl), Is.EqualTo((true, View.normalBoxCtrl)), "nobody leaves a box that is just opening");
        // The second that has passed comes on top of the full length, so the animation is surely
        // over.
        Frames((int)(Box.openGiftBoxAnimation!.Length * Play.Second));
        Assert.That((Box.IsShowing, View.MainKey.Get<Button>().IsUsable, Bow.instance!.Name.Text, Alert), Is.EqualTo((false, true, words, "")));
        Frames(Play.Second);
        // The outermost group above the view fades to 0, so that the prize stands alone until it
        // is put away.
        var screen = View.Object.FindAllAbove<UiGroup>().Last();
        Assert.That((Bow.IsShown, screen.Alpha), Is.EqualTo((true, 0)), "in full view");
        UiPlay.Drag(new Vector2(300, 300));
        Frames(Play.Second);
        // The click that ends the bow must not reach the key beneath it: still one request, not
        // two.
        Assert.That((Bow.IsShown, screen.Alpha, client.Line.Sent.Count()), Is.EqualTo((false, 1, 1)), "a click goes on, and opens nothing");
    }

    /// <summary>"4 pieces" sounds as if it took more of them.</summary>
    [GameTest]
    public void Who_finds_the_first_pieces_of_a_shell_reads_that_he_can_fire_it()
    {
        Open();
        // The same record comes twice. The first time the shell is new and is announced; the
        // second time he has it, and no toast may appear.
        foreach (var words in new[] { "New: High Explosive! Load it in the garage, under Shells.", "" })
        {
            UiPlay.Click(View.MainKey.Get<Button>());
            Own("shell", 1100, """{"shell_id":1100,"shell_level":0,"shell_frag_count":4}"""); // comes before the answer
            Answer(1330, """{"state":"success","type":"shell","shell_type":"HE","count":4}""");
            Frames((int)((Box.openGiftBoxAnimation!.Length + 1) * Play.Second));
            UiPlay.Drag(new Vector2(300, 300));
            Frames(Play.Second);
            Assert.That(Toast.instance is { Object.IsActive: true } toast ? toast.Object.FindBelow<Label>()!.Text : "", Is.EqualTo(words));
            // Lets the toast of the first round vanish, or the second would still find it.
            Frames(5 * Play.Second);
        }
    }

    [GameTest]
    public void Each_tank_that_a_box_may_hold_is_all_on_the_screen_and_its_name_beside_it()
    {
        Open();
        // Goes through each tank of each prize, together with the kind of box that holds it; the
        // object to click bears the name of that kind.
        foreach (var (kind, tank) in from prize in TableReader.GiftBoxRateTable.Values where prize.content_name == "tank" from tank in prize.extra_params! select (prize.gift_box_type, tank))
        {
            UiPlay.Click(Scene.FindNamed($"{(GiftBoxType)kind}")!.Get<Button>());
            Frames(2);
            Box.RequestOpenAGiftBox();
            Box.OnGetAGift(JsonValue.Parse($$"""{"type":"tank","tank_type":"{{tank}}"}"""));
            Frames((int)(Box.openGiftBoxAnimation!.Length * Play.Second) + 10);
            var name = Bow.instance!.Name;
            // The tank turns while it is shown, so it is measured eight times, 25 frames apart: it
            // must fit from all these sides.
            for (var turn = 0; turn < 8; turn++, Frames(25))
            {
                var corners = Box.giftContentRoot.FindAllBelow<ModelView>().SelectMany(Corners).ToArray();
                Assert.That(corners.Max(static corner => corner.Y), Is.LessThan(Screen.Size.Y), tank);
                // The lowest corner must stay clear of the name: above its centre plus half its
                // height.
                Assert.That(corners.Min(static corner => corner.Y), Is.GreaterThan(UiPlay.CentreOf(name).Y + name.Rect.Height / 2), tank);
            }
            UiPlay.Drag(new Vector2(300, 300));
            Frames(40);
        }

        static IEnumerable<Vector3> Corners(ModelView view)
        {
            // Waits for the model to be baked, as its bounds are not known before. A view that
            // shows no ModelPiece has empty bounds and is measured as a single point.
            var (low, high) = view.Shape is ModelPiece piece ? piece.Model.Baked(1).Result[piece.Index].Bounds : default;
            // Two values on each of three axes give the eight corners of the box around the piece,
            // turned into points on the screen.
            return from x in new[] { low.X, high.X } from y in new[] { low.Y, high.Y } from z in new[] { low.Z, high.Z } select Camera.Main!.ToScreen(view.Object.PointToWorld(new(x, y, z)));
        }
    }

    [GameTest]
    public void Whatever_happens_the_player_can_go_on()
    {
        Open();
        // A prize of an unknown type cannot be shown, but the key has to work again afterwards.
        Box.OnGetAGift(JsonValue.Parse("""{"state":"success","type":"unicorn"}"""));
        Assert.That((Box.IsShowing, View.MainKey.Get<Button>().IsUsable), Is.EqualTo((false, true)));
        Box.OnGetAGift(JsonValue.Parse("""{"state":"success","type":"diamond","count":10}"""));
        // Switched off in the middle of the opening, the box must still lift the lock on clicks,
        // or the whole screen would stay dead.
        View.currentOpenedCtrl.SetActive(false);
        Assert.That((AvoidClickController.IsActivated, View.MainKey.Get<Button>().IsUsable), Is.EqualTo((false, true)));
    }

    [GameTest]
    public void Who_has_turned_away_hears_all_the_same_what_he_has_got()
    {
        Open();
        View.OpenRoyalBoxCtrl();
        Box.RequestOpenAGiftBox();
        // Unlike during the animation, he may leave here, for the answer has not come and nothing
        // is opening yet.
        UiPlay.Strike(Key.Escape);
        Frames(40);
        // 1350 answers for the royal box. With the view closed there is no show, so an alert has
        // to name the prize.
        Answer(1350, """{"state":"success","type":"diamond","count":100}""");
        Frames(2);
        Assert.That(Alert, Is.EqualTo("Congratulations! You got 100 Diamonds"));
    }

    /// <summary>Or what is in the second hides what was in the first.</summary>
    [GameTest]
    public void Who_clicks_twice_before_the_answer_comes_opens_one_box()
    {
        Open();
        // Each round clicks twice and may add one request. The second round also proves that the
        // key is released once the first prize is put away.
        foreach (var sent in new[] { 1, 2 })
        {
            UiPlay.Click(View.MainKey.Get<Button>());
            UiPlay.Click(View.MainKey.Get<Button>());
            Assert.That(client.Line.Sent.Count(), Is.EqualTo(sent));
            Answer(1330, """{"state":"success","type":"diamond","count":10}""");
            Frames((int)((Box.openGiftBoxAnimation!.Length + 1) * Play.Second));
            UiPlay.Drag(new Vector2(300, 300));
            Frames(Play.Second);
        }
    }

    [GameTest]
    public void Boxes_that_he_does_not_have_are_shown_but_not_asked_for()
    {
        Open();
        View.OpenBattleBoxCtrl();
        Assert.That((View.normalBoxCtrl.IsActive, View.battleBoxCtrl.IsActive, View.royalBoxCtrl.IsActive), Is.EqualTo((false, true, false)));
        UiPlay.Click(View.MainKey.Get<Button>());
        // With no box left, the alert comes from the client alone and the server is not asked.
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("Alt_PleaseBuyGiftBox"), 0)));
    }

    [GameTest]
    public void The_rates_name_only_what_is_in_the_game_and_what_is_promised()
    {
        Open();
        // The alert is read right after each click, before the next button replaces its text.
        var texts = Scene.Active.FindAllBelow<GiftBoxRateButton>(inactive: true).ToDictionary(static button => button.giftBoxType, static button =>
        {
            button.OnClick();
            return Alert;
        });
        Assert.That(texts[GiftBoxType.normal_gift_box], Does.StartWith("10 Diamonds: 3").And.Contain("5 Tank Parts: 26%").And.Not.Contain("Vampire"));
        // Works both ways: a tank that is in the game must be named, and one that is not must be
        // missing.
        foreach (var prize in TableReader.GiftBoxRateTable.Values)
            foreach (var tank in prize.extra_params!)
                Assert.That(texts[(GiftBoxType)prize.gift_box_type].Contains(Localization.Get(tank)), Is.EqualTo(CommonTool.IsInGame(Enum.Parse<TankType>(tank))), tank);
        Assert.That(texts[GiftBoxType.battle_gift_box], Does.Contain("Vampire").And.Not.Contain("promise"));
        Assert.That(texts[GiftBoxType.royal_gift_box], Does.Contain("T200 Clover, ").And.Contain("Vampire").And.Contain("one of 10 in a row").And.Contain("becomes 100 Diamonds"));
    }

    [GameTest]
    public void A_wish_goes_from_tank_to_tank_and_then_to_none()
    {
        Open();
        var wish = Scene.Active.FindBelow<RoyalGiftBox_DesiredTankButton>(inactive: true)!;
        View.OpenRoyalBoxCtrl();
        Frames(2);
        wish.OnClick();
        // Until a wish is allowed, a click only explains why. It sends nothing either, as the
        // first request checked below is already that of the first tank.
        Assert.That((Alert, wish.canDesire), Is.EqualTo((Localization.Get("clover_cannon_purchase_loot_box_choice"), false)));
        // Having this tank is what allows a wish.
        Own("tank", 1200, """{"tank_id":1200}""");
        var tanks = RoyalGiftBox_DesiredTankButton.GetCanDesiredTank();
        // Two clicks more than there are tanks: with three, the wishes are first, second, third,
        // none and first again. The query is lazy, so the clicks happen in ToArray below, and what
        // was sent can be checked only after that.
        var wishes = Enumerable.Range(0, tanks.Count + 2).Select(_ =>
        {
            wish.OnClick();
            return (TankType)wish.desiredTankID;
        });
        Assert.That(wishes.ToArray(), Is.EqualTo(tanks.Append(default).Append(tanks[0])));
        Assert.That(client.Line.Sent[0], Is.EqualTo($$"""940{"0":{{(int)tanks[0]}}}"""));
        // The label follows the server's word: the wish shows once it stands in the player's
        // record.
        Own("player_extra", 0, $$"""{"royal_gift_box_desired_tank":{{(int)tanks[0]}}}""");
        Assert.That(wish.desiredTank.Text, Is.EqualTo(Localization.Get($"{tanks[0]}")));
        // The record still names the tank, but he has it now, so the label must fall back to none.
        Own("tank", (int)tanks[0], $$"""{"tank_id":{{(int)tanks[0]}}}""");
        Assert.That(wish.desiredTank.Text, Is.EqualTo(Localization.Get("none")), "it has come true");
    }

    [GameTest]
    public void The_best_box_waits_at_home_and_leads_to_itself()
    {
        Open("HomeTank");
        var key = Scene.Active.FindBelow<BoxOnLawn>(inactive: true)!;
        // The number adds up all kinds: 2 + 0 + 1 = 3.
        Assert.That((key.Object.IsActive, key.Count.Text), Is.EqualTo((true, "3")));
        UiPlay.Click(key);
        Frames(40);
        // It opens the royal box although there are more normal ones: the best kind he has comes
        // first.
        Assert.That((View.Object.IsActive, View.currentOpenedCtrl), Is.EqualTo((true, View.royalBoxCtrl)));
        // There were no battle boxes from the start, so now none are left and the key at home has
        // to vanish.
        Tell(("normal_gift_box", "0"), ("royal_gift_box", "0"));
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(key.Object.IsActive, Is.False);
    }
}

/*
 * Drives the tank stand of the home scene through its controller, cards, arrow keys and drags, and
 * reads the static state of ShowSingleTankController to see what stands there. ComeHome has to run
 * before Stand is used, since the instance is taken as not null. Give then adds tanks to the
 * player's data; a later ComeHome starts again with a player who has E1 alone. Looking at a tank
 * and selecting an owned one are separate results, so the tests compare both where it matters.
 */
using Engine.Desktop.Ui.Fonts;
using Game.Account;
using Game.Showcase;
using Tests.Ui;

namespace Tests.Showcase;

/// <summary>The tank on the stand, and the ways to choose another. The player has E1 alone.</summary>
public class ShowcaseTests
{
    /// <summary>
    /// Falls back to a word when no tank is there, so a failed comparison prints "nothing" instead
    /// of ending in a null reference.
    /// </summary>
    static string Shown => ShowSingleTankController.CurrentTank?.Name ?? "nothing";

    static ShowSingleTankController Stand => ShowSingleTankController.instance!;

    static void ComeHome()
    {
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
    }

    /// <summary>
    /// The format D writes the enum's number, not its name, as the key. The value under that key is
    /// itself JSON text inside the JSON object, hence the inner ToJson.
    /// </summary>
    static void Give(TankType tank) => PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new JsonValue { [$"{tank:D}"] = new JsonValue { ["tank_id"] = (int)tank }.ToJson() } });

    [GameTest]
    public void An_own_tank_goes_to_battle_and_is_there_next_time_others_are_only_looked_at()
    {
        ComeHome();
        Give(TankType.E5);
        Stand.ShowTargetTank(TankType.E5);
        Stand.ShowTargetTank(TankType.E3);
        // E3 changes what is shown, but the owned selection stays at E5, because the player does
        // not have E3.
        Assert.That((Shown, ShowSingleTankController.GetSelectedOwnedTankType()), Is.EqualTo(("E3", TankType.E5)));
        Assert.That(LocalDBCtrl.GetSelectedTankType(), Is.EqualTo((int)TankType.E5));
        ComeHome(); // as somebody who has no E5
        // The tank chosen last is not among this player's tanks, so both the stand and the
        // selection fall back to E1.
        Assert.That((Shown, ShowSingleTankController.GetSelectedOwnedTankType()), Is.EqualTo(("E1", TankType.E1)));
    }

    [GameTest]
    public void Who_comes_back_from_a_friend_s_server_finds_his_own_tank_on_the_stand()
    {
        ComeHome();
        Give(TankType.E5);
        Stand.ShowTargetTank(TankType.E5);
        // Set before the second load, because the test is about the tank that the stand picks
        // while coming up.
        FriendServer.Current = new("friend.example.org", 1034, "ABCD");
        ComeHome();
        Assert.That(Shown, Is.EqualTo("E1"), "he has nothing else there");
        FriendServer.Current = null;
        // The visit fell back to E1 without overwriting the choice made at home: with Current null
        // again, E5 is still the stored one.
        Assert.That(LocalDBCtrl.GetSelectedTankType(), Is.EqualTo((int)TankType.E5));
    }

    [GameTest]
    public void The_way_through_all_tanks_is_a_circle_and_none_is_built_twice()
    {
        ComeHome();
        var (all, first, told) = (ShowSingleTankController.Tanks, ShowSingleTankController.CurrentTank, 0);
        // Subscribed after ComeHome, so the tank set up by the load is not counted.
        ShowSingleTankController.onTankChanged += () => told++;
        // E1 is the first of the circle, so one step back wraps round to the last tank, and the
        // loop below then begins at the first.
        Stand.ShowNextTank(previous: true);
        Assert.That(Shown, Is.EqualTo($"{all[^1]}"));
        foreach (var tank in all)
        {
            Stand.ShowNextTank(previous: false);
            Assert.That(Shown, Is.EqualTo($"{tank}"));
        }
        Stand.ShowNextTank(previous: false);
        Stand.ShowTargetTank(TankType.E1);
        // One step back, one step for each tank and one more make all.Length + 2 changes. The last
        // step already reaches E1, so asking for E1 again raises no event.
        Assert.That((ShowSingleTankController.CurrentTank, told), Is.EqualTo((first, all.Length + 2)));
        // E1 and the last tank were shown more than once; a tank built anew on each visit would
        // leave more children than there are tanks.
        Assert.That(Stand.Object.Children.Count, Is.EqualTo(all.Length));
    }

    /// <summary>The check of the content sees only the tank that stands there at first.</summary>
    [GameTest]
    public void What_is_told_of_each_tank_fits_in_all_languages()
    {
        // Set before the scene loads, so its labels are measured with this ruler from the start.
        TextRuler.Current = FontRuler.Make();
        ComeHome();
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            foreach (var tank in ShowSingleTankController.Tanks)
            {
                Stand.ShowTargetTank(tank);
                // One frame lets the labels take over the new tank's text before they are painted.
                Frames(1);
                foreach (var canvas in Canvas.All)
                    Painting.Paint(canvas.Rect, new BlindBrush()); // logs what does not fit
            }
        }
    }

    [GameTest]
    public void A_key_lets_the_tank_show_how_it_changes_and_the_next_one_stands_at_rest()
    {
        ComeHome();
        var key = Scene.FindNamed("transform")!.Get<Button>();
        Assert.That(key.IsUsable, Is.False, "E1 is always the same");
        Stand.ShowTargetTank(TankType.T1);
        var spoiler = ShowSingleTankController.CurrentTank!.Part("spoiler");
        // Kept from before the click; the later comparisons with it are exact, so the part must
        // come back to this very place.
        var rest = spoiler.LocalPosition;
        UiPlay.Click(key);
        Frames(60);
        Assert.That(spoiler.LocalPosition.Y, Is.GreaterThan(rest.Y + 0.2f));
        // Leaves T1 while it is changed and comes back. The spoiler reference stays usable because
        // the tank is kept, not rebuilt.
        Stand.ShowTargetTank(TankType.E1);
        Frames(10);
        Stand.ShowTargetTank(TankType.T1);
        Frames(10);
        Assert.That((spoiler.LocalPosition, ShowSingleTankController.Folding!.IsShown), Is.EqualTo((rest, false)));
        UiPlay.Click(key);
        // Long enough for the whole change and the way back, both from a single click.
        Frames(250);
        Assert.That((spoiler.LocalPosition, ShowSingleTankController.Folding!.IsShown), Is.EqualTo((rest, false)), "and back");
    }

    [GameTest]
    public void One_chooses_by_cards_and_arrows_and_turns_the_stand_by_hand()
    {
        ComeHome();
        UiPlay.Click(Scene.FindNamed("E3")!.Get<Button>());
        Assert.That(Shown, Is.EqualTo("E3"));
        // The price stands there only for a tank he lacks; for E1 below there is no label at all.
        Assert.That(Scene.FindNamed("way to the tank")!.FindBelow<Label>()!.Text, Does.Contain($"{Price.Of(TankType.E3)}"));
        UiPlay.Strike(Key.Left);
        Assert.That(Shown, Is.EqualTo("E2"));
        UiPlay.Click(Scene.FindNamed("before")!.Get<Button>());
        Assert.That(Shown, Is.EqualTo("E1"));
        Assert.That(Scene.FindNamed("way to the tank")!.FindBelow<Label>(), Is.Null, "it is his");

        var before = Stand.Object.Forward;
        UiPlay.Drag(new(500, 400), new(560, 400), new(620, 400));
        var turned = Stand.Object.Forward;
        // Between vectors of length one, a distance of 0.3 is a turn of about 17 degrees.
        Assert.That(Vector3.Distance(before, turned), Is.GreaterThan(0.3f));
        Frames(200);
        var atRest = Stand.Object.Forward;
        Assert.That(Vector3.Distance(turned, atRest), Is.GreaterThan(0.05f), "it runs on as it was thrown");
        Frames(10);
        // Exact equality after ten more frames shows that the turning has ended, not merely become
        // slow.
        Assert.That(Stand.Object.Forward, Is.EqualTo(atRest));
    }
}

/*
 * Tests in which order the photographer takes his pictures, when one counts as done and from where
 * a level is seen. Pictures are ordered through static methods, which return at once; a
 * Photographer placed in the scene does the work while frames run, and Has tells whether a picture
 * is ready. Places are taken only by one with TakesPlaces set, so tests that order them set it.
 */
using Game.Ai.Navigation;
using Game.Battlefield.Scenery;
using Game.Presentation.Cameras;
using Game.Showcase;

namespace Tests.Showcase;

public class PhotographerTests
{
    [GameTest]
    public void He_is_busy_until_a_picture_without_gaps_is_drawn()
    {
        Screen.Size = Screen.UsualSize; // somebody looks
        Place(new("photographer") { new Photographer().As(out var photographer) });
        Assert.That(photographer.IsBusy, Is.False);
        var picture = Photographer.Of((TankType)9999);
        Photographer.OfPlace("Tests/Yard"); // not his work here
        // While the screen is not whole, a drawn frame has gaps and does not finish the picture,
        // however many go by.
        Screen.IsWhole = false;
        Frames(5);
        Assert.That((photographer.IsBusy, Photographer.Has(picture)), Is.EqualTo((true, false)));
        Screen.IsWhole = true;
        Frames(2);
        Assert.That((photographer.IsBusy, Photographer.Has(picture)), Is.EqualTo((false, true)));
    }

    /// <summary>As the train that brings a newcomer's presents, while all tanks are still on their way to their cards.</summary>
    [GameTest]
    public void What_is_looked_at_now_does_not_wait_for_all_that_was_ordered_before()
    {
        Screen.Size = Screen.UsualSize;
        Place(new("photographer") { new Photographer() });
        static Picture Order() => Photographer.OfTree(static () => new("toy"), new(64, 64), static (_, _) => { });
        // Forty orders make a queue that the later one has to overtake.
        Picture[] cards = [.. Enumerable.Range(0, 40).Select(static _ => Order())];
        Frames(2);
        var wanted = Order();
        // The bound ends the test with a failure, instead of hanging, if the picture never comes.
        for (var i = 0; i < Second && !Photographer.Has(wanted); i++)
            Frames(1);
        Assert.That(Photographer.Has(wanted));
        // Fewer than 20 of the 40 may be ready, or the order would merely have waited its turn.
        Assert.That(cards.Count(Photographer.Has), Is.LessThan(cards.Length / 2));
    }

    /// <summary>Whoever pages on does not wait for the rooms that he has passed, and nobody's own map waits for any.</summary>
    [GameTest]
    public void First_come_built_maps_and_then_the_place_that_was_ordered_last()
    {
        Screen.Size = Screen.UsualSize;
        Place(new("photographer") { new Photographer { TakesPlaces = true } });
        var (built, passed) = (Photographer.OfTree(static () => new("map"), new(64, 64), static (_, _) => { }, isLarge: true), Photographer.OfPlace("Tests/Meadow 1"));
        Frames(1);
        // These are ordered a frame later than Meadow 1, which therefore counts as passed.
        Picture[] seen = [Photographer.OfPlace("Tests/Meadow 2"), Photographer.OfPlace("Tests/Meadow 3")];
        var order = new List<Picture>();
        for (var i = 0; i < Second && order.Count < 4; i++)
        {
            Frames(1);
            // Except drops what is listed already, so each picture enters in the frame in which it
            // is first seen ready. Those ready in the same frame are listed in the order of this
            // line.
            order.AddRange(seen.Append(passed).Append(built).Where(Photographer.Has).Except(order));
        }
        // Expected are the map, Meadow 2, Meadow 3 and at last Meadow 1.
        Assert.That(order, Is.EqualTo(seen.Append(passed).Prepend(built)));
    }

    /// <summary>He begins in a corner of the map.</summary>
    [GameTest]
    public void A_level_is_seen_from_where_its_player_first_sees_it()
    {
        Screen.Size = Screen.UsualSize;
        var level = Template.Make("Tests/Corner");
        level.FindBelow<SmoothFollow>()!.Target = level.Find("player/tank");
        Frames(2);
        // A level that really runs, with its camera on the tank, gives the place to compare with.
        var eye = level.FindBelow<Camera>()!.Object.Position;
        Place(new("photographer") { new Photographer { TakesPlaces = true } });
        Photographer.OfPlace("Tests/Corner");
        Frames(2);
        var studio = Scene.FindNamed("studio")!;
        // The studio stands somewhere of its own, so its position is taken off before the two
        // cameras are compared.
        Assert.That(Vector3.Distance(studio.FindBelow<Camera>()!.Object.Position - studio.Position, eye), Is.LessThan(0.01f));
    }
}

[Resource("Tests/Corner")]
public sealed class ToyCorner : Template
{
    protected override SceneObject Build(string name)
    {
        // The rig is set up before it joins the level. The tank below stands far from the origin,
        // so a camera that did not follow it would be noticed.
        var rig = Draft("System/CameraRig");
        (rig.FindBelow<CameraLean>()!.Map, rig.FindBelow<CameraZoom>()!.Width) = (new(60, 40), 1.2f);
        return new(name) { rig, new("player") { new("tank", at: new(25, 0, -18)) }, new("map") { new NavGround { Shape = new DrawnShape(new BattleMap("...")) } } };
    }
}

/// <summary>
/// Three paths to one template give three separate places to order, with the same content.
/// </summary>
[Resource("Tests/Meadow 1"), Resource("Tests/Meadow 2"), Resource("Tests/Meadow 3")]
public sealed class ToyMeadow : Template
{
    protected override SceneObject Build(string name) => new(name) { new NavGround { Shape = new DrawnShape(new BattleMap("...")) } };
}

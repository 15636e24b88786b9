/*
 * Checks which contact and trigger events listeners hear, in which order, and when they must hear
 * nothing. Ears on the objects write begins and ends into a shared journal as "object.event other"
 * and count the stays. Reading the journal empties it, so each check covers what happened since
 * the one before. Frames must pass between a change and its check, because the events come out of
 * the simulation steps.
 */
namespace Tests.Physics;

public sealed class EventTests
{
    static SceneObject Crate(float height, Ear ear) => Place(new("crate", at: new(0, height, 0)) { new Body(), ear, new BoxCollider() });

    [GameTest]
    public void Both_sides_hear_how_they_touch()
    {
        var floor = Toys.Floor();
        var below = floor.Add(new Ear());
        var crate = Place(new("crate", at: new(0, 3, 0)) { new Body(), new Ear().As(out var ear), new("side") { new BoxCollider(), new Ear().As(out var inner) } });
        Frames(30);

        // The collider sits on the child "side", so the child hears the touch, and so does the
        // object with the body above it. The floor names the collider's object and not the body's.
        AssertJournal("floor.touch side side.touch floor crate.touch floor");
        Toys.AssertNear(ear.Last.Normal, Vector3.UnitY, 1e-3f, "towards the crate:");
        Toys.AssertNear(below.Last.Normal, -Vector3.UnitY, 1e-3f, "towards the floor:");
        // The crate's underside falls 2.5, which gives √(2 * 38 * 2.5), about 13.8. The speed is
        // that of the other side as seen from the listener, hence upwards.
        Toys.AssertNear(ear.Speed, new(0, 13.7f, 0), 0.5f, "the floor comes up:");
        Assert.That(ear.Last.Point.Y, Is.EqualTo(0).Within(0.3f));
        Assert.That((ear.Last.Other, below.Last.Other.Body), Is.EqualTo((floor.Get<Collider>(), crate.Get<Body>())));
        Assert.That(ear.ContactStays, Is.GreaterThan(5).And.EqualTo(inner.ContactStays));
    }

    [GameTest]
    public void A_crate_that_sleeps_still_touches_and_one_that_is_thrown_up_leaves()
    {
        Toys.Floor();
        var ear = new Ear();
        var body = Crate(0.6f, ear).Get<Body>();
        Frames(200);
        Assert.That(body.IsAsleep);
        AssertJournal("crate.touch floor");
        ear.ContactStays = 0;
        Frames(10);
        // Sleep pauses the stays without ending the contact, so no leave is written either.
        Assert.That(ear.ContactStays, Is.Zero);
        body.Velocity = new(0, 10, 0);
        // Thrown up at 10, the crate is back after 2 * 10 / 38 = 0.53 s or some 27 frames, so 40
        // are enough for a leave and a new touch.
        Frames(40);
        AssertJournal("crate.leave floor crate.touch floor");
    }

    [GameTest]
    public void Nobody_hears_of_what_is_gone()
    {
        (string What, Action<SceneObject> End, string Journal)[] cases =
        [
            ("disabled", crate => crate.Get<Collider>().IsEnabled = false, ""),
            ("not solid", crate => crate.Get<Body>().IsSolid = false, ""),
            ("switched off", crate => crate.SetActive(false), ""),
            ("destroyed", crate => crate.DestroyNow(), ""),
            ("carried away", crate => crate.Position = new(0, 50, 0), "gate.exit crate floor.leave crate"),
        ];
        Toys.Floor().Add(new Ear());
        Place(new("gate", at: new(0, 1, 0)) { new BoxCollider { Size = new(4, 2, 4), IsTrigger = true }, new Ear() });
        // A crate that is disabled, made not solid, switched off or destroyed ends its contacts
        // silently. One that is merely moved still exists, so both gate and floor report its
        // going.
        foreach (var (what, end, journal) in cases)
        {
            var crate = Toys.Crate(new(0, 0.5f, 0)).Object;
            Frames(5);
            AssertJournal("floor.touch crate gate.enter crate");
            end(crate);
            Frames(5);
            Assert.That(Probe.Read(), Is.EqualTo(journal), what);
            if (!crate.IsDestroyed)
                crate.DestroyNow();
        }
    }

    [GameTest]
    public void What_comes_back_enters_anew()
    {
        Place(new("gate") { new BoxCollider { Size = new(4), IsTrigger = true }, new Ear() });
        var collider = Place(new("drone") { new Body { HasGravity = false }, new SphereCollider() }).Get<Collider>();
        Frames(3);
        // Off and on again within one frame still starts afresh: a second enter comes, without an
        // exit before it.
        collider.IsEnabled = false;
        collider.IsEnabled = true;
        Frames(3);
        AssertJournal("gate.enter drone gate.enter drone");
    }

    [GameTest]
    public void A_trigger_counts_every_step_also_of_a_sleeper()
    {
        Toys.Floor();
        var gate = Place(new("gate", at: new(0, 1, 0)) { new BoxCollider { Size = new(4, 2, 4), IsTrigger = true }, new Ear().As(out var ear) });
        var crate = Toys.Crate(new(0, 0.5f, 0));
        Frames(150);
        Assert.That(crate.IsAsleep);
        ear.TriggerStays = 0;
        Frames(100);
        // Unlike contacts, triggers count stays for a sleeping crate too, one for each of the 100
        // steps.
        Assert.That(ear.TriggerStays, Is.EqualTo(100));
        AssertJournal("gate.enter crate");
        // Here the trigger moves and the crate sleeps on, and still both exit and enter must be
        // noticed.
        gate.Position = new(10, 1, 0);
        Frames(2);
        AssertJournal("gate.exit crate");
        gate.Position = new(0, 1, 0);
        Frames(2);
        AssertJournal("gate.enter crate");
    }

    [GameTest]
    public void Two_triggers_meet_once_and_fixed_ones_never()
    {
        Place(new("lake") { new BoxCollider { IsTrigger = true }, new Ear() });
        Place(new("bush") { new BoxCollider { IsTrigger = true }, new Ear() });
        Place(new("fist") { new Body { IsKinematic = true }, new BoxCollider { IsTrigger = true }, new Ear() });
        Frames(3);
        // Lake and bush overlap as well, but neither has a body, so that pair stays silent. The
        // fist has one and meets both, and each side hears of it once.
        AssertJournal("lake.enter fist fist.enter lake bush.enter fist fist.enter bush");
    }

    [GameTest]
    public void A_listener_may_destroy_all_and_may_fail_without_harm()
    {
        Toys.Floor();
        var crate = Crate(0.6f, new() { OnTouch = () => throw new InvalidOperationException("ouch") });
        // The first ear throws, which must not keep the second from hearing. The second destroys
        // the crate, so the third must hear nothing: two touches in the journal, not three.
        crate.Add(new Ear { OnTouch = crate.DestroyNow });
        crate.Add(new Ear());
        Frames(10);
        AssertJournal("crate.touch floor crate.touch floor");
        AssertError("crate", "OnContactBegin", "ouch");
    }
}

/*
 * Checks the particle emitter: when particles are born and die by their recipe, how they move with
 * or without their object, and how many are drawn. Most tests add an emitter through Add, let an
 * Onlooker watch for some seconds, and then compare the emitter's count and state or the places of
 * the drawn quads. Particles are made only while there is a window, which Watch opens and Frames
 * does not.
 */
namespace Tests.Effects;

public class ParticlesTests
{
    readonly Onlooker onlooker = new();

    [GameTest]
    public void They_come_live_and_go_as_the_recipe_says()
    {
        var particles = Add(new() { Delay = 0.1f, Burst = 5, Rate = 50, Duration = 0.4f, Life = 0.2f });
        AssertState(particles, 0, isEmitting: true, isPlaying: true);
        onlooker.Watch(0.06f);
        AssertState(particles, 0, isEmitting: true, isPlaying: true);
        onlooker.Watch(0.10f);
        AssertState(particles, 5 + 3, isEmitting: true, isPlaying: true); // the burst, and 0.06 s of the stream
        // Now at 0.4 s. The burst died at 0.3 s, and what the stream made in the last 0.2 s is
        // alive: 50 a second make 10.
        onlooker.Watch(0.24f);
        AssertState(particles, 10, isEmitting: true, isPlaying: true);
        // Now at 0.6 s. The stream ended at 0.5 s, and the 5 made since 0.4 s still live, so it
        // plays on without emitting.
        onlooker.Watch(0.20f);
        AssertState(particles, 5, isEmitting: false, isPlaying: true);
        onlooker.Watch(0.20f);
        AssertState(particles, 0, isEmitting: false, isPlaying: false);
    }

    [GameTest]
    public void A_burst_is_seen_in_the_frame_in_which_it_is_made()
    {
        // Opens the window first, since a burst made without one would stay empty.
        onlooker.Watch(0.02f);
        Scene.Active.Add(new SceneObject("maker") { new Probe { On = { ["LateUpdate"] = () => Add(new() { Burst = 1 }) } } });
        // A single frame, because the maker adds another emitter in every LateUpdate.
        onlooker.Watch(0.02f);
        Assert.That(onlooker.Places, Has.Length.EqualTo(1));
    }

    [GameTest]
    public void They_can_be_played_stopped_and_cleared()
    {
        // Full strength is rate times life, 50 * 0.2 = 10, however long it plays.
        var particles = Add(new() { Rate = 50, Life = 0.2f }, playsAtOnce: false);
        onlooker.Watch(0.2f);
        AssertState(particles, 0, isEmitting: false, isPlaying: false);
        particles.Play();
        onlooker.Watch(0.4f);
        AssertState(particles, 10, isEmitting: true, isPlaying: true);
        Assert.That(particles.Age, Is.EqualTo(0.4f).Within(0.001f));
        particles.Play();
        Assert.That((particles.Age, particles.Count), Is.EqualTo((0, 10)), "it starts anew, and the old ones live on");
        particles.Stop();
        // Half a life after the stop, half of the 10 are gone.
        onlooker.Watch(0.1f);
        AssertState(particles, 5, isEmitting: false, isPlaying: true);
        particles.Clear();
        Assert.That(particles.Count, Is.Zero);
        Assert.That(onlooker.Look().Vertices.IsEmpty);
    }

    [GameTest]
    public void A_pause_changes_nothing_in_the_picture()
    {
        Add(new() { Burst = 20, Rate = 50, Life = 1, Speed = 3, Spread = new(0, 90), Look = ParticleLook.Bubble });
        onlooker.Watch(0.2f);
        var before = onlooker.Places;
        Time.Scale = 0;
        // The frames still run, but no time passes in them.
        onlooker.Watch(1);
        Assert.That(onlooker.Places, Is.EqualTo(before));
        Time.Scale = 1;
        onlooker.Watch(0.02f);
        // One step of 0.02 s at 50 a second makes one more, and at 0.22 s none has reached its
        // life of 1 s.
        Assert.That(onlooker.Places, Has.Length.EqualTo(before.Length + 1));
    }

    [GameTest]
    public void Those_of_a_moving_thing_stay_along_its_way_unless_it_jumps()
    {
        var particles = Add(new() { RatePerMetre = 4, Life = 9, Look = ParticleLook.Bubble });
        // Lets the emitter note where it starts, so that the next move counts as a way travelled.
        onlooker.Watch(0.02f);
        particles.Object.Position = new(10, 0, 0);
        onlooker.Watch(0.02f);
        // The 10 metres are crossed in one frame, yet the 40 are spread evenly along them, at
        // 0.125, 0.375 and so on, and not heaped at the end.
        Assert.That(Along(), Is.EqualTo(Enumerable.Range(0, 40).Select(i => (i + 0.5f) / 4)).Within(0.01f));
        particles.Object.Position = new(50, 0, 0);
        // Called after the move, so that the 40 metres from 10 to 50 bring forth nothing. The
        // metre that follows makes its usual 4.
        particles.Jump();
        onlooker.Watch(0.02f);
        particles.Object.Position = new(51, 0, 0);
        onlooker.Watch(0.02f);
        Assert.That(Along().Skip(40), Is.EqualTo(new[] { 50.125f, 50.375f, 50.625f, 50.875f }).Within(0.01f));

        IEnumerable<float> Along() => onlooker.Places.Select(place => place.X).Order();
    }

    [GameTest]
    public void Attached_ones_move_and_turn_with_their_object()
    {
        var particles = Add(new() { Burst = 1, Speed = 10, Direction = Vector3.UnitZ, IsAttached = true, Look = ParticleLook.Bubble });
        onlooker.Watch(0.1f);
        particles.Object.Position = new(5, 0, 0);
        particles.Object.Forward = Vector3.UnitX;
        onlooker.Watch(0.02f);
        // After 0.12 s at speed 10 it is 1.2 ahead of its object, which now stands at 5 and faces
        // along x: 5 + 1.2 = 6.2.
        Assert.That(Vector3.Distance(onlooker.Places[0], new(6.2f, 0, 0)), Is.LessThan(0.01f));
    }

    [GameTest]
    public void They_outlive_their_object_but_not_their_scene()
    {
        var particles = Add(new() { Burst = 3, Life = 1 });
        onlooker.Watch(0.1f);
        particles.Object.Destroy();
        onlooker.Watch(0.5f);
        // At 0.6 s of a life of 1 s. They would also outlast the frame after the load, so it is
        // the change of scene that removes them.
        Assert.That(onlooker.Places, Has.Length.EqualTo(3));
        Scene.Load("Gallery/Light");
        Frames();
        Assert.That(onlooker.Look().Vertices.IsEmpty);
    }

    [GameTest]
    public void Nobody_makes_them_where_nobody_looks()
    {
        var particles = Add(new() { Burst = 30, Rate = 100 });
        Frames(20);
        Assert.That(particles.Count, Is.Zero);
    }

    [GameTest]
    public void Bubbles_end_at_the_top_of_the_water()
    {
        var particles = Add(new() { Burst = 10, Life = 5, Rise = 1, Look = ParticleLook.Bubble });
        particles.Ceiling = 0.5f;
        // With a rise of 1 they are at about 0.4 now, below the ceiling of 0.5, and pass it in the
        // next 0.2 s. Their life of 5 s plays no part.
        onlooker.Watch(0.4f);
        Assert.That(particles.Count, Is.EqualTo(10));
        onlooker.Watch(0.2f);
        Assert.That(particles.Count, Is.Zero);
    }

    [GameTest]
    public void Slow_machines_show_fewer_of_a_crowd_and_all_of_a_few()
    {
        Add(new() { Burst = 200, Life = 9 });
        onlooker.Watch(0.1f);
        onlooker.Quality = Quality.Low;
        onlooker.Look();
        // About half of the 200 are drawn. The emitter still holds them all, as quality is applied
        // when the batch gathers.
        Assert.That(onlooker.Places.Length, Is.InRange(70, 130));
        // Empties the crowd's emitter, which is still in the scene, so that its particles do not
        // mix with the two that follow.
        Particles.All[0].Clear();
        Add(new() { Burst = 2, Life = 9 });
        onlooker.Watch(0.1f);
        Assert.That(onlooker.Places, Has.Length.EqualTo(2));
    }

    static Particles Add(ParticleRecipe recipe, bool playsAtOnce = true)
    {
        // PlaysAtOnce is set before the emitter enters the scene, where it would begin to play.
        var particles = new Particles { Recipe = recipe, PlaysAtOnce = playsAtOnce };
        Scene.Active.Add(new SceneObject("emitter") { particles });
        return particles;
    }

    static void AssertState(Particles particles, int count, bool isEmitting, bool isPlaying) =>
        Assert.That((particles.Count, particles.IsEmitting, particles.IsPlaying), Is.EqualTo((count, isEmitting, isPlaying)));
}

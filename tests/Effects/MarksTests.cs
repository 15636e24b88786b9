/*
 * Checks what lies on the ground or trails behind things: decals, trails and ground prints, and
 * the order and choice in which EffectBatch gathers them. The tests put objects and box floors
 * into the active scene, let an Onlooker watch from a height of 20, and read the quads from its
 * batch. Watch lets time pass, whereas Look gathers the same moment again. Heights are compared
 * after taking off EffectBatch.Lift, by which marks are raised above the ground.
 */
namespace Tests.Effects;

public class MarksTests
{
    readonly Onlooker onlooker = new();

    [GameTest]
    public void Marks_lie_below_what_is_in_the_air_and_far_things_behind_near_ones()
    {
        Scene.Active.Add(new SceneObject("near", at: new(0, 9, 0)) { new Glow() });
        Scene.Active.Add(new SceneObject("far", at: new(0, 2, 0)) { new Glow() });
        Scene.Active.Add(new SceneObject("between", at: new(0, 5, 0)) { new Glow() });
        Scene.Active.Add(new SceneObject("mark", at: new(0, 12, 0)) { new Decal() });
        onlooker.Look();
        // The mark is drawn first although it is nearest to the eye at 20. The glows follow from
        // far to near, which is not the order in which they were added.
        Assert.That(onlooker.Places.Select(place => MathF.Round(place.Y)), Is.EqualTo(new[] { 12, 2, 5, 9 }));
    }

    [GameTest]
    public void A_trail_follows_tapers_and_fades_and_can_be_cleared()
    {
        // Ten and a half steps of 0.02 s, so no point reaches its end exactly on a step.
        var trail = new Trail { Seconds = 0.21f };
        var shell = Scene.Active.Add(new SceneObject("shell") { trail });
        Fly(15);
        Assert.That((Left(), Right()), Is.EqualTo((4, 15)), "0.2 s are 10 metres, and one has almost faded");
        shell.Position = new(100, 0, 0);
        // Comes after the move, so that the trail starts again at 100.
        trail.Clear();
        onlooker.Watch(0.02f);
        Fly(2);
        Assert.That((Left(), Right()), Is.EqualTo((100, 102)), "no streak leads to the new place");
        trail.IsEnabled = false;
        onlooker.Watch(0.1f);
        Assert.That(onlooker.Places, Is.Not.Empty, "what is there fades");
        onlooker.Watch(0.2f);
        Assert.That(onlooker.Places, Is.Empty);

        void Fly(int metres)
        {
            for (var i = 0; i < metres; i++)
            {
                shell.Position += Vector3.UnitX;
                onlooker.Watch(0.02f);
            }
        }
        float Left() => MathF.Round(onlooker.Look().Vertices.ToArray().Min(corner => corner.Position.X));
        float Right() => MathF.Round(onlooker.Look().Vertices.ToArray().Max(corner => corner.Position.X));
    }

    [GameTest]
    public void Prints_follow_the_ground_and_end_where_there_is_none()
    {
        AddFloor(from: 0, to: 4, height: 0);
        // Higher than the track itself, which stays at 0.1: the prints must find ground above them
        // too.
        AddFloor(from: 4, to: 8, height: 0.28f);
        AddFloor(from: 10, to: 20, height: 0);
        var track = Scene.Active.Add(new SceneObject("track", at: new(0.1f, 0.1f, 0)) { new GroundTrail { Seconds = 60 } });
        for (; track.Position.X < 12; track.Position += new Vector3(0.1f, 0, 0))
            onlooker.Watch(0.02f);
        // A leap of 6 metres in one frame leaves no prints on the way, though there is floor
        // below. The next step of 1 metre does, so "landed" appears and "leap" does not.
        track.Position = new(18, 0.1f, 0);
        onlooker.Watch(0.02f);
        track.Position = new(19, 0.1f, 0);
        onlooker.Watch(0.02f);
        // Groups come in the order of their first quad, so the expected list also checks the order
        // along the way. Adding 0f turns a rounded -0 into 0, which would otherwise print as
        // "-0.0".
        var heights = from place in onlooker.Places
                      group place.Y - EffectBatch.Lift by place.X switch
                      {
                          < 3.5f => "low",
                          < 4.5f => "edge",
                          < 8 => "high",
                          < 10 => "gap",
                          < 12.2f => "low again",
                          < 18 => "leap",
                          _ => "landed",
                      } into part
                      select $"{part.Key} {MathF.Round(part.Max(), 1) + 0f:F1}";
        Assert.That(heights, Is.EqualTo(new[] { "low 0.0", "edge 0.3", "high 0.3", "low again 0.0", "landed 0.0" }));
    }

    [GameTest]
    public void A_burnt_place_lies_on_the_ground_below_if_that_is_near()
    {
        AddFloor(from: -5, to: 5, height: 1);
        // Its object is destroyed at once, yet the mark stays for its full second. The ground is
        // 0.4 below it, within the reach of 1; for "high" it is 3 below, and "beyond" has none.
        Scene.Active.Add(new SceneObject("near", at: new(0, 1.4f, 0)) { new Decal { Reach = 1, Seconds = 1 } }).Destroy();
        Scene.Active.Add(new SceneObject("high", at: new(0, 4, 0)) { new Decal { Reach = 1, Seconds = 1 } });
        Scene.Active.Add(new SceneObject("beyond", at: new(9, 1.4f, 0)) { new Decal { Reach = 1, Seconds = 1 } });
        onlooker.Watch(0.04f);
        Assert.That(onlooker.Places.Select(place => (MathF.Round(place.X), MathF.Round(place.Y - EffectBatch.Lift, 1))), Is.EqualTo(new[] { (0, 1) }));
        onlooker.Watch(1);
        Assert.That(onlooker.Places, Is.Empty);
    }

    [GameTest]
    public void A_burnt_place_follows_uneven_ground_fades_in_water_and_ends_at_a_cliff()
    {
        AddFloor(from: -20, to: 0, height: 0);
        AddFloor(from: 0, to: 20, height: 0.4f);
        AddFloor(from: 20, to: 40, height: -3);
        // The water covers x from -20 to -10 and its top is at 0.5, above the floor at 0.
        Scene.Active.Add(new SceneObject("pool", at: new(-15, -0.5f, 0), layer: Layer.Water) { new BoxCollider { Size = new(10, 2, 10), IsTrigger = true } });
        Burn(x: 0.1f, height: 0.4f);
        // The mark is 4 wide and so reaches past the edge at 20, where the ground drops by 3.4,
        // more than its reach of 1.
        Burn(x: 19.5f, height: 0.4f);
        Burn(x: -9.5f, height: 0);
        // Corners without opacity are not seen and are dropped. Several corners share an x, hence
        // Distinct.
        var seen = onlooker.Watch(0.04f).Vertices.ToArray().Where(corner => corner.Color.W > 0).Select(corner => (X: MathF.Round(corner.Position.X), Y: HeightOf(corner)));
        Assert.That(seen.Distinct().Order(), Is.EqualTo(new[]
        {
            (-9, 0), (-8, 0), (-7, 0), // the rest of it is under water
            (-2, 0), (-1, 0), (0, 0.4f), (1, 0.4f), (2, 0.4f),
            (17, 0.4f), (18, 0.4f), (19, 0.4f), // the rest would be in the air
        }));

        void Burn(float x, float height) =>
            Scene.Active.Add(new SceneObject("burst", at: new(x, height, 0)) { new Decal { Size = new(4, 4), Reach = 1, Seconds = 9 } });
        float HeightOf(EffectVertex corner) => MathF.Round(corner.Position.Y - EffectBatch.Lift, 1) + 0f;
    }

    [GameTest]
    public void A_camera_sees_only_what_it_cares_for()
    {
        var garage = Scene.Active.Add(new SceneObject("garage") { new Glow(), new SceneObject("smoke") { new Particles { Recipe = new() { Burst = 1 } } } });
        Scene.Active.Add(new SceneObject("lake", layer: Layer.Water) { new Glow(), new Decal(), new Particles { Recipe = new() { Burst = 4 } } });
        // Four corners make a quad: the garage has a glow and one particle, the lake a glow, a
        // decal and four particles, 2 + 6 = 8.
        Assert.That(onlooker.Watch(0.02f).Vertices.Length / 4, Is.EqualTo(8));
        // What hangs below the chosen object counts as part of it, so the smoke is seen too.
        onlooker.Only = garage;
        Assert.That(onlooker.Look().Vertices.Length / 4, Is.EqualTo(2));
        (onlooker.Only, onlooker.Layers) = (null, Layer.Water);
        Assert.That(onlooker.Look().Vertices.Length / 4, Is.EqualTo(6));
    }

    /// <summary>
    /// The box is 1 thick and its middle lies 0.5 lower than asked, so that its top is at the given
    /// height.
    /// </summary>
    static void AddFloor(float from, float to, float height) =>
        Scene.Active.Add(new SceneObject("floor", at: new((from + to) / 2, height - 0.5f, 0)) { new BoxCollider { Size = new(to - from, 1, 10) } });
}

/*
 * Draws small scenes in a real window and names the colours found at chosen pixels. A test opens a
 * Darkroom, puts up a camera and some cubes with Stand and Show, lets frames pass with Shoot, and
 * asks for the colour where the camera says a point of the world is. NameOf turns that colour into
 * a word, which AssertIs compares. The Darkroom has to come first, and Shoot has to follow a
 * change before the picture can show it.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tests.Drawing;

/// <summary>Looks at what a window really draws. Shapes shine in one colour each, so that they are known whatever the light.</summary>
public class PictureTests
{
    /// <summary>
    /// White does not glow, so its brightness depends on the light. The tests of shadows and of
    /// stretched things need that.
    /// </summary>
    static readonly Paint Red = new(0xFF0000, glow: 1), Green = new(0x00FF00, glow: 1), Blue = new(0x0000FF, glow: 1), White = new(0xFFFFFF, gloss: 0);

    [GameTest]
    [TestCase(Quality.Low, null, false)]
    [TestCase(Quality.Medium, null, true)]
    [TestCase(Quality.High, null, false)]
    [TestCase(Quality.High, 6f, false)]
    [TestCase(Quality.Low, 6f, true)]
    public void Things_are_drawn_where_the_camera_says_and_the_nearer_hides_the_farther(Quality quality, float? flatHeight, bool isPart)
    {
        using var room = new Darkroom();
        Screen.Quality = quality;
        var camera = Stand(new() { FlatHeight = flatHeight, Part = isPart ? (new(0.25f, 0.4f), Vector2.One) : (Vector2.Zero, Vector2.One) });
        Show(Red, new(1.5f, 0.8f, 0));
        Show(Blue, new(-1.5f, 0, 0));
        Show(Green, new(1.5f, 0.8f, 3)); // behind the red one, or beside it where the camera has depth
        Show(Green, new(-1.5f, 0, 3));

        room.Shoot();

        // Asks at the middle of the cube, though its front face is what one sees. That face is 5.5
        // from the camera, and the line to x = 1.5 at a distance of 6 crosses it at 1.375, well
        // between its edges at 1 and 2.
        AssertIs(room.At(camera, new(1.5f, 0.8f, 0)), "red");
        AssertIs(room.At(camera, new(-1.5f, 0, 0)), "blue");
        AssertIs(room.At(camera, new(0, -1, 0)), "none");
    }

    [GameTest]
    public void Scenery_is_merged_and_still_shows_what_becomes_of_it()
    {
        using var room = new Darkroom();
        var camera = Stand(new());
        var (wall, roof) = (Show(Red, new(0, 0, 0), isScenery: true), Show(Green, new(0, 1.2f, 0), isScenery: true));
        // Merging takes some frames, so the tests give it twelve wherever they want scenery to be
        // merged.
        room.Shoot(12);
        AssertIs(room.At(camera, wall.Position), "red");

        wall.Position += new Vector3(1.5f, 0, 0);
        roof.DestroyNow();
        // A single frame has to be enough here: neither the old place of the wall nor the lost
        // roof may linger in what was merged.
        room.Shoot();
        AssertIs(room.At(camera, new(0, 0, 0)), "none");
        AssertIs(room.At(camera, new(0, 1.2f, 0)), "none");
        AssertIs(room.At(camera, wall.Position), "red");

        room.Shoot(12); // merged again
        AssertIs(room.At(camera, wall.Position), "red");
        wall.Get<ModelView>().Color = Color.Black;
        room.Shoot(12);
        AssertIs(room.At(camera, wall.Position), "black");
    }

    [GameTest]
    public void The_ground_of_a_scene_goes_with_it()
    {
        using var room = new Darkroom();
        Stand(new());
        var ground = ShowGround();
        // Some frames pass after the end of the ground before memory is collected, so that what
        // the last pictures still held can be let go.
        room.Shoot(3);
        GC.Collect();
        Assert.That(ground.IsAlive, Is.False);

        [MethodImpl(MethodImplOptions.NoInlining)] // or the test itself would hold it
        WeakReference ShowGround()
        {
            var model = new GroundModel();
            var thing = Place(model.Stand());
            // Draws at least once, and goes on until the screen reports that nothing is left to be
            // made ready. The ground is thus really in use before it goes.
            do
                room.Shoot();
            while (!Screen.IsWhole);
            thing.DestroyNow();
            // A weak reference lets the caller ask for the model without keeping it alive.
            return new(model);
        }
    }

    sealed class GroundModel : Model
    {
        protected override Baking Baking => Baking.Scenery;
        protected override void Draw(Pen pen) => pen.In(0x6FA05A).Box(0, -0.5f, 0, 4, 1, 4);
    }

    /// <param name="soot">On what hides it, from 0 to 1: a giant that has been hit hides others as before.</param>
    [GameTest]
    public void What_scenery_or_a_great_toy_hides_can_shine_through_it_as_hatching([Values] Quality quality, [Values(null, 0f, 0.05f)] float? soot)
    {
        // No soot stands for scenery, and a number for a toy that is no scenery.
        var isScenery = soot == null;
        using var room = new Darkroom();
        Screen.Quality = quality;
        var camera = Stand(new());
        var wall = Show(Red, default, isScenery);
        // A thing that is not scenery has to be great to let others shine through, so it is made
        // four times as wide and high.
        wall.LocalScale = new(isScenery ? 1 : 4, isScenery ? 1 : 4, 1);
        // Both null and 0 fail this pattern and leave the wall the material it has.
        if (soot is > 0)
            wall.Get<ModelView>().Material = new("sooty") { Soot = soot.Value };
        var hidden = Show(Blue, new(0, 0, 3)).Get<ModelView>();
        room.Shoot();
        // Without a hidden colour nothing shines through.
        Assert.That(Seen(), Is.EqualTo("red"));
        hidden.HiddenColor = Color.Hex(0x00FF00);
        room.Shoot();
        Assert.That(Seen(), Is.EqualTo("green red"));
        hidden.HiddenColor = Color.Hex(0xFF0000);
        room.Shoot();
        // Hatching and wall are both pure red here, so green in a pixel can come only from
        // hatching that is made lighter than its colour.
        Assert.That(Row().Max(static pixel => pixel.G), Is.GreaterThan(0.4f), "one sees it on its own colour, too");
        wall.DestroyNow();
        room.Shoot();
        // The hidden colour is still set, but now the cube has just its own faces before it, and
        // they must not count.
        Assert.That(Seen(), Is.EqualTo("blue"), "nothing hides it, neither does one side of it the other");

        // Twelve pixels side by side, from 74 to 85 at half the height, so that the row meets the
        // hatching as well as the gaps between.
        IEnumerable<Color> Row() => Enumerable.Range(0, 12).Select(i => room.At(new(Darkroom.Width / 2 - 6 + i, Darkroom.Height / 2)));
        // Sorted and without repeats, the answer does not depend on where the stripes begin.
        string Seen() => string.Join(' ', Row().Select(NameOf).Where(static name => name != "none").Distinct().Order()); // between two colours the edges are smooth
    }

    [GameTest]
    public void Game_code_can_rewrite_a_mesh_at_any_time([Values] bool isScenery)
    {
        using var room = new Darkroom();
        var camera = Stand(new());
        var thing = Show(Red, default, isScenery);
        room.Shoot(isScenery ? 12 : 1); // now it is merged
        var (small, large) = ((Mesh)thing.Get<ModelView>().Shape, Cubes(Blue, 3000)); // more corners than an index of the graphics card can count

        // Writes into the very mesh that the view already holds. The view is not told, so the
        // change has to be noticed from the mesh.
        small.Set(large.Vertices, large.Indices);
        room.Shoot();

        Assert.That(large.Vertices, Has.Length.GreaterThan(ushort.MaxValue));
        AssertIs(room.At(camera, default), "blue");
        // Of the 3000 cubes the last alone stands here, so blue proves that the indices beyond the
        // range of a ushort arrive, too.
        AssertIs(room.At(camera, new(1.5f, 0, 0)), "blue", "the last of them");

        var next = Cubes(Green, 1);
        small.Set(next.Vertices, next.Indices);
        room.Shoot();
        AssertIs(room.At(camera, default), "green", "again at once");
        // The new mesh is shorter, and nothing of the longer one may be left over.
        AssertIs(room.At(camera, new(1.5f, 0, 0)), "none");
    }

    [GameTest]
    public void Cameras_see_their_layers_or_one_thing_alone()
    {
        using var room = new Darkroom();
        // All layers but that of the bushes.
        var camera = Stand(new() { Layers = ~(Layers)Layer.Bush });
        var (tank, bush) = (Show(Red, new(-1, 0, 0)), Show(Green, new(1, 0, 0)));
        bush.Layer = Layer.Bush;

        room.Shoot();
        AssertIs(room.At(camera, tank.Position), "red");
        AssertIs(room.At(camera, bush.Position), "none");

        (camera.Layers, camera.Only) = (Layers.All, bush);
        // The camera sees all layers now, so it is Only that keeps the tank out.
        room.Shoot();
        AssertIs(room.At(camera, tank.Position), "none");
        AssertIs(room.At(camera, bush.Position), "green");
    }

    [GameTest]
    public void A_picture_keeps_its_holes_and_half_its_colour()
    {
        using var room = new Darkroom();
        var camera = Stand(new() { Target = new(90, 60), Backdrop = Color.Clear });
        Show(Red, new(-1, 0, 0));
        // White leaves the blue of the paint as it is, and the fading halves its opacity.
        Show(Blue, new(1, 0, 0)).Get<ModelView>().Color = Color.White.Fade(0.5f);

        // The order is given before the frame, which then fills it. After Shoot it must be
        // complete, so that reading its result does not wait.
        var order = camera.Target!.ToPng();
        room.Shoot();

        Assert.That(order.IsCompletedSuccessfully);
        // Unpremul asks for colours not multiplied by their opacity. Otherwise half a blue would
        // be read as a darker one.
        using var picture = SKBitmap.Decode(order.Result, new SKImageInfo(90, 60, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var (red, blue) = (camera.ToScreen(new(-1, 0, 0)), camera.ToScreen(new(1, 0, 0)));
        AssertIs(Darkroom.Read(picture, new(red.X, red.Y)), "red");
        var half = Darkroom.Read(picture, new(blue.X, blue.Y));
        AssertIs(half with { A = 1 }, "blue");
        Assert.That(half.A, Is.EqualTo(0.5f).Within(0.02f));
        // Near the upper edge, between the cubes, nothing covers the clear backdrop.
        Assert.That(Darkroom.Read(picture, new(45, 55)).A, Is.Zero);

        camera.Object.DestroyNow();
        var copy = camera.Target.ToPng();
        room.Shoot();
        // Both files are compared byte by byte, so the picture must be neither cleared nor drawn
        // anew once its camera is gone.
        Assert.That(copy.IsCompletedSuccessfully && copy.Result.AsSpan().SequenceEqual(order.Result), "it stays when the camera has gone");
    }

    [GameTest]
    public void Everything_casts_shadows_away_from_the_sun([Values(Quality.Medium, Quality.High)] Quality quality, [Values] bool isScenery)
    {
        using var room = new Darkroom();
        Screen.Quality = quality;
        Scene.Active.Add(new SceneObject("sky") { new Daylight { ToSun = new Vector3(1, 1, 0).Normalised() } });
        Place(new("camera", at: new(0, 12, -2), turn: new(80, 0, 0)) { new Camera().As(out var camera) });
        var ground = Show(White, new(0, -0.5f, 0), isScenery: true);
        // One metre thick around y = -0.5, the ground has its upper face at 0, where the points
        // below are read.
        ground.LocalScale = new(14, 1, 14);
        // The sun stands at 45 degrees, so a height of 2 moves the shadow by 2: from 1 to -1.
        Show(Red, new(1, 2, 0), isScenery); // above x = 1, so its shadow falls on x = -1

        room.Shoot(8);

        // Both points lie at x = -1. The cube is one metre wide, so its shadow ends well before z
        // = 2.
        var (lit, shaded) = (room.At(camera, new(-1, 0, 2)), room.At(camera, new(-1, 0, 0)));
        Assert.That(shaded.R, Is.LessThan(lit.R * 0.75f));
        // At x = 3 the shadow would lie if it fell towards the sun.
        Assert.That(room.At(camera, new(3, 0, 0)).R, Is.EqualTo(lit.R).Within(0.1f), "there is none towards the sun");
    }

    [GameTest]
    public void Things_dissolve_and_a_copied_material_changes_one_alone()
    {
        using var room = new Darkroom();
        var camera = Stand(new());
        var (one, other) = (Show(Red, new(-1, 0, 0)).Get<ModelView>(), Show(Red, new(1, 0, 0)).Get<ModelView>());

        // OwnMaterial gives this view a copy of its own. The other view goes on with the material
        // it had, which is why it stays red.
        one.OwnMaterial.Dissolved = 1;
        room.Shoot();

        AssertIs(room.At(camera, one.Object.Position), "none");
        AssertIs(room.At(camera, other.Object.Position), "red");
        Assert.That(one.Material.Name, Is.EqualTo(other.Material.Name));
        other.Material.Color = Color.Black;
        room.Shoot();
        AssertIs(room.At(camera, other.Object.Position), "black");
    }

    [GameTest]
    public void A_coat_covers_what_wears_the_team_s_colour_and_soot_covers_all([Values(Quality.Low, Quality.High)] Quality quality)
    {
        using var room = new Darkroom();
        Screen.Quality = quality;
        var camera = Stand(new());
        var (painted, bare) = (Show(new Paint(0xFFFFFF, team: 1, glow: 1), new(-1, 0, 0)), Show(Green, new(1, 0, 0)));
        // Both views get the same material object, so the soot set on it later reaches both.
        var paint = painted.Get<ModelView>().Material = bare.Get<ModelView>().Material = new("paint") { Coat = new(Color.Hex(0xFF0000)) };
        // The team's colour is blue, and the coat is red: red in the picture means that the coat
        // wins. The green cube has no team paint and keeps its colour.
        painted.Get<ModelView>().TeamColor = Color.Hex(0x0000FF);

        room.Shoot();
        AssertIs(room.At(camera, painted.Position), "red");
        AssertIs(room.At(camera, bare.Position), "green");

        // Full soot blackens even paint that glows.
        paint.Soot = 1;
        room.Shoot();
        AssertIs(room.At(camera, painted.Position), "black");
        AssertIs(room.At(camera, bare.Position), "black");
    }

    [GameTest]
    public void What_is_stretched_stays_as_light_as_it_was([Values] Quality quality)
    {
        using var room = new Darkroom();
        Screen.Quality = quality;
        var camera = Stand(new());
        var (usual, stretched) = (Show(White, new(0, 0.8f, 0)), Show(White, new(0, -0.8f, 0)));
        stretched.LocalScale = new(5, 1, 1);
        room.Shoot();
        var (one, other) = (room.At(camera, usual.Position), room.At(camera, stretched.Position));
        // Both front faces point the same way, so stretching must not change their light. The
        // lower limit keeps two black faces from passing as equal.
        Assert.That(other.G, Is.EqualTo(one.G).Within(0.03f).And.GreaterThan(0.2f));
    }

    [GameTest]
    public void Blur_softens_edges_at_every_quality([Values] Quality quality)
    {
        using var room = new Darkroom();
        Screen.Quality = quality;
        var camera = Stand(new());
        Show(Green, default);
        var outside = new Vector3(0.62f, 0, -0.5f); // the edge is at 0.5

        room.Shoot();
        var sharp = room.At(camera, outside);
        (camera.IsBlurred, camera.BlurSize) = (true, 2);
        room.Shoot();
        var soft = room.At(camera, outside);

        // Compares the lead of green over red, not green alone, because the backdrop has some
        // green of its own.
        Assert.That(soft.G - soft.R, Is.GreaterThan(sharp.G - sharp.R + 0.1f), $"green spreads: {sharp}, {soft}");
    }

    [GameTest]
    public void Smoke_melts_into_what_it_touches_if_the_camera_knows_how_far_that_is([Values] bool knowsDepth)
    {
        using var room = new Darkroom();
        Screen.Quality = Quality.High;
        var camera = Stand(new() { KnowsDepth = knowsDepth });
        Show(Red, default); // its face is at -0.5
        // The smoke floats 0.02 before the face, close enough to fade if the camera knows the
        // depth.
        Smoke(new(0, 0, -0.52f));
        // The same smoke beside the cube shows that closeness to the face makes it fade, and not
        // the camera alone.
        Smoke(new(2, 0, -0.52f));
        Ray(new(0, 0.4f, -0.6f), Color.Hex(0x00FF00));
        // This ray runs through the inside of the cube, and the face at -0.5 has to hide it. Both
        // rays keep 0.4 away from the middle, where the smoke is.
        Ray(new(0, -0.4f, 0), Color.Hex(0x00FF00));

        room.Shoot(2);

        AssertIs(room.At(camera, new(0, 0, -0.5f)), knowsDepth ? "red" : "blue");
        AssertIs(room.At(camera, new(2, 0, -0.5f)), "blue", "nothing is behind it");
        AssertIs(room.At(camera, new(0, 0.4f, -0.6f)), "green", "it passes before the thing");
        AssertIs(room.At(camera, new(0, -0.4f, -0.5f)), "red", "it passes behind the face");

        // A single particle that lives for 10 seconds, so it is still there in the second frame.
        static void Smoke(Vector3 at) => Place(new("smoke", at)
        {
            new Particles { Recipe = new() { Burst = 1, Life = 10, Size = 0.3f, IsAttached = true, Colors = [Color.Hex(0x0000FF)] } },
        });

        static void Ray(Vector3 middle, Color color) => Place(new("ray") { new Line { Color = color, Points = { middle - Vector3.UnitX, middle + Vector3.UnitX } } });
    }

    /// <summary>A camera 6 metres before the middle of the world.</summary>
    static Camera Stand(Camera camera)
    {
        Scene.Active.Add(new SceneObject("camera", at: new(0, 0, -6)) { camera });
        return camera;
    }

    static SceneObject Show(Paint paint, Vector3 at, bool isScenery = false)
    {
        var cube = Cubes(paint, 1);
        var shape = new Mesh { IsScenery = isScenery }.Set(cube.Vertices, cube.Indices);
        return Place(new("thing", at) { new ModelView { Shape = shape } });
    }

    /// <summary>Cubes of a metre, one in the other, and the last of them a little to the right.</summary>
    static Mesh Cubes(Paint paint, int count)
    {
        var pen = new Pen().In(paint);
        // A single cube stays in the middle, since the first is never moved. Of 3000, the first
        // 2999 share the middle and the last stands at x = 1.5.
        for (var i = 0; i < count; i++)
            pen.Box(i > 0 && i == count - 1 ? new(1.5f, 0, 0) : default, Vector3.One);
        return pen.ToMesh();
    }

    static void AssertIs(Color color, string name, string? where = null) => Assert.That(NameOf(color), Is.EqualTo(name), $"{where} {color}");

    /// <summary>
    /// A colour is named after the channel that leads both others by more than 0.25: 0.2, 0.6, 0.3
    /// is green by 0.3. This is asked before darkness, so a red of 0.26 alone is red, not black.
    /// Without a leader, a sum below 0.3 is black, and the rest, such as grey, white or the
    /// backdrop, is none.
    /// </summary>
    static string NameOf(Color color)
    {
        const float Much = 0.25f;
        var (red, green, blue) = (color.R - Math.Max(color.G, color.B), color.G - Math.Max(color.R, color.B), color.B - Math.Max(color.R, color.G));
        return red > Much ? "red" : green > Much ? "green" : blue > Much ? "blue" : color.R + color.G + color.B < 0.3f ? "black" : "none";
    }
}

/*
 * Bakes small models and checks the meshes that come out: which triangles are left, how light and
 * colour are stored in the corners, and that baking again gives equal results. Most tests go
 * through Bake, which waits for the meshes at detail 0. The last one asks Bakery.Get instead,
 * which hands out a mesh once it has been baked.
 */
namespace Tests.Modelling;

public sealed class BakeryTests
{
    /// <summary>A box on the ground, and another inside it.</summary>
    sealed class NestModel(Baking baking) : Model
    {
        protected override Baking Baking => baking;

        protected override void Draw(Pen pen)
        {
            // The middle is at height 1 and the box 2 high, so it stands on 0. The inner box
            // reaches from 0.5 to 1.5 and is wholly enclosed.
            pen.Box(0, 1, 0, 2, 2, 2, 0);
            pen.Piece("inside", at: new(0, 1, 0)).Box(0, 0, 0, 1, 1, 1, 0);
        }
    }

    [Test]
    public void Only_what_can_never_be_seen_is_left_out()
    {
        Assert.Multiple(() =>
        {
            Assert.That(Triangles(Baking.Toy), Is.EqualTo(new[] { 12, 12 }), "the inner one may come out");
            // A box has 6 sides of 2 triangles, so 12. If nothing moves, the inner box can't come
            // into view and loses all of them, but its mesh stays in the list, with no indices.
            Assert.That(Triangles(Baking.Toy with { Moves = false }), Is.EqualTo(new[] { 12, 0 }));
            Assert.That(Triangles(Baking.None), Is.EqualTo(new[] { 12, 12 }));
        });

        static IEnumerable<int> Triangles(Baking baking) => Bake(new NestModel(baking)).Select(mesh => mesh.Indices.Length / 3);
    }

    [Test]
    public void Corners_near_the_ground_are_dark_and_the_roof_is_in_the_sun()
    {
        var outside = Bake(new NestModel(Baking.Scenery with { IsOnGround = true }))[0].Vertices;
        var roof = outside.Where(vertex => vertex.Normal.Y > 0.9f);
        // The lowest corners of the side that looks towards negative Z.
        var foot = outside.Where(vertex => vertex.Normal.Z < -0.9f && vertex.Position.Y < 0.1f);
        Assert.That(roof, Has.All.Matches<Vertex>(vertex => vertex is { Albedo.W: > 250, Surface.X: 255 }));
        // Not.Empty is needed because a rule for all corners would also hold for none.
        Assert.That(foot, Is.Not.Empty.And.All.Matches<Vertex>(vertex => vertex.Albedo.W is > 100 and < 180));
    }

    /// <summary>Ground whose surface is where all heights begin.</summary>
    sealed class LawnModel : Model
    {
        protected override Baking Baking => Baking.Scenery;
        protected override void Draw(Pen pen) => pen.In(0x6FA05A).Box(0, -0.5f, 0, 20, 1, 20);
    }

    [Test]
    public void What_is_flat_keeps_its_colour() =>
        Assert.That(Bake(new LawnModel())[0].Vertices.Select(vertex => vertex.Albedo.Y), Has.All.EqualTo(0xA0));

    [Test]
    public void What_is_kept_on_disk_is_the_same_as_what_was_baked()
    {
        var baking = Baking.Toy with { Reach = 0.4321f };
        // Two separate models, so that nothing kept in the first object can serve the second.
        var (first, second) = (Bake(new NestModel(baking)), Bake(new NestModel(baking)));
        Assert.That(second.Select(mesh => mesh.Vertices), Is.EqualTo(first.Select(mesh => mesh.Vertices)));
        Assert.That(second.Select(mesh => mesh.Indices), Is.EqualTo(first.Select(mesh => mesh.Indices)));
    }

    [Test]
    public async Task A_window_gets_the_triangles_a_little_later()
    {
        var model = new NestModel(Baking.Toy with { Reach = 0.1234f });
        Bakery.Get(model.Pieces[0], detail: 1);
        var baked = await model.Baked(1);
        // The first request only names what is wanted and its result is ignored. After the wait
        // the same request has to return the very mesh that was baked, not an equal one.
        Assert.That(Bakery.Get(model.Pieces[0], detail: 1), Is.SameAs(baked[0]));
    }

    static Mesh[] Bake(Model model) => model.Baked(0).Result;
}

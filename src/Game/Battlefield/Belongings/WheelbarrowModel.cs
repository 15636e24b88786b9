/*
 * Draws a wheelbarrow full of leaves and flowers, the largest of which has a face. Draw first
 * makes a pen for the whole, turned half round and enlarged; the large flower hangs on that, and
 * the barrow with the smaller flowers on a second pen turned further. DrawFlower returns a pen on
 * the front of the flower's middle, which DrawFace needs to put the eyes and mouth in the right
 * place.
 */
namespace Game.Battlefield.Belongings;

/// <summary>It stands with its wheel ahead, and all its flowers look up at whoever looks down on them.</summary>
sealed class WheelbarrowModel : Model
{
    /// <summary>
    /// Degrees by which the flowers tip back from upright.
    /// </summary>
    const float Lean = 50;

    static readonly Paint Tin = new(0x3A8EE6, 0.35f, glow: 0.08f), Rim = new(0x2A6CC0, 0.35f), Wood = new(0xD9A05A, 0.15f), Rubber = new(0x3A3440, 0.2f), Leaf = new(0x3F9A3C, 0.05f),
        Gold = new(0xFFC424, 0.05f, glow: 0.15f), Seeds = new(0xA4602C, 0.05f, glow: 0.08f), Pink = new(0xFF7FB4, 0.05f, glow: 0.15f), White = new(0xFFFFFF, 0.1f, glow: 0.22f), Violet = new(0xA070F0, 0.05f, glow: 0.15f),
        Dark = new(0x2A1C20, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var whole = pen.At(default, turn: new(0, 180, 0), scale: 1.15f);
        // Drawn before the pen turns by 26 degrees, so the face keeps looking straight ahead while
        // the barrow stands askew.
        DrawFace(DrawFlower(whole, new(0.05f, 3.7f, 0), 1.9f, Gold, Seeds, petals: 13));
        pen = whole.At(default, turn: new(0, -26, 0)); // one sees its wheel
        DrawBarrow(pen);
        pen.In(Leaf).Blob(new(0.1f, 2.2f, 0), new(2.3f, 0.9f, 1.7f), fineness: 2, dents: 0.1f);
        DrawFlower(pen, new(1.5f, 3.3f, -1.5f), 1.1f, Violet, Gold);
        DrawFlower(pen, new(-1.4f, 3.3f, -1.5f), 1.15f, Pink, Gold);
        DrawFlower(pen, new(2.1f, 2.9f, -0.1f), 1, White, Gold);
        DrawFlower(pen, new(-2, 2.9f, 0.3f), 1.1f, White, Gold);
        DrawFlower(pen, new(1.45f, 2.6f, 1.6f), 0.85f, Pink, Gold);
        DrawFlower(pen, new(-1.3f, 2.6f, 1.6f), 0.85f, Violet, Gold);
    }

    static void DrawBarrow(Pen pen)
    {
        const float Top = 2.3f;
        // In order round the edge, for the tube below follows them and closes by repeating the
        // first.
        Vector3[] rim = [new(2.7f, Top, 1.9f), new(-2.3f, Top, 1.9f), new(-2.3f, Top, -1.9f), new(2.7f, Top, -1.9f)];
        // The hull of the rim and four lower, closer corners, which gives the tub its sloping
        // sides.
        pen.In(Tin).Convex(0.12f, [.. rim, .. new[] { 1.1f, -1.1f }.SelectMany(static z => new Vector3[] { new(1.5f, 0.8f, z), new(-1.6f, 0.8f, z) })]);
        pen.In(Rim).Tube(0.14f, [.. rim, rim[0]]);
        pen.In(Rubber).Hoop(new(3.6f, 1.05f, 0), Vector3.UnitZ, 0.8f, 0.3f, segments: 28);
        pen.In(Gold).Disc(new(3.6f, 1.05f, -0.12f), Vector3.UnitZ, 0.62f, 0.24f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Wood).Rod(new(3.6f, 1.05f, side * 0.5f), new(-4.1f, 1.9f, side * 1.5f), 0.17f);
            // The grip lies on the line of the handle above and is thicker, so it covers its end.
            // Move one and the other must follow.
            pen.In(Rubber).Rod(new(-3.6f, 1.83f, side * 1.43f), new(-4.3f, 1.93f, side * 1.53f), 0.23f);
            pen.In(Wood).Rod(new(-1.3f, 1.4f, side * 1.15f), new(-1.6f, 0, side * 1.25f), 0.17f);
        }
    }

    /// <summary>It looks along z of the pen that it gives back, which stands on its middle.</summary>
    static Pen DrawFlower(Pen pen, Vector3 place, float radius, Paint petal, Paint middle, int petals = 8)
    {
        // Scaled by the radius, so what follows is in shares of it and fits a flower of whatever
        // size.
        var flower = pen.At(place, turn: new(-Lean, 0, 0), scale: radius);
        // Petals get narrower as they get more: 2.1 / 8 is about 0.26, 2.1 / 13 about 0.16. So the
        // ring stays evenly filled.
        for (var i = 0; i < petals; i++)
            flower.At(default, turn: new(0, 0, 360f / petals * i)).In(petal).Blob(new(0, 0.7f, 0), new(2.1f / petals, 0.35f, 0.1f), fineness: 1, dents: 0);
        flower.In(middle).Egg(default, new(0.52f, 0.52f, 0.2f), segments: 18);
        return flower.At(0, 0, 0.2f);
    }

    static void DrawFace(Pen pen)
    {
        // Depths follow the bulge of the flower's middle, whose foremost point is z = 0 here: at
        // (0.22, -0.1) its skin has fallen back by about 0.02.
        pen.In(Dark).Tube(0.035f, new(-0.22f, -0.1f, -0.02f), new(-0.12f, -0.2f, -0.01f), new(0, -0.235f, 0), new(0.12f, -0.2f, -0.01f), new(0.22f, -0.1f, -0.02f));
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Egg(new(0.18f, 0.12f, -0.01f), new(0.085f, 0.12f, 0.06f), segments: 16);
            side.In(White).Ball(new(0.2f, 0.17f, 0.045f), 0.032f, segments: 8);
            side.In(Pink).Egg(new(0.33f, -0.06f, -0.05f), new(0.08f, 0.06f, 0.04f), segments: 12);
        });
    }
}

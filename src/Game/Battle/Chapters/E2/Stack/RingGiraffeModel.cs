/*
 * Builds the seated giraffe out of simple solids, from the ground up. Draw turns her round, lays
 * down the hind legs, and gives DrawBody a raised pen that leans back, so that neck, rings and
 * head tilt as one. DrawHoof and DrawRing are shared: each draws around its pen's y axis, and the
 * caller chooses place and direction. The arm with the offered ring is a named piece, turned by
 * the clip in RingGiraffe.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A giraffe who wears stolen rings around her neck and on a horn, holds up another, and laughs. She sits, and leans back to be seen from above.</summary>
sealed class RingGiraffeModel : Model
{
    const float Lean = 42, Large = 1;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 5);

    static readonly Paint Fur = new(0xFFC62E, 0.03f, glow: 0.16f), Patch = new(0xC4702A, 0.03f, glow: 0.06f), Cream = new(0xFFF0CE, 0.03f, glow: 0.2f),
        Hoof = new(0x8A4A2A, 0.25f), Dark = new(0x2A1E28, 0.5f),
        Blush = new(0xFF9E8C, 0.03f, glow: 0.12f), Rose = new(0xFFA8A0, 0.05f, glow: 0.1f);
    /// <summary>
    /// The neck wears one ring for each colour, while the held ring takes index 3 and the one on
    /// the horn index 1, so at least four colours are needed.
    /// </summary>
    static readonly Paint[] Rings = [.. new uint[] { 0x8C52E0, 0x2E94F0, 0x1FBF94, 0xFF6FAE }.Select(static rgb => new Paint(rgb, 0.35f, glow: 0.12f))];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var giraffe = pen.At(default, turn: new(0, 180, 0), scale: Large);
        giraffe.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.75f, 0.7f, 0.1f), 0.68f), (new(1.5f, 0.6f, 1.6f), 0.5f));
            // With radius 0.58 the hoof widens from about 0.50 to 0.60, then closes in a flat sole
            // at height 0.64. Along turns that sole forwards.
            DrawHoof(side.Along(new(1.55f, 0.66f, 1.7f), new(0.15f, 0.35f, 1)), 0.58f);
        });
        DrawBody(giraffe.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>Its sole looks along y.</summary>
    static void DrawHoof(Pen pen, float radius) =>
        pen.In(Hoof).Lathe(24, (radius * 0.86f, 0), (radius * 1.04f, 0.5f), (radius * 0.9f, 0.64f), (0, 0.64f));

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(26, (new(0, 0.75f, 0), 1.35f), (new(0, 1.9f, 0), 1.05f));
        pen.In(Cream).Egg(new(0, 0.8f, 0.66f), new(0.9f, 1.1f, 0.86f), segments: 32);
        // All patches share z 0.62 and differ in side, height and length; the uneven numbers keep
        // the two sides from matching.
        foreach (var (x, y, size) in new[] { (1.12f, 0.9f, 0.42f), (-1.15f, 1.1f, 0.38f), (0.95f, 1.75f, 0.34f), (-0.95f, 0.2f, 0.36f) })
            pen.In(Patch).Egg(new(x, y, 0.62f), new(0.3f, size, 0.32f), segments: 10);
        pen.In(Fur).Bolster(12, (new(0.95f, 2, 0.2f), 0.46f), (new(1.75f, 1.4f, 0.7f), 0.42f), (new(1.3f, 0.8f, 1.3f), 0.4f));
        DrawHoof(pen.Along(new(1.3f, 0.8f, 1.3f), new(-0.8f, -0.3f, 0.5f)), 0.42f);
        // Its origin is the shoulder, about which the clip turns it. Hoof and ring hang on the
        // same pen, so the ring stays in her grip; the name must match the one in the clip.
        var arm = pen.Piece("arm", at: new(-0.95f, 2, 0.1f)).At(default, scale: Large);
        arm.In(Fur).Bolster(12, (default, 0.46f), (new(-1.1f, -0.1f, 0.4f), 0.42f), (new(-1.9f, 0.5f, 0.6f), 0.4f));
        DrawHoof(arm.Along(new(-1.85f, 0.45f, 0.6f), new(-0.7f, 0.7f, 0.1f)), 0.42f);
        DrawRing(arm.Along(new(-2.5f, 2.1f, 0.75f), new(0.1f, 0.1f, 1)), Rings[3], 1.05f);
        pen.In(Fur).Bolster(16, (new(0, 2, 0), 0.9f), (new(0, 5.2f, 0.1f), 0.66f));
        // Rings rise by 0.62 and shrink by 0.12 as the neck tapers: the first lies at 2.55 with
        // radius 1.12, the fourth at 4.41 with 0.76. A fifth would get radius 0.64 at 5.03, where
        // the neck is about 0.67 thick, and would vanish inside it.
        for (var ring = 0; ring < Rings.Length; ring++)
            DrawRing(pen.At(0, 2.55f + 0.62f * ring, 0.05f), Rings[ring], 1.12f - 0.12f * ring);
        DrawHead(pen.At(new(0, 5.7f, 0.2f), turn: new(0, -10, 8)));
    }

    /// <summary>A thick one that lies around y.</summary>
    static void DrawRing(Pen pen, Paint paint, float radius) => pen.In(paint).Ring(radius, half: 0.34f, segments: 30);

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.5f, 0), new(1.35f, 1.25f, 1.15f), segments: 40);
        pen.In(Cream).Egg(new(0, -0.25f, 0.95f), new(1.12f, 0.78f, 0.95f), segments: 36);
        // Place and radii repeat those of the muzzle above, so that the mouth lies on its surface;
        // change both together.
        pen.At(0, -0.25f, 0.95f).Laugh(new(1.12f, 0.78f, 0.95f), half: 0.72f, height: -0.06f, deep: 0.46f);
        // Sits between foot and tip of the horn on the negative x side, tilted outwards much as
        // the horn is.
        pen.At(new(-0.6f, 1.85f, 0), turn: new(14, 0, 16)).In(Rings[1]).Ring(0.62f, half: 0.26f, segments: 24);
        foreach (var (x, y, z) in new[] { (-0.1f, 1.5f, 0.55f), (0.4f, 1.3f, 0.75f), (-0.5f, 1.25f, 0.72f) })
            pen.In(Patch).Egg(new(x, y, z), new(0.22f, 0.2f, 0.16f), segments: 10);
        pen.OnBothSides(static side =>
        {
            side.In(Patch).Egg(new(0.34f, 0.08f, 1.72f), new(0.11f, 0.14f, 0.1f), segments: 10);
            side.In(Blush).Egg(new(0.95f, -0.1f, 1.3f), new(0.24f, 0.2f, 0.2f), segments: 10);
            side.In(Fur).Bolster(12, (new(0.5f, 1.5f, 0), 0.22f), (new(0.66f, 2.3f, 0), 0.18f));
            side.In(Patch).Ball(new(0.68f, 2.45f, 0), 0.36f, segments: 14);
            var ear = side.At(new(1.25f, 1.05f, -0.1f), turn: new(0, 0, -72));
            ear.In(Fur).Egg(new(0, 0.7f, 0), new(0.42f, 0.9f, 0.26f), segments: 24);
            ear.In(Rose).Egg(new(0, 0.7f, 0.14f), new(0.25f, 0.64f, 0.18f), segments: 14);
        });
        // A loop instead of OnBothSides, because both eyes need the same direction. Mirrored, they
        // would not both look towards negative x, where she holds up the ring.
        foreach (var eye in new[] { -0.68f, 0.68f })
            pen.Along(new(eye, 0.72f, 0.78f), new(-0.3f, 0.04f, 1)).Eye(0.56f);
    }
}

/*
 * Builds the mouse that rides on the giant, out of simple solids laid over one another. Draw does
 * tail and legs with an upright pen, then hands a tilted one to DrawBody, which passes it on to
 * DrawLoot and DrawHead, so each works in the space of its caller. The eyes go into a piece of
 * their own, which Thief looks up by name to make them blink.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The mouse that has stolen the cheese, and won't let go of it: in a striped jersey, and behind a black mask. It leans back, and grins up at whoever plays here.</summary>
sealed class ThiefModel : Model
{
    /// <summary>Degrees.</summary>
    const float Lean = 42;

    static readonly Paint Fur = new(0xA9A6BE, 0.05f), Pale = new(0xF6F0F2, 0.05f), Pink = new(0xFF9DB0, 0.1f, glow: 0.1f), Nose = new(0xFF5470, 0.5f),
        Black = new(0x2A2436, 0.25f), White = new(0xFFFFFF, 0.4f, glow: 0.3f),
        Jersey = new(0xFFFAF0, 0.05f), Cheese = new(0xFFC81E, 0.35f, glow: 0.4f), Rind = new(0xF0862A, 0.2f, glow: 0.1f), Hole = new(0xD07A14, 0), Mouth = new(0x7A2038, 0.1f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // its tail
        pen.In(Pink).Bolster(12, (new(-0.4f, 0.3f, -0.4f), 0.14f), (new(-1.2f, 0.35f, -0.5f), 0.13f), (new(-1.75f, 0.5f, -0.1f), 0.12f),
            (new(-1.6f, 0.7f, 0.5f), 0.1f), (new(-1.95f, 0.9f, 0.85f), 0.06f));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.35f, 0.35f, 0), 0.36f), (new(0.85f, 0.3f, 0.55f), 0.28f));
            side.Along(new(0.95f, 0.4f, 0.95f), new(0.2f, 0.65f, 0.75f)).Paw(0.38f, Fur, Pink);
        });
        // Only what is drawn through this pen leans: jersey, arms, loot and head swing as one
        // about this point, while tail and legs stay as they are.
        DrawBody(pen.At(new(0, 0.15f, -0.1f), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        const int Stripes = 7;
        const float High = 1.2f;
        // Each stripe ends on the ring where the next begins, so no gap opens between them; the
        // ring half way lets it bulge. With seven, the first and the last are both light.
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Jersey : Black).Lathe(32, Around(i), Around(i + 0.5f), Around(i + 1));
        DrawLoot(pen.At(new(0, 0.14f, 0.8f), turn: new(90, 0, 0), scale: 0.96f));
        pen.OnBothSides(static side =>
        {
            side.In(Jersey).Bolster(14, (new(0.6f, 0.85f, 0.1f), 0.24f), (new(1, 0.55f, 0.4f), 0.24f));
            // The lower sleeve starts inside the end of the upper one and is a little thicker,
            // which closes the elbow.
            side.In(Black).Bolster(14, (new(0.98f, 0.5f, 0.5f), 0.26f), (new(0.82f, 0.25f, 0.82f), 0.23f));
            side.In(Fur).Egg(new(0.62f, 0.15f, 1.1f), new(0.25f, 0.2f, 0.22f), segments: 18);
        });
        // The head reaches 0.88 down from here, to 0.62, and so covers the narrow top of the
        // jersey at 1.2.
        DrawHead(pen.At(0, 1.5f, 0.1f));

        // Radius and height on the outline of an egg: about 0.43 at the bottom, 0.82 a little
        // below the middle, 0.26 at the top.
        static (float, float) Around(float stripe) => (0.82f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(1.8f * stripe / Stripes - 0.85f, 2))), High * stripe / Stripes);
    }

    /// <summary>A whole slice, with its tip towards -z. It is more than the mouse can eat.</summary>
    static void DrawLoot(Pen pen)
    {
        const float Thick = 0.4f;
        pen.In(Cheese).Plate([new(-0.72f, 0.4f), new(0.72f, 0.4f), new(0, -0.75f)], 0, Thick, 0.05f);
        // Thicker than the cheese by 0.06, so it stands out 0.03 on either face instead of sharing
        // a surface with it.
        pen.In(Rind).Box(0, Thick / 2, 0.44f, 1.5f, Thick + 0.06f, 0.14f, 0.04f);
        foreach (var (x, z, radius) in new[] { (-0.27f, 0.16f, 0.15f), (0.24f, 0.08f, 0.12f), (0, -0.32f, 0.1f) })
            pen.In(Hole).Disc(new(x, Thick, z), Vector3.UnitY, radius, 0.012f, segments: 18);
        foreach (var (x, z, radius) in new[] { (-0.2f, -0.16f, 0.2f), (0.5f, 0.26f, 0.15f) })
            pen.At(x, Thick + 0.03f, z).In(White).Star(radius); // it gleams
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(1.05f, 0.88f, 0.85f), segments: 44);
        // In the head's own scale, where its surface has radius 1: the band runs 2 to 3 percent
        // outside it, and its first and last points, at about 0.98 and 0.97, dip under the fur.
        // Change both scales together.
        pen.At(Matrix4x4.CreateScale(1.05f, 0.88f, 0.85f)).In(Black).Lathe(44, (0.98f, -0.06f), (1.025f, 0), (1, 0.24f), (0.9f, 0.48f), (0.8f, 0.6f), (0.76f, 0.6f)); // its mask
        pen.In(Mouth).Egg(new(0, -0.52f, 0.72f), new(0.36f, 0.26f, 0.26f), segments: 24);
        pen.In(White).Box(0, -0.5f, 0.98f, 0.3f, 0.24f, 0.08f, 0.03f);
        // Its front is 0.01 before that of the white box, which it parts into two teeth.
        pen.In(Mouth).Box(0, -0.52f, 1.02f, 0.025f, 0.22f, 0.02f, 0);
        pen.In(Nose).Egg(new(0, -0.08f, 1.18f), new(0.24f, 0.18f, 0.18f), segments: 22);
        pen.OnBothSides(static side =>
        {
            side.In(Pale).Egg(new(0.25f, -0.26f, 0.8f), new(0.37f, 0.25f, 0.32f), segments: 24);
            side.At(new(1.12f, 0.62f, -0.15f), turn: new(0, 14, 0)).In(Fur).Egg(default, new(0.82f, 0.82f, 0.17f), segments: 36);
            side.At(new(1.12f, 0.6f, -0.03f), turn: new(0, 14, 0)).In(Pink).Egg(default, new(0.6f, 0.6f, 0.12f), segments: 32);
            // Three whiskers from one root, their tips 0.22 apart in height.
            for (var i = -1; i <= 1; i++)
                side.In(White).Rod(new(0.4f, -0.24f, 1.02f), new(1.35f, -0.24f + i * 0.22f, 0.95f), 0.035f, 0.02f, segments: 5);
        });
        // Thief asks for this piece by this name. The mask is not in it, so black remains where
        // the eyes vanish.
        pen.Piece("eyes").OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.4f, 0.24f, 0.7f), new(0.33f, 0.36f, 0.3f), segments: 28);
            side.In(Black).Egg(new(0.34f, 0.2f, 0.92f), new(0.17f, 0.2f, 0.12f), segments: 20);
            side.In(White).Ball(new(0.4f, 0.29f, 1.02f), 0.055f, segments: 10);
            side.At(new(0.4f, 0.58f, 0.8f), turn: new(0, 0, 20)).In(Black).Box(0, 0, 0, 0.72f, 0.18f, 0.34f, 0.08f); // it is up to something
        });
    }
}

/*
 * Builds a penguin out of nested pens, so that moving an outer one carries along what is drawn
 * inside it. Draw turns and scales the whole, sets the feet on the ground and passes a tilted pen
 * to DrawBody, which places head and tongue. The tongue is a piece of its own with the pulling
 * wing and the stamp in it, and PostPenguin's clip turns it by the name "tongue", so the three
 * swing as one.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A postman in a yellow cap, who has licked a stamp: it sticks to his tongue, and he pulls at it. He leans back to be seen from above.</summary>
sealed class PostPenguinModel : Model
{
    const float Lean = 44, Large = 0.92f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 4.6f);

    static readonly Paint Coat = new(0x35469A, 0.08f, glow: 0.08f), White = new(0xFFFDF6, 0.03f, glow: 0.24f), Orange = new(0xFF9A1F, 0.25f, glow: 0.15f),
        Mouth = new(0x8A2440, 0.1f), Tongue = new(0xFF6F9C, 0.25f, glow: 0.15f),
        Groove = new(0xE04A7C, 0.1f, glow: 0.1f), Blush = new(0xFFA3A8, 0.03f, glow: 0.1f), Felt = new(0xFFC928, 0.05f, glow: 0.12f), Dark = new(0x1E1A26, 0.6f),
        Mint = new(0x3CD6C0, 0.05f, glow: 0.18f), Violet = new(0x8A3FE8, 0.05f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The parts are built looking along +z, and the half turn makes him look along -z. It also
        // swaps the sides: what is built at -x ends up at +x.
        var penguin = pen.At(default, turn: new(0, 180, 0), scale: Large);
        penguin.OnBothSides(static side =>
        {
            // Three toes spread from one heel. They are drawn before the tilt, so the feet stay
            // flat while the body leans.
            foreach (var toe in new[] { 0.65f, 1.15f, 1.65f })
                side.In(Orange).Bolster(18, (new(1.05f, 0.45f, 1.1f), 0.42f), (new(toe, 0.4f, 2.35f), 0.36f));
        });
        // The body tips about a point 0.4 above the ground. The head, 4.7 up the body, thus comes
        // to lie about 3.4 above that point and 3.3 behind it, before Large.
        DrawBody(penguin.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Coat).Bolster(44, (new(0, 1.5f, 0), 2.05f), (new(0, 3, 0), 1.55f));
        pen.In(White).Egg(new(0, 1.65f, 1.1f), new(1.45f, 1.7f, 1.35f), segments: 44);
        // The wing at +x hangs still. The other one is drawn in DrawTongue, as it has to move with
        // the tongue.
        pen.In(Coat).Bolster(20, (new(1.2f, 3.1f, 0.2f), 0.5f), (new(2.1f, 3.2f, 0.6f), 0.5f), (new(2.4f, 4.3f, 0.9f), 0.32f));
        DrawHead(pen.At(new(0, 4.7f, 0.2f), turn: new(0, 10, -6), scale: 1.12f));
        // This point in the mouth is the hinge about which the clip turns the piece, and
        // DrawTongue measures from it.
        DrawTongue(pen.Piece("tongue", at: new(0.15f, 3.85f, 1.5f)).At(default, scale: Large));
    }

    /// <summary>With the stamp at its end, and the wing that pulls.</summary>
    static void DrawTongue(Pen pen)
    {
        // The shoulder starts inside the coat, so no gap opens there while the wing swings.
        pen.In(Coat).Bolster(20, (new(-1.1f, -0.9f, -1.3f), 0.5f), (new(-2.2f, -2, -0.6f), 0.5f), (new(-3.9f, -1.9f, -0.05f), 0.42f));
        // Halving z flattens places as well as radii: a point at z = 1.4 lands at 0.7. The groove
        // is drawn with the same pen to stay on the surface, its middle at 1.76 against the
        // tongue's 1.4 + 0.34 = 1.74.
        var flat = pen.At(Matrix4x4.CreateScale(1, 1, 0.5f));
        flat.In(Tongue).Bolster(28, (new(0, 0, -0.6f), 0.5f), (new(-0.6f, -0.2f, 1), 0.48f), (new(-1.9f, -0.3f, 1.4f), 0.34f), (new(-2.9f, -0.2f, 1), 0.52f));
        flat.In(Groove).Bolster(10, (new(-0.7f, -0.2f, 1.45f), 0.08f), (new(-1.9f, -0.3f, 1.76f), 0.08f), (new(-2.8f, -0.2f, 1.48f), 0.08f));
        // Drawn with the unflattened pen, or the stamp would be squashed too. Its near edge, at
        // about -4.1 + 1.5 = -2.6, overlaps the tongue's tip at -2.9.
        DrawStamp(pen.At(new(-4.1f, 0.1f, 0.3f), turn: new(0, 0, 8)));
    }

    /// <summary>It looks along z.</summary>
    static void DrawStamp(Pen pen)
    {
        const float Wide = 3, High = 3.4f, Tooth = 0.4f;
        pen.In(White).Box(0, 0, 0, Wide, High, 0.12f, 0);
        // Discs of radius 0.15 sit on the edge and stick out by half. At 0.4 apart they leave gaps
        // of 0.1, which makes the rim look perforated.
        for (var x = Tooth / 2 - Wide / 2; x < Wide / 2; x += Tooth)
            foreach (var side in new[] { -1, 1 })
                pen.In(White).Disc(new(x, side * High / 2, -0.06f), Vector3.UnitZ, 0.15f, 0.12f, segments: 10);
        for (var y = Tooth / 2 - High / 2; y < High / 2; y += Tooth)
            foreach (var side in new[] { -1, 1 })
                pen.In(White).Disc(new(side * Wide / 2, y, -0.06f), Vector3.UnitZ, 0.15f, 0.12f, segments: 10);
        pen.In(Violet).Box(0, 0, 0.07f, Wide - 0.5f, High - 0.5f, 0.04f, 0);
        pen.Along(new(-0.25f, 0.05f, 0.08f), Vector3.UnitZ).In(Felt).Heart(0.82f, 0.12f, 0.04f);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Coat).Egg(default, new(1.8f, 1.55f, 1.45f), segments: 44);
        pen.In(Mouth).Egg(new(0, -0.6f, 1.3f), new(0.62f, 0.45f, 0.45f), segments: 24);
        pen.In(Orange).Egg(new(0, -1.02f, 1.35f), new(0.55f, 0.16f, 0.5f), segments: 24);
        pen.In(Orange).Egg(new(0, -0.2f, 1.6f), new(0.72f, 0.25f, 0.66f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.66f, -0.1f, 0.62f), new(0.86f, 0.98f, 0.95f), segments: 36);
            side.In(Blush).Egg(new(1.12f, -0.5f, 1.2f), new(0.28f, 0.2f, 0.16f), segments: 20);
        });
        // The whites sit at -0.66 and 0.66, and both pupils are shifted by 0.18 towards -x, where
        // the stamp is. Mirrored with OnBothSides they would squint.
        foreach (var x in new[] { -0.84f, 0.48f }) // he looks at the stamp
        {
            pen.In(Dark).Egg(new(x, 0.18f, 1.4f), new(0.38f, 0.48f, 0.22f), segments: 28);
            pen.In(White).Ball(new(x - 0.08f, 0.36f, 1.57f), 0.12f, segments: 12);
        }
        pen.At(new(-0.15f, 1.05f, 0.1f), turn: new(4, 0, 8), scale: 0.86f).PeakedCap(Felt, Mint, Dark);
    }
}

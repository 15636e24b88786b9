using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>What goes into a hole here comes out of another one: a flamingo has stuck its head into the ground, and is face to face with its own bottom. Its striped neck goes on in a <see cref="FlamingoTunnelModel"/>.</summary>
sealed class FlamingoModel : Model
{
    /// <summary>Half the breadth of its neck, and how long each of its stripes is, in metres.</summary>
    public const float Neck = 0.84f, Stripe = 0.95f;

    /// <summary>Where its neck goes into the ground, and where it comes out, in metres.</summary>
    public static readonly Vector3 Entry = new(-5, 0, 0), Exit = new(5.1f, 0, 0);

    public static readonly Color Pink = Color.Hex(0xFF5CA6), Pale = Color.Hex(0xFFD2E4);

    /// <summary>How far it leans back in degrees, and how high above the hole its neck begins to bend, in metres.</summary>
    const float Lean = 46, Shoulder = 3.6f;

    static readonly Paint Plumage = new(Pink, 0.1f, Glow: 0.25f), Band = new(Pale, 0.1f, Glow: 0.3f), Wing = new(0xF23A8A, 0.1f, glow: 0.2f), Fluff = new(0xFFF0F6, 0, glow: 0.35f), Leg = new(0xFF7C86, 0.2f, glow: 0.2f), Blush = new(0xFF2E7E, 0.1f, glow: 0.2f),
        Beak = new(0xFFC62E, 0.3f, glow: 0.3f), Tip = new(0x2C2230, 0.5f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.08f };

    /// <summary>It leans back, for one looks down on it: on the pen, y is up in the picture, and z leads away from whoever looks.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(Lean, 0, 0));
        foreach (var side in new[] { -1, 1 })
            DrawLeg(pen.At(-1.2f + 0.8f * side, 0, -0.2f), side);
        pen.In(Plumage).Egg(new(-1.2f, 3.5f, 0), new(2.1f, 2, 1.9f), segments: 34);
        pen.In(Plumage).Bolster(28, (new(-1.25f, 3.5f, 0), 1.8f), (new(-1.7f, 4.35f, 0), 1.3f), (Bow(0.3f), Neck));
        DrawNeck(pen, Bow, stripes: 4, steps: 7);
        DrawNeck(pen, static way => Entry + new Vector3(0, Shoulder - way, 0), stripes: 5);
        DrawTail(pen.At(0.95f, 3.6f, -0.2f));
        pen.At(new(-1.7f, 3.2f, -1.6f), turn: new(0, 0, 20)).In(Wing).Bolster(26, (default, 0.86f), (new(0.8f, 0.1f, 0), 0.74f), (new(1.6f, 0.5f, 0), 0.4f));
        DrawNeck(pen, static way => Exit + new Vector3(0, way - 1, 0), stripes: 5);
        DrawHead(pen.At(Exit + new Vector3(0.1f, 5.5f, -0.2f), turn: new(-2, 224, 6), scale: 1.38f));
    }

    /// <summary>From its back to above the hole.</summary>
    static Vector3 Bow(float way)
    {
        const float Radius = 1.7f, Start = MathF.PI - 4 * Stripe / Radius;
        var (sine, cosine) = MathF.SinCos(Start + way / Radius);
        return Entry + new Vector3(Radius + Radius * cosine, Shoulder + Radius * sine, 0);
    }

    /// <param name="way">Its middle, by the metres along it.</param>
    /// <param name="steps">For each stripe: more make it rounder.</param>
    static void DrawNeck(Pen pen, Func<float, Vector3> way, int stripes, int steps = 1)
    {
        for (var stripe = 0; stripe < stripes; stripe++) // its steps are short at both ends, so that the next one fits
            pen.In(stripe % 2 == 0 ? Plumage : Band).Taper(Neck, Neck, 26, [.. Enumerable.Range(0, steps + 1).Select(step => way((stripe + Ease.Between(0, steps, step)) * Stripe))]);
    }

    /// <summary>A tuft of soft down, round as a cotton ball.</summary>
    static void DrawTail(Pen pen)
    {
        pen.In(Fluff).Ball(default, 1.1f, segments: 22);
        for (var tuft = 0; tuft < 8; tuft++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * tuft / 8);
            pen.In(Fluff).Ball(new(0.88f * cosine, 0.88f * sine, -0.25f), 0.52f, segments: 12);
        }
    }

    static void DrawLeg(Pen pen, int side)
    {
        var knee = new Vector3(0.15f * side, 1.3f, 0);
        pen.In(Leg).Bolster(14, (new(-0.1f * side, 2.6f, 0.2f), 0.4f), (knee, 0.46f), (new(0.1f * side, 0.2f, 0), 0.34f));
        for (var toe = -1; toe <= 1; toe++)
            pen.In(Leg).Bolster(12, (new(0.1f * side, 0.15f, -0.1f), 0.32f), (new(0.1f * side + 0.5f * toe, -0.15f - 0.18f * (1 - Math.Abs(toe)), -0.75f), 0.32f));
    }

    /// <summary>It looks along z, but its eyes look aside and down: it can't be!</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Plumage).Egg(default, new(1.85f, 1.75f, 1.6f), segments: 36);
        pen.In(Mouth).Egg(new(0, -1.3f, 1.3f), new(0.66f, 0.9f, 0.8f), segments: 18);
        pen.In(Tongue).Egg(new(0, -1.78f, 1.75f), new(0.38f, 0.26f, 0.45f), segments: 16);
        pen.In(Beak).Bolster(22, (new(0, -0.45f, 1.1f), 0.78f), (new(0, -0.38f, 1.9f), 0.68f), (new(0, -0.6f, 2.35f), 0.42f));
        pen.In(Tip).Bolster(18, (new(0, -0.66f, 2.48f), 0.56f), (new(0, -1, 2.72f), 0.38f), (new(0, -1.22f, 2.7f), 0.2f));
        pen.In(Beak).Bolster(18, (new(0, -1.9f, 0.9f), 0.52f), (new(0, -2.25f, 1.8f), 0.44f));
        for (var feather = -1; feather <= 1; feather++)
            pen.In(Wing).Bolster(12, (new(0.2f * feather, 1.5f, -0.1f), 0.3f), (new(0.55f * feather, 2.2f - 0.2f * Math.Abs(feather), -0.1f), 0.3f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.8f * side, 0.66f, 1), new(0.56f, -0.28f, 1)).Eye(0.85f, pupil: 43, segments: 32);
            pen.In(Blush).Bump(new(1.4f * side, -0.5f, 0.85f), new(0.36f, 0.26f, 0.3f), segments: 18);
        }
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>What goes into a hole here comes out of another one: a flamingo has stuck its head into the ground, and is face to face with its own bottom. Its neck lies in a <see cref="FlamingoTunnelModel"/>.</summary>
sealed class FlamingoModel : Model
{
    /// <summary>Where its neck goes into the ground, and where it comes out, in metres.</summary>
    public static readonly Vector3 Entry = new(-5, 0, 0), Exit = new(5.6f, 0, 0);

    const float Lean = 46;

    static readonly Paint Plumage = new(0xFF5CA6, 0.1f, glow: 0.25f), Wing = new(0xF23A8A, 0.1f, glow: 0.2f), Fluff = new(0xFFB8DC, 0, glow: 0.35f), Leg = new(0xFF7C86, 0.2f, glow: 0.2f), Blush = new(0xFF2E7E, 0.1f, glow: 0.2f),
        Beak = new(0xFFF2DC, 0.3f, glow: 0.45f), Tip = new(0x2C2230, 0.5f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.08f };

    /// <summary>It leans back, for one looks down on it: on the pen, y is up in the picture, and z leads away from whoever looks.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(Lean, 0, 0));
        foreach (var side in new[] { -1, 1 })
            DrawLeg(pen.At(-0.7f + 0.85f * side, 0, -0.2f), side);
        var neck = pen.In(Plumage).Shaded(static (place, pink) => pink * Ease.Between(-0.9f, 0.9f, place.Y));
        pen.In(Plumage).Egg(new(-0.8f, 3.7f, 0), new(2.4f, 2.2f, 1.95f), segments: 34);
        neck.Bolster(28, (new(-1, 3.5f, 0), 1.75f), (new(-2.1f, 4.35f, 0), 1.3f), (new(-3.2f, 5.05f, 0), 0.94f), (Entry + new Vector3(0.45f, 4.8f, 0), 0.84f), (Entry + new Vector3(-0.15f, 3.2f, 0), 0.82f), (Entry, 0.82f), (Entry - new Vector3(0, 1, 0), 0.8f));
        DrawBottom(pen.At(0.95f, 4.4f, 0));
        pen.At(new(-1.5f, 3.4f, -1.6f), turn: new(0, 0, 20)).In(Wing).Bolster(26, (default, 0.92f), (new(0.9f, 0.1f, 0), 0.8f), (new(1.9f, 0.55f, 0), 0.4f));
        neck.Bolster(24, (Exit - new Vector3(0, 1, 0), 0.8f), (Exit, 0.82f), (Exit + new Vector3(0.25f, 1.5f, 0), 0.84f), (Exit + new Vector3(0.1f, 3.4f, 0), 0.9f));
        DrawHead(pen.At(Exit + new Vector3(0.1f, 4.45f, -0.2f), turn: new(-4, 216, 6), scale: 1.08f));
    }

    /// <summary>A tail of soft down.</summary>
    static void DrawBottom(Pen pen)
    {
        foreach (var (place, radius) in new (Vector3, float)[] { (new(0.35f, 0.1f, 0), 1.15f), (new(0.75f, 1.05f, 0), 0.85f), (new(1.2f, 0.25f, -0.2f), 0.9f), (new(0.85f, -0.75f, -0.2f), 0.85f), (new(-0.2f, 1.2f, -0.35f), 0.75f), (new(0.5f, 0.2f, -1), 0.95f), (new(0.1f, -0.65f, -1.05f), 0.7f) })
            pen.In(Fluff).Ball(place, radius, segments: 18);
    }

    static void DrawLeg(Pen pen, int side)
    {
        var knee = new Vector3(0.15f * side, 1.3f, 0);
        pen.In(Leg).Bolster(14, (new(-0.1f * side, 2.6f, 0.2f), 0.4f), (knee, 0.46f), (new(0.1f * side, 0.2f, 0), 0.34f));
        for (var toe = -1; toe <= 1; toe++)
            pen.In(Leg).Bolster(12, (new(0.1f * side, 0.15f, -0.1f), 0.32f), (new(0.1f * side + 0.5f * toe, -0.15f - 0.18f * (1 - Math.Abs(toe)), -0.75f), 0.32f));
    }

    /// <summary>It looks along z, but its eyes look aside: it can't be!</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Plumage).Egg(default, new(1.9f, 1.75f, 1.6f), segments: 36);
        pen.In(Mouth).Egg(new(0, -1.05f, 1.4f), new(0.62f, 0.8f, 0.62f), segments: 18);
        pen.In(Tongue).Egg(new(0, -1.5f, 1.72f), new(0.36f, 0.26f, 0.4f), segments: 16);
        pen.In(Beak).Bolster(20, (new(0, -0.25f, 1.2f), 0.8f), (new(0, -0.2f, 2), 0.7f), (new(0, -0.35f, 2.5f), 0.58f));
        pen.In(Tip).Bolster(18, (new(0, -0.36f, 2.54f), 0.6f), (new(0, -0.72f, 2.95f), 0.42f), (new(0, -1.08f, 2.95f), 0.2f));
        pen.In(Beak).Bolster(16, (new(0, -1.75f, 0.9f), 0.58f), (new(0, -2.05f, 1.75f), 0.46f));
        for (var feather = -1; feather <= 1; feather++)
            pen.In(Wing).Bolster(12, (new(0.2f * feather, 1.5f, -0.1f), 0.3f), (new(0.62f * feather, 2.35f - 0.2f * Math.Abs(feather), -0.1f), 0.3f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.9f * side, 0.6f, 0.95f), new(0.5f, -0.05f, 1)).Eye(0.86f, pupil: 52, segments: 32);
            pen.In(Blush).Bump(new(1.4f * side, -0.5f, 0.85f), new(0.36f, 0.26f, 0.3f), segments: 18);
        }
    }
}

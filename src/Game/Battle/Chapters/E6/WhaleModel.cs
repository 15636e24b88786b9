/*
 * Draws the whale from rounded shapes in nested frames: the pen is turned round and leant back
 * first, then turned aside for the body alone. Eyes, cheeks and cap are placed by angles on the
 * head, mouth and grooves by angles on the chin. OnHead and OnChin turn such angles into points,
 * both by way of Way, so the details follow when head or chin changes.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A chubby whale spouts in the bath, with a captain's cap on. It looks to the left, and leans back, for one looks down on it.</summary>
sealed class WhaleModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(8, 4.5f, 6);

    const float Lean = 46, Aside = 50, Scale = 0.95f;

    /// <summary>Of its head and its chin, seen from its middle, in metres. It swims along z.</summary>
    static readonly Vector3 Head = new(0, 0, 0.8f), Skull = new(2.6f), Chin = new(0, -0.85f, 1.05f), Jaw = new(2.52f, 1.95f, 2.64f);

    static readonly Paint Skin = new(0x4A6CFF, 0.3f, glow: 0.22f), Belly = new(0xFFF8EA, 0.12f, glow: 0.3f), Groove = new(0xE8CFD0, 0.1f, glow: 0.2f), Dark = new(0x1E2250, 0.4f), Cheek = new(0xFF7FB0, 0.1f, glow: 0.15f),
        Spray = new(0xEAFBFF, 0.4f, glow: 0.4f), Water = new(0x8CE4FF, 0.4f, glow: 0.4f),
        White = new(0xFFFFFF, 0.15f, glow: 0.2f), Gold = new(0xFFC838, 0.4f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.7f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The lean is a second step, so that it happens within the frame already turned by 180
        // degrees.
        pen = pen.At(new(0, 2.2f, 0), turn: new(0, 180, 0), scale: Scale).At(default, turn: new(-Lean, 0, 0));
        // Drawn before the turn by Aside, so the spout leans with the whale but does not look to
        // the side with it.
        DrawSpout(pen.At(new(0.25f, 2.1f, -0.9f), turn: default, scale: 1.1f));
        var whale = pen.At(default, turn: new(0, Aside, 0));
        // The first ball is the very head that OnHead measures; with another centre or radius
        // here, the eyes, cheeks and cap would float or sink.
        whale.In(Skin).Bolster(32, (Head, Skull.X), (new(0, 0, -1.2f), 2.3f), (new(0, 0.2f, -3), 1.4f), (new(0, 0.9f, -4.4f), 0.85f), (new(0, 2, -5.3f), 0.5f));
        whale.In(Belly).Egg(Chin, Jaw, segments: 56);
        DrawFace(whale);
        // At 70 degrees up, the cap starts from about (0, 2.44, 1.69), and is then lowered a
        // little onto the head.
        whale.Along(OnHead(0, 70), new(0, 1, -0.12f)).At(new(0, -0.2f, 0), turn: default, scale: 0.77f).PeakedCap(White, Gold, Dark);
        whale.OnBothSides(static side =>
        {
            side.In(Skin).At(new(1, 2.6f, -5.5f), turn: new(0, 0, 28)).Egg(default, new(1.35f, 0.72f, 0.34f), segments: 20);
            side.In(Skin).At(new(2.9f, -0.9f, 1.1f), turn: new(0, 25, -28)).Egg(default, new(1.5f, 0.4f, 0.8f), segments: 20);
        });
    }

    static void DrawFace(Pen whale)
    {
        // Thirteen points from 42 degrees on one side to 42 on the other. The square lifts the
        // corners to 18.2 degrees, while the middle stays at 2: so it smiles.
        whale.In(Dark).Tube(0.09f, [.. from i in Enumerable.Range(-6, 13) select OnChin(7 * i, 2 + 0.45f * i * i)]);
        foreach (var latitude in new[] { -20, -38 })
            whale.In(Groove).Tube(0.07f, [.. from i in Enumerable.Range(-6, 13) select OnChin(11 * i, latitude)]);
        foreach (var side in new[] { -1, 1 })
        {
            whale.Along(OnHead(34 * side, 24), new(0.2f * side - 0.2f, 0.1f, 1)).Eye(0.72f);
            // The way out from the centre is square to the skin only because all three radii of
            // Skull are equal; on the chin it would not be.
            whale.In(Cheek).Along(OnHead(56 * side, 8), OnHead(56 * side, 8) - Head).Dome(default, 0.42f, squash: 0.25f);
        }
    }

    /// <param name="pen">Where it breathes.</param>
    static void DrawSpout(Pen pen)
    {
        pen.In(Water).Bolster(14, (new(0, -0.4f, 0), 0.32f), (new(0, 1.4f, 0), 0.42f), (new(0, 2.4f, 0), 0.3f));
        pen.OnBothSides(static side => side.In(Spray).Bolster(14, (new(0.1f, 0.9f, 0), 0.3f), (new(0.45f, 2.1f, 0), 0.36f), (new(1.15f, 2.6f, 0), 0.34f), (new(1.85f, 2.1f, 0), 0.27f), (new(2.1f, 1.1f, 0), 0.14f)));
        foreach (var (x, y, radius) in new[] { (0, 2.9f, 0.36f), (-2.2f, 0.45f, 0.22f), (2.15f, 0.4f, 0.19f), (0.75f, 3.4f, 0.2f), (-0.8f, 3.3f, 0.17f) })
            pen.In(Water).Ball(new(x, y, 0), radius, segments: 14);
    }

    /// <param name="aside">Degrees to its left, as <paramref name="up"/>.</param>
    static Vector3 OnHead(float aside, float up) => Head + Skull * Way(aside, up);

    static Vector3 OnChin(float aside, float up) => Chin + Jaw * Way(aside, up);

    /// <summary>
    /// Zero for both angles looks along z. The callers stretch this unit vector by their radii, so
    /// on the uneven chin the angles are those before stretching.
    /// </summary>
    static Vector3 Way(float aside, float up) => Vector3.Transform(Vector3.UnitZ, Space.Turn(-up, aside));
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap in its true size beside a toy. It stands in its own foam, leans back, for one looks down on it, and holds out a ring to blow bubbles with.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Of the bottle, in metres.</summary>
    const float Radius = 2.9f, Shoulder = 6.2f, Neck = 7.3f;

    /// <summary>Degrees, and how deep in the foam it stands, in metres.</summary>
    const float Lean = 33, Depth = 0.6f;

    /// <summary>On the bottle: the middle of the ring.</summary>
    static readonly Vector3 Ring = new(5, 4.2f, 1.4f);

    static readonly Matrix4x4 Standing = Matrix4x4.CreateFromQuaternion(Space.Turn(0, 180) * Space.Turn(-Lean, 0)) * Matrix4x4.CreateTranslation(0, -Depth, 0);

    /// <summary>Where bubbles come out.</summary>
    public static readonly Vector3 Mouth = Vector3.Transform(Ring, Standing);

    /// <summary>What tanks bump against, in metres.</summary>
    public static readonly Vector3 Size = new(6, 5, 5);

    static readonly Paint Soap = new(0xF58A1E, 0.5f), Label = new(0xFFF4E0, 0.15f), Blue = new(0x2F9FC8, 0.4f), Pump = new(0xFBF7EE, 0.35f), Foam = new(0xFFFFFF, 0.4f, glow: 0.12f), Pink = new(0xFF6FA8, 0.5f),
        Eye = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f), Blush = new(0xFF8E7A, 0.2f), Tongue = new(0xFF7F94, 0.25f);

    /// <param name="pressed">From 0, out, to 1.</param>
    public static Vector3 PumpAt(float pressed) => Vector3.Transform(new(0, Neck - 0.5f * pressed, 0), Standing);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawFoam(pen.In(Foam));
        var bottle = pen.At(Standing);
        bottle.In(Soap).Lathe(56, (0, 0), (Radius - 0.25f, 0), (Radius, 0.3f), (Radius, Shoulder - 0.4f), (Radius - 0.2f, Shoulder), (Radius - 0.8f, Shoulder + 0.5f), (1, Shoulder + 0.75f));
        bottle.In(Label).Lathe(56, (Radius + 0.015f, 0.6f), (Radius + 0.015f, Shoulder - 0.55f));
        bottle.In(Blue).Lathe(56, (Radius + 0.03f, Shoulder - 0.85f), (Radius + 0.03f, Shoulder - 0.6f));
        bottle.In(Blue).Lathe(36, (1.15f, Shoulder + 0.6f), (1.2f, Shoulder + 0.7f), (1.2f, Neck - 0.1f), (1.05f, Neck), (0, Neck));
        DrawFace(bottle);
        foreach (var (letter, turn) in new[] { ('S', 30), ('O', 10), ('A', -10), ('P', -30) })
            OnLabel(bottle, turn, 1.75f).At(new(0, 0, 0.05f), turn: new(0, 180, 0)).In(Blue).Write($"{letter}", height: 1.05f, stroke: 0.26f);
        DrawArms(bottle);
        DrawPump(bottle.Piece("pump", at: new(0, Neck, 0)));
    }

    static void DrawFace(Pen bottle)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = OnLabel(bottle, side * 20, 4.75f);
            eye.In(Eye).Egg(new(0, 0, -0.1f), new(0.82f, 0.95f, 0.6f), segments: 30);
            eye.In(Black).Egg(new(0.14f, -0.06f, 0.25f), new(0.5f, 0.6f, 0.34f), segments: 24);
            eye.In(Eye).Ball(new(0.3f, 0.2f, 0.52f), 0.15f, segments: 12);
            OnLabel(bottle, side * 38, 3.5f).In(Blush).Disc(default, Vector3.UnitZ, 0.42f, 0.08f, segments: 24);
        }
        var mouth = OnLabel(bottle, 0, 3.5f);
        mouth.In(Black).Egg(default, new(0.62f, 0.5f, 0.16f), segments: 28);
        mouth.In(Tongue).Egg(new(0, -0.2f, 0.08f), new(0.4f, 0.25f, 0.12f), segments: 20);
    }

    /// <summary>One holds the ring, the other waves.</summary>
    static void DrawArms(Pen bottle)
    {
        var hand = new Vector3(4.1f, 2.3f, 1.3f);
        bottle.In(Soap).Bolster(16, (new(2.7f, 3.3f, 0.4f), 0.42f), (new(3.5f, 2.5f, 0.9f), 0.4f), (hand, 0.36f));
        bottle.In(Foam).Ball(hand, 0.62f, segments: 24);
        bottle.In(Pink).Rod(hand - 0.45f * (Ring - hand), Ring - 0.45f * (Ring - hand), 0.16f, segments: 12);
        bottle.In(Pink).Hoop(Ring, Vector3.Normalize(new(0.1f, 0.4f, 1)), 1.05f, 0.2f, segments: 36);
        bottle.In(Soap).Bolster(16, (new(-2.7f, 3.3f, 0.4f), 0.42f), (new(-3.6f, 3, 0.7f), 0.4f), (new(-3.9f, 3.8f, 1.1f), 0.36f));
        bottle.In(Foam).Ball(new(-3.95f, 4.1f, 1.2f), 0.66f, segments: 24);
    }

    /// <param name="pen">At the foot of what one presses.</param>
    static void DrawPump(Pen pen)
    {
        pen.In(Pump).Rod(new(0, -0.3f, 0), new(0, 0.8f, 0), 0.34f, segments: 18);
        pen.In(Pump).Lathe(36, (0, 0.7f), (0.85f, 0.7f), (1, 0.9f), (0.95f, 1.3f), (0.7f, 1.5f), (0, 1.55f));
        pen.In(Pump).Taper(0.38f, 0.28f, 16, new(0.4f, 1.1f, 0), new(1.7f, 1.12f, 0), new(2.2f, 0.95f, 0), new(2.45f, 0.5f, 0));
    }

    /// <summary>Higher before the bottle, whose foot it hides.</summary>
    static void DrawFoam(Pen pen)
    {
        const int Heaps = 13;
        for (var i = 0; i < Heaps; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Heaps);
            var size = 0.85f + 0.5f * Noise.Pick(i, 5) - 0.15f * sine;
            pen.Ball(new(cosine * 3.1f, size * 0.45f, sine * 2.6f - 0.4f), size, segments: 20);
        }
    }

    /// <param name="turn">Degrees to its right.</param>
    static Pen OnLabel(Pen bottle, float turn, float height) => bottle.At(new(0, height, 0), turn: new(0, turn, 0)).At(0, 0, Radius);
}

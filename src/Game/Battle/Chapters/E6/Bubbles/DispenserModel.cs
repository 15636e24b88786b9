using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A bottle of liquid soap with a round belly, as tall as a house beside a toy. It sits in its own foam, leans back, for one looks down on it, and
/// holds out a ring to blow bubbles with.</summary>
sealed class DispenserModel : Model
{
    /// <summary>Degrees, and how high the middle of its belly is, in metres.</summary>
    const float Lean = 52, High = 2.8f;

    /// <summary>Of its belly, and half its height, in metres.</summary>
    const float Girth = 2.75f, Half = 3.6f;

    /// <summary>Where its cap sits, in metres above the middle of its belly.</summary>
    const float Neck = 4;

    /// <summary>What tanks bump against, in metres.</summary>
    public static readonly Vector3 Size = new(6, 5, 5);

    /// <summary>Seen from the middle of its belly, in metres; and the way out of the ring.</summary>
    static readonly Vector3 Hand = new(3.5f, -0.7f, 1.6f), Ring = new(4.1f, 1.1f, 1.8f), Out = Vector3.Normalize(new(0.6f, 0.75f, 0.2f));

    static readonly Matrix4x4 Sitting = Matrix4x4.CreateFromQuaternion(Space.Turn(0, 180) * Space.Turn(-Lean, 0)) * Matrix4x4.CreateTranslation(0, High, 0);

    static readonly Paint Soap = new(0xFF78B4, 0.45f, glow: 0.14f), White = new(0xFFFFFF, 0.4f, glow: 0.25f), Foam = new(0xFFFFFF, 0.1f, glow: 0.3f),
        Froth = new(0xDDF6FF, 0.1f, glow: 0.25f), Yellow = new(0xFFCB2E, 0.4f, glow: 0.14f),
        Blush = new(0xFF3F86, 0.15f, glow: 0.14f), Throat = new(0x7E1E48, 0.1f), Tongue = new(0xFF9AA8, 0.25f, glow: 0.14f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.1f };

    /// <summary>The middle of a bubble that hangs on its ring.</summary>
    /// <param name="radius">Of the bubble, in metres.</param>
    public static Vector3 BubbleAt(float radius) => Vector3.Transform(Ring + 0.9f * radius * Out, Sitting);

    /// <param name="pressed">From 0, out, to 1.</param>
    public static Vector3 PumpAt(float pressed) => Vector3.Transform(new(0, Neck - 0.5f * pressed, 0), Sitting);

    protected override void Draw(Pen pen)
    {
        DrawFoam(pen);
        var bottle = pen.At(Sitting);
        bottle.In(Soap).Lathe(48, [.. from step in Enumerable.Range(0, 23) let height = Half * MathF.Sin((step / 11f - 1) * MathF.PI / 2) select (RadiusAt(height), height)]);
        foreach (var height in new[] { -2.3f, 2.2f })
            bottle.In(White).Lathe(48, (RadiusAt(height) + 0.03f, height), (RadiusAt(height + 0.3f) + 0.03f, height + 0.3f));
        bottle.In(White).Lathe(32, (1.3f, 3.2f), (1.5f, 3.35f), (1.5f, 3.8f), (1.35f, Neck), (0, Neck));
        DrawFace(bottle.At(default, turn: new(0, 9, 0)));
        DrawArms(bottle);
        DrawPump(bottle.Piece("pump", at: new(0, Neck, 0)));
    }

    /// <summary>It looks at its bubble, and laughs.</summary>
    static void DrawFace(Pen bottle)
    {
        foreach (var side in new[] { -1, 1 })
        {
            OnBelly(bottle, 24 * side, 0.95f, depth: 0.3f).Along(default, new(0.2f - 0.25f * side, 0.05f, 1)).Eye(0.98f);
            OnBelly(bottle, 43 * side, -0.4f).In(Blush).Bump(default, new(0.46f, 0.34f, 0.14f));
        }
        DrawOn(bottle.In(Throat), 0.03f, wide: 22, static x => (-0.35f - 0.15f * (1 - x * x), -0.35f - 1.25f * MathF.Sqrt(1 - x * x)));
        DrawOn(bottle.In(Tongue), 0.06f, wide: 12, static x => (-1.42f + 0.4f * MathF.Sqrt(1 - x * x), -1.42f - 0.1f * MathF.Sqrt(1 - x * x)));
    }

    /// <summary>One holds the ring, the other waves.</summary>
    static void DrawArms(Pen bottle)
    {
        bottle.In(Yellow).Rod(Hand - 0.4f * (Ring - Hand), Ring - 0.5f * (Ring - Hand), 0.17f, segments: 14);
        bottle.In(Yellow).Hoop(Ring, Out, 0.95f, 0.2f, segments: 36);
        foreach (var (elbow, hand) in new[] { (new Vector3(2.9f, -1.2f, 1), Hand), (new(-3, -0.7f, 0.8f), new(-3.45f, 0.5f, 1.1f)) })
        {
            bottle.In(Soap).Bolster(20, (new(2.1f * MathF.Sign(hand.X), -0.8f, 0.5f), 0.5f), (elbow, 0.46f), (hand, 0.46f));
            bottle.In(Soap).Ball(hand, 0.74f, segments: 28);
        }
    }

    /// <param name="pen">At the foot of what one presses.</param>
    static void DrawPump(Pen pen)
    {
        pen.In(White).Rod(new(0, -0.4f, 0), new(0, 0.8f, 0), 0.5f, segments: 20);
        pen.In(Yellow).Lathe(36, (0, 0.5f), (1.05f, 0.5f), (1.25f, 0.65f), (1.25f, 1.2f), (1.1f, 1.45f), (0.8f, 1.55f), (0, 1.6f));
        pen.In(Yellow).Bolster(20, (new(0.4f, 1.05f, 0.2f), 0.5f), (new(2, 1.1f, 0.4f), 0.46f), (new(2.6f, 0.9f, 0.5f), 0.45f), (new(2.75f, 0.3f, 0.5f), 0.42f));
    }

    /// <summary>A cushion, higher before the bottle, whose foot it hides.</summary>
    static void DrawFoam(Pen pen)
    {
        const int Heaps = 12;
        for (var i = 0; i < Heaps; i++)
            if (MathF.SinCos(MathF.Tau * i / Heaps) is var way)
                pen.In(i % 3 == 1 ? Froth : Foam).Ball(new(2.9f * way.Cos, 0.4f, 1.9f * way.Sin - 1.7f), 0.95f - 0.1f * way.Sin, segments: 30);
    }

    /// <summary>Of the bottle: its shoulders are round, and its belly is widest below its middle.</summary>
    static float RadiusAt(float height) => Girth * (1 - 0.03f * height) * MathF.Pow(1 - MathF.Pow(MathF.Abs(height) / Half, 2.6f), 1 / 2.6f);

    /// <summary>Something flat that lies round the belly, such as a mouth.</summary>
    /// <param name="height">Above the skin, in metres.</param>
    /// <param name="wide">Degrees to each side.</param>
    /// <param name="edges">The upper and the lower one, from -1 at its right end to 1 at its left one.</param>
    static void DrawOn(Pen bottle, float height, float wide, Func<float, (float Top, float Foot)> edges)
    {
        const int Columns = 14, Rows = 4;
        int[][] corners = [.. from column in Enumerable.Range(0, Columns + 1)
                              let share = -MathF.Cos(MathF.PI * column / Columns)
                              let edge = edges(share)
                              let way = MathF.SinCos(float.DegreesToRadians(wide * share))
                              select (int[])[.. from row in Enumerable.Range(0, Rows + 1)
                                                let up = float.Lerp(edge.Top, edge.Foot, (float)row / Rows)
                                                let away = RadiusAt(up) + height
                                                select bottle.Corner(new(away * way.Sin, up, away * way.Cos), new(way.Sin, 0, way.Cos))]];
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                bottle.Quad(corners[column][row], corners[column + 1][row], corners[column + 1][row + 1], corners[column][row + 1]);
    }

    /// <param name="turn">Degrees to its left.</param>
    /// <param name="depth">Below its skin, in metres.</param>
    static Pen OnBelly(Pen bottle, float turn, float height, float depth = 0) => bottle.At(new(0, height, 0), turn: new(0, turn, 0)).At(0, 0, RadiusAt(height) - depth);
}

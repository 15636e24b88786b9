using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>An egg timer in the shape of a chick. It sits leaning back, so that one reads the dial on its belly from above.</summary>
sealed class ChickTimerModel : Model
{
    /// <summary>The dial shows what is left in so many slices.</summary>
    public const int Slices = 12;

    /// <summary>Metres: how far the dial reaches, and how wide and high the whole chick is.</summary>
    public const float Radius = 1.7f, Width = 4, Height = 3.4f;

    static readonly Paint Down = new(0xFFD24A, 0.2f), Wing = new(0xF7B62E, 0.2f), Face = new(0xFFFFFF, 0.1f, glow: 0.45f), Rim = new(0xFF3D86, 0.35f, glow: 0.15f), Beak = new(0xF27A2A, 0.3f),
        Comb = new(0xFF3D86, 0.3f, glow: 0.15f), Hand = new(0x33384A, 0.3f);

    /// <summary>For what lies on the dial: it casts no shade on it.</summary>
    static readonly Baking Thin = Baking.Toy with { Darkens = false };

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.15f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            for (var toe = -1; toe <= 1; toe++)
                pen.In(Beak).Bolster(10, (new(side * 0.8f, 0.16f, -1.2f), 0.2f), (new(side * 0.8f + toe * 0.4f, 0.14f, -2.25f + 0.15f * Math.Abs(toe)), 0.15f));
        var body = pen.Piece("chick", at: new(0, 1.5f, 0), turn: new(-58, 180, 0)); // ahead of it is its dial, above it its head
        body.In(Down).Egg(default, new(2.05f, 2.05f, 1.6f), segments: 36);
        foreach (var side in new[] { -1, 1 })
        {
            var wing = body.Piece(side < 0 ? "right wing" : "left wing", at: new(side * 1.75f, 0.5f, -0.1f));
            wing.At(new(side * 0.4f, -0.55f, 0), turn: new(0, 0, side * 28)).In(Wing).Egg(default, new(0.42f, 1.05f, 0.6f), segments: 20);
        }
        DrawHead(body.Piece("chick head", at: new(0, 2.5f, 0.35f)));
        DrawDial(body.At(0, 0, 1.55f));
    }

    /// <summary>It looks a little to the side from which one comes.</summary>
    static void DrawHead(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 20, 0));
        pen.In(Down).Egg(default, new(1.25f, 1.05f, 1));
        for (var i = -1; i <= 1; i++)
            pen.In(Comb).Egg(new(i * 0.36f, 1.08f - 0.1f * Math.Abs(i), 0.15f), new(0.26f, 0.38f, 0.26f), segments: 16);
        pen.In(Beak).Along(new(0, -0.2f, 0.8f), new(0, -0.15f, 1)).Lathe(14, (0.34f, 0), (0.24f, 0.3f), (0, 0.6f));
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(side * 0.5f, 0.22f, 0.68f), new(0.25f + side * 0.1f, 0, 1)).Eye(0.42f, pupil: 50);
    }

    /// <summary>Twelve slices of yolk, and a hand that wipes them away.</summary>
    static void DrawDial(Pen pen)
    {
        var up = pen.Along(default, Vector3.UnitZ); // its y looks out of the dial
        up.In(Rim).Lathe(48, (Radius + 0.1f, -1.3f), (Radius + 0.24f, 0), (Radius + 0.2f, 0.16f), (Radius + 0.04f, 0.18f), (Radius, 0.08f));
        up.In(Face).Disc(default, Vector3.UnitY, Radius + 0.02f, 0.08f, 48);
        var marks = pen.Piece("marks", baking: Thin).In(Hand);
        for (var i = 0; i < Slices; i++)
        {
            var part = (float)i / Slices;
            var paint = new Paint(Color.Lerp(Color.Hex(0xFF4A2E), Color.Hex(0xFFA22E), part), 0.2f, Glow: 0.3f);
            Vector2[] wedge = [default, .. Enumerable.Range(0, 5).Select(k => At((i + 0.03f + 0.94f * k / 4) / Slices, Radius * 0.8f))];
            DrawFlat(pen.Piece($"slice {i}", at: new(0, 0, 0.09f), baking: Thin).In(paint), wedge, 0.1f);
            DrawFlat(marks, [At(part - 0.011f, Radius * 0.87f), At(part + 0.011f, Radius * 0.87f), At(part + 0.01f, Radius * 0.98f), At(part - 0.01f, Radius * 0.98f)], 0.12f);
        }
        var hand = pen.Piece("hand", at: new(0, 0, 0.2f));
        DrawFlat(hand.In(Hand), [new(-0.09f, -0.3f), new(0.09f, -0.3f), new(0.05f, Radius * 0.85f), new(-0.05f, Radius * 0.85f)], 0.07f);
        hand.In(Rim).Ball(new(0, 0, 0.05f), 0.2f);
    }

    /// <summary>A point of the dial, with the part of a turn as whoever looks at it sees it: clockwise from above.</summary>
    static Vector2 At(float turn, float radius) => new Vector2(-MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau)) * radius;

    static void DrawFlat(Pen pen, Vector2[] outline, float thickness) =>
        pen.Convex(0.015f, outline.SelectMany(point => new Vector3[] { new(point, 0), new(point, thickness) }));
}

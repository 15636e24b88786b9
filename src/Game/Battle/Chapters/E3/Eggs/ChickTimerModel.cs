namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>An egg timer in the shape of a chick. It sits leaning back, so that one reads the dial on its belly from above.</summary>
sealed class ChickTimerModel : Model
{
    /// <summary>The dial shows what is left in so many slices.</summary>
    public const int Slices = 12;

    /// <summary>Metres: how far the dial reaches, and how wide and high the whole chick is.</summary>
    public const float Radius = 1.7f, Width = 4, Height = 3.4f;

    static readonly Paint Down = new(0xFFD24A, 0.2f), Wing = new(0xF7B62E, 0.2f), Face = new(0xFFFBEF, 0.1f, glow: 0.15f), Chrome = new(0xB8C2CC, 0.6f), Beak = new(0xF27A2A, 0.3f),
        Comb = new(0xE5483A, 0.3f), Black = new(0x2A2230, 0.6f), White = new(0xFFFFFF, 0.4f), Hand = new(0x33384A, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.15f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            for (var toe = -1; toe <= 1; toe++)
                pen.In(Beak).Bolster(10, (new(side * 0.8f, 0.16f, -1.2f), 0.2f), (new(side * 0.8f + toe * 0.4f, 0.14f, -2.25f + 0.15f * Math.Abs(toe)), 0.15f));
        var body = pen.Piece("chick", at: new(0, 1.5f, 0), turn: new(-58, 180, 0)); // ahead of it is its dial, above it its head
        body.In(Down).Blob(default, new(2.05f, 2.05f, 1.6f), fineness: 4, dents: 0.02f);
        foreach (var side in new[] { -1, 1 })
        {
            var wing = body.Piece(side < 0 ? "right wing" : "left wing", at: new(side * 1.75f, 0.5f, -0.1f));
            wing.At(new(side * 0.4f, -0.55f, 0), turn: new(0, 0, side * 28)).In(Wing).Blob(default, new(0.42f, 1.05f, 0.6f), fineness: 3, dents: 0.04f);
        }
        DrawHead(body.Piece("chick head", at: new(0, 2.2f, 0.1f)));
        DrawDial(body.At(0, 0, 1.55f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Down).Blob(default, new(1.08f, 0.95f, 0.95f), fineness: 4, dents: 0.02f);
        for (var i = -1; i <= 1; i++)
            pen.In(Comb).Blob(new(i * 0.3f, 0.98f - 0.1f * Math.Abs(i), 0.15f), new(0.2f, 0.32f, 0.2f), fineness: 2, dents: 0);
        pen.In(Beak).Along(new(0, -0.15f, 0.8f), new(0, -0.15f, 1)).Lathe(14, (0.3f, 0), (0.2f, 0.28f), (0, 0.55f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Ball(new(side * 0.42f, 0.2f, 0.72f), 0.27f);
            pen.In(Black).Ball(new(side * 0.4f, 0.2f, 0.86f), 0.17f);
            pen.In(White).Ball(new(side * 0.36f, 0.28f, 1), 0.055f, 8);
        }
    }

    /// <summary>Twelve slices of yolk, and a hand that wipes them away.</summary>
    static void DrawDial(Pen pen)
    {
        var up = pen.Along(default, Vector3.UnitZ); // its y looks out of the dial
        up.In(Chrome).Lathe(48, (Radius + 0.1f, -1.3f), (Radius + 0.24f, 0), (Radius + 0.2f, 0.16f), (Radius + 0.04f, 0.18f), (Radius, 0.08f));
        up.In(Face).Disc(default, Vector3.UnitY, Radius + 0.02f, 0.08f, 48);
        for (var i = 0; i < Slices; i++)
        {
            var part = (float)i / Slices;
            var paint = new Paint(Color.Lerp(Color.Hex(0xFF4A2E), Color.Hex(0xFFA22E), part), 0.2f, Glow: 0.3f);
            Vector2[] wedge = [default, .. Enumerable.Range(0, 5).Select(k => At((i + 0.03f + 0.94f * k / 4) / Slices, Radius * 0.8f))];
            DrawFlat(pen.Piece($"slice {i}", at: new(0, 0, 0.09f)).In(paint), wedge, 0.1f);
            DrawFlat(pen.In(Hand), [At(part - 0.008f, Radius * 0.87f), At(part + 0.008f, Radius * 0.87f), At(part + 0.007f, Radius * 0.98f), At(part - 0.007f, Radius * 0.98f)], 0.12f);
        }
        var hand = pen.Piece("hand", at: new(0, 0, 0.2f));
        DrawFlat(hand.In(Hand), [new(-0.09f, -0.3f), new(0.09f, -0.3f), new(0.05f, Radius * 0.85f), new(-0.05f, Radius * 0.85f)], 0.07f);
        hand.In(Chrome).Ball(new(0, 0, 0.05f), 0.2f);
    }

    /// <summary>A point of the dial, with the part of a turn as whoever looks at it sees it: clockwise from above.</summary>
    static Vector2 At(float turn, float radius) => new Vector2(-MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau)) * radius;

    static void DrawFlat(Pen pen, Vector2[] outline, float thickness) =>
        pen.Convex(0.015f, outline.SelectMany(point => new Vector3[] { new(point, 0), new(point, thickness) }));
}

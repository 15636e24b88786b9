namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>An egg timer that hatches: its dial is on the shell, and out of the top a chick bursts for joy. It leans back, for one looks down on it.</summary>
sealed class ChickTimerModel : Model
{
    /// <summary>The dial shows what is left in so many slices.</summary>
    public const int Slices = 12;

    /// <summary>Metres: how far the dial reaches, and how wide and high it is for whoever drives against it.</summary>
    public const float Radius = 1.55f, Width = 4, Height = 3.4f;

    /// <summary>Degrees.</summary>
    const float Lean = 46, Aside = 9, Tilt = -6;

    const float Large = 0.87f;

    /// <summary>Of the shell at its rim, in metres, and how high that is.</summary>
    const float Burst = 2.8f, Rim = 3.35f;

    /// <summary>From the middle of its head to its skin, in metres.</summary>
    static readonly Vector3 Skull = new(2.45f, 2.25f, 2.15f);

    static readonly Paint Shell = new(0xFFFAF0, 0.3f, glow: 0.3f), Down = new(0xFFC21F, 0.08f, glow: 0.2f), Blush = new(0xFF7A7A, 0.1f, glow: 0.15f),
        Beak = new(0xFF7A22, 0.4f, glow: 0.15f), Throat = new(0xA3243A, 0.1f), Tongue = new(0xFF8A94, 0.15f, glow: 0.2f), White = new(0xFFFFFF, 0.4f, glow: 0.35f), Black = new(0x241C2C, 0.6f),
        Face = new(0xFFFFFF, 0.1f, glow: 0.45f), Frame = new(0xFF3D86, 0.35f, glow: 0.15f), Hand = new(0x33384A, 0.3f);

    /// <summary>For what lies on the dial: it casts no shade on it.</summary>
    static readonly Baking Thin = Baking.Toy with { Darkens = false };

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.62f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side => DrawFoot(side.At(1.4f, 0.3f, -1.3f)));
        var body = pen.At(new(0, 0.8f, -0.6f), turn: new(-Lean, 180, 0), scale: Large).Piece("chick", turn: new(0, Aside, Tilt)); // ahead of it is its dial, above it its head
        body.In(Shell).Lathe(40, (0, 0), (1.1f, 0.1f), (2.05f, 0.55f), (2.65f, 1.4f), (2.85f, 2.4f), (Burst, Rim));
        DrawTeeth(body.At(0, Rim, 0), Burst, 0.75f);
        DrawDial(body.At(new(0, 1.85f, 2.72f), turn: new(4, 0, 0)));
        DrawWing(body.Piece("left wing", at: new(2.1f, 4.1f, 0.3f)));
        DrawWing(body.Piece("right wing", at: new(-2.1f, 4.1f, 0.3f)).Mirrored());
        DrawHead(body.Piece("chick head", at: new(0, 5.55f, 0.1f)));
    }

    static void DrawFoot(Pen pen)
    {
        foreach (var toe in new[] { -1, 0, 1 })
            pen.In(Beak).Bolster(9, (default, 0.3f), (new(0.55f * toe, 0, -1.15f + 0.2f * Math.Abs(toe)), 0.27f));
    }

    /// <summary>Where the shell has burst.</summary>
    /// <param name="height">Of each tooth: less than nothing where they point down.</param>
    static void DrawTeeth(Pen pen, float radius, float height)
    {
        const int Teeth = 11;
        const float Thick = 0.94f;
        for (var i = 0; i < Teeth; i++)
        {
            Vector3[] tooth = [At(i, -0.1f), At(i + 0.5f, -0.1f), At(i + 1, -0.1f), At(i + 0.5f, 1)];
            pen.In(Shell).Convex(0, [.. tooth, .. tooth.Select(static corner => corner * new Vector3(Thick, 1, Thick))]);
        }

        Vector3 At(float tooth, float share) => MathF.SinCos(MathF.Tau * tooth / Teeth) is var way ? new(way.Sin * radius, share * height, way.Cos * radius) : default;
    }

    /// <summary>Spread and thrown up, with its feathers hanging from it.</summary>
    /// <param name="pen">At its shoulder, on the right.</param>
    static void DrawWing(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 0, 40));
        pen.In(Down).Bolster(16, (new(-0.3f, 0, 0), 0.65f), (new(0.9f, 0.1f, 0), 0.72f), (new(2.3f, 0.35f, 0), 0.4f));
        foreach (var (along, length) in new[] { (0.65f, 1.1f), (1.3f, 1), (1.9f, 0.8f) })
            pen.At(new(along, 0, -0.05f), turn: new(0, 0, 18)).In(Down).Bolster(12, (default, 0.5f), (new(0, -length, 0), 0.42f));
    }

    /// <summary>It laughs, and looks to the side from which one comes.</summary>
    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 12, 0));
        pen.In(Down).Egg(default, Skull, segments: 34);
        pen.In(Throat).Bump(new(0, -0.85f, 1.82f), new(1, 0.85f, 0.52f), segments: 24);
        pen.In(Tongue).Bump(new(0, -1.22f, 2.12f), new(0.58f, 0.36f, 0.3f));
        pen.In(Beak).Bolster(10, (new(-0.98f, -0.7f, 1.8f), 0.18f), (new(-0.66f, -1.45f, 1.95f), 0.24f), (new(0, -1.75f, 2.05f), 0.27f),
            (new(0.66f, -1.45f, 1.95f), 0.24f), (new(0.98f, -0.7f, 1.8f), 0.18f));
        pen.In(Beak).Bolster(16, (new(-1.1f, -0.2f, 1.8f), 0.22f), (new(-0.5f, -0.3f, 2.3f), 0.42f), (new(0, -0.22f, 2.6f), 0.52f), (new(0.5f, -0.3f, 2.3f), 0.42f), (new(1.1f, -0.2f, 1.8f), 0.22f));
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 0.98f, 0.72f, 1.5f);
            eye.In(White).Bump(default, new(0.84f, 0.95f, 0.62f), segments: 40);
            eye.In(Black).Bump(new(0.14f, -0.04f, 0.32f), new(0.56f, 0.68f, 0.42f), segments: 36);
            eye.In(White).Ball(new(0, 0.28f, 0.68f), 0.19f, segments: 12);
            pen.In(Blush).Bump(new(side * 1.75f, -0.42f, 1.32f), new(0.46f, 0.33f, 0.2f), segments: 24);
        }
        var hat = pen.At(new(-0.2f, 1.35f, -0.25f), turn: new(-10, 0, 12));
        hat.In(Shell).Lathe(36, (1.85f, 0), (1.7f, 0.5f), (1.3f, 1.05f), (0.7f, 1.42f), (0, 1.55f));
        DrawTeeth(hat, 1.85f, -0.5f);
    }

    /// <summary>Twelve slices of yolk, and a hand that wipes them away.</summary>
    static void DrawDial(Pen pen)
    {
        var up = pen.Along(default, Vector3.UnitZ); // its y looks out of the dial
        up.In(Frame).Lathe(48, (Radius + 0.1f, -1.3f), (Radius + 0.24f, 0), (Radius + 0.2f, 0.16f), (Radius + 0.04f, 0.18f), (Radius, 0.08f));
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
        hand.In(Frame).Ball(new(0, 0, 0.05f), 0.2f);
    }

    /// <summary>A point of the dial, with the part of a turn as whoever looks at it sees it: clockwise from above.</summary>
    static Vector2 At(float turn, float radius) => new Vector2(-MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau)) * radius;

    static void DrawFlat(Pen pen, Vector2[] outline, float thickness) =>
        pen.Convex(0.015f, outline.SelectMany(point => new Vector3[] { new(point, 0), new(point, thickness) }));
}

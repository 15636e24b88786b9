using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A lamp of milk glass with a face, a nightcap and a brass key, on a little cart. It looks ahead, and a little up.</summary>
sealed class WindUpLampModel : Model
{
    /// <summary>Of the glass, in metres, and where its middle is.</summary>
    public const float Radius = 0.8f, Height = 1.16f;

    /// <summary>Of the cart, in metres.</summary>
    public static readonly Vector3 Cart = new(1.25f, 0.3f, 1.5f);

    public const float WheelRadius = 0.24f;

    /// <summary>How many times as large it is where it lights the way: beside a friend on a table, it is a small one.</summary>
    public const float Large = 2;

    /// <summary>Where the wheels are: to both sides, and ahead and behind.</summary>
    const float WheelX = 0.68f, WheelZ = 0.48f;

    static readonly Paint Milk = new(0xFF7C1E, 0.25f, glow: 0.42f), Face = new(0x4A2A22, 0.5f), Cheek = new(0xE8304A, 0.1f, glow: 0.4f), Red = new(0xD8453A, 0.3f),
        Blue = new(0x5C7FE0, 0.05f, glow: 0.12f), Fluff = new(0xFFFFFF, 0, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        pen.In(Red).Box(0, WheelRadius + Cart.Y / 2, 0, Cart.X, Cart.Y, Cart.Z, 0.09f);
        pen.In(Cream).Box(0, WheelRadius + Cart.Y, 0, Cart.X + 0.08f, 0.07f, Cart.Z + 0.08f, 0.03f);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            DrawWheel(pen.Piece($"wheel {x} {z}", at: new(x * WheelX, WheelRadius, z * WheelZ)), x);
        var key = pen.Piece("key", at: new(0, WheelRadius + Cart.Y * 0.6f, -Cart.Z / 2)).In(Brass);
        key.Rod(new(0, 0, 0), new(0, 0, -0.32f), 0.05f);
        foreach (var side in new[] { -1, 1 })
            key.Hoop(new(side * 0.2f, 0, -0.42f), Vector3.UnitZ, 0.16f, 0.055f, segments: 16);
        DrawHead(pen.Piece("head", at: new(0, Height, 0)));
    }

    static void DrawWheel(Pen wheel, int side)
    {
        var hub = wheel.Along(new(-side * 0.07f, 0, 0), Vector3.UnitX * side);
        hub.In(Cream).Lathe(20, (0, 0), (WheelRadius, 0), (WheelRadius, 0.13f), (WheelRadius * 0.75f, 0.14f), (0, 0.12f));
        hub.In(Red).At(0, 0.12f, 0).Lathe(12, (0.09f, 0), (0.07f, 0.05f), (0, 0.06f));
        for (var i = 0; i < 2; i++)
            hub.At(new(0, 0.14f, 0), turn: new(0, i * 90, 0)).In(Red).Box(0, 0, 0, WheelRadius * 1.5f, 0.02f, 0.05f, 0);
    }

    static void DrawHead(Pen head)
    {
        head.In(Brass).Lathe(24, (0.36f, -0.68f), (0.48f, -0.62f), (0.44f, -0.52f));
        head.In(Milk).Ball(default, Radius, segments: 32);
        var face = head.At(default, turn: new(-34, 0, 0)); // players see it from above
        foreach (var side in new[] { -1, 1 })
        {
            face.At(default, turn: new(20, side * 38, 0)).In(Cheek).Along(new(0, 0, Radius - 0.015f), Vector3.UnitZ).Lathe(16, (0.15f, 0), (0.13f, 0.02f), (0, 0.025f));
            var eye = face.Piece(side < 0 ? "left eye" : "right eye", at: Vector3.Transform(new(0, 0, Radius - 0.02f), Space.Turn(-8, side * 20)));
            eye.In(Face).Blob(default, new(0.25f, 0.31f, 0.05f), dents: 0);
            eye.In(White).Blob(new(0, 0, 0.02f), new(0.21f, 0.27f, 0.06f), dents: 0);
            eye.In(Face).Blob(new(0, -0.02f, 0.05f), new(0.12f, 0.17f, 0.06f), dents: 0);
            eye.In(White).Ball(new(-0.035f, 0.055f, 0.1f), 0.045f, segments: 8);
        }
        var mouth = face.Piece("mouth", at: Vector3.Transform(new(0, 0, Radius - 0.01f), Space.Turn(20, 0)));
        mouth.In(Face).Tube(0.045f, new(-0.11f, 0.035f, -0.015f), new(-0.05f, -0.02f, 0.01f), new(0.05f, -0.02f, 0.01f), new(0.11f, 0.035f, -0.015f));
        DrawCap(head.Piece("cap", at: new(0, Radius * 0.7f, -0.36f), turn: new(-34, 0, 0)));
    }

    /// <summary>It hangs down behind.</summary>
    static void DrawCap(Pen cap)
    {
        cap.In(Fluff).Hoop(new(0, 0.02f, 0), Vector3.UnitY, 0.42f, 0.1f, segments: 28);
        cap.In(Blue).Lathe(24, (0.42f, 0), (0.39f, 0.15f), (0.3f, 0.32f));
        cap.In(Fluff).Lathe(24, (0.31f, 0.31f), (0.25f, 0.41f));
        cap.In(Blue).Taper(0.26f, 0.07f, 14, new(0, 0.38f, 0), new(0, 0.56f, -0.12f), new(0.04f, 0.58f, -0.4f), new(0.1f, 0.4f, -0.66f));
        cap.In(Fluff).Ball(new(0.12f, 0.3f, -0.74f), 0.16f, segments: 12);
    }
}

using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A moon of milk glass with a face, a nightcap and a brass key, on a cart that is a cloud. It looks ahead, and a little up.</summary>
sealed class WindUpLampModel : Model
{
    /// <summary>Degrees by which the moon leans back: players see it from above.</summary>
    public const float Lean = -34;

    /// <summary>Of the cart, in metres.</summary>
    public static readonly Vector3 Cart = new(1.25f, 0.3f, 1.5f);

    public const float WheelRadius = 0.24f;

    /// <summary>How many times as large it is where it lights the way: beside a friend on a table, it is a small one.</summary>
    public const float Large = 2.3f;

    /// <summary>Where the wheels are: to both sides, and ahead and behind.</summary>
    const float WheelX = 0.68f, WheelZ = 0.48f;

    /// <summary>Of the moon, in metres, and where its middle is.</summary>
    const float Radius = 1.12f, Height = 1.65f;

    /// <summary>Degrees by which the face of the crescent is below its middle.</summary>
    const float Tilt = 18;

    static readonly Paint Milk = new(0xFFB42A, 0.25f, glow: 0.45f), Face = new(0x4A2A22, 0.5f), Cheek = new(0xE8304A, 0.1f, glow: 0.4f), Red = new(0xD8453A, 0.3f),
        Blue = new(0x5C7FE0, 0.05f, glow: 0.12f), Fluff = new(0xFFFFFF, 0, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        pen.In(Fluff).Egg(new(0, 0.45f, 0), new(Cart.X * 0.55f, Cart.Y, Cart.Z * 0.55f), segments: 24);
        foreach (var (x, z, size) in new[] { (-0.45f, -0.5f, 0.36f), (0.4f, -0.5f, 0.4f), (-0.5f, 0, 0.42f), (0.52f, 0.02f, 0.38f), (-0.4f, 0.52f, 0.38f), (0.42f, 0.5f, 0.4f), (0, 0.62f, 0.42f) })
            pen.In(Fluff).Egg(new(x, 0.5f, z), new(size, size * 0.75f, size), segments: 18);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            DrawWheel(pen.Piece($"wheel {x} {z}", at: new(x * WheelX, WheelRadius, z * WheelZ)), x);
        var key = pen.Piece("key", at: new(0, WheelRadius + Cart.Y * 0.6f, -Cart.Z / 2)).In(Brass);
        key.Rod(new(0, 0, 0), new(0, 0, -0.32f), 0.05f);
        foreach (var side in new[] { -1, 1 })
            key.Hoop(new(side * 0.2f, 0, -0.42f), Vector3.UnitZ, 0.16f, 0.055f, segments: 16);
        DrawHead(pen.Piece("head", at: new(0, Height, -0.25f)));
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
        var moon = head.At(default, turn: new(Lean, 0, 0));
        moon.In(Milk).Bolster(30, [.. from i in Enumerable.Range(-7, 11) select Crescent(21 * i)]);
        var (middle, thick) = Crescent(0);
        var face = moon.At(middle + new Vector3(0.04f, 0.05f, thick - 0.03f));
        foreach (var side in new[] { -1, 1 })
        {
            face.In(Cheek).Egg(new(side * 0.33f, -0.14f, -0.08f), new(0.1f, 0.07f, 0.05f), segments: 14);
            var eye = face.Piece(side < 0 ? "left eye" : "right eye", at: new(side * 0.18f, 0.08f, -0.02f));
            eye.In(Face).Blob(default, new(0.17f, 0.22f, 0.05f), dents: 0);
            eye.In(White).Blob(new(0, 0, 0.02f), new(0.145f, 0.195f, 0.06f), dents: 0);
            eye.In(Face).Blob(new(0, -0.02f, 0.05f), new(0.095f, 0.135f, 0.06f), dents: 0);
            eye.In(White).Ball(new(-0.03f, 0.045f, 0.1f), 0.038f, segments: 8);
        }
        var mouth = face.Piece("mouth", at: new(0, -0.2f, 0));
        mouth.In(Face).Tube(0.035f, new(-0.11f, 0.035f, -0.015f), new(-0.05f, -0.02f, 0.01f), new(0.05f, -0.02f, 0.01f), new(0.11f, 0.035f, -0.015f));
        DrawCap(head.Piece("cap", at: Vector3.Transform(Crescent(80).Middle, Space.Turn(Lean, 0)), turn: new(Lean, 0, 0)).At(default, turn: new(0, 0, Tilt + 10)));
    }

    /// <summary>The middle of the crescent at an angle from its face, and how thick it is around that. Its outer edge is a circle, and what it lacks is another.</summary>
    /// <param name="angle">Degrees, up.</param>
    static (Vector3 Middle, float Thick) Crescent(float angle)
    {
        const float Gap = 0.62f, Aside = 0.5f; // the radius of the gap, and how far from the middle it is: as shares of the moon
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
        var thick = Radius * (1 + Aside * cosine - MathF.Sqrt(Gap * Gap - Aside * Aside * sine * sine)) / 2;
        (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle - Tilt));
        return ((Radius - thick) * new Vector3(-cosine, sine, 0), thick);
    }

    /// <summary>It is pulled over the upper tip, along y, and its end hangs down.</summary>
    static void DrawCap(Pen cap)
    {
        cap.In(Fluff).Hoop(default, Vector3.UnitY, 0.4f, 0.1f, segments: 28);
        cap.In(Blue).Bolster(18, (new(0, 0.08f, 0), 0.39f), (new(0.05f, 0.45f, 0), 0.3f), (new(0.3f, 0.78f, 0), 0.17f), (new(0.68f, 0.75f, 0), 0.08f));
        cap.In(Fluff).Ball(new(0.82f, 0.64f, 0), 0.17f, segments: 14);
    }
}

using Game.Battlefield.Belongings;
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
    const float Radius = 1.36f, Height = 1.95f;

    /// <summary>How thick it is, as a share of its width; and where its cap sits, in degrees up from its face.</summary>
    const float Flat = 0.75f, CapAngle = 68;

    static readonly Paint Milk = new(0xFFDA42, 0.08f, glow: 0.49f), Cheek = new(0xFF7A5C, 0.1f, glow: 0.4f), Red = new(0xD8453A, 0.3f),
        Teal = new(0x18B4A8, 0.03f, glow: 0.25f), Fluff = new(0xFFFFFF, 0, glow: 0.42f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.65f };

    protected override void Draw(Pen pen)
    {
        pen.In(Fluff).Egg(new(0, 0.45f, 0), new(Cart.X * 0.55f, Cart.Y, Cart.Z * 0.55f), segments: 24);
        foreach (var (x, z, size) in new[] { (-0.46f, -0.55f, 0.44f), (0.42f, -0.55f, 0.48f), (-0.64f, 0, 0.46f), (0.64f, 0.02f, 0.44f), (-0.44f, 0.55f, 0.46f), (0.44f, 0.55f, 0.46f) })
            pen.In(Fluff).Egg(new(x, 0.5f, z), new(size, size * 0.75f, size), segments: 18);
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
        var moon = head.At(default, turn: new(Lean, 0, 0));
        moon.At(Matrix4x4.CreateScale(1, 1, Flat)).In(Milk).Bolster(30, [.. from i in Enumerable.Range(-9, 19) select Crescent(15 * i)]);
        var (middle, thick) = Crescent(0);
        var face = moon.At(middle - new Vector3(0.07f, 0, 0));
        foreach (var side in new[] { -1, 1 })
        {
            face.In(Cheek).Egg(new(side * 0.68f, -0.2f, 0.45f), new(0.19f, 0.14f, 0.11f), segments: 16);
            face.Piece(side < 0 ? "left eye" : "right eye", at: new(side * 0.4f, 0.32f, 0.45f)).Along(default, Vector3.UnitZ).Eye(0.4f);
        }
        face.Laugh(new(thick, 1.13f, thick * Flat), half: 0.5f, height: -0.23f, deep: 0.41f);
        DrawCap(head.Piece("cap", at: Vector3.Transform(OnRim(CapAngle), Space.Turn(Lean, 0)), turn: new(Lean, 0, 0)).At(default, turn: new(0, 0, 90 - CapAngle)));
    }

    /// <summary>A ball inside the crescent that touches both its edges: the outer is a circle, and what it lacks is another.</summary>
    /// <param name="angle">Degrees, up from its face.</param>
    static (Vector3 Middle, float Radius) Crescent(float angle)
    {
        const float Gap = 0.62f, Aside = 0.88f; // the radius of the gap, and how far from the middle it is: as shares of the moon
        const float Both = 1 + Gap;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
        var away = (Both * Both - Aside * Aside) / (2 * (Both + Aside * cosine));
        return (Radius * away * new Vector3(-cosine, sine, 0), Radius * Math.Max(0.03f, 1 - away));
    }

    /// <summary>A place on its outer edge.</summary>
    static Vector3 OnRim(float angle) => MathF.SinCos(float.DegreesToRadians(angle)) is var way ? Radius * new Vector3(-way.Cos, way.Sin, 0) : default;

    /// <summary>It sits on it along y. Its end hangs down.</summary>
    static void DrawCap(Pen cap)
    {
        cap = cap.At(default, scale: 1.64f);
        cap.In(Fluff).Hoop(default, Vector3.UnitY, 0.3f, 0.09f, segments: 28);
        cap.In(Teal).Bolster(18, (new(0, 0.19f, 0), 0.27f), (new(-0.06f, 0.36f, 0), 0.2f), (new(-0.25f, 0.45f, 0), 0.13f), (new(-0.48f, 0.3f, 0), 0.07f));
        cap.In(Fluff).Ball(new(-0.56f, 0.16f, 0), 0.14f, segments: 14);
    }
}

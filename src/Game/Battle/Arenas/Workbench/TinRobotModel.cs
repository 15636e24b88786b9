using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>It sits, leans back, and has taken off its head. That grins on its left hand, while the other one scratches where it was.</summary>
sealed class TinRobotModel : Model
{
    /// <summary>The arm that holds the head.</summary>
    public const string Waiter = "waiter";

    /// <summary>The other one.</summary>
    public const string Scratcher = "scratcher";

    /// <summary>How far it leans back, in degrees.</summary>
    const float Lean = 48;

    const float Large = 0.88f;

    static readonly Paint Tin = new(0xFF8A2E, 0.3f), Cream = new(0xFFF3D6, 0.25f), Steel = new(0xB4C0CC, 0.5f), Dark = new(0x2C2A3A, 0.2f), Boot = new(0xFFC636, 0.3f), Heart = new(0x25C4BC, 0.4f, glow: 0.2f),
        White = new(0xFFFFFF, 0.4f, glow: 0.25f), Black = new(0x24222C, 0.6f), Lamp = new(0xFFE66A, 0.4f, glow: 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(-0.1f, 0, -1.9f), turn: new(0, 180, 0), scale: Large);
        pen.OnBothSides(static side =>
        {
            DrawHose(side, new(1.1f, 1, 0.6f), new(1.6f, 0.8f, 2));
            var boot = side.Along(new(1.75f, 1.15f, 2.6f), new(0.1f, 0.5f, 0.9f));
            boot.In(Boot).Lathe(32, (0, -0.9f), (0.8f, -0.85f), (1.1f, -0.5f), (1.2f, 0.25f), (1.1f, 0.55f), (0.9f, 0.65f), (0, 0.65f));
            boot.In(Cream).Disc(new(0, 0.62f, 0), Vector3.UnitY, 0.78f, 0.1f, segments: 28);
        });
        DrawBody(pen.At(new(0, 0.7f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        DrawCan(pen.At(0, 2.1f, 0), new(4.2f, 3.7f, 2.5f));
        pen.In(Cream).Box(0, 2.1f, 1.25f, 3.1f, 2.5f, 0.14f, 0.07f);
        pen.Along(new(0, 2.1f, 1.3f), Vector3.UnitZ).In(Heart).Plate([.. HeartLine(1)], 0, 0.2f, 0.05f);
        pen.In(Steel).Disc(new(0, 3.85f, 0), Vector3.UnitY, 1, 0.3f, segments: 28);
        for (var ring = 0; ring < 5; ring++) // the spring that is its neck
            pen.In(Steel).Hoop(new(-0.1f * ring, 4.3f + 0.4f * ring, 0), new(0.14f, 1, 0.12f), 0.6f, 0.17f, segments: 18);

        var other = pen.Piece(Scratcher, at: new(-2.1f, 3.2f, 0)).At(default, scale: Large);
        DrawHose(other, default, new(-1.4f, 0.8f, 0.2f), new(-1, 2.4f, 0.3f), new(0, 3.2f, 0.3f));
        DrawHand(other.At(new(0.6f, 3.4f, 0.3f), turn: new(0, 0, -115)));
        var arm = pen.Piece(Waiter, at: new(2.1f, 3.2f, 0)).At(default, scale: Large);
        DrawHose(arm, default, new(1.3f, -1.3f, 0.4f), new(2.4f, -0.8f, 1.6f));
        DrawHand(arm.At(2.5f, 0, 1.85f));
        DrawHead(arm.At(new(2.6f, 1.8f, 0.6f), turn: new(0, 0, -12), scale: 1.1f));
    }

    /// <summary>Once round a heart.</summary>
    /// <param name="half">Half as wide as it is, in metres.</param>
    static IEnumerable<Vector2> HeartLine(float half)
    {
        const int Steps = 32;
        return from step in Enumerable.Range(0, Steps)
               let angle = MathF.Tau * step / Steps
               select half * new Vector2(MathF.Pow(MathF.Sin(angle), 3), 0.81f * MathF.Cos(angle) - 0.31f * MathF.Cos(2 * angle) - 0.13f * MathF.Cos(3 * angle));
    }

    /// <summary>A box that is round all over.</summary>
    static void DrawCan(Pen pen, Vector3 size)
    {
        foreach (var way in new[] { Vector3.UnitZ, -Vector3.UnitZ })
            pen.Along(default, way).In(Tin).Cushion(new(size.X, size.Z / 2, size.Y), 0.5f);
    }

    /// <summary>Of rings, so that it bends.</summary>
    static void DrawHose(Pen pen, params Vector3[] way)
    {
        pen.In(Dark).Taper(0.3f, 0.3f, 12, way);
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var rings = (int)(Vector3.Distance(way[i], way[i + 1]) / 0.36f);
            for (var ring = 0; ring <= rings; ring++)
                pen.In(Steel).Hoop(Vector3.Lerp(way[i], way[i + 1], (float)ring / rings), way[i + 1] - way[i], 0.32f, 0.17f, segments: 14);
        }
    }

    /// <summary>It is open upwards, to hold something.</summary>
    static void DrawHand(Pen pen) => pen.In(Boot).Bolster(12, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(float.DegreesToRadians(35 * i + 40)) select (new Vector3(0.62f * way.Sin, 0.62f * way.Cos, 0), 0.25f)]);

    /// <summary>It looks along z, and a little to its left, where the player begins. It is proud of itself.</summary>
    static void DrawHead(Pen pen)
    {
        DrawCan(pen, new(3.9f, 2.9f, 2.2f));
        pen.In(Cream).Box(0, -0.05f, 1.08f, 3.1f, 2.1f, 0.14f, 0.07f);
        pen.In(Steel).Rod(new(0, 1.3f, 0), new(0, 1.6f, 0), 0.13f);
        pen.In(Lamp).Ball(new(0, 1.8f, 0), 0.4f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Boot).Disc(new(side * 1.8f, 0, 0), Vector3.UnitX * side, 0.62f, 0.35f, segments: 22);
            pen.In(Steel).Hoop(new(side * 0.76f, 0.42f, 1.15f), Vector3.UnitZ, 0.72f, 0.12f, segments: 30);
            pen.Along(new(side * 0.76f, 0.42f, 1.12f), Vector3.UnitZ).In(White).Dome(default, 0.7f, squash: 0.6f, segments: 28);
            pen.In(Black).Ball(new(side * 0.76f + 0.14f, 0.42f, 1.35f), 0.34f, segments: 20);
            pen.In(White).Ball(new(side * 0.76f + 0.02f, 0.57f, 1.62f), 0.09f, segments: 10);
        }
        var mouth = pen.Along(new(0, -0.42f, 1.14f), Vector3.UnitZ);
        mouth.In(Black).Plate([.. from i in Enumerable.Range(0, 17) let way = MathF.SinCos(MathF.PI * i / 16) select new Vector2(0.95f * way.Cos, -0.62f * way.Sin)], 0, 0.06f, 0);
        mouth.In(White).Plate([new(0.72f, -0.02f), new(0.6f, -0.22f), new(-0.6f, -0.22f), new(-0.72f, -0.02f)], 0, 0.1f, 0.02f);
    }
}

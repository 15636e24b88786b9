namespace Game.Battle.Arenas.Workbench;

/// <summary>It lies on its back, nine metres long, with its head away from the viewer. Its chest is open, and one arm lies beside it.</summary>
sealed class TinRobotModel : Model
{
    public const string Head = "head";

    /// <summary>Where it lies on its plan, in metres from the middle of the sheet.</summary>
    public static readonly Vector2 OnPlan = new(-1.2f, -0.3f);

    /// <summary>How high the middle of its body lies, in metres.</summary>
    const float High = 1.1f;

    static readonly Paint Tin = new(0xFF8A2E, 0.3f), Cream = new(0xFFF3D6, 0.25f), Steel = new(0xB4C0CC, 0.5f), Dark = new(0x2C2A3A, 0.2f), Brass = new(0xFFD04A, 0.5f), Boot = new(0xFFC636, 0.3f),
        White = new(0xFFFFFF, 0.4f, glow: 0.25f), Black = new(0x24222C, 0.6f), Lamp = new(0xFFE66A, 0.4f, glow: 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, High, -4.5f), turn: new(90, 0, 0)).At(default, turn: new(0, 180, 0));
        pen.OnBothSides(static side =>
        {
            DrawHose(side, new(0.95f, 0.8f, 0), new(0.95f, 3.1f, 0));
            side.In(Boot).Box(0.98f, 0.55f, 0.15f, 1.55f, 1.1f, 2.1f, 0.25f);
            side.In(Steel).Ball(new(1.95f, 5.1f, 0), 0.55f, segments: 18);
        });
        pen.In(Steel).Rod(new(0, 5.5f, 0), new(0, 6.6f, 0), 0.6f, segments: 20);
        pen.In(Tin).Box(0, 4.3f, 0, 3.7f, 2.9f, 2.2f, 0.32f);
        DrawWorks(pen.At(0, 4.3f, 1.1f));

        DrawHose(pen, new(2.1f, 5.1f, 0), new(3.1f, 5.5f, 0.2f), new(3.5f, 6.7f, 0.3f));
        DrawHand(pen.At(new(3.55f, 7.3f, 0.35f), turn: new(0, 0, -6)));
        DrawHose(pen, new(-3.3f, 4.9f, -0.6f), new(-3.5f, 3.9f, -0.6f), new(-3.3f, 2.7f, -0.6f));
        DrawHand(pen.At(new(-3.2f, 2.1f, -0.6f), turn: new(0, 0, 190)));
        DrawHead(pen.Piece(Head, at: new(0, 7.4f, 0.3f)));
    }

    /// <summary>What winds it up: two wheels behind a hatch that is still missing.</summary>
    static void DrawWorks(Pen pen)
    {
        pen.In(Cream).Box(0, 0, 0, 2.9f, 2.1f, 0.12f, 0.05f);
        pen.In(Dark).Box(0, 0, 0.05f, 2.5f, 1.7f, 0.08f, 0);
        foreach (var (x, y, radius, teeth) in new[] { (0.45f, 0.08f, 0.66f, 10), (-0.68f, -0.24f, 0.42f, 7) })
        {
            var wheel = pen.Along(new(x, y, 0.08f), Vector3.UnitZ);
            wheel.In(Brass).Lathe(64, (angle, _) => MathF.Sin(angle * teeth) > 0 ? 1.12f : 0.9f, (radius, 0), (radius, 0.2f), (0, 0.2f));
            wheel.In(Steel).Disc(new(0, 0.2f, 0), Vector3.UnitY, 0.4f * radius, 0.1f, segments: 16);
        }
    }

    /// <summary>Of rings, so that it bends.</summary>
    static void DrawHose(Pen pen, params Vector3[] way)
    {
        pen.In(Dark).Taper(0.3f, 0.3f, 12, way);
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var rings = (int)(Vector3.Distance(way[i], way[i + 1]) / 0.36f);
            for (var ring = 0; ring <= rings; ring++)
                pen.In(Steel).Hoop(Vector3.Lerp(way[i], way[i + 1], (float)ring / rings), way[i + 1] - way[i], 0.32f, 0.17f, segments: 18);
        }
    }

    /// <summary>It is open upwards, to hold something.</summary>
    static void DrawHand(Pen pen) => pen.In(Boot).Bolster(12, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(float.DegreesToRadians(35 * i + 40)) select (new Vector3(0.62f * way.Sin, 0.62f * way.Cos, 0), 0.25f)]);

    /// <summary>It looks along z, and a little to its left, where the player begins.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Tin).Box(0, 0, 0, 3.7f, 2.7f, 2.2f, 0.42f);
        pen.In(Cream).Box(0, -0.05f, 1.08f, 3.1f, 2.1f, 0.14f, 0.07f);
        pen.In(Steel).Rod(new(0, 1.3f, 0), new(0, 2.1f, 0), 0.13f);
        pen.In(Lamp).Ball(new(0, 2.3f, 0), 0.4f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Boot).Disc(new(side * 1.8f, 0, 0), Vector3.UnitX * side, 0.62f, 0.35f, segments: 22);
            pen.In(Steel).Hoop(new(side * 0.76f, 0.25f, 1.15f), Vector3.UnitZ, 0.72f, 0.12f, segments: 30);
            pen.Along(new(side * 0.76f, 0.25f, 1.12f), Vector3.UnitZ).In(White).Dome(default, 0.7f, squash: 0.6f, segments: 28);
            pen.In(Black).Ball(new(side * 0.76f + 0.14f, 0.25f, 1.35f), 0.34f, segments: 20);
            pen.In(White).Ball(new(side * 0.76f + 0.02f, 0.4f, 1.62f), 0.09f, segments: 10);
        }
        pen.In(Black).Tube(0.09f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(i * 0.25f) select new Vector3(0.7f * way.Sin, -0.2f - 0.55f * way.Cos, 1.17f)]);
    }
}

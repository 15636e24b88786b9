using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E6;

/// <summary>A hairdryer in its true size beside a toy. It sunbathes, has pushed up its sunglasses, and looks back at whoever sits behind it. Its switch is where the pen is, its barrel to the left of that, and blows ahead.</summary>
sealed class DryerModel : Model
{
    /// <summary>The middle of its barrel, and of its mouth.</summary>
    public static readonly Vector3 Barrel = new(-3.4f, 0, -0.5f), Mouth = new(Barrel.X, Radius, Tail + Length);

    /// <summary>Behind its barrel, where it draws in air.</summary>
    public static readonly Vector3 Intake = new(Barrel.X, 0, Tail - 1.5f);

    /// <summary>Of the barrel, in metres.</summary>
    public const float Radius = 1.75f, Length = 6.6f;

    /// <summary>Where the barrel ends, and how far it is round there, in metres.</summary>
    const float Tail = -0.5f - Length / 2, Bow = 1.6f;

    static readonly Paint Shell = new(0xFF4C8B, 0.4f, glow: 0.12f), Band = new(0xFFD84A, 0.3f, glow: 0.1f), Chrome = new(0xE6EDF4, 0.5f), Dark = new(0x2A343A, 0.15f),
        Wire = new(0xFF7A22, 0, glow: 1), Push = new(0xFFC62E, 0.35f),
        Lamp = new(0xFFD36A, 0, glow: 1), Cable = new(0xEFE6D2, 0.15f),
        Eye = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f), Blush = new(0xFFA05A, 0.3f, glow: 0.1f),
        Frame = new(0xFFFFFF, 0.4f, glow: 0.2f), Glass = new(0x12A8C8, 0.7f, glow: 0.15f), Gleam = new(0xC8F6FF, 0.5f, glow: 0.3f);

    /// <param name="pushed">From 0, off, to 1.</param>
    public static Vector3 SwitchAt(float pushed) => new(float.Lerp(0.35f, -0.35f, pushed), 1.26f, -0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        DrawBarrel(pen.Along(new(Barrel.X, Radius, Tail), Vector3.UnitZ));
        DrawFace(pen.At(Barrel.X, Radius, Tail + Bow));
        DrawSunglasses(pen.At(new(Barrel.X, Radius + 1.85f, Tail + Bow + 1.3f), turn: new(-24, 0, 0)));
        pen.In(Shell).Bolster(18,
            (new(Barrel.X + 1.3f, 0.85f, 0), 0.82f), (new(-0.9f, 0.62f, -0.1f), 0.6f), (new(0.6f, 0.56f, -0.3f), 0.55f), (new(1.25f, 0.55f, -0.42f), 0.5f));
        pen.In(Dark).Box(new(0, 1.14f, -0.2f), new(1.5f, 0.28f, 0.62f), 0.07f);
        var knob = pen.Piece("switch", at: SwitchAt(0));
        knob.In(Push).Box(new(0, 0.1f, 0), new(0.62f, 0.26f, 0.66f), 0.08f, topWidth: 0.8f);
        foreach (var aside in new[] { -0.13f, 0, 0.13f })
            knob.In(White).Box(new(aside, 0.23f, 0), new(0.05f, 0.04f, 0.46f), 0.01f);
        pen.Piece("lamp").In(Lamp).Ball(new(0.95f, 1.06f, -0.33f), 0.14f, segments: 12);
        pen.In(Cable).Tube(0.13f, [.. from i in Enumerable.Range(0, 30) // as far as the wall
                                      select new Vector3(1.5f + i * 0.85f, 0.42f * MathF.Exp(-i) + 0.12f, 0.9f * MathF.Sin(i * 0.55f) - 0.45f - 6.2f * Ease.Between(0, 15, i))]);
    }

    /// <param name="pen">At its tail, with y towards the mouth.</param>
    static void DrawBarrel(Pen pen)
    {
        const float End = Radius * 0.82f;
        pen.In(Shell).Lathe(40, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(MathF.PI / 2 * i / 8) select (Radius * way.Sin, Bow * (1 - way.Cos)), (Radius * 0.98f, 3.6f), (Radius * 0.86f, 4.9f)]);
        pen.In(Band).Lathe(40, (Radius + 0.02f, 4), (Radius - 0.06f, 4.4f));
        pen.In(Chrome).Lathe(40, (Radius * 0.9f, 4.85f), (Radius * 0.92f, 5), (End, Length - 0.1f), (End + 0.05f, Length), (End - 0.08f, Length), (End - 0.1f, 5.4f));
        pen.In(Dark).Disc(new(0, 5.4f, 0), Vector3.UnitY, End - 0.08f, 0.02f, segments: 24);
        var coil = pen.Piece("coil");
        foreach (var radius in new[] { 0.35f, 0.7f, 1.07f })
            coil.In(Wire).Hoop(new(0, Length - 0.3f, 0), Vector3.UnitY, radius, 0.1f, segments: 22);
    }

    /// <summary>Its cheeks are full of air, which it draws in through the slot of its grin.</summary>
    /// <param name="pen">In the middle of the ball that its tail is a half of.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 0.74f, 1.58f, -0.1f);
            eye.In(Eye).Ball(default, 0.7f, segments: 28);
            eye.In(Black).Ball(new(0.1f, 0.3f, -0.3f), 0.42f, segments: 22);
            eye.In(Eye).Ball(new(-0.06f, 0.68f, -0.46f), 0.12f, segments: 10);
            pen.In(Blush).Ball(OnTail(side * 0.74f, 0.42f) * 0.86f, 0.42f, segments: 22);
        }
        pen.In(Black).Tube(0.13f, [.. from i in Enumerable.Range(-5, 11) let way = MathF.SinCos(i * 0.22f) select OnTail(0.5f * way.Sin, 0.7f - 0.36f * way.Cos)]);
    }

    /// <param name="pen">Between both glasses, with y where they look.</param>
    static void DrawSunglasses(Pen pen)
    {
        pen.In(Frame).Box(default, new(0.6f, 0.2f, 0.26f), 0.08f);
        foreach (var side in new[] { -1, 1 })
        {
            var half = pen.At(new(side * 0.9f, -0.14f, 0), turn: new(0, side * 5, side * -24));
            half.In(Frame).Plate(Glasses(0.82f, 0.7f), -0.13f, 0.13f, 0.06f);
            half.In(Glass).Plate(Glasses(0.64f, 0.52f), 0, 0.17f, 0.04f);
            half.At(new(-0.2f, 0.18f, 0), turn: new(0, 28, 0)).In(Gleam).Box(default, new(0.16f, 0.03f, 0.6f), 0.01f);
            pen.In(Frame).Tube(0.1f, new(side * 1.6f, -0.42f, 0), new(side * 1.82f, -0.85f, 0.08f), new(side * 1.78f, -1.67f, 0.56f));
        }
    }

    /// <summary>The outline of one: almost a rectangle, but without a corner.</summary>
    static Vector2[] Glasses(float width, float height)
    {
        return [.. from i in Enumerable.Range(0, 28) let way = MathF.SinCos(MathF.Tau * i / 28) select new Vector2(width * Square(way.Cos), height * Square(way.Sin))];

        static float Square(float share) => MathF.CopySign(MathF.Pow(MathF.Abs(share), 0.6f), share);
    }

    /// <param name="aside">As a share of the radius, as <paramref name="up"/>.</param>
    static Vector3 OnTail(float aside, float up) => new(Radius * aside, Radius * up, -Bow * MathF.Sqrt(1 - aside * aside - up * up));
}

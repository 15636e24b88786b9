using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E6;

/// <summary>A hairdryer in its true size beside a toy, as somebody has put it down. It looks back at whoever sits behind it. Its switch is where the pen is, its barrel to the left of that, and blows ahead.</summary>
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
        Eye = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f), Blush = new(0xFFA05A, 0.3f, glow: 0.1f);

    /// <param name="pushed">From 0, off, to 1.</param>
    public static Vector3 SwitchAt(float pushed) => new(float.Lerp(0.35f, -0.35f, pushed), 1.26f, -0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        DrawBarrel(pen.Along(new(Barrel.X, Radius, Tail), Vector3.UnitZ));
        DrawFace(pen.At(Barrel.X, Radius, Tail + Bow));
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
        pen.In(Band).Lathe(40, (Radius + 0.02f, 2.5f), (Radius + 0.02f, 3));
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

    /// <param name="aside">As a share of the radius, as <paramref name="up"/>.</param>
    static Vector3 OnTail(float aside, float up) => new(Radius * aside, Radius * up, -Bow * MathF.Sqrt(1 - aside * aside - up * up));
}

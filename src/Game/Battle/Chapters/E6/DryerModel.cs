using Game.Battlefield.Belongings;
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E6;

/// <summary>A hairdryer in its true size beside a toy. It lies on its side, blows ahead, and has a face for whoever looks down on it. Its switch is where the pen is, its barrel to the left of that.</summary>
sealed class DryerModel : Model
{
    /// <summary>The middle of its barrel, and of its mouth.</summary>
    public static readonly Vector3 Barrel = new(-3.9f, 0, Tail + Length / 2), Mouth = new(Barrel.X, Radius, Tail + Length);

    /// <summary>Behind its barrel, where it draws in air.</summary>
    public static readonly Vector3 Intake = new(Barrel.X, 0, Tail - 1.5f);

    /// <summary>Of the barrel, in metres.</summary>
    public const float Radius = 2.05f, Length = 7.2f;

    /// <summary>Where the barrel ends, and how far it is round there, in metres.</summary>
    const float Tail = -3.4f, Bow = 1.7f;

    static readonly Paint Shell = new(0xFF3F86, 0.4f, glow: 0.12f), Band = new(0xFFD230, 0.3f, glow: 0.12f), Dark = new(0x35204A, 0.15f),
        Wire = new(0xFF7A22, 0, glow: 1), Push = new(0xFFD230, 0.35f, glow: 0.1f), Lamp = new(0xFFD36A, 0, glow: 1), Blush = new(0xFFA05A, 0.3f, glow: 0.1f);

    /// <param name="pushed">From 0, off, to 1.</param>
    public static Vector3 SwitchAt(float pushed) => new(float.Lerp(0.35f, -0.35f, pushed), 1.62f, -0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.2f };

    protected override void Draw(Pen pen)
    {
        DrawBarrel(pen.Along(new(Barrel.X, Radius, Tail), Vector3.UnitZ));
        DrawNozzle(pen.At(Barrel.X, Radius, Tail));
        DrawGrille(pen.Along(new(Barrel.X, Radius, Tail + Bow), new(0, 0.62f, -1)));
        DrawFace(pen.At(Barrel.X, Radius, Tail));
        pen.In(Shell).Bolster(20, (new(Barrel.X + 1, 1.5f, -0.5f), 1.1f), (new(-2.3f, 1.05f, -0.35f), 0.84f), (new(-0.6f, 0.85f, -0.2f), 0.8f), (new(1.2f, 0.85f, -0.35f), 0.84f), (new(2.5f, 0.85f, -0.5f), 0.86f));
        pen.In(Dark).Tube(0.16f, [.. from i in Enumerable.Range(0, 25) select CordAt(i / 24f)]);
        pen.In(Dark).Box(new(0, 1.5f, -0.2f), new(1.7f, 0.34f, 0.8f), 0.1f);
        var knob = pen.Piece("switch", at: SwitchAt(0));
        knob.In(Push).Box(new(0, 0.1f, 0), new(0.7f, 0.3f, 0.8f), 0.1f, topWidth: 0.8f);
        foreach (var aside in new[] { -0.13f, 0, 0.13f })
            knob.In(White).Box(new(aside, 0.26f, 0), new(0.05f, 0.04f, 0.5f), 0.01f);
        pen.Piece("lamp").In(Lamp).Ball(new(1.3f, 1.62f, -0.4f), 0.17f, segments: 12);
    }

    /// <param name="pen">At its tail, with y towards the mouth.</param>
    static void DrawBarrel(Pen pen)
    {
        const float Neck = 4.3f;
        pen.In(Shell).Lathe(40, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(MathF.PI / 2 * i / 8) select (Radius * way.Sin, Bow * (1 - way.Cos)), (Radius, 2.9f), (Radius * 0.93f, 3.6f), (1.5f, Neck)]);
        pen.In(Band).Lathe(40, (1.45f, Neck - 0.1f), (1.68f, Neck), (1.68f, Neck + 0.35f), (1.4f, Neck + 0.45f));
    }

    /// <summary>Broad and flat, and cut aslant: so one looks into it from above.</summary>
    /// <param name="pen">At its tail, in the middle of that.</param>
    static void DrawNozzle(Pen pen)
    {
        const float Neck = 4.6f, Lip = 1.9f, Broad = 1.2f, Flat = 0.5f, Slant = 0.65f;
        var aslant = new Matrix4x4(Broad, 0, 0, 0, 0, 0, 1, 0, 0, -Flat, Slant, 0, 0, 0, 0, 1);
        var nozzle = pen.At(aslant);
        nozzle.In(Shell).Lathe(40, (1.25f, Neck), (Lip, Length - 0.2f), (Lip, Length), (Lip - 0.2f, Length));
        nozzle.In(Dark).Lathe(40, (Lip - 0.2f, Length), (1.3f, Length - 0.8f), (0, Length - 0.8f));
        var coil = pen.Piece("coil").At(aslant);
        foreach (var radius in new[] { 0.45f, 0.95f })
            coil.In(Wire).Hoop(new(0, Length - 0.6f, 0), Vector3.UnitY, radius, 0.1f, segments: 22);
    }

    /// <summary>From the end of its handle down to the floor, and away.</summary>
    static Vector3 CordAt(float share) => new(3.1f + 0.8f * MathF.Sin(MathF.Tau * share) - 1.6f * share, 0.16f + 0.7f * MathF.Max(0, 1 - 4 * share), -0.5f - 6 * share);

    /// <summary>Round, with bars like the rays of a sun.</summary>
    /// <param name="pen">In the middle of the ball that its tail is a half of, with y where the grille looks.</param>
    static void DrawGrille(Pen pen)
    {
        const int Bars = 10;
        const float High = 1.42f;
        pen.In(Dark).Lathe(32, (1.34f, High - 0.2f), (1.3f, High + 0.08f), (0, High + 0.3f));
        pen.In(Band).Hoop(new(0, High + 0.02f, 0), Vector3.UnitY, 1.34f, 0.15f, segments: 32);
        for (var i = 0; i < Bars; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Bars);
            pen.In(Shell).Rod(new(0.3f * cosine, High + 0.28f, 0.3f * sine), new(1.25f * cosine, High + 0.1f, 1.25f * sine), 0.09f, segments: 6);
        }
        pen.In(Band).Dome(new(0, High + 0.25f, 0), 0.36f, squash: 0.4f, segments: 18);
    }

    /// <summary>On its upper side, between the grille and the neck.</summary>
    /// <param name="pen">At its tail, in the middle of that.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(new(side * 0.82f, Radius - 0.35f, 3.35f), turn: new(-28, 0, -14)).Eye(0.74f);
            pen.In(Blush).Egg(OnTop(side * 1.3f, 2.3f), new(0.36f, 0.2f, 0.3f), segments: 16);
        }
        pen.In(Dark).Tube(0.12f, [.. from i in Enumerable.Range(-5, 11) select OnTop(0.15f * i, 1.95f + 0.02f * i * i)]);
    }

    static Vector3 OnTop(float aside, float ahead) => new(aside, MathF.Sqrt(Radius * Radius - aside * aside), ahead);
}

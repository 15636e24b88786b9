namespace Game.Battle.Chapters.E5;

/// <summary>A magnet like a horseshoe, as large as a house, that has lost its heart to a keg. It leans back, so that one sees all of it from above, and looks ahead.</summary>
sealed class MagnetModel : Model
{
    /// <summary>Metres: from the middle of its bend to that of an arm, how thick it is, and how long its arms are without and with their poles.</summary>
    public const float Radius = 1.95f, Tip = 2.9f;
    const float Thickness = 1.9f, Arm = 1.5f;

    static readonly Paint Lacquer = new(0x2E86F0, 0.45f, glow: 0.15f), Bare = new(0xFFFFFF, 0.5f, glow: 0.25f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.5f),
        Throat = new(0x7A1226, 0.1f), Tongue = new(0xFF7E90, 0.2f, glow: 0.15f), Boot = new(0xFFCB3A, 0.4f, glow: 0.3f), Love = new(0xFF4F9A, 0.4f, glow: 0.35f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 2.5f, 0), turn: new(-50, 0, 0), scale: 0.92f);
        DrawGrin(pen, Lacquer, isInLove: true);
        pen.OnBothSides(static side =>
        {
            side.In(Black).Taper(0.45f, 0.45f, 14, new(0.9f, -2.4f, 0), new(1, -3.4f, 0), new(1.1f, -3.9f, 0.1f));
            side.In(Boot).Bolster(16, (new(1.05f, -4.1f, 0), 0.75f), (new(1.55f, -4.2f, 1), 0.9f));
        });
        DrawArm(pen, new(2.7f, -0.3f, 0), new(4.1f, -1.2f, 0.1f), new(3.1f, -2.2f, -0.1f));
        DrawArm(pen, new(-2.6f, -0.8f, 0), new(-4, -1.4f, 0.4f), new(-4.7f, -0.2f, 0.9f));
        HeartModel.DrawHeart(pen.At(new(-5, 2.3f, 1.3f), turn: new(0, 0, 10), scale: 2.7f).In(Love));
    }

    /// <summary>The magnet itself, upright, with its poles up. It looks along z.</summary>
    /// <param name="pen">In the middle of its bend.</param>
    /// <param name="isInLove">Whether one sees hearts in its eyes.</param>
    public static void DrawGrin(Pen pen, Paint lacquer, bool isInLove = false)
    {
        const int Bends = 20;
        for (var i = 0; i < Bends; i++)
            pen.At(default, turn: new(0, 0, 180f * (i + 0.5f) / Bends - 90)).In(lacquer).Box(0, -Radius, 0, (Radius + Thickness / 2) * MathF.PI / Bends + 0.04f, Thickness, Thickness, 0);
        pen.In(White).Bolster(10, (new(Radius + 0.5f, Arm - 0.3f, Thickness / 2), 0.13f), (new(Radius + 0.5f, 0, Thickness / 2), 0.13f)); // how it shines
        pen.OnBothSides(side =>
        {
            side.In(lacquer).Box(Radius, Arm / 2, 0, Thickness, Arm, Thickness, 0.06f);
            side.In(Bare).Box(Radius, (Arm + Tip) / 2, 0, Thickness + 0.06f, Tip - Arm, Thickness + 0.06f, 0.1f);
        });
        foreach (var side in new[] { -1, 1 })
            DrawEye(pen.At(side * 0.84f, -Radius + 0.98f, Thickness / 2), isInLove);
        DrawMouth(pen.At(0, -Radius + 0.2f, Thickness / 2));
    }

    static void DrawEye(Pen pen, bool isInLove)
    {
        pen.In(White).Ball(default, 0.78f, segments: 28);
        if (isInLove)
        {
            HeartModel.DrawHeart(pen.At(Matrix4x4.CreateScale(0.98f, 0.98f, 0.4f) * Matrix4x4.CreateTranslation(-0.14f, 0.14f, 0.68f)).In(Love));
            return;
        }
        pen.In(Black).Ball(new(-0.14f, 0.1f, 0.46f), 0.44f, segments: 20);
        pen.In(White).Ball(new(-0.02f, 0.34f, 0.84f), 0.13f, segments: 8);
    }

    /// <summary>Wide open, with a row of teeth above.</summary>
    static void DrawMouth(Pen pen)
    {
        const float Half = 1.25f;
        Vector3[] lip = [.. from i in Enumerable.Range(0, 13) select MathF.SinCos(MathF.PI * i / 12) into way select new Vector3(Half * way.Cos, -1.02f * way.Sin, 0)];
        pen.In(Throat).Convex(0, lip.SelectMany(static point => new[] { point, point + new Vector3(0, 0, 0.05f) }));
        pen.In(Tongue).Blob(new(0, -0.7f, 0.05f), new(0.6f, 0.25f, 0.06f), 2, dents: 0);
        pen.In(White).Box(0, -0.12f, 0.06f, 1.9f, 0.24f, 0.08f, 0.03f);
        pen.In(Black).Tube(0.09f, [.. lip, lip[0]]);
    }

    /// <summary>Bent like a hose, with a white glove that is open.</summary>
    public static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Black).Bolster(12, (shoulder, 0.42f), (elbow, 0.42f), (hand, 0.42f));
        var glove = pen.Along(hand, hand - elbow);
        glove.In(White).Hoop(default, Vector3.UnitY, 0.5f, 0.2f, segments: 16);
        glove.In(White).Ball(new(0, 0.6f, 0), 0.72f, segments: 18);
        foreach (var (x, y) in new[] { (-0.95f, 0.85f), (-0.45f, 1.5f), (0.12f, 1.65f), (0.68f, 1.35f) })
            glove.In(White).Bolster(10, (new(0.4f * x, 0.6f, 0), 0.27f), (new(x, y, 0), 0.25f));
    }
}

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet like a horseshoe, as large as four tanks, that grins, with nails at its poles. It leans back, so that one sees all of it from above, and looks ahead.</summary>
sealed class MagnetModel : Model
{
    /// <summary>Metres: from the middle of its bend to that of an arm, how thick it is, and how long its arms are without and with their poles.</summary>
    const float Radius = 1.75f, Thickness = 1.5f, Arm = 1.5f, Tip = 2.8f;

    static readonly Paint Lacquer = new(0xE8402F, 0.4f), Bare = new(0xE4EAEE, 0.55f), Nail = new(0xAEB6BF, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen) => DrawGrin(pen.At(new(0, 2.2f, 0), turn: new(-52, 0, 0)));

    /// <summary>The magnet itself, upright, with its poles up. It looks along z.</summary>
    /// <param name="pen">In the middle of its bend.</param>
    public static void DrawGrin(Pen pen)
    {
        const int Bends = 20;
        for (var i = 0; i < Bends; i++)
            pen.At(default, turn: new(0, 0, 180f * (i + 0.5f) / Bends - 90)).In(Lacquer).Box(0, -Radius, 0, (Radius + Thickness / 2) * MathF.PI / Bends + 0.04f, Thickness, Thickness, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Lacquer).Box(side * Radius, Arm / 2, 0, Thickness, Arm, Thickness, 0.06f);
            pen.In(Bare).Box(side * Radius, (Arm + Tip) / 2, 0, Thickness + 0.06f, Tip - Arm, Thickness + 0.06f, 0.1f);
            for (var i = 0; i < 5; i++)
                DrawNail(pen.At(new(side * Radius + 0.3f * (i - 2), Tip, 0.5f * Noise.Pick(i, side)), turn: new(20 * Noise.Pick(side, i), 0, -22 * (i - 2))));
            DrawEye(pen.At(side * 0.9f, -Radius + 0.5f, Thickness / 2 - 0.08f), side);
        }
        pen.In(Black).Tube(0.13f, [.. Enumerable.Range(-4, 9).Select(static i => MathF.SinCos(i * 0.2f) is var way ? new Vector3(1.1f * way.Sin, -Radius + 0.5f - 1.02f * way.Cos, Thickness / 2 + 0.03f) : default)]);
    }

    static void DrawEye(Pen pen, int side)
    {
        pen.In(White).Ball(default, 0.6f, segments: 28);
        pen.In(Black).Ball(new(-0.08f * side, 0.1f, 0.34f), 0.36f, segments: 20);
        pen.In(White).Ball(new(-0.08f * side - 0.12f, 0.26f, 0.65f), 0.1f, segments: 8);
    }

    /// <summary>It hangs by its head.</summary>
    static void DrawNail(Pen pen) => pen.In(Nail).Lathe(8, (0.2f, 0), (0.2f, 0.06f), (0.08f, 0.08f), (0, 1.2f));
}

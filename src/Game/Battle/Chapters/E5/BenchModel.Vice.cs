using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

// An old vice, and a good one: it bites whatever one gives it.
sealed partial class BenchModel
{
    /// <summary>Of its jaws, in metres: their foot and their top, half their width, how deep each is, and where their middle is, from the edge.</summary>
    const float Foot = 1.6f, Top = 5.4f, Half = 3.3f, Deep = 3.4f, Middle = -1.1f;

    /// <summary>How high its screw lies, and how far towards the viewer it ends, in metres.</summary>
    const float Screw = 3.5f, Handle = -7.6f;

    static readonly Paint Enamel = new(0x7FC0AE, 0.4f), Cream = new(0xF6EAD0, 0.3f), Knob = new(0xF2B93C, 0.4f), Shiny = new(0xD0DADF, 0.5f), Plate = new(0xE2B04E, 0.5f), Groove = new(0x8A969C, 0.3f);

    /// <summary>It reaches in over the edge. A bright screw leads through both jaws, with a handle that nobody overlooks.</summary>
    static void DrawVice(Pen pen)
    {
        pen.In(Enamel).Box(-2.4f, 1.4f, 0, 3.6f, 1.6f, 7, 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            DrawJaw(pen.At(Matrix4x4.CreateScale(1, 1, side * Deep / Half) * Matrix4x4.CreateTranslation(Middle, 0, side * 1.1f)));
            pen.In(Shiny).Box(Middle, Top - 0.55f, side * 1.05f, 2 * Half + 0.1f, 1.9f, 0.7f, 0.12f);
        }
        for (var i = -4; i <= 4; i++) // what keeps things from slipping looks like teeth
            pen.In(Groove).Box(Middle + i * 0.7f, Top - 0.6f, 0.69f, 0.1f, 1.7f, 0.02f, 0);
        DrawPlate(pen.At(Middle, Top + 0.02f, -2.7f));
        foreach (var side in new[] { -1, 1 })
            DrawEye(pen.At(Middle + side * 1.25f, Top - 0.05f, 2.5f));

        pen.Along(new(Middle, Screw, -4), -Vector3.UnitZ).In(Enamel).Lathe(28, (1.5f, 0), (1.35f, 0.7f), (1.2f, 0.95f), (0, 0.95f));
        pen.Along(new(Middle, Screw, Handle), Vector3.UnitZ).In(Steel).Lathe(28, [.. Enumerable.Range(0, 12).Select(static i => (i % 2 == 0 ? 0.62f : 0.9f, 0.8f + 0.22f * i))]);
        pen.Along(new(Middle, Screw, Handle + 0.8f), -Vector3.UnitZ).In(Enamel).Lathe(28, (0.7f, 0), (1.05f, 0.2f), (1.1f, 0.5f), (1.1f, 1.1f), (0.95f, 1.4f), (0, 1.5f));
        var (left, right) = (new Vector3(-3, Screw + 0.2f, Handle), new Vector3(2.6f, Screw - 0.2f, Handle));
        pen.In(Shiny).Rod(left, right, 0.32f, segments: 16);
        foreach (var end in new[] { left, right })
            pen.At(end).In(Knob).Lathe(32, [.. Enumerable.Range(0, 9).Select(static i => MathF.SinCos(MathF.PI * i / 8) is var way ? (0.78f * way.Sin, -0.78f * way.Cos) : default)]);
    }

    /// <summary>Flat where it bites, and round behind, as iron comes out of a mould.</summary>
    /// <param name="pen">In the middle of its flat side. It reaches ahead.</param>
    static void DrawJaw(Pen pen) => pen.In(Enamel).Lathe(56, static (angle, _) => MathF.Sin(angle) < -0.01f ? 0.02f : 1,
        (Half * 0.7f, Foot + 1), (Half * 0.93f, Foot + 2), (Half, Top - 0.9f), (Half * 0.98f, Top - 0.45f), (Half * 0.9f, Top - 0.14f), (Half * 0.78f, Top), (0, Top));

    /// <summary>It says who has made it.</summary>
    static void DrawPlate(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(1, 1, 0.42f)).In(Plate).Disc(default, Vector3.UnitY, 1.9f, 0.08f, segments: 40);
        pen.At(new(0, 0.1f, 0), turn: new(90, 0, 0)).In(Black).Write("MUNCH", height: 0.62f, stroke: 0.12f);
    }

    /// <summary>They are bolts, but who believes that?</summary>
    static void DrawEye(Pen pen)
    {
        pen.In(Cream).Dome(default, 0.78f, squash: 0.8f, segments: 28);
        pen.In(Black).Dome(new(0.16f, 0.32f, -0.3f), 0.42f, squash: 0.9f, segments: 20);
    }
}

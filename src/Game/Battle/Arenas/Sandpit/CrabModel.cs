using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A crab of shiny plastic, nine metres wide. It raises its claws, and leans back, for one looks down on it.</summary>
sealed class CrabModel : Model
{
    /// <summary>Its right one, and its left one.</summary>
    public static readonly string[] Arms = ["right arm", "left arm"];

    const float Lean = 44, Size = 0.9f;

    /// <summary>From the middle of its shell to its surface.</summary>
    static readonly Vector3 Shell = new(2.9f, 1.95f, 1.7f);

    static readonly Paint Red = new(0xFF5A36, 0.4f, glow: 0.08f), Light = new(0xFF9A5C, 0.35f), Cream = new(0xFFE9C4, 0.3f), Dark = new(0x2A1C2C, 0.6f),
        Blush = new(0xFFB08A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var crab = pen.At(new(0, 0, 0.6f), turn: new(0, 180, 0), scale: Size);
        crab.OnBothSides(static side =>
        {
            foreach (var (from, to) in new[] { (-0.9f, -2), (0.2f, 0.1f), (1.2f, 2f) })
                side.In(Red).Bolster(12, (new(1.8f, 1.1f, from), 0.4f), (new(3.5f, 1.5f, (from + to) / 2), 0.36f), (new(4.3f, 0.15f, to), 0.16f));
        });
        DrawBody(crab.At(new(0, 1.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <param name="pen">In the middle of its shell, with z towards whoever looks at it.</param>
    static void DrawBody(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(Shell)).In(Red).Ball(default, 1, segments: 44);
        pen.In(Cream).Blob(new(0, -0.75f, 0.35f), new(2.1f, 1.1f, 1.42f), fineness: 3, dents: 0);
        foreach (var (x, y, radius) in new[] { (0f, 1.45f, 0.24f), (-1.75f, 1.05f, 0.2f), (1.75f, 1.05f, 0.2f) })
            pen.In(Light).Blob(Shell.Front(x, y), new(radius, radius, 0.16f), fineness: 2, dents: 0);
        pen.In(Dark).Tube(0.1f, [.. Enumerable.Range(-6, 13).Select(static i => Shell.Front(0.17f * i, 0.018f * i * i - 0.5f) + new Vector3(0, 0, 0.1f))]);
        pen.OnBothSides(static side =>
        {
            side.In(Red).Bolster(14, (new(0.85f, 1.3f, 0.5f), 0.42f), (new(1, 2.5f, 0.7f), 0.36f));
            side.Along(new(1, 2.9f, 0.8f), new(-0.15f, 0, 1)).Eye(0.92f);
            side.In(Blush).Blob(Shell.Front(1.75f, -0.05f), new(0.38f, 0.28f, 0.16f), fineness: 2, dents: 0);
        });
        foreach (var (i, name) in Arms.Index())
            if (pen.Piece(name, at: new(i == 0 ? 2.2f : -2.2f, 0.2f, 0.4f)).At(default, scale: Size) is var arm)
                DrawArm(i == 0 ? arm : arm.Mirrored());
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Red).Bolster(14, (default, 0.5f), (new(1.35f, 0.1f, 0.5f), 0.5f), (new(1.8f, 1.3f, 0.6f), 0.55f));
        pen.At(new(1.85f, 1.9f, 0.6f), turn: new(0, 0, 10)).Claw(Red);
    }
}

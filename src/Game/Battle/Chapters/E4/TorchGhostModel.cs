namespace Game.Battle.Chapters.E4;

/// <summary>A sheet with holes for the eyes, seven metres high. He looks back, and up to those who play here; his hands are three metres before him.</summary>
sealed class TorchGhostModel : Model
{
    static readonly Paint Sheet = new(0xFFFFFF, 0, glow: 0.42f), Dark = new(0x20203A, 0.5f), White = new(0xFFFFFF, 0.4f, glow: 0.4f), Pink = new(0xFF8FA6, 0, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawSheet(pen.At(new(0, 0, 0.6f), turn: new(-34, 172, 0), scale: 1.1f).In(Sheet));
        pen.OnBothSides(static side => side.In(Sheet).Bolster(16, (new(1.5f, 2.9f, 0), 0.6f), (new(2.3f, 2.6f, -1.5f), 0.55f), (new(1.3f, 2.1f, -2.8f), 0.5f)));
    }

    /// <summary>He looks along z.</summary>
    /// <param name="pen">With the paint of the sheet.</param>
    static void DrawSheet(Pen pen)
    {
        pen.Lathe(56, static (angle, height) => 1 + 0.09f * Math.Clamp(1 - height / 3, 0, 1) * MathF.Cos(8 * angle),
            (2.6f, -0.4f), (2.35f, 0.8f), (2.1f, 2), (1.95f, 3.2f), (1.9f, 4.1f), (1.75f, 4.8f), (1.4f, 5.45f), (0.85f, 5.9f), (0.4f, 6.05f), (0, 6.1f));
        pen.In(Dark).Blob(new(0, 3.2f, 1.86f), new(0.42f, 0.5f, 0.2f), 3, dents: 0);
        pen.In(Pink).Blob(new(0, 2.98f, 1.96f), new(0.26f, 0.24f, 0.16f), 2, dents: 0);
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Blob(new(0.72f, 4.35f, 1.62f), new(0.46f, 0.66f, 0.24f), 3, dents: 0);
            side.In(Pink).Blob(new(1.25f, 3.5f, 1.4f), new(0.34f, 0.24f, 0.2f), 2, dents: 0);
        });
        foreach (var x in new[] { -0.58f, 0.86f })
            pen.In(White).Ball(new(x, 4.62f, 1.8f), 0.17f, segments: 12);
    }
}

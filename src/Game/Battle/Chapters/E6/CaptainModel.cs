namespace Game.Battle.Chapters.E6;

/// <summary>What makes a captain of a fallen duck that looks to the left: a cap, and a spyglass over its beak, so high that tanks pass below.</summary>
sealed class CaptainModel : Model
{
    static readonly Paint Navy = new(0x2444A8, 0.25f, glow: 0.1f), White = new(0xFFFFFF, 0.15f, glow: 0.2f), Peak = new(0x1C2450, 0.5f), Gold = new(0xFFC838, 0.4f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.Mirrored();
        DrawCap(pen.Along(new(1.75f, 0.5f, 2.85f), new(-0.16f, 0, 1)));
        DrawSpyglass(pen.Along(new(3.2f, 2.4f, 1.95f), new(1, 0.05f, 0.16f)).At(default, scale: 0.85f));
    }

    /// <param name="pen">In the middle of its rim.</param>
    static void DrawCap(Pen pen)
    {
        pen.In(Navy).Lathe(36, (1.72f, 0), (1.78f, 0.75f));
        pen.In(Gold).Hoop(new(0, 0.78f, 0), Vector3.UnitY, 1.78f, 0.1f, segments: 36);
        pen.In(Peak).Egg(new(-1.6f, 0.05f, 0), new(0.95f, 0.16f, 1.4f), segments: 20);
        pen.In(White).Lathe(36, (1.75f, 0.75f), (2.3f, 1.2f), (2.36f, 1.45f), (2.1f, 1.75f), (1.2f, 1.95f), (0, 2));
    }

    /// <param name="pen">At the eye.</param>
    static void DrawSpyglass(Pen pen)
    {
        pen.In(Gold).Lathe(24, (0, 0), (0.42f, 0), (0.42f, 0.2f), (0.3f, 0.3f), (0.3f, 1.1f));
        pen.In(Navy).Lathe(24, (0.4f, 1), (0.44f, 2.1f));
        pen.In(Gold).Lathe(24, (0.5f, 2), (0.58f, 2.1f), (0.64f, 3.1f), (0.74f, 3.15f), (0.74f, 3.4f), (0.55f, 3.4f), (0, 3.3f));
    }
}

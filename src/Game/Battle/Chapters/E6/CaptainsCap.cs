namespace Game.Battle.Chapters.E6;

/// <summary>Whoever commands a bath wears it.</summary>
static class CaptainsCap
{
    static readonly Paint Navy = new(0x2444A8, 0.25f, glow: 0.1f), White = new(0xFFFFFF, 0.15f, glow: 0.2f), Peak = new(0x1C2450, 0.5f), Gold = new(0xFFC838, 0.4f, glow: 0.25f);

    /// <param name="pen">In the middle of its rim, as wide as a head of 1.75 m. Its peak looks to the left.</param>
    public static void Cap(this Pen pen)
    {
        pen.In(Navy).Lathe(36, (1.72f, 0), (1.78f, 0.75f));
        pen.In(Gold).Hoop(new(0, 0.78f, 0), Vector3.UnitY, 1.78f, 0.1f, segments: 36);
        pen.In(Peak).Egg(new(-1.6f, 0.05f, 0), new(0.95f, 0.16f, 1.4f), segments: 20);
        pen.In(White).Lathe(36, (1.75f, 0.75f), (2.3f, 1.2f), (2.36f, 1.45f), (2.1f, 1.75f), (1.2f, 1.95f), (0, 2));
    }
}

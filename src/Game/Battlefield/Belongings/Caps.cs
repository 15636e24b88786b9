namespace Game.Battlefield.Belongings;

/// <summary>What stuffed animals wear to work.</summary>
static class Caps
{
    /// <summary>With a wide crown, a badge, and its peak towards z. The pen is in the middle of its rim.</summary>
    /// <param name="trim">Of its band and its badge.</param>
    public static void PeakedCap(this Pen pen, Paint felt, Paint trim, Paint peak)
    {
        pen.In(peak).Egg(new(0, 0.1f, 1.15f), new(1.05f, 0.12f, 0.75f), segments: 32);
        pen.In(trim).Lathe(40, (1.36f, 0), (1.36f, 0.36f), (0, 0.36f));
        pen.In(felt).Lathe(40, (1.32f, 0.34f), (1.75f, 0.95f), (1.72f, 1.15f), (1.4f, 1.35f), (0, 1.45f));
        pen.Along(new(0, 0.68f, 1.5f), new(0, -0.4f, 1)).In(trim).Egg(default, new(0.42f, 0.14f, 0.42f), segments: 24);
    }
}

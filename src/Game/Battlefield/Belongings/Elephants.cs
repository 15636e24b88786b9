namespace Game.Battlefield.Belongings;

/// <summary>What only stuffed elephants have.</summary>
static class Elephants
{
    static readonly Paint Nail = new(0xFFF6E4, 0.2f, glow: 0.4f);

    /// <summary>A foot that shows its sole along y, with its nails towards -z.</summary>
    public static void ElephantFoot(this Pen pen, Paint plush, Paint sole)
    {
        pen.In(plush).Egg(default, new(1.05f, 0.6f, 1.05f), segments: 26);
        pen.In(sole).Bump(new(0, 0.3f, 0.12f), new(0.72f, 0.42f, 0.7f), segments: 26);
        foreach (var (x, z) in new[] { (-0.56f, -0.66f), (0, -0.84f), (0.56f, -0.66f) })
            pen.In(Nail).Egg(new(x, 0.28f, z), new(0.25f, 0.24f, 0.2f), segments: 10);
    }

    /// <summary>The right one, around the pen. Its inside faces z.</summary>
    public static void ElephantEar(this Pen pen, Paint plush, Paint inside)
    {
        pen.In(plush).Egg(default, new(1.75f, 2.05f, 0.4f), segments: 28);
        pen.In(inside).Bump(new(0.06f, -0.06f, 0.3f), new(1.28f, 1.55f, 0.3f), segments: 34);
    }
}

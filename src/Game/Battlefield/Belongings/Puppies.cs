namespace Game.Battlefield.Belongings;

/// <summary>What all puppies of plush have.</summary>
static class Puppies
{
    public static readonly Paint Fur = new(0xFFF0D6, 0.03f, glow: 0.24f), Brown = new(0xBC6E34, 0.03f), Pads = new(0xFF9AA8, 0.1f), Mouth = new(0x8A2A34, 0.1f);

    static readonly Paint Black = new(0x2A2228, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Tongue = new(0xFF7F94, 0.25f);

    /// <summary>It looks along z, with its tongue out, and is three metres wide without its ears.</summary>
    public static void PuppyHead(this Pen pen)
    {
        pen.PuppyFace();
        pen.OnBothSides(static side => side.In(Brown).Bolster(24, (new(1.05f, 1.25f, 0), 0.42f), (new(1.75f, 0.95f, 0.1f), 0.52f), (new(1.95f, -0.2f, 0.25f), 0.55f)));
    }

    /// <summary>A head without ears: for those who do something of their own with them.</summary>
    public static void PuppyFace(this Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.25f, 0), new(1.5f, 1.3f, 1.25f), segments: 44);
        pen.In(Brown).Egg(new(-0.62f, 0.5f, 0.5f), new(0.72f, 0.78f, 0.74f), segments: 24);
        pen.In(Mouth).Egg(new(0, -0.72f, 0.95f), new(0.55f, 0.45f, 0.5f), segments: 24);
        pen.In(Tongue).Egg(new(0.05f, -0.98f, 1.3f), new(0.33f, 0.55f, 0.17f), segments: 24);
        pen.In(Black).Egg(new(0, 0.1f, 1.72f), new(0.42f, 0.3f, 0.28f), segments: 28);
        pen.In(White).Ball(new(-0.12f, 0.24f, 1.94f), 0.07f, segments: 8);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(0.38f, -0.3f, 1.15f), new(0.58f, 0.45f, 0.55f), segments: 24);
            side.In(White).Egg(new(0.58f, 0.55f, 0.92f), new(0.42f), segments: 28);
            side.In(Black).Egg(new(0.54f, 0.56f, 1.1f), new(0.31f), segments: 24);
            side.In(White).Ball(new(0.6f, 0.7f, 1.36f), 0.1f, segments: 8);
        });
    }

    /// <summary>A small one across, such as marks what is a dog's.</summary>
    public static void Bone(this Pen pen)
    {
        pen.Bolster(10, (new(-0.4f, 0, 0), 0.14f), (new(0.4f, 0, 0), 0.14f));
        foreach (var (x, y) in new[] { (-0.46f, -0.13f), (-0.46f, 0.13f), (0.46f, -0.13f), (0.46f, 0.13f) })
            pen.Ball(new(x, y, 0), 0.18f, segments: 10);
    }
}

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has walked here in large boots, and away again with long steps. They point ahead.</summary>
sealed class MoonStepsModel : Model
{
    const int Steps = 5;

    /// <summary>Metres from step to step, and from the line to each; and the size of a boot.</summary>
    const float Stride = 2, Aside = 0.75f, Boot = 0.3f;

    static readonly Paint Pressed = new(0x7A4A6A, 0);

    /// <summary>Half as wide as the boot is, from its tip to the waist, and from there to the end of the heel.</summary>
    static readonly (float Ahead, float Half)[] Sole = [(3.4f, 0.35f), (3.2f, 0.8f), (2.7f, 1.15f), (1.9f, 1.35f), (1, 1.3f), (0.1f, 1), (-0.6f, 0.85f)],
        Heel = [(-1, 0.85f), (-1.4f, 1), (-2.3f, 1), (-2.8f, 0.8f), (-3.1f, 0.4f)];

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        for (var step = 0; step < Steps; step++)
        {
            var boot = pen.At(new((step % 2 * 2 - 1) * Aside, 0.03f, step * Stride), turn: new(0, (step % 2 * 2 - 1) * 8, 0), scale: Boot).In(Pressed);
            Fill(boot, Sole);
            Fill(boot, Heel);
        }
    }

    static void Fill(Pen pen, (float Ahead, float Half)[] shape)
    {
        for (var i = 0; i + 1 < shape.Length; i++)
            pen.Quad(Corner(shape[i], -1), Corner(shape[i + 1], -1), Corner(shape[i + 1], 1), Corner(shape[i], 1));

        int Corner((float Ahead, float Half) row, int side) => pen.Corner(new(side * row.Half, 0, row.Ahead), Vector3.UnitY);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has walked here in large boots, and away again with long steps. They point ahead.</summary>
sealed class MoonStepsModel : Model
{
    const int Steps = 5;

    /// <summary>Metres from step to step, and from the line to each; and the size of a boot.</summary>
    const float Stride = 2, Aside = 0.75f, Boot = 0.3f;

    static readonly Paint Pressed = new(0x7A4A6A, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        for (var step = 0; step < Steps; step++)
            BootPrintsModel.Print(pen.At(new((step % 2 * 2 - 1) * Aside, 0.03f, step * Stride), turn: new(0, (step % 2 * 2 - 1) * 8, 0), scale: Boot).In(Pressed));
    }
}

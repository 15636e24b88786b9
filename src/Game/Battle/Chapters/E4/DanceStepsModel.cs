using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Somebody has learnt to waltz beside the dance floor: his steps in chalk, and the way from one to the next.</summary>
sealed class DanceStepsModel : Model
{
    /// <summary>The size of a shoe, as a share of that of a boot.</summary>
    const float Shoe = 0.42f;

    static readonly Paint Left = new(0xF6E6BE, 0), Right = new(0xE98A9C, 0);

    /// <summary>X and z in metres, and degrees.</summary>
    static readonly Vector3[] Steps = [new(-1.6f, -2.2f, -8), new(1.2f, -0.9f, 12), new(-1.2f, 2.3f, -12), new(1.3f, 2.9f, 6)];

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.025f, 0);
        foreach (var (number, step) in Steps.Index())
            BootPrintsModel.Print(pen.At(new(step.X, 0, step.Y), turn: new(0, step.Z, 0), scale: Shoe).In(number % 2 == 0 ? Left : Right));
        foreach (var (from, to) in Steps.Zip(Steps.Skip(1)))
            for (var part = 0.36f; part < 0.7f; part += 0.14f)
                pen.At(float.Lerp(from.X, to.X, part), 0, float.Lerp(from.Y, to.Y, part)).In(Left).Patch(static _ => 0.12f, square: 9, around: 10);
    }
}

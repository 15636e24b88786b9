using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>Three metres of a steel tape: it stands on its edge, and leans back a little, so that one can read it.</summary>
/// <param name="number">What it says.</param>
sealed class TapeBladeModel(int number) : Model
{
    public const float Length = 3;

    static readonly Paint Yellow = new(0xF2CF3A, 0.25f), Ink = new(0x2E2A26, 0.1f), Red = new(0xD8443A, 0.1f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.8f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        const int Marks = 6;
        var blade = pen.At(new(0, 0.5f, 0), turn: new(35, 0, 0));
        blade.In(Yellow).Box(Length / 2, 0, 0, Length, 1.15f, 0.06f, 0.01f);
        for (var i = 0; i < Marks; i++)
        {
            var height = i == 0 ? 1.1f : 0.4f;
            blade.In(i == 0 ? Red : Ink).Box((i + 0.5f) * Length / Marks, 0.55f - height / 2, -0.035f, 0.09f, height, 0.01f, 0);
        }
        blade.At(Length / 2, -0.17f, -0.045f).In(Ink).Write($"{number}", height: 0.62f, stroke: 0.13f);
    }
}

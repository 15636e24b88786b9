using Game.Presentation;

namespace Game.Tanks.Kit;

/// <summary>A headlight with a radius of 1 that has seen something: all white, with a small pupil.</summary>
sealed class WideEyeModel : Model
{
    static readonly Paint White = new(0xFFF8E6, gloss: 0.5f, glow: 0.75f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var eye = pen.Along(default, Vector3.UnitZ);
        eye.In(Paints.Steel).Lathe(16, (0.7f, -0.9f), (1, -0.4f), (1, 0.3f), (0.86f, 0.3f));
        eye.In(White).Lathe(16, (0.88f, 0.2f), (0.72f, 0.5f), (0, 0.68f));
        eye.In(Paints.Black).Lathe(10, (0.3f, 0.62f), (0.24f, 0.76f), (0, 0.8f));
    }
}

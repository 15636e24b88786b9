using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>A round patch of lamplight on the moon, in which somebody has left the print of a paw. It lies around the pen.</summary>
sealed class PawPrintModel : Model
{
    static readonly Paint Print = new(0xFF9C2C, 0.05f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        var print = pen.Spotlight(radius: 5.4f).In(Print).At(default, scale: 0.9f);
        print.At(0, 0, -1.2f).Patch(static angle => 2 + 0.25f * MathF.Cos(2 * angle) + 0.22f * MathF.Sin(3 * angle), square: 3);
        foreach (var (x, z) in new[] { (-3, 0.7f), (-1.15f, 2.5f), (1.15f, 2.5f), (3, 0.7f) })
            print.At(new(x, 0, z), turn: new(0, 14 * x, 0)).At(Matrix4x4.CreateScale(0.8f, 1, 1.1f)).Round(1, square: 3, around: 30);
    }
}

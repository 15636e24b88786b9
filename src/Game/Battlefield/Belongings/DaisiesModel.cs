/*
 * Lays three daisies flat on the ground, each of them three thin layers drawn by DrawDaisy: a
 * shade, the petals and a yellow middle. PetalsAt gives the outline of both shade and petals.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Three, with wide open petals.</summary>
sealed class DaisiesModel : Model
{
    const int Petals = 11;

    public static readonly Paint White = new(0xFFFFFF, 0, glow: 0.25f), Pink = new(0xFF9CC4, 0, glow: 0.2f);

    static readonly Paint Shade = new(0x3C7A38, 0), Yellow = new(0xFFC62E, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    /// <summary>
    /// The painted shade, a little to one side, does this instead.
    /// </summary>
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (x, z, size) in new[] { (-0.2f, 0, 1.25f), (1.3f, 1.9f, 0.85f), (-0.7f, 2.3f, 0.7f) })
            DrawDaisy(pen.At(new(x, 0.1f, z), turn: new(0, 40 * x, 0), scale: size), White);
    }

    public static void DrawDaisy(Pen pen, Paint petals)
    {
        // Twelve points to a petal; the layers lie 0.015 apart, before scaling, so that they do
        // not flicker through each other.
        pen.At(0.1f, 0, -0.14f).In(Shade).Patch(PetalsAt, square: 3, around: 12 * Petals);
        pen.At(0, 0.015f, 0).In(petals).Patch(PetalsAt, square: 3, around: 12 * Petals);
        pen.At(0, 0.03f, 0).In(Yellow).Round(0.34f, square: 3, around: 20);
    }

    /// <summary>
    /// From 0.5 in the notches to 1 at the tips. Without the absolute value every other petal would
    /// have no root to take.
    /// </summary>
    static float PetalsAt(float angle) => 0.5f + 0.5f * MathF.Sqrt(MathF.Abs(MathF.Sin(angle * Petals / 2)));
}

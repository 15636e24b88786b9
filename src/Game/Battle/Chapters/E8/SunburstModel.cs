using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A round mat for games. Its rays lead to the middle, where something is about to happen.</summary>
/// <param name="deep">The colour of every other ray, as <c>0xRRGGBB</c>.</param>
/// <param name="pale">That of the rays between them.</param>
sealed class SunburstModel(uint deep, uint pale) : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 19, Hem = 0.5f;

    const int Rays = 28;

    static readonly Paint Cream = new(0xFFF3D6, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Cream).Lathe(84, (Radius, 0), (Radius - 2 * Hem, 0));
        for (var i = 0; i < Rays; i++)
            pen.At(new(0, 0.03f, 0), turn: new(0, 360f / Rays * i, 0)).In(i % 2 == 0 ? deep : pale, gloss: 0).Patch(static _ => Radius - Hem, 1f / Rays, square: 3, around: 3 * Rays);
    }
}

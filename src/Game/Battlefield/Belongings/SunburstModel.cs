using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>A round mat for games. Its rays lead to the middle, where something is about to happen.</summary>
/// <param name="deep">The colour of every other ray, as <c>0xRRGGBB</c>.</param>
/// <param name="pale">That of the rays between them.</param>
/// <param name="hem">That of the edge.</param>
/// <param name="radius">In metres.</param>
sealed class SunburstModel(uint deep, uint pale, uint hem = 0xFFF3D6, float radius = 19) : Model
{
    /// <summary>Metres.</summary>
    const float Hem = 0.5f;

    const int Rays = 28;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(hem, gloss: 0).Lathe(84, (radius, 0), (radius - 2 * Hem, 0));
        for (var i = 0; i < Rays; i++)
            pen.At(new(0, 0.03f, 0), turn: new(0, 360f / Rays * i, 0)).In(i % 2 == 0 ? deep : pale, gloss: 0).Round(radius - Hem, 1f / Rays, square: 3, around: 3 * Rays);
    }
}

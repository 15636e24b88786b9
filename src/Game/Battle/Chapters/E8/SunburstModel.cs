using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A round mat for games. Its rays lead to the middle, where something is about to happen.</summary>
sealed class SunburstModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 19, Hem = 0.5f;

    const int Rays = 28;

    static readonly Paint Deep = new(0x36B4C8, 0), Pale = new(0x7EDCE0, 0), Cream = new(0xFFF3D6, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Cream).Lathe(84, (Radius, 0), (Radius - 2 * Hem, 0));
        for (var i = 0; i < Rays; i++)
            pen.At(new(0, 0.03f, 0), turn: new(0, 360f / Rays * i, 0)).In(i % 2 == 0 ? Deep : Pale).Patch(static _ => Radius - Hem, 1f / Rays, square: 3, around: 3 * Rays);
    }
}

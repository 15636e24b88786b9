/*
 * Draws a row of six daisies with the shared DaisiesModel.DrawDaisy, and changes place, turn, size
 * and paint with the index.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Six of them along x, large and small, white and pink.</summary>
sealed class DaisyBorderModel : Model
{
    const float Step = 2.5f;

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 6; i++)
        {
            var isLarge = i % 2 == 0;
            // Taking 2.5 from the index centres the row on the pen: x runs from -6.25 to 6.25
            // metres.
            var place = pen.At(new((i - 2.5f) * Step, 0.1f, isLarge ? 0 : 0.35f), turn: new(0, 50 * i, 0), scale: isLarge ? 1.25f : 0.9f);
            DaisiesModel.DrawDaisy(place, isLarge ? DaisiesModel.White : DaisiesModel.Pink);
        }
    }
}

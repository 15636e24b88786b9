using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>What lies between the two halves of a <see cref="DachshundModel"/>, as if one saw through the moon: its long striped jumper, on which the player begins.</summary>
sealed class DachshundMatModel : Model
{
    /// <summary>Metres: from the middle of one stripe to that of the next, and how far one colour lies above another.</summary>
    const float Apart = 2.3f, Layer = 0.008f;

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var stripe = -3; stripe <= 3; stripe++)
        {
            var (place, isYellow) = (pen.At(stripe * Apart, 0.015f, 0), stripe % 2 != 0);
            DrawStripe(place.In(DachshundModel.Ear), 0.25f);
            DrawStripe(place.At(0, isYellow ? 2 * Layer : Layer, 0).In(isYellow ? DachshundModel.Yellow : DachshundModel.Cream), 0);
        }
    }

    /// <summary>A rectangle with bulging sides around the pen, so much larger than a stripe, in metres.</summary>
    static void DrawStripe(Pen pen, float more)
    {
        const float Length = 0.56f * Apart, Breadth = 2.05f, Bulge = 4; // 2 would be an ellipse
        pen.Patch(angle =>
        {
            var (far, aside) = MathF.SinCos(angle);
            return MathF.Pow(MathF.Pow(MathF.Abs(aside) / (Length + more), Bulge) + MathF.Pow(MathF.Abs(far) / (Breadth + more), Bulge), -1 / Bulge);
        }, square: 0.7f, around: 40);
    }
}

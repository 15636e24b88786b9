/*
 * Draws the banded tail with a white tip that PassingTail carries along.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>What one sees of a red tabby who is below the table.</summary>
sealed class TailModel : Model
{
    static readonly Paint Fur = new(0xE2904A, 0.02f), White = new(0xFFF3DF, 0.02f);
    static readonly Color Stripe = Color.Hex(0xA04A1C);

    protected override void Draw(Pen pen)
    {
        // A band returns about every 1.5 m of height: fur stays plain up to a sine of 0.3 and is
        // nine tenths Stripe from 0.6.
        pen.Shaded(static (place, fur) => Color.Lerp(fur, Stripe, Math.Clamp(MathF.Sin(place.Y * 4.2f) * 3 - 0.9f, 0, 0.9f))).In(Fur)
            .Bolster(20, (new(0, -1, 0), 0.85f), (new(0.25f, 1.6f, 0), 0.8f), (new(-0.1f, 3.6f, 0), 0.74f), (new(-0.5f, 4.8f, 0), 0.7f));
        pen.In(White).Bolster(18, (new(-0.55f, 5, 0), 0.71f), (new(-0.5f, 6, 0), 0.5f));
    }
}

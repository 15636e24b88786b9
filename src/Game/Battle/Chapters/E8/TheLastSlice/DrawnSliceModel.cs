/*
 * Draws a flat picture of a slice, whose upright direction runs along z on the floor. Draw lays it
 * in sheets, each a little above the one before, so that cream covers icing and the candle covers
 * both. Fill makes each straight-edged sheet out of triangles.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A slice of birthday cake with a candle, drawn on the floor between two who both want it, and confetti far around it.</summary>
sealed class DrawnSliceModel : Model
{
    const float Height = 1.7f;

    /// <summary>The corners of its top, seen from the side, in metres.</summary>
    static readonly Vector2 Tip = new(-2.2f, 0.15f), Rear = new(0.9f, 1.7f), Front = new(2, 0.2f);

    static readonly Paint Cream = new(0xFFFFFF, 0, glow: 0.35f), Icing = new(0xFF5FA8, 0, glow: 0.2f), Wax = new(0x8A54E8, 0, glow: 0.15f), Flame = new(0xFF7A1E, 0, glow: 0.4f);
    static readonly Paint[] Papers = [.. from tone in new uint[] { 0xFF8CC4, 0xFFDC5C } select new Paint(tone, 0, glow: 0.15f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const int Drips = 5;
        pen.At(0, 0.036f, 0).Confetti(40, near: 7, far: 18, Papers);
        pen = pen.At(new(0, 0, 0.15f), scale: 1.22f);
        Fill(pen.At(0, 0.09f, 0).In(Icing), Tip - new Vector2(0, Height), Front - new Vector2(0, Height), Front, Tip);
        Fill(pen.At(0, 0.1f, 0).In(Cream), Tip - new Vector2(0, 0.68f * Height), Front - new Vector2(0, 0.68f * Height), Front - new Vector2(0, 0.46f * Height), Tip - new Vector2(0, 0.46f * Height));
        Fill(pen.At(0, 0.11f, 0).In(Cream), Tip, Front, Rear);
        // Centres lie at 0.1, 0.3 and so on to 0.9 of the front edge, about 0.84 apart; at a
        // radius of 0.43 the drips just meet.
        for (var i = 0; i < Drips; i++)
            if (Vector2.Lerp(Tip, Front, (i + 0.5f) / Drips) is var drip)
                pen.At(drip.X, 0.11f, drip.Y).In(Cream).Round(0.43f, square: 9, around: 20);
        var candle = pen.At(0.3f, 0.12f, 0.8f);
        Fill(candle.In(Wax), new(-0.2f, 0), new(0.2f, 0), new(0.2f, 1.3f), new(-0.2f, 1.3f));
        // Scaled first, then moved: the other way round 1.7 would shrink to about 0.82, inside the
        // wax. Its lower end, at 1.22, overlaps the wax, which ends at 1.3.
        candle.At(Matrix4x4.CreateScale(0.3f, 1, 0.48f) * Matrix4x4.CreateTranslation(0, 0.01f, 1.7f)).In(Flame).Round(1, square: 9, around: 20);
    }

    /// <param name="corners">From x on towards z.</param>
    static void Fill(Pen pen, params Vector2[] corners)
    {
        // A fan from the first corner, so the outline must be convex: four corners give 0-1-2 and
        // 0-2-3.
        int[] rim = [.. from corner in corners select pen.Corner(new(corner.X, 0, corner.Y), Vector3.UnitY)];
        for (var i = 2; i < rim.Length; i++)
            pen.Triangle(rim[0], rim[i - 1], rim[i]);
    }
}

/*
 * Draws the look that T60MissileTemplate gives to Sticky: twelve lumps along the tracks, each with
 * a sagging thread that ends in a flat blob, and two larger lumps at diagonally opposite corners.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.T60;

/// <summary>Chewing gum on the tracks of a tank. It has trodden into it, and pulls threads.</summary>
sealed class GumModel : Model
{
    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 12; i++)
        {
            // Even numbers go left and odd ones right, and whole-number division pairs them: 4 and
            // 5 both lie at 2 * 0.44 - 1.1 = -0.22.
            var (right, along) = (i % 2 == 0 ? -1 : 1, i / 2 * 0.44f - 1.1f);
            pen.In(Pink).Blob(new(right * 0.72f, 0.16f + i % 3 * 0.1f, along), new(0.24f, 0.17f, 0.3f), dents: 0.16f, seed: i);
            var (from, to) = (new Vector3(right * 0.84f, 0.3f, along), new Vector3(right * (1.15f + i % 4 * 0.07f), 0.03f, along + 0.16f * MathF.Sin(i * 2.4f)));
            pen.In(Pink).Taper(0.06f, 0.035f, 6, from, Vector3.Lerp(from, to, 0.5f) - new Vector3(0, 0.07f, 0), to);
            pen.In(Pink).Blob(to, new(0.13f, 0.035f, 0.13f), fineness: 1, dents: 0.1f, seed: i);
        }
        foreach (var end in new[] { -1, 1 })
            pen.In(Pink).Blob(new(0.5f * end, 0.5f, 1.08f * end), new(0.34f, 0.16f, 0.2f), dents: 0.14f, seed: 20 + end);
    }
}

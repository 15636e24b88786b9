/*
 * Draws two slopes of seven stripes each, a dark wall at the positive Z end, and a pole at either
 * end. The measures come from Size, which Tent also uses for its obstacle, so a new size changes
 * both.
 */
namespace Game.Battlefield.Props;

/// <summary>A striped tent, open in front, as children build it of a blanket.</summary>
public sealed class TentModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(2.5f, 1.9f, 2.6f);

    static readonly Paint Red = new(0xD8492F, 0.02f), Cream = new(0xF7E7C6, 0.02f), Pole = new(0xC48A54, 0.1f), Dark = new(0x54382A, 0);

    protected override void Draw(Pen pen)
    {
        const int Stripes = 7;
        var (half, height, length) = (Size.X / 2, Size.Y, Size.Z);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < Stripes; i++)
            {
                // Without the cast, i / Stripes would be a whole-number division and give 0 for
                // each stripe. Stripe 0 runs from -1.3 to about -0.93.
                var (from, to) = ((float)i / Stripes * length - length / 2, (i + 1f) / Stripes * length - length / 2);
                // The ridge hangs lowest in the middle: 0.06 for stripe 3, but only about 0.013
                // for the first and the last.
                var sag = 0.06f * MathF.Sin(MathF.PI * (i + 0.5f) / Stripes);
                // Four outer corners, then the same four moved inwards, give the cloth its
                // thickness.
                pen.In(i % 2 == 0 ? Red : Cream).Convex(0.01f,
                    new(0, height - sag, from), new(0, height - sag, to), new(side * half, 0, from), new(side * half, 0, to),
                    new(0, height - sag - 0.09f, from), new(0, height - sag - 0.09f, to), new(side * (half - 0.08f), 0, from),
                    new(side * (half - 0.08f), 0, to));
            }
        pen.In(Dark).Convex(0.01f, new(-half + 0.1f, 0, length / 2 - 0.06f), new(half - 0.1f, 0, length / 2 - 0.06f),
            new(0, height - 0.12f, length / 2 - 0.06f),
            new(-half + 0.1f, 0, length / 2 - 0.02f), new(half - 0.1f, 0, length / 2 - 0.02f), new(0, height - 0.12f, length / 2 - 0.02f));
        foreach (var end in new[] { -1, 1 })
        {
            // The poles stand 0.05 beyond the cloth and rise above it, so they lie outside Size.
            pen.In(Pole).Rod(new(0, 0, end * (length / 2 + 0.05f)), new(0, height + 0.22f, end * (length / 2 + 0.05f)), 0.05f);
            pen.In(Pole).Ball(new(0, height + 0.25f, end * (length / 2 + 0.05f)), 0.08f, segments: 10);
        }
    }
}

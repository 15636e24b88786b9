/*
 * Turns a nail on the lathe in two parts along z, centred on the origin, with its head at -0.65
 * and its tip at 0.65.
 */
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>It lies on its side, and points forward.</summary>
sealed class NailModel : Model
{
    /// <summary>Metres.</summary>
    public const float Length = 1.3f;
    const float Radius = 0.08f, Head = 0.22f;

    static readonly Paint Bright = new(0xC3C9D0, 0.5f);

    protected override void Draw(Pen pen)
    {
        var nail = pen.Along(new(0, Radius, -Length / 2), Vector3.UnitZ);
        nail.In(Steel).Lathe(10, (0, 0), (Head, 0), (Head, 0.05f), (Radius, 0.07f));
        // The shaft begins at 0.06, inside the head that ends at 0.07, so no gap shows.
        nail.In(Bright).Lathe(8, (Radius, 0.06f), (Radius, Length - 0.18f), (0, Length));
    }
}

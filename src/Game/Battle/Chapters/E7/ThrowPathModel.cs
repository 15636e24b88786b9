using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Small paper stars lead from a spring to the head onto which it throws, or from a hole to that out of which a shell comes, and grow on the way.</summary>
/// <param name="length">Metres.</param>
sealed class ThrowPathModel(float length) : Model
{
    const int Stars = 6;

    /// <summary>How far from both its ends the path begins, in metres: beyond the rim of a hole.</summary>
    const float Margin = 2.4f;

    /// <summary>How many times as large the shade below each is.</summary>
    const float Edge = 1.4f;

    static readonly Paint Paper = new(0xFFFDE0, 0, glow: 1), Shade = new(0x6A3A7A, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var star = 0; star < Stars; star++)
        {
            var (place, size) = (pen.At(new(0, 0.03f, float.Lerp(Margin, length - Margin, star / (Stars - 1f))), turn: new(0, 20 * star, 0)), 0.5f + 0.05f * star);
            place.In(Shade).Star(size * Edge, square: 2);
            place.At(0, 0.03f, 0).In(Paper).Star(size, square: 2);
        }
    }
}

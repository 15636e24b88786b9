using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Small paper stars lead from a spring to the head onto which it throws, or from a hole to that out of which a shell comes, and grow on the way.</summary>
/// <param name="length">Metres.</param>
sealed class ThrowPathModel(float length) : Model
{
    const int Stars = 8;

    /// <summary>How many times as large the shade below each is.</summary>
    const float Edge = 1.4f;

    static readonly Paint Paper = new(0xFFFDE0, 0, glow: 1), Shade = new(0x6A3A7A, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var star = 1; star < Stars; star++)
        {
            var (place, size) = (pen.At(new(0, 0.03f, star * length / Stars), turn: new(0, 20 * star, 0)), 0.45f + 0.05f * star);
            place.In(Shade).Star(size * Edge, square: 2);
            place.At(0, 0.03f, 0).In(Paper).Star(size, square: 2);
        }
    }
}

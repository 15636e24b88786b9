/*
 * Lays 26 slabs in a ring, taking each one's scatter from noise picked by its index.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>A wreath of stones, thrown up round a hole.</summary>
sealed class RubbleModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 3.4f;

    static readonly Paint Stone = new(0xF3E3C4, 0.08f), Pale = new(0xFFF8EC, 0.08f);

    /// <summary>
    /// The first turn swings the pen round the hole, about 13.8 degrees a stone; the second moves
    /// it out and tilts the stone in place. Even stones stay at Radius, only odd ones shift from
    /// it.
    /// </summary>
    protected override void Draw(Pen pen)
    {
        const int Count = 26;
        for (var i = 0; i < Count; i++)
            pen.At(default, turn: new(0, 360f * (i + 0.6f * Noise.Pick(i, 1)) / Count, 0))
                .At(new(0, 0.1f + 0.12f * Noise.Pick(i, 2), Radius + 0.7f * Noise.Pick(i, 3) * (i % 2)), turn: new(-50 * Noise.Pick(i, 4), 70 * Noise.Pick(i, 5) - 35, 40 * Noise.Pick(i, 6) - 20))
                .In(i % 3 == 0 ? Pale : Stone).Box(0, 0, 0, 0.95f, 0.36f, 0.5f, 0.04f);
    }
}

using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

// The small things that nobody bumps into. They stand close where nobody drives: along walls and under trees.
sealed partial class GroundModel
{
    void DrawUndergrowth(Pen pen)
    {
        const int Tries = 16;
        for (var z = 0; z < map.Depth; z++)
            for (var x = 0; x < map.Width; x++)
                if (map[x, z] is { Walls.Count: 0, Surface: Stuff.Grass } column && column.Slope == default)
                    for (var i = 0; i < Tries; i++)
                    {
                        var seed = (z * map.Width + x) * Tries + i;
                        var place = new Vector3((x + 0.04f + 0.92f * Noise.Pick(seed)) * Cell, column.Earth, (z + 0.04f + 0.92f * Noise.Pick(3, seed)) * Cell);
                        Sow(pen, place, seed, column.Earth > 0);
                    }
    }

    void Sow(Pen pen, Vector3 place, int seed, bool isHigh)
    {
        var pick = Noise.Pick(seed, 1, 4);
        var lushness = Between(0.42f, 0.66f, Noise.Rough(place * 0.35f + new Vector3(5))) * (1 - Share(Stuff.Sand, place)) + (isHigh ? 0.2f : 0);
        place.Y += relief.HeightAt(place.X, place.Z) - 0.01f;
        if (pick < (0.10f + 0.75f * lushness) * theme.Undergrowth)
            pen.Tuft(place, 0.8f + 0.8f * Noise.Pick(seed, 2), ColorAt(place), seed);
        else if (pick > 0.975f)
            pen.Pebble(place, 0.7f + Noise.Pick(seed, 8), seed);
        else if (pick > 0.955f && lushness > 0.2f)
            pen.Flowers(place, theme.Flowers[seed % theme.Flowers.Length], seed);
    }
}

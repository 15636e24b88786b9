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
            {
                if (map[x, z] is not { Walls.Count: 0, Surface: not Stuff.Water } column || column.Slope != default)
                    continue;
                if (column.Surface == Stuff.Ice)
                    DrawCracks(pen, x, z);
                for (var i = 0; i < Tries && theme.Undergrowth > 0 && column.Surface != Stuff.Ice; i++)
                {
                    var seed = (z * map.Width + x) * Tries + i;
                    var place = new Vector3((x + 0.04f + 0.92f * Noise.Pick(seed)) * Cell, column.Earth, (z + 0.04f + 0.92f * Noise.Pick(3, seed)) * Cell);
                    Sow(pen, place, seed, column.Earth > 0);
                }
            }
    }

    void Sow(Pen pen, Vector3 place, int seed, bool isHigh)
    {
        var (pick, sandy) = (Noise.Pick(seed, 1, 4), Share(Stuff.Sand, place));
        var lushness = Between(0.42f, 0.66f, Noise.Rough(place * 0.35f + new Vector3(5))) * (1 - sandy) + (isHigh ? 0.2f : 0);
        var blooming = Between(0.5f, 0.62f, Noise.Rough(place * 0.3f + new Vector3(23))) * (1 - sandy) * theme.Undergrowth;
        var ground = ColorAt(place);
        place.Y += relief.HeightAt(place.X, place.Z) - 0.01f;
        if (sandy > 0.55f)
        {
            if (!theme.IsSnowy && pick > 0.97f - 0.3f * Between(0.5f, 0.7f, Noise.Rough(place * 0.5f + new Vector3(31))))
                pen.Pebble(place, 0.5f + 0.9f * Noise.Pick(seed, 8), seed, Color.Lerp(theme.StoneLight, theme.SandDeep, Noise.Pick(seed, 9)));
        }
        else if (pick < (0.10f + 0.75f * lushness) * theme.Undergrowth)
            pen.Tuft(place, 1 + 0.9f * Noise.Pick(seed, 2), ground, seed);
        else if (pick > 0.975f && !theme.IsSnowy) // pebbles lie below the snow
            pen.Pebble(place, 0.7f + Noise.Pick(seed, 8), seed, theme.StoneLight);
        else if (pick > 0.965f - 0.3f * blooming)
            pen.Flowers(place, theme.Flowers[(int)(Noise.Rough(place * 0.2f) * 97) % theme.Flowers.Length], seed);
    }

    /// <summary>White lines in the ice that run on from cell to cell, and branch.</summary>
    void DrawCracks(Pen pen, int x, int z)
    {
        var ice = pen.In(new Paint(Color.Lerp(theme.Ice, Color.White, 0.6f), 0.3f));
        var middle = Node(x, z);
        foreach (var (side, ahead) in new[] { (1, 0), (0, 1), (1, 1) })
            if (map[x + side, z + ahead].Surface == Stuff.Ice && Noise.Pick(x * 3 + side, z * 3 + ahead, 8) < 0.4f)
                Crack(middle, Node(x + side, z + ahead), x * 7 + z * 13 + side);

        Vector3 Node(int column, int row) =>
            new((column + 0.15f + 0.7f * Noise.Pick(column, row, 1)) * Cell, 0.012f + map[x, z].Earth, (row + 0.15f + 0.7f * Noise.Pick(column, row, 2)) * Cell);

        void Crack(Vector3 from, Vector3 to, int seed)
        {
            const int Bends = 5;
            var (way, last) = (to - from, from);
            var aside = new Vector3(-way.Z, 0, way.X);
            for (var i = 1; i <= Bends; i++)
            {
                var next = from + way * i / Bends + aside * (i == Bends ? 0 : 0.16f * (Noise.Pick(seed, i, 3) - 0.5f));
                Splinter(last, next, 0.035f);
                if (Noise.Pick(seed, i, 5) > 0.6f)
                    Splinter(next, next + (way * 0.2f + aside * (Noise.Pick(seed, i, 6) - 0.5f) * 0.5f), 0.022f);
                last = next;
            }
        }

        void Splinter(Vector3 from, Vector3 to, float width)
        {
            var side = new Vector3(from.Z - to.Z, 0, to.X - from.X).Normalised() * width;
            ice.Quad(ice.Corner(from - side, Vector3.UnitY), ice.Corner(to - side * 0.6f, Vector3.UnitY), ice.Corner(to + side * 0.6f, Vector3.UnitY),
                ice.Corner(from + side, Vector3.UnitY));
        }
    }
}

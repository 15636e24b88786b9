using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

// Meadows, and the earth that shows where they end.
sealed partial class GroundModel
{
    /// <summary>How far grass hangs over an edge, in metres.</summary>
    const float Overhang = 0.14f;

    /// <summary>A point of a profile: how far out, how high, and how much it looks up.</summary>
    readonly record struct Rib(float Out, float Height, float Up);

    void DrawLawn(Pen pen, int x, int z)
    {
        var column = map[x, z];
        var (corner, isFlat) = (new Vector3(x * Cell, column.Earth, z * Cell), relief.IsFlat(x, z));
        if (column.Walls.Count > 0)
        {
            DrawSheet(pen.In(new Paint(column.Walls[0].Stuff == Stuff.Stone ? theme.StoneDark : theme.EarthDark, 0)), corner, 1, isFlat: true); // it shows in the joints
            return;
        }
        var squares = pen.Detail == 2 ? 4 : 8;
        DrawSheet(pen.In(new Paint(Color.White, column.Surface == Stuff.Ice ? 0.4f : 0)).Shaded((place, _) => Bank(place, column.Earth)), corner, squares,
            isFlat);
    }

    void DrawSheet(Pen pen, Vector3 corner, int squares, bool isFlat)
    {
        var corners = new int[squares + 1, squares + 1];
        for (var j = 0; j <= squares; j++)
            for (var i = 0; i <= squares; i++)
            {
                var place = corner + new Vector3(i, 0, j) * (Cell / squares);
                corners[i, j] = isFlat ? pen.Corner(place, Vector3.UnitY)
                    : pen.Corner(place with { Y = corner.Y + relief.HeightAt(place.X, place.Z) }, relief.NormalAt(place.X, place.Z));
            }
        for (var j = 0; j < squares; j++)
            for (var i = 0; i < squares; i++)
                pen.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }

    /// <summary>Grass down to the water and sand below; and hills with a dark foot and a light top, or nobody would see them from above.</summary>
    Color Bank(Vector3 place, float earth)
    {
        var depth = earth - place.Y;
        var grass = ColorAt(place with { Y = earth });
        if (depth < 0)
            return grass * (1 - 0.2f * Between(0, 0.25f, -depth) + 0.42f * Between(0.1f, Relief.HillHeight, -depth));
        return depth < 0.02f ? grass : Color.Lerp(grass, Color.Lerp(theme.Sand, theme.SandDeep, Between(0.25f, 0.9f, depth)), Between(0.03f, 0.16f, depth));
    }

    /// <summary>Grass that bulges over a wall of earth.</summary>
    void DrawEdge(Pen pen, int x, int z, (int X, int Z) side, float top, float foot)
    {
        var (outwards, along) = (new Vector3(side.X, 0, side.Z), new Vector3(-side.Z, 0, side.X));
        var middle = new Vector3((x + 0.5f) * Cell, 0, (z + 0.5f) * Cell) + outwards * (Cell / 2);
        var bends = (BendAt(-1), BendAt(1));

        var lip = pen.In(new Paint(Color.White, 0)).Shaded((place, _) => Color.Lerp(ColorAt(place with { Y = top }), theme.Rim,
            0.55f * Between(-0.5f, 0.02f, Vector3.Dot(place - middle, outwards)) * Between(top - 0.25f, top, place.Y)));
        DrawStrip(lip, [new(-0.55f, top + 0.008f, 1), new(-0.25f, top + 0.012f, 1), new(-0.02f, top + 0.012f, 0.9f), new(0.08f, top - 0.03f, 0.65f),
            new(Overhang, top - 0.12f, 0.25f), new(Overhang, top - 0.26f, 0), new(0.02f, top - 0.32f, -0.5f)], fringe: 0.16f);

        var rows = Math.Max(3, (int)((top - foot) * (pen.Detail == 2 ? 1 : 2)));
        var wall = pen.In(new Paint(Color.White, 0)).Shaded((place, _) => Color.Lerp(theme.EarthDark, theme.EarthLight,
            Noise.Smooth(place * new Vector3(0.5f, 3.1f, 0.5f))) * (0.92f + 0.12f * Noise.Smooth(place * 4)));
        DrawStrip(wall, [.. Enumerable.Range(0, rows + 1).Select(row => new Rib(0.015f, float.Lerp(top - 0.15f, foot, (float)row / rows), 0))], fringe: 0);
        if (foot >= 0)
            StudWithStones(pen, middle, along, top, foot, seed: x * 31 + z * 7 + side.X + 3 * side.Z);

        // Whether the edge turns at its end: 1 around an outer corner, -1 into an inner one, 0 if it goes on.
        int BendAt(int end)
        {
            var (nextX, nextZ) = (x + (int)along.X * end, z + (int)along.Z * end);
            return EarthAt(nextX, nextZ) < top ? 1 : EarthAt(nextX + side.X, nextZ + side.Z) >= top ? -1 : 0;
        }

        void DrawStrip(Pen strip, Rib[] ribs, float fringe)
        {
            var steps = strip.Detail == 2 ? 5 : 10;
            var corners = new int[steps + 1, ribs.Length];
            for (var i = 0; i <= steps; i++)
                for (var k = 0; k < ribs.Length; k++)
                {
                    var (rib, bend) = (ribs[k], i == 0 ? -bends.Item1 : i == steps ? bends.Item2 : 0);
                    var place = middle + along * (((float)i / steps - 0.5f) * Cell + bend * rib.Out) + outwards * rib.Out;
                    place.Y = rib.Height - (k >= ribs.Length - 2 ? fringe * Noise.Smooth(new(place.X * 2.6f, top, place.Z * 2.6f)) : 0);
                    corners[i, k] = strip.Corner(place, outwards * (1 - MathF.Abs(rib.Up)) + Vector3.UnitY * rib.Up);
                }
            for (var i = 0; i < steps; i++)
                for (var k = 0; k + 1 < ribs.Length; k++)
                    strip.Quad(corners[i, k], corners[i, k + 1], corners[i + 1, k + 1], corners[i + 1, k]);
        }
    }

    /// <summary>Stones that stick in the earth.</summary>
    static void StudWithStones(Pen pen, Vector3 middle, Vector3 along, float top, float foot, int seed)
    {
        for (var i = 0; i < (int)(1.8f * (top - foot)); i++)
        {
            var place = middle + along * ((Noise.Pick(seed, i) - 0.5f) * 2.5f);
            place.Y = foot + 0.2f + Noise.Pick(i, seed, 5) * (top - foot - 0.8f);
            var radius = 0.07f + 0.11f * Noise.Pick(seed, 3, i);
            var stone = pen.In(i % 2 == 0 ? 0xCDB996u : 0xA88F74u, gloss: 0.05f);
            stone.Blob(place, new Vector3(1.3f, 1, 1.3f) * radius, fineness: 1, dents: 0.25f, seed: seed + i);
        }
    }
}

using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

// Where the map ends, the country goes on: first as high as its edge, then with hills and woods, until the haze takes them.
sealed partial class GroundModel
{
    /// <summary>From where to where the hills rise, and how high the highest is; in metres.</summary>
    const float Foothills = 4, Mountains = 45, Peak = 15;

    /// <summary>Metres from one tree to the next, and from the map to the last.</summary>
    const float TreeStep = 3.6f, Wooded = 46;

    /// <summary>Metres from the map to the lines between which the country is drawn: they are close where players come near.</summary>
    static readonly float[] Lines = [0, 0.75f, 1.5f, 2.5f, 4, 6, 9, 13, 18, 25, 34, 46, 62, 85, 120, 170];

    float? outskirts;

    /// <summary>The height of most of the map's edge, in metres: there the country begins.</summary>
    float Outskirts => outskirts ??= (
        from x in Enumerable.Range(0, map.Width)
        from z in Enumerable.Range(0, map.Depth)
        where x == 0 || z == 0 || x == map.Width - 1 || z == map.Depth - 1
        group x by map[x, z].Earth into height
        orderby height.Count() descending
        select height.Key).First();

    float EarthAt(int x, int z) => IsInside(x, z) ? map[x, z].Earth : Outskirts;

    bool IsInside(int x, int z) => x >= 0 && z >= 0 && x < map.Width && z < map.Depth;

    /// <summary>Each side is a piece of its own: most are out of sight.</summary>
    void DrawCountry(Pen pen)
    {
        foreach (var (x, z) in Sides)
            DrawCountry(pen.Piece($"country {x} {z}", baking: Baking.Scenery with { Rays = 8 }), new(x, z));
    }

    /// <summary>One side, from corner to corner of the map and around the second one.</summary>
    void DrawCountry(Pen pen, Vector2 outwards)
    {
        const int Fan = 6;
        var along = new Vector2(-outwards.Y, outwards.X);
        var (half, depth) = (MathF.Abs(Vector2.Dot(along, map.Size)) / 2, MathF.Abs(Vector2.Dot(outwards, map.Size)) / 2);
        Vector2 At(float aside, float ahead) => map.Size / 2 + along * aside + outwards * ahead;

        var steps = (int)(4 * half / Cell);
        var corners = new int[steps + 1 + Fan, Lines.Length];
        var land = pen.In(new Paint(Color.White, 0)).Shaded((place, _) => CountryColorAt(place));
        for (var i = 0; i <= steps + Fan; i++)
        {
            var foot = At(half * (2f * Math.Min(i, steps) / steps - 1), depth);
            var (sine, cosine) = MathF.SinCos(MathF.PI / 2 * Math.Max(0, i - steps) / Fan);
            for (var k = 0; k < Lines.Length; k++)
            {
                var place = foot + (outwards * cosine + along * sine) * Lines[k];
                corners[i, k] = land.Corner(CountryAt(place), CountryNormalAt(place));
            }
        }
        for (var i = 0; i < steps + Fan; i++)
            for (var k = 0; k + 1 < Lines.Length; k++)
                land.Quad(corners[i, k], corners[i, k + 1], corners[i + 1, k + 1], corners[i + 1, k]);

        for (var i = 0; i < (2 * half + Wooded) / TreeStep; i++)
            for (var k = 0; k < Wooded / TreeStep; k++)
                Plant(pen, At((i + Noise.Pick(i, k, 1)) * TreeStep - half, (k + 0.3f + 0.7f * Noise.Pick(i, k, 2)) * TreeStep + depth), seed: i * 31 + k);
    }

    /// <summary>Woods stand in patches. Farther away there are fewer and larger trees.</summary>
    void Plant(Pen pen, Vector2 place, int seed)
    {
        var (way, isWood) = (WayFromMap(place) / Wooded, Noise.Smooth(new(place.X * 0.07f, 4, place.Y * 0.07f)) > 0.45f);
        if (Noise.Pick(seed, 3) < (isWood ? 0.65f : 0.14f) * (1 - 0.7f * way) * (theme.IsHot ? 0.45f : 1))
            pen.GrowFarAway(new(PlantKind.Tree, CountryAt(place), (0.9f + 0.5f * Noise.Pick(seed, 4)) * (1 + way), seed), theme);
    }

    float WayFromMap(Vector2 place) => Vector2.Max(default, Vector2.Abs(place - map.Size / 2) - map.Size / 2).Length();

    Vector3 CountryAt(Vector2 place)
    {
        var hills = 0.75f * Noise.Smooth(new(place.X * 0.045f, 0, place.Y * 0.045f)) + 0.25f * Noise.Smooth(new(place.X * 0.12f, 7, place.Y * 0.12f));
        return new(place.X, Outskirts + Peak * hills * Between(Foothills, Mountains, WayFromMap(place)), place.Y);
    }

    Vector3 CountryNormalAt(Vector2 place)
    {
        const float Near = 0.7f;
        float Fall(Vector2 way) => CountryAt(place - way).Y - CountryAt(place + way).Y;
        return new Vector3(Fall(new(Near, 0)), 2 * Near, Fall(new(0, Near))).Normalised();
    }

    /// <summary>As on the map; farther away, where the lines are too far apart for patches, softer.</summary>
    Color CountryColorAt(Vector3 place) => Color.Lerp(ColorAt(place with { Y = Outskirts }),
        Color.Lerp(theme.Grass, theme.GrassLight, Noise.Smooth(place * 0.06f)), Between(8, 25, WayFromMap(new(place.X, place.Z))));
}

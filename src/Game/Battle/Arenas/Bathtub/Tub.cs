using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>The measures of the tub, in metres from its middle. Its floor is level, but for the ends, on which one lies.</summary>
static class Tub
{
    /// <summary>Of the inside, from wall to wall.</summary>
    public static readonly Vector2 Size = new(60, 36);

    /// <summary>Of its round corners.</summary>
    public const float Corner = 6;

    /// <summary>How high its rim is.</summary>
    public const float Height = BattleMap.BlockHeight;

    /// <summary>How high the ends are: never under water.</summary>
    public const float EndHeight = 1.1f;

    /// <summary>Where an end begins to rise, and from where on it is level again.</summary>
    public const float Foot = 20, Top = 26.5f;

    /// <summary>Where the first team's duck sits. The other one is the same for the other team.</summary>
    public static readonly Vector2 Duck = new(-13.5f, -9.5f);

    /// <summary>The height of the floor.</summary>
    public static float FloorAt(float x) => EndHeight * Math.Clamp((Math.Abs(x) - Foot) / (Top - Foot), 0, 1);

    /// <summary>Metres from a place to the wall; below 0 behind it.</summary>
    public static float WayToWall(float x, float z)
    {
        var way = Vector2.Abs(new(x, z)) - Size / 2 + new Vector2(Corner);
        return Corner - Vector2.Max(way, default).Length() - Math.Min(0, Math.Max(way.X, way.Y));
    }

    /// <summary>The wall, counter-clockwise and back to its start; each point with the way out of the tub.</summary>
    public static IEnumerable<(Vector2 Place, Vector2 Outwards)> Wall()
    {
        const int Bends = 12, Straights = 12;
        var middle = Size / 2 - new Vector2(Corner);
        Vector2[] centres = [middle, new(-middle.X, middle.Y), -middle, new(middle.X, -middle.Y)];
        for (var corner = 0; corner < 4; corner++)
        {
            for (var i = 0; i <= Bends; i++)
                yield return At(centres[corner], corner + (float)i / Bends);
            for (var i = 1; i < Straights; i++)
                yield return At(Vector2.Lerp(centres[corner], centres[(corner + 1) % 4], (float)i / Straights), corner + 1);
        }
        yield return At(middle, 0);

        static (Vector2, Vector2) At(Vector2 centre, float quarters)
        {
            var (sine, cosine) = MathF.SinCos(quarters * MathF.PI / 2);
            return (centre + new Vector2(cosine, sine) * Corner, new(cosine, sine));
        }
    }
}

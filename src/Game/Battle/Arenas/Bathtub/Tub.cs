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

    /// <summary>The height of the floor.</summary>
    public static float FloorAt(float x) => EndHeight * Math.Clamp((Math.Abs(x) - Foot) / (Top - Foot), 0, 1);

    /// <summary>Metres from a place to the wall; below 0 behind it.</summary>
    public static float WayToWall(float x, float z)
    {
        var way = Vector2.Abs(new(x, z)) - Size / 2 + new Vector2(Corner);
        return Corner - Vector2.Max(way, default).Length() - Math.Min(0, Math.Max(way.X, way.Y));
    }
}

namespace Game.Combat.Strips;

/// <summary>Keeps the strips of tanks that stand side by side off each other: the upper one moves up.</summary>
static class StripSpacing
{
    /// <summary>Pixels by which two may overlap.</summary>
    const float Touch = 0.1f;

    /// <summary>How eagerly they move, for each second.</summary>
    const float Speed = 10;

    /// <summary>What has moved stays the one that makes room, though its tank be a little lower.</summary>
    const float Persistence = 0.5f;

    public static void Arrange(List<HealthStrip> strips)
    {
        strips.Sort(static (one, other) => OrderOf(one).CompareTo(OrderOf(other)));
        Span<float> heights = stackalloc float[strips.Count];
        for (var i = 0; i < strips.Count; i++)
        {
            var strip = strips[i];
            heights[i] = strip.IsSeen ? FreeHeight(strips, heights[..i], strip) : strip.Spot.Y;
            strip.Lift += ((heights[i] - strip.Spot.Y) / strip.Unit.Y - strip.Lift) * Math.Min(1, Time.Delta * Speed);
        }
    }

    /// <summary>The player's own strip stays where it is, and the others make room.</summary>
    static float OrderOf(HealthStrip strip) => strip.isHoledObject ? float.MinValue : strip.Spot.Y + Math.Abs(strip.Lift) * strip.Unit.Y * Persistence;

    /// <summary>The height nearest above its object at which none of those before is in the way; or below, if the screen ends first.</summary>
    static float FreeHeight(List<HealthStrip> strips, ReadOnlySpan<float> heights, HealthStrip strip)
    {
        var above = NextFree(strips, heights, strip, strip.Spot.Y, isUp: true);
        return above <= strip.Highest ? above : NextFree(strips, heights, strip, strip.Spot.Y, isUp: false);
    }

    static float NextFree(List<HealthStrip> strips, ReadOnlySpan<float> heights, HealthStrip strip, float height, bool isUp)
    {
        for (var i = 0; i < heights.Length; i++)
            if (IsInTheWay(strips[i], heights[i], strip, height))
                (height, i) = (isUp ? heights[i] + HeightOf(strips[i]) : heights[i] - HeightOf(strip), -1); // and begin anew
        return height;
    }

    static bool IsInTheWay(HealthStrip other, float otherHeight, HealthStrip strip, float height) =>
        other.IsSeen && Math.Abs(other.Spot.X - strip.Spot.X) < (other.Size.X * other.Unit.X + strip.Size.X * strip.Unit.X) / 2
        && height < otherHeight + HeightOf(other) - Touch && otherHeight < height + HeightOf(strip) - Touch;

    static float HeightOf(HealthStrip strip) => strip.Size.Y * strip.Unit.Y;
}

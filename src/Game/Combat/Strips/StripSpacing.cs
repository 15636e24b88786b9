namespace Game.Combat.Strips;

/// <summary>Keeps the strips of tanks that stand side by side off each other: the upper one moves up.</summary>
static class StripSpacing
{
    /// <summary>The room of a strip, in pixels of a usual screen, and what buffs add to its height.</summary>
    const float Width = 112, Height = 38, BuffHeight = 20;

    /// <summary>How eagerly they move, for each second.</summary>
    const float Speed = 10;

    /// <summary>What has moved up stays above others, though its tank be a little lower.</summary>
    const float Persistence = 0.5f;

    public static void Arrange(List<HealthStrip> strips)
    {
        var scale = Math.Min(Screen.Size.X / Screen.UsualSize.X, Screen.Size.Y / Screen.UsualSize.Y);
        strips.Sort(static (one, other) => OrderOf(one).CompareTo(OrderOf(other)));
        Span<float> heights = stackalloc float[strips.Count];
        for (var i = 0; i < strips.Count; i++)
        {
            var strip = strips[i];
            heights[i] = strip.IsSeen ? FreeHeight(strips, heights[..i], strip, scale) : strip.Spot.Y;
            strip.Lift += (heights[i] - strip.Spot.Y - strip.Lift) * Math.Min(1, Time.Delta * Speed);
        }
    }

    /// <summary>The player's own strip stays where it is, and the others make room.</summary>
    static float OrderOf(HealthStrip strip) => strip.isHoledObject ? float.MinValue : strip.Spot.Y + strip.Lift * Persistence;

    /// <summary>The lowest height from its object on at which none of those before is in the way.</summary>
    static float FreeHeight(List<HealthStrip> strips, ReadOnlySpan<float> heights, HealthStrip strip, float scale)
    {
        var height = strip.Spot.Y;
        for (var i = 0; i < heights.Length; i++)
        {
            var (other, top) = (strips[i], heights[i] + HeightOf(strips[i]) * scale);
            if (other.IsSeen && Math.Abs(other.Spot.X - strip.Spot.X) < Width * scale && height < top && heights[i] < height + HeightOf(strip) * scale)
                (height, i) = (top, -1); // and begin anew
        }
        return height;
    }

    static float HeightOf(HealthStrip strip) => Height + (strip.Parts.Buffs.IsEmpty ? 0 : BuffHeight);
}

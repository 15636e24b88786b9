namespace Game.Combat.Strips;

/// <summary>Keeps the strips of tanks that stand side by side off each other, off the player's own tank and off the interface: the upper one moves up.</summary>
static class StripSpacing
{
    /// <summary>Pixels by which two may overlap.</summary>
    const float Touch = 0.1f;

    /// <summary>How eagerly they move, for each second.</summary>
    const float Speed = 16;

    /// <summary>What has moved stays the one that makes room, though its tank be a little lower.</summary>
    const float Persistence = 0.5f;

    [field: ThreadStatic] static List<Area> Taken => field ??= [];

    public static void Arrange(List<HealthStrip> strips)
    {
        strips.Sort(static (one, other) => OrderOf(one).CompareTo(OrderOf(other)));
        var taken = Taken;
        taken.Clear();
        KeepsStripsOff.AddTo(taken);
        var panels = taken.Count;
        foreach (var strip in strips)
        {
            var way = strip.IsSeen ? WayOut(taken, panels, strip) : default;
            if (strip.IsSeen)
                taken.Add(strip.PlaceAt(strip.Spot + way));
            if (strip.isHoledObject)
                taken.Insert(panels++, strip.TankPlace);
            var share = Math.Min(1, Time.Delta * Speed);
            strip.Lift += (way.Y / strip.Unit.Y - strip.Lift) * share;
            strip.Aside += (way.X / strip.Unit.X - strip.Aside) * share;
        }
    }

    /// <summary>The player's own strip stays where it is, and the others make room.</summary>
    static float OrderOf(HealthStrip strip) => strip.isHoledObject ? float.MinValue : strip.Spot.Y + Math.Abs(strip.Lift) * strip.Unit.Y * Persistence;

    /// <summary>Up or down; or out of a panel to the side, if that is nearer: whoever only touches a long list does not jump over all of it.</summary>
    /// <param name="panels">So many of those places are the interface's, or the player's tank.</param>
    static Vector2 WayOut(List<Area> taken, int panels, HealthStrip strip)
    {
        var lift = FreeHeight(taken, strip) - strip.Spot.Y;
        if (lift == 0)
            return default;
        var (best, place) = (Math.Abs(lift) * (strip.Aside == 0 ? 1 : 1 + Persistence), strip.PlaceAt(strip.Spot));
        var aside = 0f;
        for (var i = 0; i < panels; i++)
            if (Touches(taken[i], place))
                foreach (var way in (ReadOnlySpan<float>)[taken[i].Max.X - place.Min.X + Touch, taken[i].Min.X - place.Max.X - Touch])
                    if (Math.Abs(way) < best && IsFree(taken, place.Shift(new(way, 0))))
                        (best, aside) = (Math.Abs(way), way);
        return aside == 0 ? new(0, lift) : new(aside, 0);
    }

    static bool IsFree(List<Area> taken, Area place)
    {
        if (place.Min.X < 0 || place.Max.X > Screen.Size.X)
            return false;
        foreach (var area in taken)
            if (Touches(area, place))
                return false;
        return true;
    }

    /// <summary>The height nearest above its object at which nothing is in the way; or below, if the screen ends first.</summary>
    static float FreeHeight(List<Area> taken, HealthStrip strip)
    {
        var above = NextFree(taken, strip, isUp: true);
        return above <= strip.Highest ? above : NextFree(taken, strip, isUp: false);
    }

    static float NextFree(List<Area> taken, HealthStrip strip, bool isUp)
    {
        var (height, place) = (strip.Spot.Y, strip.PlaceAt(strip.Spot));
        for (var i = 0; i < taken.Count; i++)
            if (Touches(taken[i], place))
            {
                var way = isUp ? taken[i].Max.Y - place.Min.Y : taken[i].Min.Y - place.Max.Y;
                (height, place, i) = (height + way, place.Shift(new(0, way)), -1); // and begin anew
            }
        return height;
    }

    static bool Touches(Area one, Area other) =>
        one.Min.X < other.Max.X && other.Min.X < one.Max.X && one.Min.Y < other.Max.Y - Touch && other.Min.Y < one.Max.Y - Touch;
}

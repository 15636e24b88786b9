namespace Game.Battlefield.Belongings;

/// <summary>What stuffed animals look with.</summary>
static class Eyes
{
    static readonly Paint White = new(0xFFFFFF, 0.4f, glow: 0.4f), Dark = new(0x241C24, 0.6f);

    /// <summary>A great shiny eye around the pen. It looks along y.</summary>
    /// <param name="radius">In metres.</param>
    /// <param name="iris">Without one there is only a pupil.</param>
    /// <param name="pupil">The latitude of its rim, in degrees: a smaller one shows better where it looks.</param>
    /// <param name="segments">Around it: as many as its size asks for, unless given.</param>
    public static void Eye(this Pen pen, float radius, Paint? iris = null, float pupil = 48, int? segments = null)
    {
        var around = segments ?? (radius > 1 ? 44 : 28);
        pen = pen.At(default, scale: radius);
        pen.In(White).Ball(default, 1, around);
        if (iris is { } paint)
            pen.In(paint).Dome(default, 1.02f, latitude: 32, segments: around);
        pen.In(Dark).Dome(default, 1.04f, latitude: pupil, segments: around);
        pen.In(White).Ball(new(-0.21f, 1, 0.26f), 0.18f, segments: around > 40 ? 20 : 12);
    }
}

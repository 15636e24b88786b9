/*
 * Draws small fittings into a caller's Pen, in that pen's own space, and keeps no state.
 * RunningGear also makes named pieces, and Clockwork later finds the tracks it rolls by the ending
 * "track" of those names.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.Kit;

/// <summary>Small things that tanks carry.</summary>
public static class Fittings
{
    /// <summary>Puts tracks on both sides, as the parts "left track" and "right track".</summary>
    /// <param name="name">Begins the names of the parts.</param>
    public static void RunningGear(this Pen pen, RunningGear gear, string name = "")
    {
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            // Half the difference of the widths puts the track's outer edge at Width / 2: with 1.6
            // and 0.3 its middle lies at 0.65, its edge at 0.8.
            var track = pen.Piece($"{name}{side} track", at: new(right * (gear.Width - gear.TrackWidth) / 2, 0, 0));
            for (var i = 0; i < Kit.RunningGear.Phases; i++)
            {
                var look = i == 0 ? track : track.OtherLook();
                // The left side is the right one mirrored. Without the cast the division would
                // give 0 for each phase; with four phases it gives 0, 0.25, 0.5 and 0.75.
                gear.DrawSide(right > 0 ? look : look.Mirrored(), (float)i / Kit.RunningGear.Phases);
            }
        }
    }

    public static void Hatch(this Pen pen, float x, float y, float z, float radius = 0.15f)
    {
        // Starts 0.02 below y, so the rim sinks into the deck. Only the widths grow with the
        // radius; the crown stays at y + 0.095.
        pen.In(TeamFitting).At(x, y - 0.02f, z).Lathe(16, (radius * 1.15f, 0), (radius * 1.1f, 0.05f), (radius, 0.07f), (radius * 0.9f, 0.1f), (0, 0.115f));
        pen.In(Steel).Box(x, y + 0.1f, z, radius * 1.1f, 0.03f, 0.045f, 0.01f);
    }

    /// <summary>A whip antenna with the team's flag.</summary>
    public static void Pennant(this Pen pen, float x, float y, float z, float height = 0.75f)
    {
        // Sway is set on copies, so the shared paints stay as they are.
        pen.In(Dark with { Sway = 0.15f }).Tube(0.011f, new(x, y, z), new(x, y + height * 0.5f, z - 0.02f), new(x - 0.02f, y + height, z - 0.09f));
        pen.In(Team with { Sway = 0.15f }).Box(x - 0.015f, y + height - 0.08f, z - 0.2f, 0.012f, 0.13f, 0.24f, 0.004f);
    }

    /// <summary>A box under a strap.</summary>
    public static void Pack(this Pen pen, Paint paint, float x, float y, float z, float width, float height, float depth)
    {
        pen.In(paint).Box(x, y, z, width, height, depth);
        // Slightly higher and deeper than the box, or the strap's faces would coincide with the
        // box's.
        pen.In(Dark).Box(x, y, z, width * 0.16f, height + 0.012f, depth + 0.012f, 0.006f);
    }

    /// <summary>A rolled tarpaulin.</summary>
    public static void Roll(this Pen pen, float y, float z, float length)
    {
        const float Radius = 0.07f;
        pen.In(Olive).Rod(new(-length / 2, y, z), new(length / 2, y, z), Radius, segments: 12);
        pen.OnBothSides(side => side.In(Wood).Rod(new(length * 0.28f - 0.02f, y, z), new(length * 0.28f + 0.02f, y, z), Radius * 1.1f, segments: 12));
    }

    /// <summary>A painted number, like a stencil, on a surface that looks up.</summary>
    public static void Number(this Pen pen, string digits, float size = 0.3f)
    {
        var (width, stroke) = (size * 0.52f, size * 0.17f);
        for (var i = 0; i < digits.Length; i++)
        {
            // The minus puts the first digit at the greatest x. At size 0.3 the step is about
            // 0.194, so two digits stand at 0.097 and -0.097. A 1 moves by half its free width,
            // which brings a stroke at x = -0.5 to the middle.
            var digit = pen.In(Cream).At(-(i - (digits.Length - 1) / 2f) * (width + stroke * 0.75f) + (digits[i] == '1' ? (width - stroke) / 2 : 0), 0, 0);
            foreach (var (x, z, isAcross) in Stencil.StrokesOf(digits[i]))
                digit.Box(x * (width - stroke), 0, z * (size - stroke), isAcross ? width : stroke, 0.03f, isAcross ? stroke : size * 0.5f + stroke * 0.4f, 0);
        }
    }
}

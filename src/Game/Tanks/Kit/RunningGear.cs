using Game.Combat.RunningGear;
using static Game.Presentation.Paints;

namespace Game.Tanks.Kit;

/// <summary>Wheels with a track around them, on both sides. Lengths in metres.</summary>
/// <param name="Top">The height below which everything has to fit.</param>
/// <param name="WheelRise">How much higher the first and last wheels are.</param>
public readonly record struct RunningGear(float Length, float Width, float Top, float TrackWidth, int Wheels, float WheelRadius, float WheelRise)
{
    /// <summary>How many looks a track has, each moved on by a part of a link. Shown in turn, they make it roll.</summary>
    public const int Phases = 4;

    /// <summary>The length of a link.</summary>
    public const float Pitch = RollingLinks.Pitch;

    const float Clearance = 0.05f;

    float EndRadius => MathF.Min(WheelRadius, (Top - Clearance) / 2 * 0.8f);
    float EndHeight => MathF.Min(Top - 0.07f - EndRadius, WheelRadius + Clearance + WheelRise);
    float EndPlace => Length / 2 - EndRadius - 0.03f;
    float FirstPlace => EndPlace - EndRadius * 0.55f - WheelRadius * 0.75f;

    /// <param name="pen">In the middle of the track of the right side, seen from outside.</param>
    internal void DrawSide(Pen pen, float phase)
    {
        for (var i = 0; i < Wheels; i++)
            DrawWheel(pen.At(0, WheelRadius + Clearance, float.Lerp(-FirstPlace, FirstPlace, i / MathF.Max(1, Wheels - 1))), WheelRadius, phase);
        foreach (var end in new[] { -1, 1 })
            DrawWheel(pen.At(0, EndHeight, end * EndPlace), EndRadius, phase);
        DrawLinks(pen, phase);
    }

    void DrawWheel(Pen pen, float radius, float phase)
    {
        var width = TrackWidth * 0.78f;
        var axle = pen.Along(new(-TrackWidth * 0.3f, 0, 0), Vector3.UnitX);
        if (pen.Detail > 1)
        {
            axle.In(Dark).Lathe(12, (radius, 0), (radius, width), (radius * 0.7f, width));
            axle.In(TeamFitting).Lathe(12, (radius * 0.7f, width), (0, width));
            return;
        }
        axle.In(Dark).Lathe(12, (radius, 0), (radius, width), (radius * 0.74f, width + 0.015f));
        if (pen.Detail > 0)
        {
            axle.In(TeamFitting).Lathe(12, (radius * 0.78f, width), (radius * 0.4f, width - 0.02f), (0, width + 0.02f));
            return;
        }
        axle.In(TeamFitting).Lathe(12, (radius * 0.78f, width), (radius * 0.66f, width - 0.02f), (radius * 0.3f, width - 0.02f),
            (radius * 0.24f, width + 0.03f), (0, width + 0.03f));
        var holes = (int)MathF.Round(MathF.Tau * radius / Pitch); // one moves into the place of the next while the track moves on by a link
        for (var i = 0; i < holes; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + phase) / holes);
            axle.In(Black).At(radius * 0.48f * cosine, width - 0.018f, radius * 0.48f * sine).Lathe(6, (radius * 0.11f, 0), (0, 0));
        }
    }

    void DrawLinks(Pen pen, float phase)
    {
        var loop = Loop();
        var count = Math.Max(12, (int)(loop.Length / (pen.Detail > 1 ? 0.22f : Pitch)));
        var pitch = loop.Length / count;
        for (var i = 0; i < count; i++)
        {
            var (back, front) = (loop.At((i + phase - 0.5f) * pitch), loop.At((i + phase + 0.5f) * pitch));
            var (middle, along) = ((back + front) / 2, Vector2.Normalize(front - back));
            var link = pen.At(new Matrix4x4(1, 0, 0, 0, 0, along.X, -along.Y, 0, 0, along.Y, along.X, 0, 0, middle.Y, middle.X, 1));
            link.In(Link).Box(0, 0, 0, TrackWidth, 0.045f, pitch * 0.8f, 0, topDepth: 1.25f); // on the inside they touch: one sees no ground through a track
            if (pen.Detail == 0)
                link.In(Tooth).Box(0, -0.03f, 0, TrackWidth * 0.88f, 0.04f, pitch * 0.3f, 0);
        }
    }

    /// <summary>The way of the track around its wheels, as (z, y).</summary>
    Loop Loop()
    {
        var (height, radius, place, first) = (EndHeight, EndRadius + 0.02f, EndPlace, FirstPlace);
        var (low, large) = (WheelRadius + Clearance, WheelRadius + 0.02f);
        Vector2[] rims = [.. Circle(-place, height, radius), .. Circle(place, height, radius), .. Circle(-first, low, large), .. Circle(first, low, large)];
        return new(Outline.Around(rims, point => point));

        static IEnumerable<Vector2> Circle(float z, float y, float radius) =>
            Enumerable.Range(0, 24).Select(i => MathF.SinCos(MathF.Tau * i / 24)).Select(turn => new Vector2(z + turn.Cos * radius, y + turn.Sin * radius));
    }
}

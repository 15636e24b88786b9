using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Painted on the floor, with a dashed line: ahead, to the left, ahead again, and to the right up a ramp.</summary>
sealed class SiteRoadModel : Model
{
    /// <summary>Metres. <see cref="Bend"/> is how far before a corner it begins to turn.</summary>
    const float Breadth = 2.3f, Dash = 0.9f, Bend = 1.6f;

    static readonly Paint Tar = new(0x6E82A2, 0), White = new(0xFFFBF0, 0);

    static readonly Vector2[] Corners = [new(0, -4.4f), new(0, 0), new(-4.5f, 0), new(-4.5f, 6), new(-2.9f, 6)];

    static readonly float Length = Enumerable.Range(1, Corners.Length - 1).Sum(static i => Vector2.Distance(Corners[i - 1], Corners[i]));

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.03f, 0).In(Tar).Ribbon(Way, 0, Length, Breadth, steps: 60);
        for (var at = Dash / 2; at + Dash < Length; at += 2 * Dash)
            pen.At(0, 0.045f, 0).In(White).Ribbon(Way, at, at + Dash, 0.24f, steps: 4);
    }

    /// <summary>The mean of a piece of the way with its corners has none.</summary>
    static Vector2 Way(float at)
    {
        const int Half = 8;
        return Enumerable.Range(-Half, 2 * Half + 1).Aggregate(default(Vector2), (sum, i) => sum + Cornered(at + i * Bend / Half)) / (2 * Half + 1);
    }

    /// <summary>It goes straight on at both ends.</summary>
    static Vector2 Cornered(float at)
    {
        for (var i = 1; ; i++)
        {
            var length = Vector2.Distance(Corners[i - 1], Corners[i]);
            if (at <= length || i == Corners.Length - 1)
                return Vector2.Lerp(Corners[i - 1], Corners[i], at / length);
            at -= length;
        }
    }
}

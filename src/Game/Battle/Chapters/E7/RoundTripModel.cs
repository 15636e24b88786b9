using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The way of an arrow that flew round: a rainbow on the ground that leaves somebody backwards, sweeps round in a circle, and grows until it ends.</summary>
/// <param name="from">As x and z of the scene.</param>
/// <param name="to">Where it ends.</param>
sealed class RoundTripModel(Vector2 from, Vector2 to) : Model
{
    /// <summary>How broad the rainbow is at its start and its end, and its white rim there, in metres.</summary>
    const float Narrow = 1, Broad = 2.6f, Rim = 0.28f;

    /// <summary>How far to the left of both its ends the middle of its circle is, in metres.</summary>
    const float Aside = 2.6f;

    const int Steps = 70;

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.4f);

    /// <summary>From the inside out.</summary>
    static readonly Paint[] Rainbow = [.. new uint[] { 0x8A5CF5, 0x2FA8F5, 0x5CD65A, 0xFFE03A, 0xFF9A2E, 0xFF5C9E }.Select(static rgb => new Paint(rgb, 0, glow: 0.15f))];

    /// <summary>Of its circle.</summary>
    readonly Vector2 middle = (from + to) / 2 - new Vector2(Aside, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(White).Ribbon(WayAt, 0, 1, static part => BreadthAt(part) + 2 * Rim * (0.4f + 0.6f * part), Steps);
        for (var i = 0; i < Rainbow.Length; i++)
        {
            var aside = (i + 0.5f) / Rainbow.Length - 0.5f;
            pen.At(0, 0.035f, 0).In(Rainbow[i]).Ribbon(part => WayAt(part) + aside * BreadthAt(part) * OutwardsAt(part), 0, 1, static part => BreadthAt(part) / Rainbow.Length, Steps);
        }
    }

    static float BreadthAt(float part) => float.Lerp(Narrow, Broad, part);

    Vector2 WayAt(float part) => middle + float.Lerp(Vector2.Distance(middle, from), Vector2.Distance(middle, to), part) * OutwardsAt(part);

    /// <summary>It goes round clockwise.</summary>
    Vector2 OutwardsAt(float part)
    {
        var (sine, cosine) = MathF.SinCos(float.Lerp(AngleOf(from), AngleOf(to) - MathF.Tau, part));
        return new(cosine, sine);

        float AngleOf(Vector2 place) => MathF.Atan2(place.Y - middle.Y, place.X - middle.X);
    }
}

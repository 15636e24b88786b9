namespace Game.Devices.Belts;

/// <summary>A quarter of a round belt: its middle is the corner ahead on the left, and it leads from the left to there.</summary>
public sealed class BeltCornerModel : BeltModel
{
    const int Slats = 4;

    /// <summary>Degrees from slat to slat.</summary>
    public const float SlatAngle = 90f / Slats;

    protected override void Draw(Pen pen)
    {
        const float Half = Size / 2, Inner = Half - Width / 2, Outer = Half + Width / 2;
        var centre = pen.At(-Half, 0, Half);
        for (var i = 0; i < Slats; i++)
        {
            centre.In(Under).Convex(0, Sector(i, 1, 0, 0.025f, Inner, Outer));
            centre.In(Rail).Convex(0.02f, Sector(i, 1, 0, 0.135f, Inner - 0.17f, Inner - 0.01f));
            centre.In(Rail).Convex(0.02f, Sector(i, 1, 0, 0.135f, Outer + 0.01f, Outer + 0.17f));
        }
        var slats = pen.Piece("slats", at: new(-Half, 0.04f, Half), baking: Baking.None);
        for (var i = 0; i < Slats; i++)
            slats.In(Wood).Convex(0.01f, Sector(i, 0.94f, 0, Thickness, Inner + 0.03f, Outer - 0.03f));
    }

    static Vector3[] Sector(int slat, float share, float low, float high, float inner, float outer) =>
    [
        .. from angle in new[] { slat + (1 - share) / 2, slat + (1 + share) / 2 } from radius in new[] { inner, outer } from height in new[] { low, high }
        select On(angle, radius, height),
    ];

    /// <param name="slat">0 is where the belt begins, <see cref="Slats"/> where it ends.</param>
    static Vector3 On(float slat, float radius, float height)
    {
        var (sine, cosine) = MathF.SinCos(slat / Slats * MathF.PI / 2);
        return new(sine * radius, height, -cosine * radius);
    }
}

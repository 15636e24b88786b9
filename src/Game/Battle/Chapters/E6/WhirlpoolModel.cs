using Game.Devices.Wormholes;

namespace Game.Battle.Chapters.E6;

/// <summary>Water that turns round a drain, dark where it is deep: it lies below the foam, as wide as a small drain.</summary>
sealed class WhirlpoolModel : Model
{
    const int Arms = 7;

    /// <summary>From its middle, as shares of the radius: where the drain shows, and where it ends.</summary>
    const float Hole = 0.13f, Rim = 0.62f;

    /// <summary>How far its arms reach beyond the rim, as a share of that.</summary>
    const float Reach = 0.05f;

    static readonly Color Deep = Color.Hex(0x0B3F86), Bright = Color.Hex(0x3FA6DE);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const int Rings = 12, Steps = 112;
        pen = pen.In(new Paint(Bright, 0.3f)).Shaded(Stir);
        int[][] rings = [.. from ring in Enumerable.Range(0, Rings + 1) select (int[])[.. from step in Enumerable.Range(0, Steps + 1) select On((float)ring / Rings, MathF.Tau * step / Steps)]];
        foreach (var (inner, outer) in rings.Zip(rings.Skip(1)))
            for (var i = 0; i < Steps; i++)
                pen.Quad(inner[i], outer[i], outer[i + 1], inner[i + 1]);

        int On(float share, float angle)
        {
            var arm = share * share * MathF.Sin(Arms * angle);
            var (way, away) = (MathF.SinCos(angle), DrainModel.Radius * float.Lerp(Hole, Rim, share) * (1 + Reach * arm));
            return pen.Corner(new(way.Cos * away, 0.03f, way.Sin * away), Vector3.UnitY);
        }
    }

    static Color Stir(Vector3 place, Color water)
    {
        var away = place.XZ_To_Vector2().Length() / DrainModel.Radius;
        var stripe = MathF.Sin(Arms * (MathF.Atan2(place.Z, place.X) + 1.5f * MathF.Log(away / Rim)));
        return Color.Lerp(Deep, water, Math.Clamp(1.15f * (away - Hole) / (Rim - Hole) - 0.1f + 0.2f * stripe, 0, 1));
    }
}

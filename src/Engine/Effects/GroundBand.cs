namespace Engine.Effects;

/// <summary>
/// The print of a track, through points that its maker knows. See <see cref="GroundTrail"/> for a line that makes itself.
/// </summary>
public sealed class GroundBand : Visual<GroundBand>
{
    static readonly Color Color = Color.Hex(0x4F3A24, 0.7f);

    /// <summary>In the world. Change them at any time.</summary>
    public List<BandPoint> Points { get; } = [];

    /// <summary>Metres.</summary>
    public float Width { get; set; } = 0.35f;

    internal void Draw(EffectBatch batch)
    {
        for (var i = 1; i < Points.Count; i++)
        {
            var (from, to) = (Points[i - 1], Points[i]);
            if (from.Strength > 0 || to.Strength > 0)
                batch.Print(from.Place, from.Side * (Width / 2), Color.Fade(i == 1 ? 0 : from.Strength), to.Place, to.Side * (Width / 2), Color.Fade(to.Strength),
                    new(from.Along, to.Along), bars: 1);
        }
    }
}

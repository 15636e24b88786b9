namespace Engine.Effects;

/// <summary>A soft halo around a lamp, the head of a shell, or whatever shines by itself.</summary>
public sealed class Glow : Visual<Glow>
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Metres.</summary>
    public float Radius { get; set; } = 0.5f;

    internal void Draw(EffectBatch batch) => batch.Light(Object.Position, Radius * Object.Scale.Y, Color);
}

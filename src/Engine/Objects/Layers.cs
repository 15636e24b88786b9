namespace Engine.Objects;

/// <summary>A choice of layers, for cameras and rays: <c>Layers.Of(Layer.Default, Layer.Water)</c>.</summary>
public readonly record struct Layers(uint Bits)
{
    public static readonly Layers None = new(0), All = new(uint.MaxValue);

    public static Layers Of(params ReadOnlySpan<Layer> layers)
    {
        var chosen = None;
        foreach (var layer in layers)
            chosen |= layer;
        return chosen;
    }

    public bool Has(Layer layer) => (Bits >> (int)layer & 1) != 0;

    public static implicit operator Layers(Layer layer) => new(1u << (int)layer);
    public static Layers operator |(Layers one, Layers other) => new(one.Bits | other.Bits);
    public static Layers operator ~(Layers layers) => new(~layers.Bits);
}

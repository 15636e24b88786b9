using System.Collections;
using System.Runtime.CompilerServices;

namespace Engine.Objects;

/// <summary>A choice of layers, for cameras and rays, written as <c>[Layer.Default, Layer.Water]</c>.</summary>
[CollectionBuilder(typeof(Layers), nameof(Of))]
public readonly record struct Layers(uint Bits) : IEnumerable<Layer>
{
    public static readonly Layers All = new(uint.MaxValue);

    /// <summary>What rays meet unless they say otherwise.</summary>
    public static readonly Layers Usual = ~Of(Layer.IgnoreRays);

    public static Layers Of(params ReadOnlySpan<Layer> layers)
    {
        var bits = 0u;
        foreach (var layer in layers)
            bits |= 1u << (int)layer;
        return new(bits);
    }

    /// <summary>Looks layers up by the names that data use, such as "Ignore Raycast".</summary>
    public static Layers Named(params ReadOnlySpan<string> names)
    {
        var bits = 0u;
        foreach (var name in names)
            bits |= 1u << (int)(Enum.TryParse<Layer>(name.Replace(" ", "").Replace("Raycast", "Rays"), ignoreCase: true, out var layer) ? layer
                : throw new ArgumentException($"There is no layer \"{name}\"."));
        return new(bits);
    }

    public bool Has(Layer layer) => (Bits >> (int)layer & 1) != 0;

    public static implicit operator Layers(Layer layer) => new(1u << (int)layer);
    public static Layers operator &(Layers one, Layers other) => new(one.Bits & other.Bits);
    public static Layers operator ~(Layers layers) => new(~layers.Bits);

    public IEnumerator<Layer> GetEnumerator()
    {
        foreach (var layer in Enum.GetValues<Layer>())
            if (Has(layer))
                yield return layer;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

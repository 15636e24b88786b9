namespace Engine.Effects;

/// <summary>What chance holds for one particle: whenever somebody looks, the same values in the same order.</summary>
struct Fate
{
    uint bits;

    public Fate(int seed, int particle)
    {
        bits = unchecked((uint)seed * 0x9E3779B9 ^ (uint)particle * 0x85EBCA6B);
        bits = unchecked((bits ^ bits >> 16) * 0x7FEB352D);
        bits = unchecked((bits ^ bits >> 15) * 0x846CA68B);
    }

    /// <summary>From 0 up to 1.</summary>
    public float Next()
    {
        bits = unchecked(bits * 1664525 + 1013904223);
        return (bits >> 8) / (float)(1 << 24);
    }
}

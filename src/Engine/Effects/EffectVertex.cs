using System.Runtime.InteropServices;

namespace Engine.Effects;

/// <summary>One corner of a quad of an effect: 32 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
struct EffectVertex
{
    public Vector3 Position;

    /// <summary>Where the corner lies in the shape, from -1 to 1 across. The third value is the shape's own.</summary>
    public Vector3 Spot;

    public Bytes4 Color;

    /// <summary>The shape and a seed, two values of the shape's own, and how much it shines.</summary>
    public Bytes4 Look;
}

using System.Runtime.InteropServices;

namespace Engine.Modelling;

/// <summary>One corner of a triangle: 32 bytes, the same for everything solid.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex
{
    public Vector3 Position, Normal;

    /// <summary>Albedo (sRGB), and in the fourth byte how much of the sky the corner sees.</summary>
    public Bytes4 Albedo;

    /// <summary>Share of the team's colour, gloss, own light, and sway in the wind. Static shapes keep the baked sun in the first.</summary>
    public Bytes4 Surface;
}

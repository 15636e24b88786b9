using System.Runtime.InteropServices;

namespace Engine.Desktop.Ui;

/// <summary>What the shader can draw in a quad.</summary>
enum QuadKind { Box, Shadow, Picture, Glow, DistanceGlyph }

/// <summary>One quad as the graphics card reads it: sixteen bytes an entry, and four for each colour at the end.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
struct Quad
{
    /// <summary>The corners in clip space, against the clock from the lower left.</summary>
    public Vector4 LeftBottom, RightBottom, RightTop, LeftTop;

    /// <summary>Left, bottom, right and top in the texture.</summary>
    public Vector4 Picture;

    /// <summary>Left, bottom, right and top, as seen from the middle of the shape that it shows.</summary>
    public Vector4 Extent;

    /// <summary>Radius, border, kind with half the greyness behind the point, and the reach of a shadow or the part of a round shape.</summary>
    public Vector4 Shape;

    /// <summary>Where the lower left corner is in the mask, whose sides are at -1 and 1; then the way to the right one.</summary>
    public Vector4 MaskOrigin;

    /// <summary>The way to the upper left corner in the mask, then half the size of the shape.</summary>
    public Vector4 MaskUp;

    public uint Top, Bottom, EdgeTop, EdgeBottom;
}

namespace Engine.Desktop.Ui;

/// <summary>What the shader can draw in a quad.</summary>
enum QuadKind { Box, Shadow, Picture, Glow, DistanceGlyph }

/// <summary>One quad, before it is taken apart into its corners.</summary>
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

    /// <summary>Writes the corners, against the clock from the lower left.</summary>
    public readonly void Write(Span<Corner> corners)
    {
        var half = new Vector2(MaskUp.Z, MaskUp.W);
        var (mask, along, upwards) = (new Vector2(MaskOrigin.X, MaskOrigin.Y), new Vector2(MaskOrigin.Z, MaskOrigin.W), new Vector2(MaskUp.X, MaskUp.Y));
        Write(ref corners[0], LeftBottom, new(Picture.X, Picture.Y, Extent.X, Extent.Y), new(mask, half.X, half.Y), Bottom, EdgeBottom);
        Write(ref corners[1], RightBottom, new(Picture.Z, Picture.Y, Extent.Z, Extent.Y), new(mask + along, half.X, half.Y), Bottom, EdgeBottom);
        Write(ref corners[2], RightTop, new(Picture.Z, Picture.W, Extent.Z, Extent.W), new(mask + along + upwards, half.X, half.Y), Top, EdgeTop);
        Write(ref corners[3], LeftTop, new(Picture.X, Picture.W, Extent.X, Extent.W), new(mask + upwards, half.X, half.Y), Top, EdgeTop);
    }

    readonly void Write(ref Corner corner, Vector4 clip, Vector4 pictureAndPlace, Vector4 maskAndHalf, uint color, uint edgeColor)
    {
        (corner.Clip, corner.PictureAndPlace, corner.MaskAndHalf, corner.Shape) = (clip, pictureAndPlace, maskAndHalf, Shape);
        (corner.Color, corner.EdgeColor) = (color, edgeColor);
    }
}

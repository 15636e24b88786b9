using System.Runtime.InteropServices;

namespace Engine.Desktop.Ui;

/// <summary>One corner of a quad as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
struct Corner
{
    /// <summary>In clip space already, so that flat and standing canvases share a stream.</summary>
    public Vector4 Clip;

    /// <summary>The place in the texture, then that in the shape, from its middle.</summary>
    public Vector4 PictureAndPlace;

    /// <summary>The place in the mask, then half the size of the shape.</summary>
    public Vector4 MaskAndHalf;

    /// <summary>As <see cref="Quad.Shape"/>.</summary>
    public Vector4 Shape;

    public uint Color, EdgeColor;
}

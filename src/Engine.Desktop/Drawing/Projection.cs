namespace Engine.Desktop.Drawing;

/// <summary>The border between the game's left-handed space and the graphics library's: nothing else is ever mirrored.</summary>
static class Projection
{
    /// <param name="height">Metres that are seen in a distance of a metre.</param>
    public static Matrix4x4 Perspective(float height, float aspect, float near, float far)
    {
        var zoom = 2 / height;
        return new(
            zoom / aspect, 0, 0, 0,
            0, zoom, 0, 0,
            0, 0, (far + near) / (far - near), 1,
            0, 0, -2 * far * near / (far - near), 0);
    }

    /// <param name="width">Metres, as the height.</param>
    public static Matrix4x4 Orthographic(float width, float height, float near, float far) => new(
        2 / width, 0, 0, 0,
        0, 2 / height, 0, 0,
        0, 0, 2 / (far - near), 0,
        0, 0, -(far + near) / (far - near), 1);
}

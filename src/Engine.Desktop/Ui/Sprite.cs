namespace Engine.Desktop.Ui;

/// <summary>A picture in the atlas.</summary>
/// <param name="Area">Left, bottom, right and top in the texture.</param>
/// <param name="Size">In pixels.</param>
/// <param name="Offset">From the pen to the upper left corner, in pixels; y runs up.</param>
readonly record struct Sprite(Vector4 Area, Vector2 Size, Vector2 Offset)
{
    public bool IsNothing => Size.X <= 0;
}

namespace Engine.Ui;

/// <summary>Shows what a camera draws into a picture, such as a tank on a card.</summary>
public sealed class PictureView : Image
{
    public Picture? Picture { get; set; }

    /// <summary>Whether it keeps its shape, and leaves the rest of the rectangle empty. Else it is stretched.</summary>
    public bool KeepsShape { get; set; } = true;

    /// <summary>Makes the rectangle as large as the picture: one unit a pixel.</summary>
    public void TakeNativeSize()
    {
        if (Picture != null)
            Rect.Size = new(Picture.Width, Picture.Height);
    }

    protected internal override void Paint(Brush brush)
    {
        if (Picture == null)
            return;
        var (area, size) = (Rect.Area, new Vector2(Picture.Width, Picture.Height));
        var scale = Math.Min(area.Size.X / size.X, area.Size.Y / size.Y);
        brush.Picture(Picture, KeepsShape ? Area.Around(area.Centre, size * scale) : area, Portion);
    }
}

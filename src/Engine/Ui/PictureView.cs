namespace Engine.Ui;

/// <summary>Shows what a camera draws into a picture, such as a tank on a card. It keeps its shape, and leaves the rest of the rectangle empty.</summary>
public sealed class PictureView : Image
{
    public Picture? Picture { get; set; }

    protected internal override void Paint(Brush brush)
    {
        if (Picture == null)
            return;
        var (area, size) = (Rect.Area, new Vector2(Picture.Width, Picture.Height));
        var scale = Math.Min(area.Size.X / size.X, area.Size.Y / size.Y);
        brush.Picture(Picture, Area.Around(area.Centre, size * scale), Portion);
    }
}

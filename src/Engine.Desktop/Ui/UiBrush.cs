using Engine.Desktop.Ui.Fonts;
using Engine.Desktop.Ui.Icons;

namespace Engine.Desktop.Ui;

/// <summary>Turns what graphics draw into quads.</summary>
/// <param name="textureOf">Finds what a camera has drawn; null if nothing yet.</param>
sealed partial class UiBrush(QuadStream quads, Atlas atlas, GlyphStore glyphs, IconStore icons, Func<Picture, uint?> textureOf) : Brush
{
    readonly Stack<Matrix4x4> masks = new();
    Canvas canvas = null!;
    Matrix4x4 worldToClip;
    Plane plane, pixels;
    UiObject place = null!;
    Vector4 tint;
    float greyness, sharpness;
    Finish? finish;
    Color? stain;

    /// <summary>That of the canvas, unless the object has been larger or smaller for a while: letters are not drawn anew for each step of a movement.</summary>
    public override float PixelsPerUnit => sharpness;

    /// <summary>Begins a canvas. On the screen, places in the world are pixels.</summary>
    public void Begin(Canvas canvas, in Matrix4x4 worldToClip)
    {
        (this.canvas, this.worldToClip, sharpness) = (canvas, worldToClip, canvas.PixelsPerUnit);
        masks.Clear();
    }

    internal override void Go(UiObject rect)
    {
        place = rect;
        plane = PlaneOf(rect.ToWorld);
        if (canvas.IsInScene)
            return;
        pixels = PlaneOf(Matrix4x4.Identity);
        var scale = new Vector2(rect.ToWorld.M11, rect.ToWorld.M12).Length();
        sharpness = scale == rect.LastScale && scale > 0 ? scale : canvas.PixelsPerUnit;
        if (!quads.IsCounted)
            rect.LastScale = scale;
    }

    internal override void Dip(Color color, float greyness, Finish? finish)
    {
        (tint, this.greyness, this.finish) = (color, greyness, finish);
        if (Bends)
            PrepareToBend();
    }

    public override void Lift(float height) => plane = PlaneOf(Matrix4x4.CreateTranslation(0, 0, -height) * place.ToWorld);

    public override void Stain(Color? color) => stain = color;

    internal override void BeginMask(UiObject rect)
    {
        Matrix4x4.Invert(rect.ToWorld, out var toRect);
        var area = rect.Area;
        if (masks.TryPeek(out var outer))
            area = Overlap(area, rect.ToWorld * outer);
        var (centre, size) = (area.Centre, Vector2.Max(area.Size, new(0.01f)) / 2);
        masks.Push(toRect * Matrix4x4.CreateTranslation(-centre.X, -centre.Y, 0) * Matrix4x4.CreateScale(1 / size.X, 1 / size.Y, 1));
    }

    internal override void EndMask() => masks.Pop();

    Plane PlaneOf(in Matrix4x4 toWorld) => new(toWorld, worldToClip, masks.TryPeek(out var mask) ? mask : null);

    /// <summary>What an outer mask, with its sides at -1 and 1, leaves of an area. It counts as upright.</summary>
    static Area Overlap(Area area, in Matrix4x4 toOuter)
    {
        if (!Matrix4x4.Invert(toOuter, out var toArea))
            return area;
        var (one, other) = (Vector2.Transform(new(-1), toArea), Vector2.Transform(Vector2.One, toArea));
        var (min, max) = (Vector2.Max(area.Min, Vector2.Min(one, other)), Vector2.Min(area.Max, Vector2.Max(one, other)));
        return new(min, Vector2.Max(min, max));
    }
}

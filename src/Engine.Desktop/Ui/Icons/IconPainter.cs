using SkiaSharp;

namespace Engine.Desktop.Ui.Icons;

/// <summary>Makes a family of all icons: the same dark line, heavier below, the same light from above and shade below.</summary>
static class IconPainter
{
    const float Box = 72, Margin = 4, Rim = 2.4f;

    /// <summary>Below this size icons need a thicker line, and have no room for light.</summary>
    const int Small = 40, Tiny = 26;

    static readonly SKColor Coal = new(0x1B, 0x20, 0x36), Dusk = new(0x30, 0x10, 0x4A);
    static readonly SKColor Light = SKColors.White.WithAlpha(130), Shade = new(40, 10, 60, 60);

    /// <param name="size">Pixels of its width and height.</param>
    public static void Draw(SKCanvas canvas, IconLayer[] layers, int size)
    {
        canvas.Save();
        canvas.Scale(size / Box);
        canvas.Translate(Margin, Margin - 1);
        DrawLine(canvas, layers, size < Small ? 6.5f : 5);
        foreach (var layer in layers)
        {
            Fill(canvas, layer);
            if (layer.IsFlat || size < Tiny)
                continue;
            DrawRim(canvas, layer.Path, Rim, Light);
            DrawRim(canvas, layer.Path, -Rim, Shade);
        }
        canvas.Restore();
    }

    static void DrawLine(SKCanvas canvas, IconLayer[] layers, float width)
    {
        using var ink = new SKPaint
        {
            Color = Coal,
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
        };
        for (var drop = 0; drop <= 2; drop += 2)
        {
            canvas.Save();
            canvas.Translate(0, drop);
            foreach (var layer in layers)
                if (!layer.IsFlat)
                    canvas.DrawPath(layer.Path, ink);
            canvas.Restore();
        }
    }

    static void Fill(SKCanvas canvas, IconLayer layer)
    {
        using var paint = new SKPaint { Color = layer.Color, IsAntialias = true };
        if (!layer.IsFlat)
            paint.Shader = SKShader.CreateLinearGradient(new(0, layer.Path.Bounds.Top), new(0, layer.Path.Bounds.Bottom),
                [Mix(layer.Color, SKColors.White, 0.16f), Mix(layer.Color, Dusk, 0.14f)], null, SKShaderTileMode.Clamp);
        canvas.DrawPath(layer.Path, paint);
        paint.Shader?.Dispose();
    }

    /// <summary>Colours the edge that a shape shows if it is moved up or down a little.</summary>
    static void DrawRim(SKCanvas canvas, SKPath path, float way, SKColor color)
    {
        using var moved = new SKPath(path);
        moved.Transform(SKMatrix.CreateTranslation(0, way));
        using var rim = path.Op(moved, SKPathOp.Difference);
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        if (rim != null)
            canvas.DrawPath(rim, paint);
    }

    static SKColor Mix(SKColor from, SKColor to, float part) => new(
        (byte)(from.Red + (to.Red - from.Red) * part),
        (byte)(from.Green + (to.Green - from.Green) * part),
        (byte)(from.Blue + (to.Blue - from.Blue) * part));
}

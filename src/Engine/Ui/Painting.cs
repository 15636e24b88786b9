namespace Engine.Ui;

/// <summary>Goes through a canvas in the order of drawing, and lets each graphic draw itself.</summary>
static class Painting
{
    const float RestingGreyness = 0.8f, RestingAlpha = 0.7f;

    public static void Paint(UiObject rect, Brush brush, float alpha = 1, float greyness = 0)
    {
        if (!rect.IsActive || (alpha *= rect.Group?.Presence ?? 1) <= 0)
            return;
        var isThere = false;
        foreach (var component in rect.Components)
        {
            if (component is not Graphic { IsActive: true } graphic)
                continue;
            if (!isThere)
                brush.Go(rect);
            isThere = true;
            if (graphic is Control { IsUsable: false })
                (alpha, greyness) = (alpha * RestingAlpha, RestingGreyness);
            brush.Dip(graphic.Color.Fade(alpha), Math.Max(greyness, graphic.Finish?.Greyness ?? 0), graphic.Finish);
            Paint(graphic, rect.Effect, brush);
        }
        if (rect.IsMasked)
            brush.BeginMask(rect);
        foreach (var child in rect.Children)
            if (child is UiObject below)
                Paint(below, brush, alpha, greyness);
        if (rect.IsMasked)
            brush.EndMask();
    }

    /// <summary>Lets a graphic of a closed view draw itself, though it may not be ready to.</summary>
    public static void TryOut(Graphic graphic, Brush brush)
    {
        try
        {
            brush.Go(graphic.Rect);
            graphic.Paint(brush);
        }
        catch (Exception)
        {
            // it has not been created yet
        }
    }

    static void Paint(Graphic graphic, PaintEffect? effect, Brush brush)
    {
        try
        {
            if (effect == null)
                graphic.Paint(brush);
            else
                effect.Paint(graphic, brush);
        }
        catch (Exception error)
        {
            graphic.Complain("Paint", error);
        }
    }
}

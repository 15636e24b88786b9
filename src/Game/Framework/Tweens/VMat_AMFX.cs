namespace Game.Framework.Tweens;

/// <summary>Lets the graphics of its object and below slip out of a point as one sheet, like a spirit out of its bottle, and back into it.</summary>
public sealed class VMat_AMFX : VRectTween
{
    readonly FoldFinish mat = new();

    /// <summary>Where they come from, in units from the middle of the canvas.</summary>
    public Vector2 overridePivot { get; set; }

    /// <summary>If given, the thing that they come out of, on the interface or in the scene.</summary>
    public SceneObject? helpPivotTrans { get; set; }

    public override void Play(bool forward)
    {
        Init();
        base.Play(forward);
    }

    protected override void SetTrans(float value) => mat.FoldInto(overridePivot, 1 - value);

    /// <summary>What lies flat is drawn plainly again, which is cheaper.</summary>
    protected override void AfterTweenFinish(bool forward)
    {
        if (forward)
            foreach (var graphic in Object.FindAllBelow<Graphic>(inactive: true))
                if (graphic.Finish == mat)
                    graphic.Finish = null;
        base.AfterTweenFinish(forward);
    }

    void Init()
    {
        if (Rect.Canvas is not { } canvas)
            return;
        if (helpPivotTrans.Alive() is { } thing)
            overridePivot = ScreenPlace.On(canvas, thing);
        var graphics = Object.FindAllBelow<Graphic>(inactive: true);
        foreach (var graphic in graphics)
            graphic.Finish ??= mat;
        mat.Sheet = Around(graphics.Where(graphic => graphic.Object.IsActive && !IsCut(graphic.Rect)).Select(graphic => graphic.Rect).DefaultIfEmpty(Rect),
            canvas.Rect);
    }

    /// <summary>The smallest area of the canvas that holds all these rectangles.</summary>
    static Area Around(IEnumerable<UiObject> rects, UiObject canvas)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var rect in rects)
            foreach (var part in new[] { Vector2.Zero, Vector2.UnitX, Vector2.UnitY, Vector2.One })
            {
                var corner = canvas.PointToLocal(rect.PointToWorld(new(rect.Area.At(part), 0)));
                min = Vector2.Min(min, new(corner.X, corner.Y));
                max = Vector2.Max(max, new(corner.X, corner.Y));
            }
        return new Area(min, max).Shift(-canvas.Area.Centre);
    }

    /// <summary>Whether a mask above it hides a part of it, as of the rows of a list.</summary>
    static bool IsCut(UiObject rect)
    {
        for (var above = rect.Parent as UiObject; above != null; above = above.Parent as UiObject)
            if (above.IsMasked)
                return true;
        return false;
    }
}

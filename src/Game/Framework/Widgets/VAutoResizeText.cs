namespace Game.Framework.Widgets;

/// <summary>A text whose rectangle grows with its lines, but never gets lower than it was drawn.</summary>
public sealed class VAutoResizeText : Label
{
    float? minYSize;

    public VAutoResizeText() => Wraps = true;

    public override string Text
    {
        get => base.Text;
        set
        {
            base.Text = value;
            if (Object != null)
                Resize();
        }
    }

    protected override void OnEnable() => Resize();

    /// <summary>Its words may have come in another language, or its width may have changed.</summary>
    protected override void OnLateUpdate() => Resize();

    void Resize()
    {
        minYSize ??= Rect.Height;
        if (Math.Max(PreferredSize.Y, minYSize.Value) is var height && height != Rect.Height)
            Rect.Height = height;
    }
}

namespace Engine.Ui;

/// <summary>Changes how the graphics of its object are drawn: it may draw them several times, or move the brush.</summary>
public abstract class PaintEffect : UiComponent
{
    protected internal abstract void Paint(Graphic graphic, Brush brush);

    protected override void OnEnable() => Rect.Effect = this;

    protected override void OnDisable() => Rect.Effect = null;
}

namespace Game.Framework.Widgets;

/// <summary>Keeps another rectangle as wide as its own, with some room to spare: such as the ground behind a text.</summary>
public sealed class UISyncWidthToTarget : UiComponent
{
    public required UiObject target { get; init; }
    public float paddingLeft { get; set; }
    public float paddingRight { get; set; }

    protected override void OnEnable()
    {
        Rect.Resized += Sync;
        Sync();
    }

    protected override void OnDisable() => Rect.Resized -= Sync;

    void Sync()
    {
        if (target.Alive() != null)
            target.Width = Rect.Width + paddingLeft + paddingRight;
    }
}

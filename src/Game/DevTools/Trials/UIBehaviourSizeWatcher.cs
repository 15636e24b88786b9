namespace Game.DevTools.Trials;

/// <summary>Tells when its rectangle grows or shrinks, and keeps another one as wide.</summary>
sealed class UIBehaviourSizeWatcher : UiComponent
{
    Vector2 lastSize;

    public UiObject? targetRect { get; init; }

    /// <summary>How much wider the other one is, to each side.</summary>
    public float leftPedding { get; init; }

    /// <inheritdoc cref="leftPedding"/>
    public float rightPedding { get; init; }

    protected override void OnEnable()
    {
        Rect.Resized += Look;
        Look();
    }

    protected override void OnDisable() => Rect.Resized -= Look;

    void Look()
    {
        if (Rect.Size == lastSize)
            return;
        lastSize = Rect.Size;
        Log.Info($"UI 组件尺寸变化: {lastSize}");
        targetRect?.Width = lastSize.X + leftPedding + rightPedding;
    }
}

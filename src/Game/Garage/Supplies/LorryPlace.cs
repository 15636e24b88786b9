namespace Game.Garage.Supplies;

/// <summary>Lies over the lorry with the coins, wherever one sees that. A click there means the same as on the key that fetches them.</summary>
sealed class LorryPlace : UiComponent, IClickable
{
    /// <summary>Units that it covers, and from the foot of the lorry to its middle.</summary>
    static readonly Vector2 Size = new(230, 120), Middle = new(0, 30);

    public required Button Key { get; init; }

    public static UiObject Build(Button key) => new("lorry", size: Size) { new LorryPlace { Key = key } };

    void IClickable.OnClick(PointerEvent pointer)
    {
        if (SupplyLorry.instance is { IsWanted: true })
            Key.Click();
    }

    protected override void OnUpdate()
    {
        if (SupplyLorry.instance is { } lorry && Rect.Canvas is { } canvas)
            Rect.At = ScreenPlace.On(canvas, lorry.Object) + Middle;
    }
}

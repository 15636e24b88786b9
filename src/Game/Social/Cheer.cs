namespace Game.Social;

/// <summary>Lets the icon of a currency jump for joy as long as its number changes.</summary>
sealed class Cheer : UiComponent
{
    const float Size = 1.3f, Patience = 0.12f;

    Spring scale = new(420, 16);
    string seen = "";
    double since;

    /// <summary>Its column.</summary>
    public required string Currency { get; init; }

    public required Label Count { get; init; }

    /// <summary>Something has just come in.</summary>
    public void Jump() => since = Time.RealNow;

    protected override void OnUpdate()
    {
        if (Count.Text != seen)
            (seen, since) = (Count.Text, Time.RealNow);
        scale.Follow(Time.RealNow - since < Patience ? Size - 1 : 0, Time.RealDelta);
        Object.LocalScale = new(1 + scale.Value);
    }
}

namespace Game.Framework.Tweens;

/// <summary>Fades its object and all below it as one, and what has faded away is not in the way of a finger.</summary>
public sealed class VCanvasGroup : VBase
{
    /// <summary>Its object's own, unless given.</summary>
    public UiGroup? canvasGroup { get; set; }

    public float from { get; set; }
    public float to { get; set; } = 1;

    protected override void SetTrans(float value) => (canvasGroup ??= Object.Find<UiGroup>() ?? Object.Add(new UiGroup())).Alpha = float.Lerp(from, to, value);
}

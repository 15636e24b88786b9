namespace Game.Framework.Tweens;

/// <summary>Fills up the image of its object.</summary>
public sealed class VFillAmount : VBase
{
    public float from { get; set; }
    public float to { get; set; }

    protected override void SetTrans(float value) => Object.Find<Image>()?.FillAmount = float.Lerp(from, to, value);
}

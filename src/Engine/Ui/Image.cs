namespace Engine.Ui;

/// <summary>A graphic that can be shown in part, such as a bar or a clock that runs down.</summary>
public abstract class Image : Graphic
{
    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public FillFrom FillFrom { get; set; }

    /// <summary>What is shown of the whole, as the brush wants it.</summary>
    protected Portion Portion => new(FillAmount, FillFrom);
}

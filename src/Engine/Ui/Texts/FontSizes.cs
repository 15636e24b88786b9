namespace Engine.Ui.Texts;

/// <summary>Sizes that layout and painting have to agree upon.</summary>
public static class FontSizes
{
    /// <summary>Pixels of the one size in which text without a fixed size on the screen is kept.</summary>
    public const float Distance = 48;
}

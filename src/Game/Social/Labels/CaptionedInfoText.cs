namespace Game.Social.Labels;

/// <summary>Writes a value of the player, after a word that says what it is.</summary>
public abstract class CaptionedInfoText : BasePlayerInfoText
{
    /// <summary>The word, or nothing.</summary>
    [TextKey] public string localizeKey { get; init; } = "";

    protected void Write(string value) => text.Text = localizeKey.Length == 0 ? value : $"{Localization.Get(localizeKey)} {value}";
}

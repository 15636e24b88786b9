namespace Engine.Ui.Texts;

/// <summary>A text of its own, or one that comes in the player's language by its key.</summary>
public sealed class Words
{
    string text = "";
    int edition;

    /// <summary>Setting it takes the place of a <see cref="Key"/>.</summary>
    public string Text
    {
        get
        {
            if (Key != null && edition != Wording.Edition)
                (text, edition) = (Wording.Find(Key), Wording.Edition);
            return text;
        }
        set => (Key, text) = (null, value);
    }

    /// <summary>The name of a text in all languages.</summary>
    [TextKey] public string? Key { get; set => (field, edition) = (value, Wording.Edition - 1); }
}

namespace Engine.Ui.Texts;

/// <summary>Knows the game's texts in the player's language. The game has one such class; labels find it by themselves.</summary>
public interface ITranslator
{
    /// <summary>The text for a key, or the key if there is none.</summary>
    string Find(string key);

    /// <summary>The names of all languages that it knows.</summary>
    IReadOnlyList<string> Languages { get; }

    /// <summary>Speaks one of them from now on.</summary>
    void Turn(string language);
}

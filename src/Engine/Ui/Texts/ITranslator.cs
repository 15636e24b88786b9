namespace Engine.Ui.Texts;

/// <summary>Knows the game's texts in the player's language. The game has one such class; labels find it by themselves.</summary>
public interface ITranslator
{
    /// <summary>The text for a key, or the key if there is none.</summary>
    string Find(string key);
}

namespace Engine;

// What the application remembers between two starts.
public sealed partial class Application
{
    PreferenceBook? preferences;

    /// <summary>Where it may write. Give those that must not share their files folders of their own.</summary>
    public string Folder { get => field ??= Folders.Data; init; }

    internal PreferenceBook Preferences => preferences ??= new(this);
}

namespace Engine.Sounds;

/// <summary>What the player wants to hear: a volume and a switch for everything, and for each group of sounds.</summary>
public sealed class SoundGroup
{
    SoundGroup() { }

    /// <summary>All sounds of this application; the others obey it too.</summary>
    [field: ThreadStatic] public static SoundGroup All => field ??= new();

    /// <summary>What the scene makes heard. It also holds its breath while game time stands still.</summary>
    [field: ThreadStatic] public static SoundGroup Effects => field ??= new();

    [field: ThreadStatic] public static SoundGroup Interface => field ??= new();
    [field: ThreadStatic] public static SoundGroup Music => field ??= new();

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>What plays falls silent, and later goes on from there.</summary>
    public bool IsPaused { get; set; }

    internal static SoundGroup Of(SoundKind kind) => kind switch
    {
        SoundKind.Interface => Interface,
        SoundKind.Music => Music,
        _ => Effects,
    };
}

namespace Engine.Sounds;

/// <summary>What a sound is for. It decides how loud the sound is beside others, and which of the player's switches it obeys.</summary>
public enum SoundKind
{
    Weapon,
    Blast,
    Hit,

    /// <summary>Goes on for a long time: engines, tracks, conveyors.</summary>
    Motor,

    /// <summary>Everything else that makes a noise in the scene.</summary>
    Thing,

    /// <summary>Answers the player's fingers; also heard while the game is paused.</summary>
    Interface,

    Music,
}

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>What the night light is about.</summary>
enum LampMood
{
    /// <summary>The player has gone out of its light.</summary>
    Waiting,

    Rolling,

    /// <summary>Its spring has no more turns.</summary>
    RunDown,

    Asleep,
}

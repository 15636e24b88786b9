namespace Game.Data.Matches;

/// <summary>What the game server knows of a player and battles with others. Whoever is at home while he has one can go back to it.</summary>
public enum BattleState
{
    Idle,

    /// <summary>The player waits for a battle.</summary>
    Searching,

    /// <summary>He has one, and is there or on his way.</summary>
    Fighting,

    /// <summary>His line to it has broken. His place waits for him.</summary>
    CutOff,
}

namespace Game.Data.Identifiers;

/// <summary>The player's age, for the limits of play time.</summary>
public enum UserType { Unknown, Child, Teen, Young, Adult }

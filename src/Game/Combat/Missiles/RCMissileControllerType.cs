namespace Game.Combat.Missiles;

/// <summary>Who may send a missile to another place while it flies.</summary>
public enum RCMissileControllerType
{
    None,

    /// <summary>Who has fired it.</summary>
    OnlySelf,

    /// <summary>His team too.</summary>
    Ally,
    All,
}

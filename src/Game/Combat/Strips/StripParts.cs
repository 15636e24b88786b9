namespace Game.Combat.Strips;

/// <summary>What a strip is made of.</summary>
public sealed class StripParts
{
    public required UiGroup Group { get; init; }
    public required HealthBar Bar { get; init; }
    public required SpriteFlicker Flicker { get; init; }

    /// <summary>Stays on the object when the strip moves up.</summary>
    public required UiObject Hits { get; init; }

    /// <summary>Several, for guns that fire faster than one can read.</summary>
    public required HitNumber[] Numbers { get; init; }
    public required BuffRow Buffs { get; init; }

    /// <summary>Whose it is: the name, and how good he and his tank are.</summary>
    public required UiGroup Head { get; init; }

    /// <summary>Not on the player's own tank.</summary>
    public required Label NickName { get; init; }

    public required UiObject TitleRow { get; init; }

    /// <summary>How good the computer is that drives it.</summary>
    public required SceneObject[] Titles { get; init; }

    /// <summary>How far the tank has been developed.</summary>
    public required Icon HighLevelTankIcon { get; init; }

    /// <summary>Lets the player find his own tank.</summary>
    public required SceneObject OwnFrame { get; init; }

    /// <summary>Only on the player's own tank: its gun, its skills, and whatever else it wants to know.</summary>
    public required SceneObject Gauges { get; init; }

    public required Magazine Magazine { get; init; }
    public required CooldownCell FirstSkill { get; init; }
    public required CooldownCell SecondSkill { get; init; }
    public required SceneObject[] ReversingLights { get; init; }
}

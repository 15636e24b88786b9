namespace Engine.Effects;

/// <summary>What a single particle looks like.</summary>
public enum ParticleLook
{
    /// <summary>A ball of cotton in the sun: smoke, dust, foam and, while it is hot, fire.</summary>
    Puff,

    /// <summary>A soft light.</summary>
    Glow,

    /// <summary>A bright line along the way it has just flown.</summary>
    Spark,

    /// <summary>A tongue of fire that points where it flies.</summary>
    Flame,

    /// <summary>A circle that lies on the ground.</summary>
    Ring,

    /// <summary>A clear ball with a shine.</summary>
    Bubble,
}

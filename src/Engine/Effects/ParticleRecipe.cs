namespace Engine.Effects;

/// <summary>
/// What particles do and look like. Their whole way is worked out from their age, so a recipe holds no state:
/// share it, and write variations as <c>Smoke with { Rate = 5 }</c>. Sizes and speeds grow with the scale of the object that makes them.
/// </summary>
public sealed record ParticleRecipe
{
    internal static readonly ParticleRecipe Usual = new();

    /// <summary>Seconds from the start to the first particles.</summary>
    public float Delay { get; init; }

    /// <summary>How many come at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>How many follow each second, while it emits.</summary>
    public float Rate { get; init; }

    /// <summary>How many follow on each metre that the object moves, while it emits.</summary>
    public float RatePerMetre { get; init; }

    /// <summary>Seconds for which those that follow come; without end, unless given.</summary>
    public float Duration { get; init; } = float.PositiveInfinity;

    /// <summary>Seconds that a particle lives.</summary>
    public Between Life { get; init; } = 1;

    /// <summary>Seconds from the start until the last one is gone.</summary>
    public float Total => Delay + (IsStream ? Duration : 0) + Life.To;

    internal bool IsStream => Rate + RatePerMetre > 0;

    /// <summary>The radii of the round room in which they are born, in metres.</summary>
    public Vector3 Room { get; init; }

    /// <summary>Where they fly to, as the object sees it.</summary>
    public Vector3 Direction { get; init; } = Vector3.UnitY;

    /// <summary>How far they stray from the direction, in degrees: 0 to 180 is everywhere, 90 to 90 a flat circle.</summary>
    public Between Spread { get; init; }

    /// <summary>If given, they fly in so many jets. The first of a jet are the fastest and smallest, so that it tapers.</summary>
    public int Jets { get; init; }

    /// <summary>Metres a second.</summary>
    public Between Speed { get; init; }

    /// <summary>How quickly the air stops them, and lets them grow: the share of the speed that is lost each second, when it begins.</summary>
    public float Drag { get; init; }

    /// <summary>Metres a second that they drift upwards all their life. The wind carries what rises.</summary>
    public Between Rise { get; init; }

    /// <summary>Metres a second, each second, that they fall. What falls bounces off the ground.</summary>
    public float Fall { get; init; }

    /// <summary>Whether the object lies on water: what falls back into it is gone.</summary>
    public bool IsOnWater { get; init; }

    /// <summary>Whether they move with the object, or stay in the world where they were born.</summary>
    public bool IsAttached { get; init; }

    public ParticleLook Look { get; init; }

    /// <summary>Each particle has one of them.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>Metres: the radius, or half the width of what is long.</summary>
    public Between Size { get; init; } = 0.5f;

    /// <summary>The shares of its size that a particle has at birth and in the end.</summary>
    public Between Growth { get; init; } = 1;

    public float Opacity { get; init; } = 1;

    /// <summary>The share of its life in which a particle appears.</summary>
    public float FadeIn { get; init; }

    /// <summary>The share of its life in which it vanishes.</summary>
    public float FadeOut { get; init; } = 0.45f;

    /// <summary>How ragged a puff is at birth and in the end, from 0 to 1. Of a ring, the share that is hollow.</summary>
    public Between Wear { get; init; }

    /// <summary>Seconds for which a puff burns before it is smoke.</summary>
    public Between Heat { get; init; }

    /// <summary>From 0, which covers what is behind, to 1, which only adds light to it. Of a flame, how white its heart is.</summary>
    public float Shine { get; init; }

    /// <summary>Seconds of its way that a spark shows at once.</summary>
    public float Tail { get; init; } = 0.05f;

    /// <summary>Metres from the root of a flame to its tip.</summary>
    public Between Length { get; init; } = 1;
}

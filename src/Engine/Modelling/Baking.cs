namespace Engine.Modelling;

/// <summary>How the light is worked out that lasts: what hides the sky from each corner of a piece, and the shadows of what never moves.</summary>
public sealed record Baking
{
    /// <summary>For what moves about, such as tanks and crates.</summary>
    public static readonly Baking Toy = new();

    /// <summary>For what turns over in the air, such as missiles: no side of it is its foot for long.</summary>
    public static readonly Baking Flying = Toy with { IsOnGround = false, Zenith = 0.1f, Reach = 0.3f };

    /// <summary>For what stands where it was built, such as terrain and walls. All its pieces hide and shade one another,
    /// and the shadows of the sun are kept.</summary>
    public static readonly Baking Scenery = new()
    {
        Reach = 2.2f,
        Lift = 0.012f,
        Darkest = 0.38f,
        Zenith = 0,
        Gap = 0.3f,
        Moves = false,
        IsOnGround = false,
        Sun = Daylight.UsualToSun,
    };

    /// <summary>For what is spread out on the ground, such as a mat: it is drawn together with it, and nothing on it is in the shade.</summary>
    public static readonly Baking Mat = Scenery with { Darkens = false, Rays = 8 };

    /// <summary>The triangles stay as they were drawn.</summary>
    public static readonly Baking None = new() { Rays = 0 };

    /// <summary>How far away things still darken a corner, in metres.</summary>
    public float Reach { get; init; } = 0.5f;

    /// <summary>How much they darken it.</summary>
    public float Strength { get; init; } = 1.05f;

    /// <summary>The rays from each corner, a multiple of eight: more are smoother, and take longer.</summary>
    public int Rays { get; init; } = 40;

    /// <summary>How high above the surface the rays begin, in metres.</summary>
    public float Lift { get; init; } = 0.006f;

    /// <summary>The share of the sky that no corner goes below.</summary>
    public float Darkest { get; init; }

    /// <summary>How much darker the foot of the model is painted than its top, so that its parts can be told from above.</summary>
    public float Zenith { get; init; } = 0.28f;

    /// <summary>The height from which on the paint is as light as it was mixed, in metres: that of the model, unless given.</summary>
    public float? ZenithHeight { get; init; }

    /// <summary>The smallest hole that counts when hidden triangles are left out, in metres.</summary>
    public float Gap { get; init; } = 0.07f;

    /// <summary>Whether the piece moves against the others, so that what they hide now may show later.</summary>
    public bool Moves { get; init; } = true;

    /// <summary>Whether it hides the sky from what is around it. Grass does not.</summary>
    public bool Darkens { get; init; } = true;

    /// <summary>Whether the ground below the model darkens it.</summary>
    public bool IsOnGround { get; init; } = true;

    /// <summary>Towards the sun, if its shadows are to be kept (in the place of the team's share).</summary>
    public Vector3? Sun { get; init; }
}

namespace Game.Combat.Effects;

/// <summary>
/// What comes out of a barrel, along the object's forward. Each gun has its own: a long flame or a flat one, much smoke or none, fire or light.
/// </summary>
public sealed record MuzzleFire
{
    static readonly ParticleRecipe Tongue = new()
    {
        Look = ParticleLook.Flame, Burst = 1, Life = 0.1f, IsAttached = true, Direction = Vector3.UnitZ,
        Size = 0.5f, Growth = new(0.85f, 1.1f), FadeOut = 0.7f, Shine = 1,
    };

    static readonly ParticleRecipe Petal = Tongue with { Size = 0.21f, Length = new(0.7f, 1), Life = new(0.07f, 0.1f) };

    static readonly ParticleRecipe Glare = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.12f, IsAttached = true, Size = 1.4f, Opacity = 0.65f, FadeOut = 1,
    };

    static readonly ParticleRecipe Core = Glare with { Life = 0.08f, Colors = [Blast.Cream], Size = 0.4f, Opacity = 0.9f };

    static readonly ParticleRecipe Puffs = new()
    {
        Life = new(0.4f, 0.95f), Direction = Vector3.UnitZ, Spread = new(0, 26), Speed = new(1.5f, 8), Drag = 6, Rise = 0.5f,
        Colors = [Color.Hex(0xF1E9DC), Color.Hex(0xDDD2C4)], Size = new(0.24f, 0.42f), Growth = new(0.35f, 1.25f), FadeOut = 0.8f, Wear = new(0.08f, 0.9f),
    };

    static readonly ParticleRecipe Embers = Blast.Sparks with
    {
        Life = new(0.15f, 0.3f),
        Direction = Vector3.UnitZ,
        Spread = new(5, 22),
        Speed = new(9, 16),
        Size = 0.03f,
    };

    public float Size { get; init; } = 1;
    public Color Color { get; init; } = Color.Hex(0xFF9A2E);

    /// <summary>Metres from the muzzle to the tip of the flame; 0 for none.</summary>
    public float Length { get; init; } = 2.3f;

    /// <summary>The small flames around it, and how far they stand off, in degrees.</summary>
    public int Petals { get; init; } = 6;

    /// <inheritdoc cref="Petals"/>
    public Between Spread { get; init; } = new(50, 78);

    /// <summary>Puffs of smoke, and how far they stray, in degrees.</summary>
    public int Smoke { get; init; } = 10;

    /// <inheritdoc cref="Smoke"/>
    public Between Drift { get; init; } = new(0, 26);

    public int Sparks { get; init; } = 7;

    /// <summary>How hard the tank and its player feel the shot; 1 is a usual gun.</summary>
    public float Kick { get; init; } = 1;

    /// <summary>All of it starts whenever its object becomes active.</summary>
    public IEnumerable<Component> Parts()
    {
        yield return new Flash { Color = Color.Lerp(Color, Color.White, 0.45f), Strength = 3.4f, Radius = 4.5f, Seconds = 0.14f };
        yield return new Particles { Recipe = Glare with { Colors = [Color] } };
        if (Length > 0)
            yield return new Particles { Recipe = Tongue with { Colors = [Color], Length = Length } };
        if (Petals > 0)
            yield return new Particles { Recipe = Petal with { Colors = [Color], Burst = Petals, Spread = Spread } };
        yield return new Particles { Recipe = Core };
        if (Smoke > 0)
            yield return new Particles { Recipe = Puffs with { Burst = Smoke, Spread = Drift } };
        if (Sparks > 0)
            yield return new Particles { Recipe = Embers with { Burst = Sparks, Colors = [Color.Lerp(Color, Color.White, 0.5f), Color] } };
    }
}

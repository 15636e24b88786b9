/*
 * Stages a tank's end in time as well as in space: the main burst comes at once, two smaller ones
 * follow beside it, and then smoke and flames stand over the wreck. The steps are not linked by
 * code; each recipe has its own Delay, so to move one step means to change the delays that belong
 * to it. Fireballs borrow the colours of BlackSmoke, which ties their look to the smoke that
 * follows.
 */
using Game.Combat.Paints;

namespace Game.Combat.Effects;

/// <summary>A tank blows up: a flash, a ball of fire with two more bursts, flying parts, and long black smoke over a burning wreck.
/// Its <see cref="Debris"/> takes the colour of the team.</summary>
[Resource("Effects/TankDeath")]
sealed class TankDeath : Template
{
    /// <summary>
    /// Seconds that the wreck gives off smoke. The flames and the shadow are reckoned from it, so
    /// they follow when it changes; it must stay above 0.5, or the flames get no time.
    /// </summary>
    const float BurnsFor = 4;

    /// <summary>
    /// Duration limits only the giving off: a puff born at the end still lives up to 3 seconds
    /// more, so smoke is seen well after BurnsFor.
    /// </summary>
    static readonly ParticleRecipe BlackSmoke = new()
    {
        Delay = 0.35f, Rate = 13, Duration = BurnsFor, Life = new(1.8f, 3), Room = new(0.3f, 0, 0.4f), Spread = new(0, 30), Speed = new(0.4f, 0.9f),
        Drag = 1.2f, Rise = new(1.6f, 2.5f), Colors = [Color.Hex(0x36373A), Color.Hex(0x494B4D), Color.Hex(0x686A6B)],
        Size = new(0.6f, 0.9f), Growth = new(0.35f, 1.7f), Opacity = 0.8f, FadeIn = 0.1f, FadeOut = 0.6f, Wear = new(0.08f, 0.9f),
    };

    /// <summary>
    /// Lasts 4 - 0.5 = 3.5 seconds, so the flames die first and the smoke goes on alone for a
    /// while.
    /// </summary>
    static readonly ParticleRecipe Fire = new()
    {
        Look = ParticleLook.Flame, Delay = 0.4f, Rate = 34, Duration = BurnsFor - 0.5f, Life = new(0.3f, 0.5f), Room = new(0.75f, 0.15f, 0.9f),
        Spread = new(0, 18), Rise = 0.6f, Colors = [Color.Hex(0xFF6A14), Color.Hex(0xFF8A1E)],
        Size = new(0.26f, 0.42f), Length = new(1, 1.8f), Growth = new(1, 0.6f), FadeIn = 0.2f, FadeOut = 0.5f,
    };

    /// <summary>
    /// Light and fireball of a later burst share one Delay, 0.28 for the second and 0.5 for the
    /// third, and must be changed together, or the light flares without its fire. The shadow gets 4
    /// + 2 = 6 seconds, to outlast the giving off of smoke.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC893), Strength = 6, Radius = 11, Seconds = 0.5f },
        new Particles { Recipe = Blast.Shock with { Size = 6, Life = 0.45f, Opacity = 0.6f } },
        new Particles { Recipe = Blast.Sweep with { Burst = 22, Speed = new(13, 17) } },
        new("heart", at: new(0, 0.7f, 0))
        {
            new Particles { Recipe = Blast.Star with { Burst = 13, Length = new(2.6f, 4.2f), Size = new(0.5f, 0.8f) } },
            new Particles { Recipe = Blast.Light with { Size = 5, Life = 0.3f } },
            new Particles
            {
                Recipe = Blast.Fireball with { Burst = 34, Speed = new(3, 9), Size = new(0.4f, 0.85f), Heat = new(0.3f, 0.8f), Colors = BlackSmoke.Colors },
            },
            new Particles { Recipe = Blast.Fingers with { Burst = 48, Jets = 8, Speed = new(16, 22) } },
            new Particles { Recipe = Blast.Sparks with { Burst = 40, Speed = new(9, 20) } },
        },
        new("deck", at: new(0, 0.55f, 0)) { new Particles { Recipe = BlackSmoke }, new Particles { Recipe = Fire } },
        new Debris { Shapes = Parts.OfTank, Count = 12, Speed = new(8, 14), Spread = new(12, 55), Life = new(2.6f, 3.6f), TeamColor = TeamColors.Enemy },
        new("second burst", at: new(0.5f, 0.7f, 0.4f), scale: new(0.6f))
        {
            new Particles { Recipe = Blast.Light with { Delay = 0.28f } },
            new Particles { Recipe = Blast.Fireball with { Delay = 0.28f, Burst = 16, Colors = BlackSmoke.Colors } },
        },
        new("third burst", at: new(-0.4f, 0.8f, -0.5f), scale: new(0.5f))
        {
            new Particles { Recipe = Blast.Light with { Delay = 0.5f } },
            new Particles { Recipe = Blast.Fireball with { Delay = 0.5f, Burst = 14, Colors = BlackSmoke.Colors } },
        },
        Blast.Shadow(size: 7, seconds: BurnsFor + 2),
        new Decal
        {
            Color = Color.Hex(0x2A1D14, 0.7f),
            Size = new(4.6f, 4.6f),
            Softness = 0.8f,
            Roughness = 0.6f,
            Seconds = Blast.ScorchSeconds,
            Reach = 1.5f,
            FadeIn = 0.2f,
        },
    };
}

/*
 * Makes the object that stirs up water around a tank: a burst of drops for the moment of entry,
 * then foam and rings for the way driven. Build only makes it, switched off; its caller has to
 * place it and switch it on and off as the tank enters and leaves the water.
 */
namespace Game.Combat.Effects;

/// <summary>What a tank does to the water that it drives through. Whenever its object becomes active, the tank splashes in.</summary>
static class WadingWake
{
    /// <summary>
    /// Stands before Drops and Foam, which would otherwise take null for their colours.
    /// </summary>
    static readonly Color[] White = [Color.White, Color.Hex(0xD8F2FA)];

    static readonly ParticleRecipe Drops = new()
    {
        Burst = 30, Life = 0.9f, Room = new(0.75f, 0, 0.95f), Spread = new(25, 70), Speed = new(2.5f, 5), Fall = 14, IsOnWater = true,
        Colors = White, Size = new(0.06f, 0.12f), FadeOut = 0.2f, Wear = new(0, 0.2f),
    };

    static readonly ParticleRecipe Foam = new()
    {
        RatePerMetre = 12, Life = new(0.5f, 1.1f), Room = new(0.6f, 0, 0.9f), Spread = new(30, 75), Speed = new(1, 2), Drag = 3, IsOnWater = true,
        Colors = White, Size = new(0.14f, 0.26f), Growth = new(0.5f, 1.5f), Opacity = 0.8f, FadeIn = 0.1f, FadeOut = 0.7f, Wear = new(0.25f, 1),
    };

    /// <summary>
    /// Counted by the metre, not by time: 1.1 a metre makes a ring about every 0.9 metres, and none
    /// while the tank stands.
    /// </summary>
    static readonly ParticleRecipe Ripples = new()
    {
        Look = ParticleLook.Ring, RatePerMetre = 1.1f, Life = 1.3f, IsOnWater = true, Colors = [Color.White], Size = 1.9f, Growth = new(0.35f, 1), Drag = 2,
        Opacity = 0.4f, FadeIn = 0.1f, FadeOut = 0.8f, Wear = new(0.8f, 0.95f),
    };

    public static SceneObject Build() => new("wake", active: false)
    {
        new Particles { Recipe = Drops },
        new Particles { Recipe = Foam },
        new Particles { Recipe = Ripples },
    };
}

namespace Game.Combat.Effects;

/// <summary>What bursts are made of. Each is for one about three metres wide.</summary>
static class Blast
{
    public static readonly Color Orange = Color.Hex(0xFF9038), Gold = Color.Hex(0xFFC860), Cream = Color.Hex(0xFFF4DC);

    /// <summary>How long burnt ground can be seen.</summary>
    public const float ScorchSeconds = 40;

    /// <summary>The shadow of its smoke.</summary>
    /// <param name="seconds">How long there is smoke.</param>
    public static Decal Shadow(float size, float seconds) =>
        new() { Color = Color.Hex(0x1C1A12, 0.45f), Size = new(size, size), Softness = 0.95f, Seconds = seconds, Reach = 2, FadeIn = 0.3f };

    /// <summary>The first blink: tongues of fire in all directions.</summary>
    public static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Flame, Burst = 9, Life = new(0.07f, 0.11f), Spread = new(20, 100),
        Colors = [Color.Hex(0xFFB040)], Size = new(0.35f, 0.55f), Length = new(1.6f, 2.7f), FadeOut = 0.6f, Shine = 1,
    };

    public static readonly ParticleRecipe Light = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.22f, Colors = [Orange], Size = 3, Opacity = 0.7f, FadeOut = 1,
    };

    /// <summary>Puffs that are fire first and then smoke.</summary>
    public static readonly ParticleRecipe Fireball = new()
    {
        Burst = 24, Life = new(0.8f, 1.9f), Spread = new(0, 95), Speed = new(2.2f, 6.2f), Drag = 4.5f, Rise = new(0.4f, 1.3f),
        Colors = [Color.Hex(0x66676A), Color.Hex(0xA7A8A8), Color.Hex(0x878889)],
        Size = new(0.30f, 0.66f), Growth = new(0.55f, 1.5f), Wear = new(0.05f, 0.9f), Heat = new(0.22f, 0.62f),
    };

    /// <summary>Fingers of fire and smoke that are thrown out of it.</summary>
    public static readonly ParticleRecipe Fingers = new()
    {
        Burst = 30, Jets = 5, Life = new(0.5f, 1.1f), Spread = new(25, 75), Speed = new(11, 15), Drag = 5, Rise = 0.2f, Fall = 2.5f,
        Colors = [Color.Hex(0x6C6D6E), Color.Hex(0x8E8F8F)],
        Size = new(0.27f, 0.36f), Growth = new(0.5f, 1.2f), Wear = new(0.05f, 0.9f), Heat = new(0.2f, 0.5f),
    };

    /// <summary>The dark cloud that is left and climbs.</summary>
    public static readonly ParticleRecipe Cloud = new()
    {
        Delay = 0.12f, Burst = 7, Life = new(1.5f, 2.4f), Spread = new(0, 60), Speed = new(1.5f, 3.5f), Drag = 4, Rise = new(1.2f, 2.2f),
        Colors = [Color.Hex(0x505255), Color.Hex(0x686A6D)],
        Size = new(0.45f, 0.75f), Growth = new(0.5f, 1.5f), Opacity = 0.9f, FadeIn = 0.12f, Wear = new(0.08f, 0.9f),
    };

    public static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Spark, Burst = 22, Life = new(0.3f, 0.75f), Spread = new(0, 85), Speed = new(7, 15), Drag = 2.5f, Fall = 12,
        Colors = [Gold, Color.Hex(0xFF9A3C)], Size = 0.04f, Tail = 0.05f, Shine = 1, FadeOut = 0.6f,
    };

    /// <summary>The ring that runs over the ground.</summary>
    public static readonly ParticleRecipe Shock = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.34f, Colors = [Cream], Size = 3.6f, Growth = new(0.15f, 1), Drag = 6,
        Opacity = 0.8f, FadeOut = 1, Wear = new(0.75f, 0.93f), Shine = 0.5f,
    };

    /// <summary>Dust that the ring sweeps away.</summary>
    public static readonly ParticleRecipe Sweep = new()
    {
        Burst = 14, Life = new(0.5f, 0.9f), Spread = new(74, 84), Speed = new(9, 12), Drag = 5.5f, Rise = 0.25f,
        Colors = [Color.Hex(0xE6D3AC), Color.Hex(0xD6C096)], Size = new(0.22f, 0.36f), Growth = new(0.5f, 1.5f), Opacity = 0.95f, FadeOut = 0.35f,
        Wear = new(0.15f, 1),
    };
}

/*
 * Builds a flash, a star of light and a puff of snow that end by themselves.
 * T31SphereShieldCollider makes it by its path where a shell is stopped, and turns it so that Z
 * points away from the middle of the globe.
 */
namespace Game.Tanks.T31;

/// <summary>Something has hit the glass of a globe, outwards along the object's forward: a ripple of light, and snow that whirls.</summary>
[Resource(Path)]
sealed class SnowFlurry : Template
{
    public const string Path = "Effects/SnowFlurry";

    static readonly Color Ice = Color.Hex(0xBFF4FF);

    /// <summary>
    /// With 50 to 88 degrees off Z, the rays leave the middle free and lie almost flat along the
    /// glass.
    /// </summary>
    static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Flame, Burst = 9, Life = new(0.12f, 0.2f), Direction = Vector3.UnitZ, Spread = new(50, 88), Colors = [Ice, Color.White],
        Size = new(0.12f, 0.2f), Length = new(0.7f, 1.3f), Shine = 1,
    };

    /// <summary>
    /// Drag soon brakes the flakes from their first speed of 2 to 6, and then they sink.
    /// </summary>
    static readonly ParticleRecipe Snow = new()
    {
        Burst = 34, Life = new(0.8f, 1.7f), Room = new(0.4f), Direction = Vector3.UnitZ, Spread = new(10, 95), Speed = new(2, 6), Drag = 3.5f, Fall = 1.2f,
        Colors = [Color.White, Color.Hex(0xE4F7FF)], Size = new(0.05f, 0.11f), Growth = new(1, 0.6f), FadeOut = 0.4f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Ice, Strength = 3, Radius = 5, Seconds = 0.2f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Snow },
    };
}

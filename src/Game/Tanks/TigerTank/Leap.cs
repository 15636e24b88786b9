/*
 * Builds the burst of light for one end of a leap. QuantumTransportSystem makes it over both hoops
 * when they open, and then where each shell goes in and comes out, turned like the shell's body,
 * but only while Config.activateFX is set.
 */
namespace Game.Tanks.TigerTank;

/// <summary>Something has leapt into a burning hoop, or out of one, along the object's forward: light in all colours, and sparks that fly on with it.</summary>
[Resource(Path)]
sealed class Leap : Template
{
    public const string Path = "Effects/HoopLeap";

    static readonly Color Gold = Color.Hex(0xFFD25A);

    /// <summary>
    /// Spread of 55 to 95 degrees throws the flames out sideways round the way of flight, and
    /// leaves the middle to the sparks, which keep within 50.
    /// </summary>
    static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Flame, Burst = 9, Life = new(0.12f, 0.22f), Direction = Vector3.UnitZ, Spread = new(55, 95),
        Colors = [TigerTankModel.Orange, Gold, TigerTankModel.Violet], Size = new(0.15f, 0.24f), Length = new(0.8f, 1.5f), Shine = 0.9f,
    };

    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Spark, Burst = 26, Life = new(0.3f, 0.6f), Direction = Vector3.UnitZ, Spread = new(0, 50), Speed = new(4, 13), Drag = 3, Fall = 7,
        Colors = [Gold, TigerTankModel.Violet, TigerTankModel.Orange], Size = 0.045f, Tail = 0.06f, Shine = 1, FadeOut = 0.5f,
    };

    /// <summary>
    /// One particle is the whole ring, which opens from a fifth of its size to all of it.
    /// </summary>
    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.35f, Colors = [Gold], Size = 1.7f, Growth = new(0.2f, 1), Drag = 6, Opacity = 0.8f, FadeOut = 1,
        Wear = new(0.7f, 0.93f), Shine = 0.7f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Gold, Strength = 3, Radius = 4.5f, Seconds = 0.2f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Sparks },
        new Particles { Recipe = Ring },
    };
}

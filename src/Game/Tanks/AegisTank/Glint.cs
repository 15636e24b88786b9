/*
 * Builds a short burst of light and particles from three shared recipes, fresh for each call of
 * Build. Flames and sparks fly along the object's own Z axis, so whoever places it must turn its
 * forward the way the shell is thrown back.
 */
namespace Game.Tanks.AegisTank;

/// <summary>Something has been thrown back by a shield, along the object's forward: bronze sparks, and a ring of light that runs after it.</summary>
[Resource(Path)]
sealed class Glint : Template
{
    public const string Path = "Effects/Glint";

    static readonly Color Bronze = Color.Hex(0xFFD27A);

    static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Flame, Burst = 10, Life = new(0.12f, 0.2f), Direction = Vector3.UnitZ, Spread = new(55, 90), Colors = [Bronze, Color.White],
        Size = new(0.16f, 0.26f), Length = new(1, 1.9f), Shine = 1,
    };

    /// <summary>
    /// Sparks outlast the rest: they live up to 0.7 s, against 0.2 s for the flames and 0.25 s for
    /// the glare, and drag and fall bend their way meanwhile.
    /// </summary>
    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Spark, Burst = 34, Life = new(0.3f, 0.7f), Direction = Vector3.UnitZ, Spread = new(5, 70), Speed = new(6, 15), Drag = 2, Fall = 12,
        Colors = [Bronze, Color.White], Size = 0.05f, Tail = 0.06f, Shine = 1, FadeOut = 0.5f,
    };

    static readonly ParticleRecipe Glare = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.25f, Colors = [Bronze], Size = 1.7f, Opacity = 0.8f, FadeOut = 1,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Bronze, Strength = 3.5f, Radius = 5, Seconds = 0.2f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Glare },
        new Particles { Recipe = Sparks },
    };
}

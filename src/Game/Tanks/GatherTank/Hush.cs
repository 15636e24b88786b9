/*
 * Builds the short effect that KineticGather makes at the position of each shell it stops, if that
 * has not exploded yet and Config.activateFX is on.
 */
namespace Game.Tanks.GatherTank;

/// <summary>A shell stops in the air to listen.</summary>
[Resource(Path)]
sealed class Hush : Template
{
    public const string Path = "Effects/Hush";

    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.4f, Colors = [Color.Hex(0xD9BEFF)], Size = 0.9f, Growth = new(0.2f, 1), Drag = 4, FadeOut = 0.8f, Wear = new(0.6f, 0.92f), Shine = 0.6f,
    };

    static readonly ParticleRecipe Puff = new()
    {
        Burst = 6, Life = new(0.35f, 0.6f), Spread = new(0, 180), Speed = new(0.8f, 1.6f), Drag = 4, Colors = [Color.Hex(0xEDE2FF), Color.Hex(0xCDB4F4)],
        Size = new(0.1f, 0.16f), Growth = new(0.6f, 1.3f), Opacity = 0.9f, Wear = new(0.1f, 0.95f),
    };

    /// <summary>
    /// Each build gets new components, but the two recipes are static and shared, so a change to
    /// one shows in every Hush.
    /// </summary>
    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Ring }, new Particles { Recipe = Puff } };
}

/*
 * Shows a touch of the flames on its victim: FireTankFireSystemController makes one as a child of
 * the tank that was hit, if effects are on and the victim is a real hostile.
 */
namespace Game.Tanks.FireTank;

/// <summary>Somebody burns for a moment, and smokes.</summary>
[Resource(Path)]
sealed class Singe : Template
{
    public const string Path = "Effects/Singe";

    /// <summary>
    /// Attached, so that the flames go along with a victim that drives away. The last are gone
    /// after 0.8 s at most, 0.4 of emitting and 0.4 of life.
    /// </summary>
    static readonly ParticleRecipe Flames = new()
    {
        Look = ParticleLook.Flame, Rate = 22, Duration = 0.4f, Life = new(0.25f, 0.4f), IsAttached = true, Room = new(0.6f, 0.1f, 0.8f), Spread = new(0, 14), Rise = 0.8f,
        Colors = [Color.Hex(0xFF6A14), Color.Hex(0xFF8A1E), Color.Hex(0xFFB040)],
        Size = new(0.12f, 0.2f), Length = new(0.45f, 0.85f), Growth = new(1, 0.5f), FadeIn = 0.2f, FadeOut = 0.5f, Shine = 0.6f,
    };

    static readonly ParticleRecipe Soot = new()
    {
        Delay = 0.15f, Burst = 5, Life = new(0.8f, 1.3f), Room = new(0.5f, 0.1f, 0.6f), Spread = new(0, 20), Speed = new(0.4f, 1), Drag = 1, Rise = new(0.8f, 1.4f),
        Colors = [Color.Hex(0x55565A), Color.Hex(0x77787A)], Size = new(0.2f, 0.32f), Growth = new(0.5f, 1.6f), Opacity = 0.7f, FadeIn = 0.15f, Wear = new(0.1f, 0.95f),
    };

    protected override SceneObject Build(string name) => new(name, at: new(0, 0.8f, 0)) { new EndsItself(), new Particles { Recipe = Flames }, new Particles { Recipe = Soot } };
}

/*
 * Builds a splash of foam from two bursts that lie on the water, flecks that run outward and one
 * widening ring. It has no EndsItself; a WaterFoam is given the froth to work with.
 */
using Game.Presentation.Effects;

namespace Game.Combat.Effects;

/// <summary>Water closes over something, or lets it go: a ring of foam that spreads and thins out.</summary>
[Resource(ResourcePath.waterFoam)]
sealed class Foam : Template
{
    /// <summary>
    /// Has to stand above Froth, since static fields are set in the order of the text and Froth
    /// would otherwise get null.
    /// </summary>
    static readonly Color[] White = [Color.White, Color.Hex(0xD8F2FA)];

    static readonly ParticleRecipe Froth = new()
    {
        Burst = 14, Life = new(0.7f, 1.3f), Room = new(0.45f, 0, 0.45f), Spread = new(70, 88), Speed = new(0.8f, 1.8f), Drag = 2.5f, IsOnWater = true,
        Colors = White, Size = new(0.12f, 0.24f), Growth = new(0.5f, 1.4f), Opacity = 0.8f, FadeIn = 0.08f, FadeOut = 0.7f, Wear = new(0.25f, 1),
    };

    /// <summary>
    /// One ring that grows from 0.3 of its size to all of it, about 0.57 to 1.9.
    /// </summary>
    static readonly ParticleRecipe Ripple = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 1.2f, IsOnWater = true, Colors = [Color.White], Size = 1.9f, Growth = new(0.3f, 1), Drag = 2,
        Opacity = 0.5f, FadeIn = 0.08f, FadeOut = 0.8f, Wear = new(0.78f, 0.95f),
    };

    /// <summary>
    /// The froth is the one handed over; it can last 1.3 seconds, the ring only 1.2.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Particles { Recipe = Froth }.As(out var froth),
        new Particles { Recipe = Ripple },
        new WaterFoam { particleSystemCpnt = froth },
    };
}

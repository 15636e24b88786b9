/*
 * Builds the effect that SpaceTankExchangeController sets at both ends of an exchange: a flash,
 * three bursts of particles and a swirl on the ground. The swirl waits for its StartFX, which the
 * controller calls after finding WormHoleFX below the root, so that component must stay in this
 * tree.
 */
using Game.Devices.Wormholes;

namespace Game.Tanks.SpaceTank;

/// <summary>Somebody has gone, and another one has come: light falls from the sky, and the ground swirls.</summary>
[Resource(Path)]
sealed class Wormhole : Template
{
    /// <summary>
    /// Shared by the attribute and the controller's Template.Make, so both name the same resource.
    /// </summary>
    public const string Path = "Effects/ExchangeWormhole";

    static readonly Color Violet = Color.Hex(0xB26BFF), Green = Color.Hex(0x8CFF9E);

    static readonly ParticleRecipe Ray = new()
    {
        Look = ParticleLook.Flame, Burst = 3, Life = new(0.3f, 0.5f), Colors = [Violet, Green], Spread = new(0, 4), Size = new(0.7f, 1.1f), Length = new(5, 8),
        Growth = new(1, 0.15f), FadeOut = 0.6f, Shine = 0.8f,
    };

    static readonly ParticleRecipe Stars = new()
    {
        Look = ParticleLook.Spark, Burst = 46, Life = new(0.5f, 1.3f), Room = new(1.1f, 0.1f, 1.1f), Spread = new(0, 12), Speed = new(2, 9), Drag = 1.5f,
        Colors = [Violet, Green, Color.White], Size = 0.045f, Tail = 0.07f, Shine = 1, FadeOut = 0.5f,
    };

    /// <summary>
    /// Closes in instead of running out: size 3 shrinks to a fifth, 0.6, in half a second.
    /// </summary>
    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.5f, Colors = [Violet], Size = 3, Growth = new(1, 0.2f), Opacity = 0.9f, FadeOut = 0.4f,
        Wear = new(0.75f, 0.9f), Shine = 0.8f,
    };

    protected override SceneObject Build(string name)
    {
        var swirl = Model.Of<SwirlModel>().Stand();
        // The swirl is lifted by 0.05, besides the caller's 0.01, to keep it from sinking into the
        // ground.
        return new(name)
        {
            new EndsItself(),
            new Flash { Color = Violet, Strength = 4, Radius = 6, Seconds = 0.35f },
            new Particles { Recipe = Ray },
            new Particles { Recipe = Stars },
            new Particles { Recipe = Ring },
            new("swirl", at: new(0, 0.05f, 0)) { swirl, new WormHoleFX { Look = swirl.FindBelow<ModelView>()!, rotateSpeed = -420, lastTime = 1.3f } },
        };
    }
}

/*
 * Builds the bomb: a kinematic body with a trigger as large as the drawn ball, and SpaceBomb,
 * which spins the ball, scales the rings and plays the whirr. What is seen hangs under "look" with
 * its own SmoothMotion, while collider and logic stay on the root.
 */
using Game.Combat.Projectiles;

namespace Game.Tanks.SpaceTank;

[Resource("1ExplosionObjects/0CommonType/UnrealBomb")]
sealed class SpaceBombTemplate : Template
{
    static readonly Color Violet = Color.Hex(0xB26BFF);

    /// <summary>For one that reaches a metre.</summary>
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 2, Life = 0.9f, IsAttached = true, Colors = [Violet], Size = 1, Growth = new(0.1f, 1), Opacity = 0.75f, FadeIn = 0.1f,
        FadeOut = 0.5f, Wear = new(0.8f, 0.95f), Shine = 0.7f,
    };

    protected override SceneObject Build(string name)
    {
        // Made beforehand, because SpaceBomb and "look" must hold the same two objects.
        var (ball, warning) = (Model.Of<SpaceBombModel>().Stand(), new SceneObject("warning") { new Particles { Recipe = Rings } });
        return new(name, layer: Layer.TankShell)
        {
            new NetObject(),
            new Body { IsKinematic = true },
            new SphereCollider { Radius = SpaceBombModel.Radius, IsTrigger = true },
            new SoundSource { Sound = SpaceTankSounds.Whirr }.As(out var whirr),
            new SpaceBomb { model = ball, Warning = warning, Whirr = whirr },
            new ShellPropertySetter(),
            new("look") { new SmoothMotion(), ball, warning, new Glow { Color = Violet, Radius = 0.8f } },
        };
    }
}

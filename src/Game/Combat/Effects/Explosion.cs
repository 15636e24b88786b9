/*
 * Puts together the burst of a shell from the recipes in Blast: ring and swept dust at ground
 * level, fire, smoke and sparks from a "heart" 0.4 metres up, so that they do not start in the
 * ground. It has no sound of its own. PooledEffects drafts this template too, and there takes off
 * EndsItself, scales it and thins its bursts.
 */
namespace Game.Combat.Effects;

/// <summary>A shell bursts.</summary>
[Resource("Effects/Explosion")]
sealed class Explosion : Template
{
    /// <summary>
    /// The shadow's 1.9 seconds match the longest life of a Fireball puff; the burnt ground stays
    /// for ScorchSeconds, long after the rest.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC893), Strength = 4, Radius = 7, Seconds = 0.35f },
        new Particles { Recipe = Blast.Shock },
        new Particles { Recipe = Blast.Sweep },
        new("heart", at: new(0, 0.4f, 0))
        {
            new Particles { Recipe = Blast.Star },
            new Particles { Recipe = Blast.Light },
            new Particles { Recipe = Blast.Fireball },
            new Particles { Recipe = Blast.Fingers },
            new Particles { Recipe = Blast.Cloud },
            new Particles { Recipe = Blast.Sparks },
        },
        new Debris { Shapes = Parts.Chips, Count = 9 },
        Blast.Shadow(size: 4.4f, seconds: 1.9f),
        new Decal
        {
            Color = Color.Hex(0x2A1D14, 0.75f),
            Size = new(3, 3),
            Softness = 0.75f,
            Roughness = 0.5f,
            Seconds = Blast.ScorchSeconds,
            Reach = 1.2f,
            FadeIn = 0.12f,
        },
    };
}

/*
 * Lays a burnt patch on the ground from two decals, a wide brown one and a smaller, darker and
 * rougher one, with thin smoke over it. The smoke stops after moments, while the decals stay for
 * Blast.ScorchSeconds.
 */
namespace Game.Combat.Effects;

/// <summary>A burnt place on the ground, which smoulders for a moment.</summary>
[Resource("Effects/Scorch")]
sealed class Scorch : Template
{
    /// <summary>
    /// Five a second for 1.6 seconds gives about eight wisps; what is not set here comes from
    /// Smoke.Column.
    /// </summary>
    static readonly ParticleRecipe Wisps = Smoke.Column with
    {
        Rate = 5,
        Duration = 1.6f,
        Room = new(0.6f, 0, 0.6f),
        Size = new(0.14f, 0.24f),
        Opacity = 0.5f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Decal
        {
            Color = Color.Hex(0x3A2A1C, 0.55f),
            Size = new(3.4f, 3.4f),
            Softness = 0.8f,
            Roughness = 0.6f,
            Seconds = Blast.ScorchSeconds,
            FadeIn = 0.1f,
        },
        new Decal { Color = Color.Hex(0x17110E, 0.75f), Size = new(2, 2), Softness = 0.7f, Roughness = 0.9f, Seconds = Blast.ScorchSeconds, FadeIn = 0.1f },
        new Particles { Recipe = Wisps },
    };
}

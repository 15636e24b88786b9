/*
 * Puts the model, two kinds of particles, a glow and a light together in one object. None of its
 * parts is a collider, which is why nothing is stopped by it. It has no component of its own: all
 * is set once in Build and then runs by itself.
 */
namespace Game.Battlefield.Props;

/// <summary>Burns, and lights what is near. Tanks roll over it.</summary>
[Resource("Props/Campfire")]
sealed class Campfire : Template
{
    /// <summary>
    /// No Speed is given, so Rise alone carries the flames up; they get narrower with age, as
    /// Growth falls from 1 to 0.5.
    /// </summary>
    static readonly ParticleRecipe Flames = new()
    {
        Look = ParticleLook.Flame, Rate = 16, Life = new(0.35f, 0.6f), Room = new(0.2f, 0.05f, 0.2f), Spread = new(0, 14), Rise = 0.9f,
        Colors = [Color.Hex(0xFF6A14), Color.Hex(0xFF8A1E), Color.Hex(0xFFB040)],
        Size = new(0.13f, 0.2f), Length = new(0.5f, 0.9f), Growth = new(1, 0.5f), FadeIn = 0.2f, FadeOut = 0.5f,
    };

    /// <summary>
    /// Lives several times longer than a flame and spreads instead of shrinking.
    /// </summary>
    static readonly ParticleRecipe Smoke = new()
    {
        Rate = 3, Life = new(2, 3.2f), Room = new(0.1f, 0, 0.1f), Spread = new(0, 20), Speed = new(0.3f, 0.6f), Drag = 1, Rise = new(0.9f, 1.4f),
        Colors = [Color.Hex(0xA8A49C), Color.Hex(0xC0BAB0)],
        Size = new(0.2f, 0.3f), Growth = new(0.5f, 2), Opacity = 0.35f, FadeIn = 0.2f, FadeOut = 0.6f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<CampfireModel>().Stand(),
        new("fire", at: new(0, 0.25f, 0))
        {
            new Particles { Recipe = Flames },
            new Particles { Recipe = Smoke },
            new Glow { Color = Color.Hex(0xFF8A30) * 0.4f, Radius = 1.4f },
        },
        new("light", at: new(0, 0.9f, 0)) { new PointLight { Color = Color.Hex(0xFF9A48), Strength = 2, Radius = 6 } },
    };
}

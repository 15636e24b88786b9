using Game.Devices;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>Hangs in the air, turns and shines, so that whoever comes near knows that it is to be had.</summary>
[Resource("Props/BonusCube")]
sealed class BonusCube : Template
{
    /// <summary>Golden lights rise around it, and the nearer to it the more. The first are seen from the road.</summary>
    static readonly ParticleRecipe Glints = new()
    {
        Look = ParticleLook.Glow, Rate = 10, Life = new(0.8f, 1.8f), Room = new(3, 0.5f, 3), Speed = new(0.3f, 0.9f),
        Colors = [Color.Hex(0xFFD25A), Color.Hex(0xFFF0B8)], Size = new(0.25f, 0.45f), Growth = new(0.3f, 1), FadeIn = 0.25f, FadeOut = 0.6f, Shine = 1,
    };

    static readonly ParticleRecipe FarGlints = Glints with { Rate = 24, Room = new(13, 1.5f, 13) };

    /// <summary>Whoever points there means who stands behind it.</summary>
    protected override SceneObject Build(string name) => new(name, layer: Layer.IgnoreRays)
    {
        new SphereCollider { Center = new(0, 1, 0), Radius = 1.2f, IsTrigger = true },
        new("look", out var look, at: new(0, 1.2f, 0))
        {
            new Hovering(),
            new Particles { Recipe = Glints },
            new Particles { Recipe = FarGlints },
            new Glow { Color = Color.Hex(0xFFD25A) * 0.35f, Radius = 1.5f },
            new("cube", turn: new(35, 0, 45)) { Model.Of<BonusCubeModel>().Stand() },
        },
        new CubeBonus { meshObject = look, Sound = BattlefieldSounds.Pickup },
    };
}

using Game.Combat.Effects;

namespace Game.Tanks.FireTank;

/// <summary>What comes out of the mouth of the Dragon, along the object's forward, for as long as it is active.</summary>
static class FireTankFlames
{
    /// <summary>They begin as a thread, and end as a cloud as broad as what they burn. They turn with the head: who is seen in them burns.</summary>
    static readonly ParticleRecipe Stream = new()
    {
        Rate = 85, Life = new(0.42f, 0.56f), IsAttached = true, Direction = Vector3.UnitZ, Spread = new(0, 8), Speed = new(11.5f, 14), Drag = 3.2f, Rise = new(0, 0.4f),
        Colors = [Color.Hex(0x6C6460), Color.Hex(0x8E8680)], Size = new(0.4f, 0.58f), Growth = new(0.16f, 1.1f), Heat = new(0.4f, 0.56f), Wear = new(0.04f, 0.75f), FadeOut = 0.3f,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        Rate = 9, Life = new(0.8f, 1.3f), Room = new(0.4f, 0.2f, 0.6f), Spread = new(0, 40), Speed = new(0.5f, 1.5f), Drag = 2, Rise = new(1, 1.8f),
        Colors = [Color.Hex(0x55565A), Color.Hex(0x77787A)], Size = new(0.26f, 0.42f), Growth = new(0.5f, 1.7f), Opacity = 0.65f, FadeIn = 0.15f, Heat = new(0.05f, 0.3f), Wear = new(0.1f, 0.95f),
    };

    static readonly ParticleRecipe Tongues = RocketFlame.Recipe with { Rate = 50, Spread = new(0, 9), Size = new(0.16f, 0.28f), Length = new(1.3f, 2.6f) };

    static readonly ParticleRecipe Sparks = Blast.Sparks with
    {
        Burst = 0,
        Rate = 26,
        Life = new(0.35f, 0.7f),
        Direction = Vector3.UnitZ,
        Spread = new(0, 16),
        Speed = new(7, 13),
    };

    public static SceneObject Build() => new("fire", active: false)
    {
        new Particles { Recipe = Stream },
        new Particles { Recipe = Tongues },
        new Particles { Recipe = Sparks },
        new SoundSource { Sound = FireTankSounds.Flames, PlaysAtOnce = true },
        new("cloud", at: new(0, 0.2f, 2.9f)) { new Particles { Recipe = Smoke } },
        new("light", at: new(0, 0.3f, 1.4f)) { new PointLight { Color = Color.Hex(0xFF9A48), Strength = 3, Radius = 6 } },
        new("glow", at: new(0, 0, 0.3f)) { new Glow { Color = Color.Hex(0xFF8A20), Radius = 0.9f } },
    };
}

using Game.Combat.Effects;

namespace Game.Tanks.FireTank;

/// <summary>The ground from which the Dragon leaps: a ring, dust, and soot that stays.</summary>
[Resource(Path)]
sealed class DragonTakeOff : Template
{
    public const string Path = "Effects/DragonTakeOff";

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFB060), Strength = 3, Radius = 6, Seconds = 0.25f },
        new Particles { Recipe = Blast.Shock with { Size = 3.2f } },
        new Particles { Recipe = Blast.Sweep with { Burst = 20 } },
        new Decal { Color = Color.Hex(0x1C1A18, 0.55f), Size = new(2.6f, 2.6f), Softness = 0.6f, Roughness = 0.6f, Seconds = 12, Reach = 1 },
    };
}

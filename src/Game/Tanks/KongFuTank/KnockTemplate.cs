using Game.Combat.Effects;

namespace Game.Tanks.KongFuTank;

/// <summary>A wooden fist lands: stars, and a ring of air.</summary>
[Resource(Path)]
sealed class KnockTemplate : Template
{
    public const string Path = "Effects/Knock";

    static readonly ParticleRecipe Star = Blast.Star with { Burst = 7, Colors = [Color.Hex(0xFFE9A8)], Size = new(0.1f, 0.17f), Length = new(0.5f, 0.95f) },
        Ring = Blast.Shock with { Size = 0.85f, Life = 0.2f },
        Splinters = Blast.Sparks with { Burst = 6, Direction = Vector3.UnitZ, Spread = new(20, 80), Speed = new(4, 8) };

    protected override SceneObject Build(string name) =>
        new(name) { new EndsItself(), new Particles { Recipe = Star }, new Particles { Recipe = Ring }, new Particles { Recipe = Splinters } };
}

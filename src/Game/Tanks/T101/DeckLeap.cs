using Game.Combat.Effects;

namespace Game.Tanks.T101;

/// <summary>What has gathered below the deck flies out as it leaps up, and the giant is pressed into the dust.</summary>
[Resource(Path)]
sealed class DeckLeap : Template
{
    public const string Path = "Effects/DeckLeap";

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("gap", at: new(0, 0.95f, -0.28f))
        {
            new Particles { Recipe = Blast.Shock with { Size = 4.4f, Life = 0.3f, Opacity = 0.7f } },
            new Particles { Recipe = Blast.Sweep with { Burst = 12, Speed = new(6, 9), Colors = [Blast.Cream], Size = new(0.14f, 0.24f) } },
            new Particles { Recipe = Blast.Sparks with { Burst = 14, Spread = new(40, 85), Speed = new(5, 9) } },
        },
        new("ground") { new Particles { Recipe = Blast.Sweep with { Burst = 20, Speed = new(13, 17) } } },
    };
}

using Game.Combat.Paints;

namespace Game.Combat.Effects;

/// <summary>A tank has fallen out of the world: a puff far below, as when a toy drops behind the sofa, and a few parts fly up.</summary>
[Resource("Effects/TankFall")]
sealed class TankFall : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC893), Strength = 4, Radius = 9, Seconds = 0.35f },
        new Particles { Recipe = Blast.Shock with { Size = 6, Opacity = 0.5f } },
        new Particles { Recipe = Blast.Sweep with { Burst = 26, Speed = new(10, 15) } },
        new("heart", at: new(0, 0.5f, 0))
        {
            new Particles { Recipe = Blast.Star with { Burst = 11, Length = new(1.8f, 3) } },
            new Particles { Recipe = Blast.Light with { Size = 3.5f } },
            new Particles { Recipe = Blast.Fireball with { Burst = 14 } },
            new Particles { Recipe = Blast.Sparks with { Burst = 24, Speed = new(9, 18) } },
        },
        new Debris { Shapes = Parts.OfTank, Count = 8, Speed = new(12, 19), Spread = new(4, 30), Life = new(1.8f, 2.6f), TeamColor = TeamColors.Enemy },
    };
}

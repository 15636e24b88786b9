using Game.Battlefield.Props;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>The last enemy is gone: rockets rise round the player, until he sees what he has won.</summary>
[Resource("Props/Fireworks")]
sealed class Fireworks : Template
{
    /// <summary>Seconds: until the first rocket bursts, between two, and how long one rises.</summary>
    const float First = 0.9f, Pause = 0.36f, Climb = 0.5f;

    const int Count = 9;

    /// <summary>Metres: how far from the player they burst, and how high.</summary>
    const float Near = 3.5f, Far = 7.5f, High = 4;

    static readonly ParticleRecipe Rocket = new()
    {
        Look = ParticleLook.Spark, Burst = 3, Life = Climb, Spread = new(0, 3), Speed = High / Climb,
        Colors = [Color.Hex(0xFFE2A0)], Size = 0.07f, Tail = 0.12f, Shine = 1,
    };

    static readonly ParticleRecipe Star = new()
    {
        Look = ParticleLook.Spark, Burst = 64, Life = new(0.8f, 1.4f), Spread = new(0, 180), Speed = new(8, 10.5f), Drag = 2.2f, Fall = 1.6f,
        Size = new(0.08f, 0.13f), Tail = 0.16f, FadeOut = 0.5f, Shine = 1,
    };

    static readonly ParticleRecipe Flash = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.35f, Size = 3.2f, Growth = new(0.4f, 1.2f), Opacity = 0.8f, FadeOut = 0.8f, Shine = 1,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Salute(),
        from i in Enumerable.Range(0, Count) select Shot(i),
    };

    static SceneObject Shot(int number)
    {
        var (sine, cosine) = MathF.SinCos(number * 2.4f + Chance.Between(-0.4f, 0.4f));
        var (away, time, tone) = (Chance.Between(Near, Far), First + number * Pause, RocketStars.Tones[number % RocketStars.Tones.Length]);
        return new("rocket", at: new(sine * away, 0, cosine * away))
        {
            new Particles { Recipe = Rocket with { Delay = time - Climb } },
            new("burst", at: new(0, High, 0))
            {
                new Particles { Recipe = Star with { Delay = time, Colors = tone } },
                new Particles { Recipe = Flash with { Delay = time, Colors = tone } },
            },
        };
    }

    /// <summary>Makes it heard, and stays with the player.</summary>
    sealed class Salute : Component
    {
        protected override void OnStart()
        {
            for (var i = 0; i < Count; i++)
                After(First + i * Pause, () => BattlefieldSounds.Firework.PlayAt(Object.Position));
        }

        protected override void OnUpdate() => Object.Position = BaseCampObject.localCampObject?.Object.Position ?? Object.Position;
    }
}

/*
 * Builds seven rockets out of particles alone: one goes straight up, and six lean outwards in a
 * ring around it. Nothing moves the objects; delays make each trail, its stars and its flash
 * follow one another. Bang plays the sounds by the same timetable, so the 0.07 seconds between two
 * rockets must be equal in Rocket and in Bang.
 */
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>All rockets of a box at once: they hiss away over the ground and into the air, and burst into stars.</summary>
[Resource("Props/RocketStars")]
sealed class RocketStars : Template
{
    const int Count = 7;

    /// <summary>Seconds that a rocket flies, and metres to where it bursts.</summary>
    const float Flight = 0.22f, Way = 4.4f;

    /// <summary>The colours of a rocket's stars. All rockets share them.</summary>
    public static readonly Color[][] Tones = [
        [Color.Hex(0xFFD25A), Color.Hex(0xFFF0B8)], [Color.Hex(0x5FC2FF), Color.Hex(0xD8F0FF)], [Color.Hex(0xFF7A70), Color.Hex(0xFFD0A8)],
        [Color.Hex(0x8CF07A), Color.Hex(0xE8FFD0)], [Color.Hex(0xD79BFF), Color.Hex(0xFFE0FF)],
    ];

    /// <summary>
    /// Way / Flight is 20 metres per second, which over a life of 0.22 seconds covers the 4.4
    /// metres to the burst.
    /// </summary>
    static readonly ParticleRecipe Trail = new()
    {
        Look = ParticleLook.Spark, Burst = 5, Life = Flight, Spread = new(0, 3), Speed = Way / Flight, Colors = [Color.Hex(0xFFE2A0)], Size = 0.09f, Tail = 0.14f, Shine = 1,
    };

    /// <summary>
    /// Has no colours of its own: Rocket adds them with the delay, and does the same for Flash.
    /// </summary>
    static readonly ParticleRecipe Stars = new()
    {
        Look = ParticleLook.Spark, Burst = 60, Life = new(0.6f, 1.1f), Spread = new(0, 180), Speed = new(7, 11), Drag = 2.4f, Fall = 3,
        Size = new(0.13f, 0.21f), Tail = 0.17f, FadeOut = 0.5f, Shine = 0.8f,
    };

    static readonly ParticleRecipe Flash = new() { Look = ParticleLook.Glow, Burst = 1, Life = 0.3f, Size = 3.6f, Growth = new(0.4f, 1.2f), Opacity = 0.8f, FadeOut = 0.8f, Shine = 1 };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Bang(),
        from i in Enumerable.Range(0, Count) select Rocket(i),
    };

    static SceneObject Rocket(int number)
    {
        // The tones start again after the fifth: rocket 5 leaves after 0.35 seconds, takes tone 0,
        // and bursts at 0.57.
        var (delay, tone) = (number * 0.07f, Tones[number % Tones.Length]);
        // Rocket 0 stands upright and needs no direction, so the other six share the circle, 60
        // degrees apart.
        return new("rocket", at: new(0, 0.6f, 0), turn: new(number == 0 ? 0 : 58, number * 360f / (Count - 1), 0))
        {
            new Particles { Recipe = Trail with { Delay = delay } },
            new("burst", at: new(0, Way, 0))
            {
                new Particles { Recipe = Stars with { Delay = delay + Flight, Colors = tone } },
                new Particles { Recipe = Flash with { Delay = delay + Flight, Colors = tone } },
            },
        };
    }

    sealed class Bang : Component
    {
        protected override void OnStart()
        {
            // Every second rocket is heard, which makes four bangs, at 0.22, 0.36, 0.5 and 0.64
            // seconds.
            for (var i = 0; i < Count; i += 2)
                After(Flight + i * 0.07f, () => BattlefieldSounds.Firework.PlayAt(Object.Position));
        }
    }
}

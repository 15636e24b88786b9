/*
 * Builds two water effects by name: a jet for "spout", and a fountain with rings and a splash for
 * "blow". Rows maps each name to a function and not to an object, so each Build gets particles and
 * sound of its own, and puts them under a root with EndsItself. TantrumView makes "blow" where the
 * monsters have aimed, once their breath is over.
 */
using Game.Presentation.Audio;

namespace Game.Workshop.Online.Monsters;

/// <summary>What comes out of the monsters of the moat, ahead of them, and what it does to the island.</summary>
[Resource("Effects/Moat")]
sealed class Waterworks : TemplateTable<Func<SceneObject>>
{
    static readonly Color[] Water = [Color.White, Color.Hex(0xCDEFFA), Color.Hex(0x8FD4EE)];

    /// <summary>
    /// A Rate of 200 over a Duration of 0.55 makes about 110 drops. They leave almost wholly along
    /// Z, so the effect has to be turned towards its goal.
    /// </summary>
    static readonly ParticleRecipe Jet = new()
    {
        Rate = 200, Duration = 0.55f, Life = new(0.5f, 0.75f), Direction = new(0, 0.06f, 1), Spread = new(0, 7), Speed = new(15, 20), Fall = 11,
        Colors = Water, Size = new(0.3f, 0.65f), Growth = new(0.6f, 1.6f), FadeOut = 0.3f, Wear = new(0, 0.5f),
    };

    static readonly ParticleRecipe Fountain = new()
    {
        Burst = 130, Life = new(0.7f, 1.4f), Room = new(4, 0, 4), Spread = new(0, 24), Speed = new(8, 19), Fall = 22,
        Colors = Water, Size = new(0.25f, 0.85f), Growth = new(0.7f, 1.4f), FadeOut = 0.3f, Wear = new(0, 0.4f),
    };

    static readonly ParticleRecipe Surge = new()
    {
        Look = ParticleLook.Ring, Burst = 2, Life = new(0.6f, 0.9f), Colors = [Color.White], Size = 8, Growth = new(0.2f, 1), Drag = 1.5f, Opacity = 0.8f, FadeOut = 0.7f, Wear = new(0.7f, 0.94f),
    };

    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["spout"] = static () => new("water") { new Particles { Recipe = Jet }, new SoundSource { Sound = BathSounds.Whoosh, PlaysAtOnce = true } },
        ["blow"] = static () => new("water") { new Particles { Recipe = Fountain }, new Particles { Recipe = Surge }, new SoundSource { Sound = BattlefieldSounds.Splash, PlaysAtOnce = true } },
    };

    protected override SceneObject Build(string name, Func<SceneObject> row) => new(name) { new EndsItself(), row() };
}

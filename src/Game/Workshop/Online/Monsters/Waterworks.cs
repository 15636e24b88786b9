using Game.Presentation.Audio;

namespace Game.Workshop.Online.Monsters;

/// <summary>What comes out of the monsters of the moat, ahead of them, and what it does to the island.</summary>
[Resource("Effects/Moat")]
sealed class Waterworks : TemplateTable<Func<SceneObject>>
{
    static readonly Color[] Water = [Color.White, Color.Hex(0xCDEFFA), Color.Hex(0x8FD4EE)];

    static readonly ParticleRecipe Jet = new()
    {
        Rate = 130, Duration = 0.55f, Life = new(0.5f, 0.75f), Direction = new(0, 0.06f, 1), Spread = new(0, 7), Speed = new(15, 20), Fall = 11,
        Colors = Water, Size = new(0.2f, 0.45f), Growth = new(0.6f, 1.6f), FadeOut = 0.3f, Wear = new(0, 0.5f),
    };

    static readonly ParticleRecipe Fountain = new()
    {
        Burst = 70, Life = new(0.7f, 1.3f), Room = new(3.2f, 0, 3.2f), Spread = new(0, 28), Speed = new(7, 15), Fall = 22,
        Colors = Water, Size = new(0.16f, 0.5f), Growth = new(0.7f, 1.4f), FadeOut = 0.3f, Wear = new(0, 0.4f),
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

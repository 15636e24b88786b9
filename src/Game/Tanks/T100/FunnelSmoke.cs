/*
 * Builds a puff from two particle bursts, 7 pale and 6 dark, on one object that also carries
 * EndsItself.
 */
namespace Game.Tanks.T100;

/// <summary>A funnel blows its horn: a white puff, and dark smoke after it.</summary>
[Resource(Path)]
sealed class FunnelSmoke : Template
{
    public const string Path = "Effects/FunnelSmoke";

    static readonly ParticleRecipe Steam = new()
    {
        Burst = 7, Life = new(0.5f, 0.9f), Spread = new(0, 22), Speed = new(2, 5), Drag = 3.5f, Rise = 0.6f,
        Colors = [Color.White, Color.Hex(0xEFF3F8)], Size = new(0.16f, 0.26f), Growth = new(0.6f, 1.8f), FadeOut = 0.7f, Wear = new(0.1f, 0.9f),
    };

    /// <summary>
    /// Must stay below Steam, since static fields are initialised in textual order. What is not
    /// listed, such as drag and size, follows Steam; a life of up to 1.6 against 0.9 lets it
    /// outlast the white.
    /// </summary>
    static readonly ParticleRecipe Smoke = Steam with
    {
        Burst = 6,
        Life = new(0.9f, 1.6f),
        Speed = new(0.8f, 2.4f),
        Colors = [Color.Hex(0x5B5F68), Color.Hex(0x777B84)],
        Opacity = 0.8f,
    };

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Smoke }, new Particles { Recipe = Steam } };
}

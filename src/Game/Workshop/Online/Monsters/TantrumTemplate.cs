/*
 * Builds the networked object that holds Tantrum, its opening tip and, on a child slightly above
 * it, the puddle, which stays clear until TantrumView colours, sizes and moves it.
 */
namespace Game.Workshop.Online.Monsters;

/// <summary>Lies on the island between them.</summary>
[Resource("Arenas/Tantrum")]
sealed class TantrumTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new Tantrum().As(out var tantrum),
        new OpeningWord { Key = "moat_monsters_obey" },
        new("puddle", at: new(0, 0.14f, 0))
        {
            new Decal { Color = Color.Clear, Softness = 0.12f, Roughness = 0.5f }.As(out var puddle),
            new TantrumView { Tantrum = tantrum, Puddle = puddle },
        },
    };
}

/*
 * Builds the burst that Hatching makes where an egg stood: shards and dust from one point 1.8
 * metres up, about half the height of an egg, whatever size that egg was scaled to.
 */
namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>An egg bursts, from inside.</summary>
[Resource("Effects/Eggshells")]
sealed class Eggshells : Template
{
    static readonly ParticleRecipe Dust = new()
    {
        Burst = 22, Life = new(0.4f, 0.9f), Room = new(1.2f, 1, 1.2f), Spread = new(20, 90), Speed = new(3, 7), Drag = 4, Rise = 0.4f,
        Colors = [Color.Hex(0xFFF4E2), Color.Hex(0xFFD24A)], Size = new(0.25f, 0.5f), Growth = new(0.5f, 1.4f), Opacity = 0.85f, FadeOut = 0.4f, Wear = new(0.1f, 1),
    };

    /// <summary>
    /// Built on first use and then kept, once for each thread; an initializer on a thread-static
    /// field would run on one thread only and leave null on the others.
    /// </summary>
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Shard(0.75f), Shard(0.5f), Shard(0.95f)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 1.8f, 0))
        {
            new Debris { Shapes = Pieces, Count = 26, Speed = new(5, 11), Spread = new(15, 80), Life = new(1.8f, 3) },
            new Particles { Recipe = Dust },
        },
    };

    /// <summary>
    /// Only the outline grows with size; the thickness stays the same.
    /// </summary>
    static Mesh Shard(float size)
    {
        var pen = new Pen(detail: 1).In(0xFFEFD8, gloss: 0.3f);
        pen.Plate([new(-0.5f * size, -0.3f * size), new(0.4f * size, -0.4f * size), new(0.55f * size, 0.1f * size), new(0, 0.5f * size)], 0, 0.05f, 0.01f);
        return pen.ToMesh();
    }
}

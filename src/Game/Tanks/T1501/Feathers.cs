/*
 * Builds a one-shot puff of down together with nine tumbling quills, under a root that carries
 * EndsItself. The particle recipe is shared by all instances, while the quill meshes are drawn on
 * first use and then reused.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.T1501;

/// <summary>A bird has thrown with all its might, and has lost some of its plumage by that.</summary>
[Resource(Path)]
sealed class Feathers : Template
{
    public const string Path = "Effects/Feathers";

    static readonly ParticleRecipe Down = new()
    {
        Burst = 26, Life = new(0.7f, 1.6f), Spread = new(20, 88), Speed = new(4, 11), Drag = 5, Fall = 0.8f,
        Colors = [Color.White, Color.Hex(0xF6EBD4)], Size = new(0.05f, 0.1f), Growth = new(1, 0.8f), FadeOut = 0.3f,
    };

    /// <summary>
    /// Each thread draws its own pair once, as a ThreadStatic field starts out null on every thread
    /// and `??=` fills it there.
    /// </summary>
    [field: ThreadStatic] static Shape[] Quills => field ??= [Quill(White), Quill(Cream)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Particles { Recipe = Down },
        new Debris { Shapes = Quills, Count = 9, Speed = new(4, 8), Spread = new(15, 60) },
    };

    static Mesh Quill(Paint paint)
    {
        var pen = new Pen(detail: 1).In(paint);
        pen.Slab(0.006f, (0.05f, 0, -0.06f), (0.055f, 0, 0.08f), (0.01f, 0, 0.2f), (0.05f, 0.014f, -0.06f), (0.05f, 0.014f, 0.08f), (0.01f, 0.012f, 0.2f));
        return pen.ToMesh();
    }
}

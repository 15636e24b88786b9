/*
 * Builds a throw of twelve boards and a puff of ten particles, both starting half a metre above
 * the object's place.
 */
namespace Game.Battlefield.Props;

/// <summary>What is left of a crate.</summary>
[Resource("Props/Splinters")]
sealed class Splinters : Template
{
    static readonly ParticleRecipe Chips = new()
    {
        Burst = 10, Life = new(0.4f, 0.8f), Spread = new(30, 85), Speed = new(2, 5), Drag = 4, Rise = 0.3f,
        Colors = [Color.Hex(0xE8CFA2), Color.Hex(0xCDAA78)],
        Size = new(0.25f, 0.4f), Growth = new(0.5f, 1.4f), Opacity = 0.8f, FadeOut = 0.4f, Wear = new(0.15f, 1),
    };

    /// <summary>
    /// Each thread makes its own three boards at first use and keeps them for later builds, as a
    /// thread-static field starts out empty on every thread.
    /// </summary>
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Board(0xB57C48, 0.9f), Board(0xE0AE72, 1.05f), Board(0xAA7240, 0.6f)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.5f, 0))
        {
            new Debris { Shapes = Pieces, Count = 12, Speed = new(4, 9), Spread = new(15, 70), Life = new(1.6f, 2.6f) },
            new Particles { Recipe = Chips },
        },
    };

    /// <summary>
    /// The boards differ in colour and length alone; width and thickness are the same.
    /// </summary>
    static Mesh Board(uint rgb, float length)
    {
        var pen = new Pen(detail: 1).In(rgb, gloss: 0.05f);
        pen.Box(default, new(0.2f, 0.07f, length), chamfer: 0.02f);
        return pen.ToMesh();
    }
}

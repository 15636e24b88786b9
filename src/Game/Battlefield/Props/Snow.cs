/*
 * Builds the debris that Snowman names: lumps in three colours and a puff of powder, both starting
 * 0.9 metres up, about half the height of the snowman's box.
 */
namespace Game.Battlefield.Props;

/// <summary>What is left of a snowman.</summary>
[Resource("Props/Snow")]
sealed class Snow : Template
{
    static readonly ParticleRecipe Powder = new()
    {
        Burst = 26, Life = new(0.5f, 1.1f), Room = new(0.3f, 0.6f, 0.3f), Spread = new(10, 85), Speed = new(2, 5), Drag = 3, Rise = 0.2f,
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xE6F0FA)],
        Size = new(0.3f, 0.5f), Growth = new(0.5f, 1.5f), Opacity = 0.85f, FadeOut = 0.5f,
    };

    /// <summary>
    /// Made at first use on each thread and then shared by later builds there. An initializer would
    /// fill a thread-static field on one thread only.
    /// </summary>
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Ball(0xF4F8FC, 0.16f), Ball(0xE6F0FA, 0.1f), Ball(0xF08A2E, 0.05f)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.9f, 0))
        {
            new Debris { Shapes = Pieces, Count = 14, Speed = new(3, 7), Spread = new(10, 75), Life = new(1.4f, 2.4f) },
            new Particles { Recipe = Powder },
        },
    };

    static Mesh Ball(uint rgb, float radius)
    {
        var pen = new Pen(detail: 1).In(rgb, gloss: 0.05f);
        pen.Blob(default, new(radius), fineness: 1, dents: 0.2f);
        return pen.ToMesh();
    }
}

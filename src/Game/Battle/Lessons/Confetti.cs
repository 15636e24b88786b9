/*
 * Builds a burst of paper scraps and a short glow from one point 0.7 above the object's origin.
 */
namespace Game.Battle.Lessons;

/// <summary>Paper of all colours flies up: well done.</summary>
[Resource("Lessons/Confetti")]
sealed class Confetti : Template
{
    /// <summary>
    /// Lives 0.7 at most, while the papers last at least 1.5, so the glow is gone before the first
    /// scrap.
    /// </summary>
    static readonly ParticleRecipe Flash = new()
    {
        Burst = 14, Life = new(0.35f, 0.7f), Spread = new(20, 80), Speed = new(3, 7), Drag = 4, Look = ParticleLook.Glow,
        Colors = [Color.Hex(0xFFE27A), Color.Hex(0xFFFFFF)], Size = new(0.06f, 0.14f), Growth = new(1, 0.2f), Shine = 0.9f,
    };

    /// <summary>
    /// Made at the first use on each thread and then reused there; a plain initializer on a
    /// thread-static field would run for one thread only.
    /// </summary>
    [field: ThreadStatic] static Shape[] Papers => field ??= [Paper(0xFF5A5F), Paper(0xFFD04A), Paper(0x4FB3FF), Paper(0x7BE36B), Paper(0xFFFFFF), Paper(0xC77DFF)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.7f, 0))
        {
            new Debris { Shapes = Papers, Count = 42, Speed = new(7, 15), Spread = new(6, 42), Life = new(1.5f, 2.6f) },
            new Particles { Recipe = Flash },
        },
    };

    static Mesh Paper(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0.1f, glow: 0.35f));
        pen.Box(default, new(0.16f, 0.025f, 0.24f), chamfer: 0.005f);
        return pen.ToMesh();
    }
}

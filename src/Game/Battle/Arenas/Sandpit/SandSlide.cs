/*
 * Makes the burst that a sand wall sets off by its resource path when its state changes after a
 * hit. The root ends itself, so whoever makes one need not clear it away, and both emitters sit
 * 1.2 metres up, in the wall rather than at its foot.
 */
namespace Game.Battle.Arenas.Sandpit;

/// <summary>Clumps and dust from a wall that has been hit.</summary>
[Resource("Arenas/SandSlide")]
sealed class SandSlide : Template
{
    static readonly Color Dry = Color.Hex(0xE2C48E);

    static readonly ParticleRecipe Dust = new()
    {
        Burst = 26, Life = new(0.6f, 1.3f), Room = new(1.3f, 0.6f, 1.3f), Spread = new(20, 88), Speed = new(2, 5), Drag = 3, Rise = 0.3f,
        Colors = [Dry, SandWallModel.Wet], Size = new(0.5f, 0.9f), Growth = new(0.5f, 1.8f), Opacity = 0.8f, FadeOut = 0.5f, Wear = new(0.15f, 1),
    };

    /// <summary>
    /// Built on first use by each thread and then kept; an initializer would fill it for one thread
    /// only.
    /// </summary>
    [field: ThreadStatic] static Shape[] Clumps => field ??= [Clump(SandWallModel.Wet, 0.3f), Clump(SandWallModel.Wet, 0.2f), Clump(Dry, 0.12f)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 1.2f, 0))
        {
            new Debris { Shapes = Clumps, Count = 16, Speed = new(3, 7), Spread = new(10, 75), Life = new(1.2f, 2.2f) },
            new Particles { Recipe = Dust },
        },
    };

    static Mesh Clump(Color sand, float radius)
    {
        var pen = new Pen(detail: 1).In(new Paint(sand, 0));
        pen.Blob(default, new(radius), fineness: 1, dents: 0.3f);
        return pen.ToMesh();
    }
}

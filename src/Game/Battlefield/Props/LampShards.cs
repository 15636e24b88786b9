/*
 * Makes a burst of 18 paper scraps and 26 glowing sparks, which LampBulb sets off at the place of
 * its light when the bulb breaks. The recipe of the sparks is one for all threads, while the
 * scraps' meshes are kept per thread.
 */
namespace Game.Battlefield.Props;

/// <summary>What flies off a lamp that goes out with a bang: scraps of paper, and the last sparks.</summary>
[Resource("Props/LampShards")]
sealed class LampShards : Template
{
    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Glow, Burst = 26, Life = new(0.4f, 1.1f), Spread = new(0, 90), Speed = new(2, 7), Drag = 2, Rise = -4,
        Colors = [Color.Hex(0xFFE9A0), Color.Hex(0xFFA040)], Size = new(0.12f, 0.24f), Growth = new(1, 0.2f), Shine = 1,
    };

    /// <summary>
    /// Made when a lamp first bursts on this thread, and used again for later ones.
    /// </summary>
    [field: ThreadStatic] static Shape[] Scraps => field ??= [Scrap(0xE6DAC2), Scrap(0xFFD998)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Debris { Shapes = Scraps, Count = 18, Speed = new(2, 6), Spread = new(0, 80), Life = new(1.2f, 2.4f) },
        new Particles { Recipe = Sparks },
    };

    static Mesh Scrap(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0, glow: 0.1f));
        // 2 cm thin, and narrower at the top than at the bottom.
        pen.Box(default, new(0.3f, 0.02f, 0.22f), chamfer: 0.005f, topWidth: 0.6f);
        return pen.ToMesh();
    }
}

/*
 * Builds the effect for the place where an IceCreamMissile comes down. Build hangs a flash, a
 * shock, particles, flying pieces, a puddle and a sound on one object, and hands the Heap
 * particles and the sound source to PooledFX. The recipes are static and shared, while the meshes
 * of the flying pieces are drawn on first use and then kept for the thread that drew them.
 */
using Game.Combat.Effects;
using Game.Presentation.Effects;
using static Game.Presentation.Paints;

namespace Game.Tanks.T1500;

/// <summary>A giant cone comes down: scoops splash in all directions, and a sticky puddle stays as long as who stood in it is slow.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class IceCreamBurst : Template
{
    /// <summary>
    /// The resource path above and IceCreamMissile.ExplosionFXPath both take it from here, so the
    /// effect and the missile that asks for it cannot drift apart.
    /// </summary>
    public const string Name = "IceCreamBurst";

    /// <summary>
    /// The first pink stands here twice, so an even pick among the five entries gives it two times
    /// in five.
    /// </summary>
    static readonly Color[] Flavours = [Color.Hex(0xF59CB4), Color.Hex(0xF59CB4), Color.Hex(0xFFC4D4), Color.Hex(0x9BE3C4), Color.Hex(0xFFF8EA)];

    /// <summary>Thick fingers that rise in a crown, and fall in drops.</summary>
    static readonly ParticleRecipe Crown = new()
    {
        Burst = 60, Jets = 12, Life = new(0.9f, 1.3f), Spread = new(24, 56), Speed = new(9, 12), Drag = 0.8f, Fall = 17,
        Colors = Flavours, Size = new(0.22f, 0.34f), Growth = new(1, 0.8f), FadeOut = 0.15f, Wear = new(0, 0.12f),
    };

    /// <summary>What is left of the scoops where they came down.</summary>
    static readonly ParticleRecipe Heap = new()
    {
        Burst = 22, Life = new(0.5f, 1), Spread = new(0, 88), Speed = new(2, 6.5f), Drag = 4, Fall = 3,
        Colors = Flavours, Size = new(0.4f, 0.8f), Growth = new(0.6f, 1.2f), FadeOut = 0.4f, Wear = new(0.03f, 0.4f),
    };

    /// <summary>Cold mist around it.</summary>
    static readonly ParticleRecipe Mist = new()
    {
        Delay = 0.1f, Burst = 12, Life = new(1, 1.9f), Spread = new(50, 86), Speed = new(3, 7), Drag = 4, Rise = 0.3f,
        Colors = [Color.White, Color.Hex(0xDDF4FF)], Size = new(0.4f, 0.7f), Growth = new(0.5f, 1.6f), Opacity = 0.55f, FadeIn = 0.1f, FadeOut = 0.7f, Wear = new(0.15f, 0.95f),
    };

    static readonly ParticleRecipe Sprinkles = new()
    {
        Look = ParticleLook.Spark, Burst = 46, Life = new(0.7f, 1.3f), Spread = new(5, 70), Speed = new(6, 14), Drag = 2, Fall = 11,
        Colors = [Color.Hex(0xFFCB2E), Color.Hex(0x7CC8F0), Color.Hex(0x86E84A), Color.Hex(0xE5482F), Color.White], Size = 0.045f, Tail = 0.03f, FadeOut = 0.2f,
    };

    /// <summary>
    /// The backing field is separate for each thread and starts as null there, which is why it is
    /// filled on first use: a static initialiser would fill it for one thread only. Later calls on
    /// the same thread get the same six meshes.
    /// </summary>
    [field: ThreadStatic] static Shape[] Rests => field ??= [Scoop(Pink), Wafer(), Scoop(new(0x9BE3C4, 0.35f)), Cherry(), Wafer(), Scoop(White)];

    /// <summary>
    /// As catches heap and splat while the tree is being written, so both must stand above
    /// PooledFX, which reads them. The puddle takes its time from IceCreamMissile.Seconds, the 16
    /// that the speed buff also gets; a number of its own here would let puddle and slowness end
    /// apart.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Flash { Color = Color.Hex(0xFFC4D4), Strength = 4, Radius = 8, Seconds = 0.3f },
        new Particles { Recipe = Blast.Shock with { Size = 4.6f, Colors = [Color.Hex(0xFFE4EC)] } },
        new("heart", at: new(0, 0.4f, 0))
        {
            new Particles { Recipe = Blast.Star with { Colors = [Color.Hex(0xFF9CB8)], Length = new(2, 3.4f) } },
            new Particles { Recipe = Heap }.As(out var heap),
            new Particles { Recipe = Crown },
            new Particles { Recipe = Mist },
            new Particles { Recipe = Sprinkles },
        },
        new Debris { Shapes = Rests, Count = 12, Speed = new(5, 10), Life = new(1.6f, 2.6f) },
        new Decal { Color = Color.Hex(0xF59CB4, 0.9f), Size = new(4.6f, 4.6f), Softness = 0.2f, Roughness = 0.55f, Seconds = IceCreamMissile.Seconds, Reach = 1.2f, FadeIn = 0.12f },
        new SoundSource { Sound = T1500Sounds.Splat }.As(out var splat),
        new PooledFX { particleSystemCpnt = heap, audioSource = splat },
    };

    static Mesh Scoop(Paint flavour)
    {
        var pen = new Pen(detail: 1).In(flavour);
        pen.Blob(default, new(0.2f, 0.16f, 0.2f), dents: 0.12f);
        return pen.ToMesh();
    }

    /// <summary>
    /// Wafers fill two of the six places in Rests, scoops three and the cherry one.
    /// </summary>
    static Mesh Wafer()
    {
        var pen = new Pen(detail: 1).In(0xE0A45A, gloss: 0.1f);
        pen.Box(default, new(0.34f, 0.05f, 0.24f), chamfer: 0.01f, topWidth: 0.6f);
        return pen.ToMesh();
    }

    static Mesh Cherry()
    {
        var pen = new Pen(detail: 1).In(0xD82C3A, gloss: 0.8f);
        pen.Ball(default, 0.12f, 10);
        return pen.ToMesh();
    }
}

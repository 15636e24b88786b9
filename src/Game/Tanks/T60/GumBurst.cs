/*
 * Builds the burst as one object tree of particles, flash, debris, decal and sound, with a
 * PooledFX that is handed the bubble's particles and the sound source. The bubble comes first, and
 * the other recipes wait 0.16 to 0.18 seconds, close to the 0.17 at which T60Sounds.Pop bursts.
 * T60Missile asks for it by Name as its explosion effect.
 */
using Game.Presentation.Effects;
using static Game.Presentation.Paints;

namespace Game.Tanks.T60;

/// <summary>A bubble of chewing gum swells and pops: threads fly in all directions, gumballs hop away, and a sticky patch stays.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class GumBurst : Template
{
    public const string Name = "GumBurst";

    static readonly Color Rose = Color.Hex(0xF59CB4), Light = Color.Hex(0xFFC4D4), Deep = Color.Hex(0xE86F94);

    /// <summary>It is there for a moment, as large as a tank.</summary>
    static readonly ParticleRecipe Bubble = new()
    {
        Burst = 1, Life = 0.24f, Colors = [Light], Size = 1.5f, Growth = new(0.25f, 1), Opacity = 0.85f, FadeOut = 0.12f,
    };

    /// <summary>
    /// Starts at 0.18 seconds, while the bubble, which lives for 0.24, is still there, so the two
    /// overlap. Whoever changes one delay should check the others and the sound.
    /// </summary>
    static readonly ParticleRecipe Skin = new()
    {
        Delay = 0.18f, Look = ParticleLook.Ring, Burst = 1, Life = 0.3f, Colors = [Rose], Size = 1.6f, Growth = new(1, 2.2f), FadeOut = 0.7f, Wear = new(0.78f, 0.96f),
    };

    static readonly ParticleRecipe Threads = new()
    {
        Delay = 0.16f, Burst = 44, Jets = 11, Life = new(0.6f, 1), Spread = new(20, 80), Speed = new(6, 10), Drag = 1.4f, Fall = 15,
        Colors = [Rose, Rose, Light, Deep], Size = new(0.14f, 0.24f), Growth = new(1, 0.7f), FadeOut = 0.15f, Wear = new(0, 0.1f),
    };

    /// <summary>
    /// Slower than the threads and with more drag, 4 against 1.4, so the lumps stay nearer to the
    /// middle.
    /// </summary>
    static readonly ParticleRecipe Lumps = new()
    {
        Delay = 0.16f, Burst = 14, Life = new(0.5f, 0.9f), Spread = new(30, 88), Speed = new(2, 5), Drag = 4, Fall = 3,
        Colors = [Rose, Light], Size = new(0.3f, 0.6f), Growth = new(0.6f, 1.1f), FadeOut = 0.4f, Wear = new(0.03f, 0.4f),
    };

    /// <summary>
    /// Each thread makes its own four shapes on first use and then keeps them. An initialiser on a
    /// thread-static field would run for one thread only, hence the lazy filling.
    /// </summary>
    [field: ThreadStatic] static Shape[] Gumballs => field ??= [.. new[] { Pink, Yellow, White, new(0x9BE3C4, 0.5f) }.Select(Gumball)];

    /// <summary>
    /// The order matters at the end: bubble and pop are set by As while the entries above are
    /// built, so PooledFX has to come after both.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Flash { Color = Light, Strength = 3, Radius = 6, Seconds = 0.3f },
        new("heart", at: new(0, 0.35f, 0))
        {
            new Particles { Recipe = Bubble }.As(out var bubble),
            new Particles { Recipe = Skin },
            new Particles { Recipe = Threads },
            new Particles { Recipe = Lumps },
        },
        new Debris { Shapes = Gumballs, Count = 7, Speed = new(4, 8), Life = new(1.4f, 2.4f) },
        new Decal { Color = Color.Hex(0xF59CB4, 0.9f), Size = new(2.6f, 2.6f), Softness = 0.2f, Roughness = 0.5f, Seconds = 6, Reach = 1.2f, FadeIn = 0.12f },
        new SoundSource { Sound = T60Sounds.Pop }.As(out var pop),
        new PooledFX { particleSystemCpnt = bubble, audioSource = pop },
    };

    static Shape Gumball(Paint flavour)
    {
        var pen = new Pen(detail: 1);
        pen.In(flavour).Ball(default, 0.1f, 10);
        return pen.ToMesh();
    }
}

/*
 * Puts together a short burst of smoke, fire, paper scraps and a sound, all below one "middle"
 * object, with EndsItself on the root above them. The recipes are shared by all bursts; the scrap
 * meshes are built once for each thread.
 */
namespace Game.Workshop.Guards;

/// <summary>What a bull's shell does to the ground: fire, and red paper.</summary>
[Resource("Workshop/BullBurst")]
sealed class BullBurst : Template
{
    static readonly ParticleRecipe Fire = new()
    {
        Burst = 26, Life = new(0.25f, 0.6f), Room = new(0.4f, 0.2f, 0.4f), Spread = new(0, 85), Speed = new(3, 9), Drag = 5, Look = ParticleLook.Glow,
        Colors = [Color.Hex(0xFFE27A), Color.Hex(0xFF7A2A), Color.Hex(0xFFFFFF)], Size = new(0.3f, 0.7f), Growth = new(1, 0.3f), Shine = 0.8f,
    };

    /// <summary>
    /// Slower and longer lived than the fire: its puffs last 0.6 to 1.3 seconds, so smoke is still
    /// there when the last flame, at 0.6, is gone.
    /// </summary>
    static readonly ParticleRecipe Smoke = new()
    {
        Burst = 14, Life = new(0.6f, 1.3f), Room = new(0.8f, 0.3f, 0.8f), Spread = new(20, 90), Speed = new(1.5f, 4), Drag = 4, Rise = 0.6f,
        Colors = [Color.Hex(0xCFC4B4), Color.Hex(0xB4A896)], Size = new(0.4f, 0.8f), Growth = new(0.5f, 1.6f), Opacity = 0.7f, FadeOut = 0.4f,
    };

    /// <summary>
    /// Filled at first use, since an initializer on a thread static field would run on one thread
    /// only and leave it null on the others.
    /// </summary>
    [field: ThreadStatic] static Shape[] Scraps => field ??= [Scrap(0xE5271A), Scrap(0xFFF6E2)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle")
        {
            new Particles { Recipe = Smoke },
            new SceneObject("fire") { new Particles { Recipe = Fire } },
            new SceneObject("scraps") { new Debris { Shapes = Scraps, Count = 18, Speed = new(4, 9), Spread = new(10, 60), Life = new(1, 2) } },
            new SceneObject("sound") { new SoundSource { Sound = GuardSounds.Burst, PlaysAtOnce = true } },
        },
    };

    static Mesh Scrap(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0.1f));
        pen.Box(default, new(0.26f, 0.02f, 0.18f), chamfer: 0);
        return pen.ToMesh();
    }
}

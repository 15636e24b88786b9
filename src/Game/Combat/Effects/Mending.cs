/*
 * Builds the sign that a tank is being repaired, 0.7 metres above where it is placed: a flash, a
 * ring, rising sparkles and a few solid crosses. Ring and sparkles are attached, so they stay with
 * a tank that drives on.
 */
namespace Game.Combat.Effects;

/// <summary>A tank is being repaired: a green ring runs over it, and crosses fly up.</summary>
[Resource(Path)]
sealed class Mending : Template
{
    public const string Path = "Effects/Mending";

    /// <summary>
    /// Has to stand above the recipes, which copy it while static fields are set in the order of
    /// the text.
    /// </summary>
    static readonly Color Green = Color.Hex(0x7DFF8A);

    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 0.45f, IsAttached = true, Colors = [Green], Size = 2.1f, Growth = new(0.25f, 1), Drag = 5,
        Opacity = 0.9f, FadeOut = 0.8f, Wear = new(0.6f, 0.92f), Shine = 0.6f,
    };

    static readonly ParticleRecipe Sparkles = new()
    {
        Look = ParticleLook.Glow, Burst = 14, Life = new(0.4f, 0.9f), IsAttached = true, Room = new(0.9f, 0.3f, 1.1f), Speed = new(1, 2.4f), Spread = new(0, 15),
        Drag = 1, Colors = [Green, Color.Hex(0xD8FFB0)], Size = new(0.07f, 0.14f), Growth = new(1, 0.2f), Shine = 0.8f,
    };

    /// <summary>
    /// Made at the first read on each thread and then kept; an initialiser on a ThreadStatic field
    /// would run for one thread only.
    /// </summary>
    [field: ThreadStatic] static Shape[] Crosses => field ??= [Cross()];

    protected override SceneObject Build(string name) => new(name, at: new(0, 0.7f, 0))
    {
        new EndsItself(),
        new Flash { Color = Green, Strength = 1.6f, Radius = 3.5f, Seconds = 0.25f },
        new Particles { Recipe = Ring },
        new Particles { Recipe = Sparkles },
        new Debris { Shapes = Crosses, Count = 4, Speed = new(4, 6), Spread = new(8, 30), Size = new(0.9f, 1.2f), Life = new(0.6f, 0.9f) },
    };

    static Mesh Cross()
    {
        // Two bars of 0.36 by 0.12 cross in the middle; with the debris size of 0.9 to 1.2 a cross
        // is about 0.32 to 0.43 across.
        var pen = new Pen(detail: 1).In(new Paint(0x6BE878, 0.3f, glow: 0.6f));
        pen.Box(0, 0, 0, 0.36f, 0.12f, 0.12f, 0.02f);
        pen.Box(0, 0, 0, 0.12f, 0.36f, 0.12f, 0.02f);
        return pen.ToMesh();
    }
}

namespace Game.Garage.Boxes;

/// <summary>What flies out of the boxes. Each begins when its object is switched on, as a <see cref="Clip"/> can do.</summary>
static class BoxEffects
{
    static readonly Color[] Gay = [Color.Hex(0xFF4D5E), Color.Hex(0xFFCB2E), Color.Hex(0x3FA9FF), Color.Hex(0x6FE05A), Color.Hex(0xFFFFFF), Color.Hex(0xC77DFF)];

    /// <summary>Round bits of paper, which take their time to come down.</summary>
    static readonly ParticleRecipe Bits = new()
    {
        Burst = 90, Life = new(1.2f, 2.4f), Spread = new(0, 48), Speed = new(2.6f, 6.4f), Drag = 2.6f, Fall = 1.5f, Colors = Gay, Size = new(0.014f, 0.028f), FadeOut = 0.15f,
    };

    static readonly ParticleRecipe Sparkle = new()
    {
        Burst = 26, Life = new(0.3f, 0.8f), Spread = new(10, 90), Speed = new(1.4f, 4), Drag = 3.5f, Look = ParticleLook.Glow,
        Colors = [Color.Hex(0xFFE27A), Color.White], Size = new(0.03f, 0.08f), Growth = new(1, 0.2f), Shine = 0.9f,
    };

    /// <summary>Gold dust that goes on rising.</summary>
    static readonly ParticleRecipe Dust = new()
    {
        Rate = 46, Duration = 2.2f, Life = new(0.7f, 1.5f), Room = new(0.4f, 0.02f, 0.4f), Spread = new(0, 16), Speed = new(0.5f, 1.3f), Drag = 0.8f, Look = ParticleLook.Glow,
        Colors = [Color.Hex(0xFFD65A), Color.Hex(0xFFF3C0)], Size = new(0.012f, 0.035f), Growth = new(1, 0.3f), FadeIn = 0.2f, Shine = 0.9f,
    };

    [field: ThreadStatic] static Shape[] Papers => field ??= [.. Gay.Select(static color => Sheet(color, new(0.05f, 0.006f, 0.08f)))];
    [field: ThreadStatic] static Shape[] Strings => field ??= [Sheet(Color.Hex(0xF4E3BD), new(0.025f, 0.025f, 0.3f)), Sheet(Color.Hex(0xF4E3BD), new(0.025f, 0.025f, 0.16f))];

    /// <summary>Of music, in colours.</summary>
    [field: ThreadStatic] public static Shape[] Notes => field ??= [Note(Gay[1]), Note(Gay[2]), Note(Gay[0]), Note(Gay[3]), Note(Gay[5])];

    /// <summary>The great moment: paper of all colours, sparks, and light on all that is near.</summary>
    /// <param name="strength">1 is a box full of it.</param>
    public static SceneObject Burst(string name, Vector3 at, Vector3 turn = default, float strength = 1) => new(name, at, turn, active: false)
    {
        new Debris { Shapes = Papers, Count = (int)(34 * strength), Speed = new(5, 9.5f), Spread = new(4, 38), Life = new(1.2f, 2) },
        new Particles { Recipe = Bits with { Burst = (int)(Bits.Burst * strength) } },
        new Particles { Recipe = Sparkle },
        new Flash { Color = Color.Hex(0xFFE2A0), Strength = 4 * strength, Radius = 5, Seconds = 0.45f },
    };

    /// <summary>The string breaks.</summary>
    public static SceneObject Snap(string name, Vector3 at) => new(name, at, active: false)
    {
        new Debris { Shapes = Strings, Count = 9, Speed = new(3, 5), Spread = new(10, 55), Life = new(0.6f, 0.9f) },
    };

    /// <summary>Gold shines out of it, for as long as it is switched on.</summary>
    public static SceneObject Shine(string name, Vector3 at) => new(name, at, active: false)
    {
        new Particles { Recipe = Dust },
        new Particles { Recipe = Sparkle },
        new PointLight { Color = Color.Hex(0xFFD070), Strength = 1.6f, Radius = 3.2f },
        new Glow { Color = Color.Hex(0xFFC860, 0.5f), Radius = 0.75f },
    };

    static Mesh Note(Color color)
    {
        var pen = new Pen(detail: 0).In(new Paint(color, Gloss: 0.4f, Glow: 0.6f));
        pen.Blob(new(-0.035f, 0, 0), new(0.05f, 0.038f, 0.03f), dents: 0);
        pen.Rod(new(0.006f, 0, 0), new(0.006f, 0.2f, 0), 0.011f);
        pen.Convex(0.003f, new(0, 0.2f, -0.012f), new(0, 0.13f, -0.012f), new(0.075f, 0.1f, -0.012f), new(0.08f, 0.14f, -0.012f),
            new(0, 0.2f, 0.012f), new(0, 0.13f, 0.012f), new(0.075f, 0.1f, 0.012f), new(0.08f, 0.14f, 0.012f));
        return pen.ToMesh();
    }

    static Mesh Sheet(Color color, Vector3 size)
    {
        var pen = new Pen(detail: 0).In(new Paint(color, Gloss: 0.1f, Glow: 0.25f));
        pen.Box(default, size, chamfer: 0);
        return pen.ToMesh();
    }
}

/*
 * Builds one object with a violet flash, two waves and nine flying notes. The note shapes come
 * from Notes, which has Note draw three meshes.
 */
using Game.Combat.Effects;
using static Game.Presentation.Paints;

namespace Game.Tanks.GatherTank;

/// <summary>The music stops: a ring runs out over the whole battlefield, and the notes that were in the air fall down.</summary>
[Resource(Path)]
sealed class Silence : Template
{
    public const string Path = "Effects/Silence";

    static readonly Color Violet = Color.Hex(0xA56BFF);

    static readonly ParticleRecipe Wave = Blast.Shock with { Life = 0.7f, Colors = [Color.Hex(0xD9BEFF)], Size = 16, Wear = new(0.9f, 0.97f), Opacity = 0.9f };

    /// <summary>
    /// Each thread makes its own array on first use and keeps it for later builds. A plain
    /// initialiser would run on one thread only and leave null on the others.
    /// </summary>
    [field: ThreadStatic] static Shape[] Notes => field ??= [Note(Brass, hasTwo: false), Note(new(0x3A2E58, 0.5f), hasTwo: true), Note(Cream, hasTwo: false)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Violet, Strength = 4, Radius = 9, Seconds = 0.35f },
        new Particles { Recipe = Wave },
        new Particles { Recipe = Wave with { Delay = 0.1f, Size = 9, Opacity = 0.6f } },
        new Debris { Shapes = Notes, Count = 9, Speed = new(5, 10), Spread = new(12, 50), Life = new(1.2f, 1.9f) },
    };

    /// <summary>One, or two under a beam.</summary>
    static Mesh Note(Paint paint, bool hasTwo)
    {
        var pen = new Pen(detail: 1).In(paint);
        foreach (var x in hasTwo ? new[] { -0.12f, 0.12f } : [0])
        {
            pen.Blob(new(x, 0, 0), new(0.085f, 0.06f, 0.06f), dents: 0);
            pen.Rod(new(x + 0.07f, 0, 0), new(x + 0.07f, 0.34f, 0), 0.016f, segments: 6);
        }
        // Stems stand 0.07 right of their heads, so two are at -0.05 and 0.19: the beam lies
        // midway at 0.07, and 0.27 spans both. A single stem at 0.07 gets a flag to its right.
        if (hasTwo)
            pen.Box(0.07f, 0.33f, 0, 0.27f, 0.06f, 0.04f, 0.008f);
        else
            pen.Box(0.12f, 0.3f, 0, 0.12f, 0.07f, 0.03f, 0.008f);
        return pen.ToMesh();
    }
}

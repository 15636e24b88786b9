/*
 * Throws a single drum away with a burst of flame, where FuelTanks has just hidden the one on the
 * hull. Its shape comes from T34Model.
 */
using Game.Combat.Effects;

namespace Game.Tanks.T34;

/// <summary>A drum has burnt out, and bounces away behind its tank.</summary>
[Resource(Path)]
sealed class EmptyDrum : Template
{
    public const string Path = "Effects/EmptyDrum";

    static readonly MuzzleFire Flame = new() { Size = 0.9f, Length = 2.2f, Petals = 5, Smoke = 14 };

    /// <summary>
    /// Drawn at first use and then kept, once for each thread.
    /// </summary>
    [field: ThreadStatic] static Shape[] Drums => field ??= [Drum()];

    protected override SceneObject Build(string name)
    {
        // The flame has an object of its own, so that its half turn and its scale of 0.9 leave the
        // debris alone.
        var flame = new SceneObject("flame", turn: new(0, 180, 0), scale: new(Flame.Size));
        foreach (var part in Flame.Parts())
            flame.Add(part);
        return new(name) { new EndsItself(), new Debris { Shapes = Drums, Count = 1, Speed = new(5, 6), Spread = new(10, 35), Life = new(1.6f, 2) }, flame };
    }

    static Mesh Drum()
    {
        var pen = new Pen(detail: 1);
        T34Model.DrawDrum(pen);
        return pen.ToMesh();
    }
}

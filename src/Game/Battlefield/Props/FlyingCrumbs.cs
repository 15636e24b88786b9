/*
 * Throws 26 small boxes in three browns up and outwards from half a metre above its place.
 */
namespace Game.Battlefield.Props;

/// <summary>Somebody small was in a hurry.</summary>
[Resource("Props/FlyingCrumbs")]
sealed class FlyingCrumbs : Template
{
    /// <summary>
    /// Built at the first use on each thread, as a thread-static initialiser would run on one
    /// thread only; later bursts there share the meshes.
    /// </summary>
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Crumb(0xB57A40), Crumb(0xE8BC52), Crumb(0xD9C09A)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.5f, 0)) { new Debris { Shapes = Pieces, Count = 26, Speed = new(4, 9), Spread = new(10, 70), Life = new(0.7f, 1.3f) } },
    };

    static Mesh Crumb(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0.05f));
        pen.Box(default, new(0.17f, 0.12f, 0.14f), chamfer: 0.03f);
        return pen.ToMesh();
    }
}

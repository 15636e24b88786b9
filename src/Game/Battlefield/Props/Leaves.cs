/*
 * Throws 44 thin leaves in greens and autumn colours from 0.8 m above its place, faster and for
 * longer than FlyingCrumbs does its crumbs.
 */
namespace Game.Battlefield.Props;

/// <summary>Somebody breaks out of the bushes.</summary>
[Resource("Props/Leaves")]
sealed class Leaves : Template
{
    /// <summary>
    /// Each thread builds its four meshes once, at first use, and keeps them for later bursts.
    /// </summary>
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Leaf(0x9CCB58), Leaf(0xC8DC74), Leaf(0xE8B45C), Leaf(0xDD8F45)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.8f, 0)) { new Debris { Shapes = Pieces, Count = 44, Speed = new(6, 12), Spread = new(10, 80), Life = new(1.2f, 2.2f) } },
    };

    static Mesh Leaf(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0.05f, glow: 0.1f));
        pen.Box(default, new(0.26f, 0.03f, 0.44f), chamfer: 0.008f, topWidth: 0.7f);
        return pen.ToMesh();
    }
}

namespace Game.Battlefield.Props;

/// <summary>Somebody breaks out of the bushes.</summary>
[Resource("Props/Leaves")]
sealed class Leaves : Template
{
    [field: ThreadStatic] static Shape[] Pieces => field ??= [Leaf(0x5F9A42), Leaf(0x79AE4C), Leaf(0x8DBB5C), Leaf(0xDD9F45)];

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new("middle", at: new(0, 0.8f, 0)) { new Debris { Shapes = Pieces, Count = 34, Speed = new(4, 10), Spread = new(10, 80), Life = new(1.2f, 2.2f) } },
    };

    static Mesh Leaf(uint rgb)
    {
        var pen = new Pen(detail: 1).In(new Paint(rgb, gloss: 0.05f, glow: 0.1f));
        pen.Box(default, new(0.17f, 0.02f, 0.3f), chamfer: 0.008f, topWidth: 0.7f);
        return pen.ToMesh();
    }
}

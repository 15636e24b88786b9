namespace Game.Workshop.Things;

/// <summary>The ways into a map and out of it: blocks with a mat on top.</summary>
[Resource("Construct")]
sealed class Doormats : TemplateTable<uint>
{
    protected override IReadOnlyDictionary<string, uint> Rows => new Dictionary<string, uint> { [CMapCommon.ENTRANCE_ID] = 0x6FA05A, [CMapCommon.EXIT_ID] = 0xC8413A };

    protected override SceneObject Build(string name, uint color) => new(name)
    {
        new ModelView { Shape = Mat(color) },
        new ConstructObject { isUnique = true, HasBlock = true },
    };

    static Mesh Mat(uint color)
    {
        var pen = new Pen(detail: 1);
        pen.In(color).Box(0, CMapCommon.RECT_HEIGHT, 0, 2.6f, 0.1f, 2.6f, 0.04f);
        return pen.ToMesh();
    }
}

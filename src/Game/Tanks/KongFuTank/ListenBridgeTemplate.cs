/*
 * Builds the marker that YongChunListenBridgeController makes by its resource path and keeps in a
 * pool. The template gives only the look; YongChunListenBridgeObject, on the root, moves it along
 * with its target and switches it off when the time is up.
 */
namespace Game.Tanks.KongFuTank;

/// <summary>An ear of folded paper. It leans back, so that one sees it from above, and shines through whatever hides it.</summary>
[Resource(YongChunListenBridgeObject.ListenBridge)]
sealed class ListenBridgeTemplate : Template
{
    static readonly Color Glow = Color.Hex(0xFFB4C4);

    /// <summary>
    /// Drawn at first use, once per thread. An ordinary static initialiser would fill it on one
    /// thread only and leave it null on the others.
    /// </summary>
    [field: ThreadStatic] static Mesh Ear => field ??= Draw();

    /// <summary>
    /// Tilt and size sit on the child, because YongChunListenBridgeObject overwrites the root's
    /// position, rotation and scale in each late update.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new YongChunListenBridgeObject(),
        new("ear", turn: new(-25, 0, 0), scale: new(1.7f)) { new ModelView { Shape = Ear, CastsShadow = false, HiddenColor = Glow } },
        new Glow { Color = Color.Hex(0x5A2C38), Radius = 1 },
    };

    static Mesh Draw()
    {
        var pen = new Pen(detail: 1);
        var (paper, fold) = (pen.In(new Paint(0xFFE2B8, 0.05f, glow: 0.12f)), pen.In(new Paint(0xE2607E, 0.05f, glow: 0.12f)));
        // The outline runs anticlockwise, with x to the right and y up, and is 0.7 wide and 1
        // high; the child's scale makes that 1.19 by 1.7.
        paper.Plate(
            [new(-0.2f, -0.45f), new(0.05f, -0.5f), new(0.18f, -0.3f), new(0.36f, 0), new(0.34f, 0.32f), new(0.1f, 0.5f), new(-0.2f, 0.42f), new(-0.34f, 0.15f),
                new(-0.3f, -0.1f)],
            0, 0.08f, 0.02f);
        fold.Hoop(new(0, 0.1f, 0.14f), Vector3.UnitY, 0.2f, 0.045f, 16);
        fold.Rod(new(0.06f, 0.1f, -0.05f), new(-0.06f, 0.1f, -0.34f), 0.045f);
        return pen.ToMesh();
    }
}

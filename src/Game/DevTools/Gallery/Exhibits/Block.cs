namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A plain solid block: what the things of a gallery stand on, and what they hit.</summary>
static class Block
{
    static readonly Vector3 LawnSize = new(60, 1, 60);

    /// <summary>The ground, at height 0.</summary>
    public static SceneObject Lawn(string name = "lawn", float friction = 0.6f) =>
        Build(name, 0x557C46, LawnSize, at: new(0, -LawnSize.Y / 2, 0), friction: friction);

    /// <param name="rgb">As <c>0xRRGGBB</c>.</param>
    public static SceneObject Build(string name, uint rgb, Vector3 size, Vector3 at, float yaw = 0, string tag = "", float friction = 0.6f)
    {
        var pen = new Pen().In(rgb, gloss: 0);
        pen.Box(default, size);
        return new(name, at, turn: new(0, yaw, 0), tag: tag) { new ModelView { Shape = pen.ToMesh() }, new BoxCollider { Size = size, Friction = friction } };
    }
}

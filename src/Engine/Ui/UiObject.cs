namespace Engine.Ui;

/// <summary>
/// A scene object with a rectangle, held by its parent's. Below one, <c>new("…")</c> makes its own kind:
/// <c>new("close", Anchor.TopRight, at: new(-12, -12), size: new(46, 46)) { new Button(Tone.Red) { … } }</c>.
/// The order of siblings is the order of drawing.
/// </summary>
public sealed partial class UiObject : SceneObject
{
    /// <param name="name">What logs and look-ups call it.</param>
    /// <param name="anchor">Where it holds on to its parent; the centre, unless given.</param>
    /// <param name="at">The way from there, in units; y runs up.</param>
    /// <param name="size">Width and height; where it stretches, how much larger than its anchors it is.</param>
    /// <param name="scale">Of itself and all below.</param>
    /// <param name="turn">Degrees, against the clock.</param>
    /// <param name="depth">How far it stands behind its canvas, in units.</param>
    /// <param name="layer">The parent's, unless given.</param>
    /// <param name="active">Whether its hooks run at once, or wait for <see cref="SceneObject.SetActive"/>.</param>
    public UiObject(string name, Anchor? anchor = null, Vector2 at = default, Vector2 size = default, float scale = 1, float turn = 0,
        float depth = 0, Layer? layer = null, bool active = true)
        : base(name, new(0, 0, depth), new(0, 0, turn), new(scale), layer, active: active)
    {
        (this.anchor, this.at, sizeDelta) = (anchor ?? Anchor.Centre, at, size);
        Arrange();
    }

    /// <summary>Also names the object, for components further on in the tree to refer to.</summary>
    public UiObject(string name, out UiObject self, Anchor? anchor = null, Vector2 at = default, Vector2 size = default, float scale = 1, float turn = 0,
        float depth = 0, Layer? layer = null, bool active = true)
        : this(name, anchor, at, size, scale, turn, depth, layer, active) => self = this;

    /// <summary>What fades it together with all below, or null.</summary>
    internal UiGroup? Group { get; set; }

    /// <summary>Whether it cuts off what is below.</summary>
    public bool IsMasked { get; internal set; }

    /// <summary>Pixels of a unit when it was drawn last.</summary>
    internal float LastScale { get; set; }

    /// <summary>What changes how its graphics are drawn, or null.</summary>
    internal PaintEffect? Effect { get; set; }

    /// <summary>Adds a new child, and with it its whole tree.</summary>
    public UiObject Add(UiObject child)
    {
        base.Add(child);
        return child;
    }
}

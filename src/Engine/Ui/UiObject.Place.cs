namespace Engine.Ui;

// The rectangle. It is right at any moment: what changes it arranges all that hangs on it at once.
public partial class UiObject
{
    Anchor anchor;
    Vector2 at, shift, sizeDelta, size;
    Vector2 anchorPoint, placed;

    /// <summary>Its width or height has changed.</summary>
    public event Action? Resized;

    /// <summary>The way from its anchor to its pivot.</summary>
    public Vector2 At
    {
        get => Place == placed ? at : Place - anchorPoint - shift; // or else somebody has moved the object itself
        set
        {
            at = value;
            Put();
        }
    }

    /// <summary>A displacement for animations to play with: the layout does not know of it.</summary>
    public Vector2 Shift
    {
        get => shift;
        set
        {
            at = At;
            shift = value;
            Put();
        }
    }

    /// <summary>Width and height. Setting it leaves the anchors where they are.</summary>
    public Vector2 Size
    {
        get => size;
        set => SizeDelta += value - size;
    }

    public float Width { get => size.X; set => Size = new(value, size.Y); }
    public float Height { get => size.Y; set => Size = new(size.X, value); }

    /// <summary>How much larger it is than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            sizeDelta = value;
            Arrange();
        }
    }

    public Anchor Anchor
    {
        get => anchor;
        set
        {
            at = At;
            anchor = value;
            Arrange();
        }
    }

    public Vector2 AnchorMax { get => anchor.Max; set => Anchor = anchor with { Max = value }; }
    public Vector2 Pivot { get => anchor.Pivot; set => Anchor = anchor with { Pivot = value }; }

    /// <summary>The rectangle as seen from its own pivot.</summary>
    public Area Area { get; private set; }

    /// <summary>The canvas that shows it, or null.</summary>
    public Canvas? Canvas
    {
        get
        {
            Canvas? outermost = null;
            for (SceneObject? place = this; place != null; place = place.Parent)
                outermost = place.Find<Canvas>() ?? outermost;
            return outermost;
        }
    }

    /// <summary>Where a straight way meets the plane of the rectangle, in its own units; null if it never does.</summary>
    public Vector2? Meet(Ray ray)
    {
        if (!Matrix4x4.Invert(ToWorld, out var toRect))
            return null;
        var (from, direction) = (Vector3.Transform(ray.From, toRect), Vector3.TransformNormal(ray.Direction, toRect));
        var distance = -from.Z / direction.Z;
        if (!(distance >= 0) || !float.IsFinite(distance))
            return null;
        var point = from + direction * distance;
        return new(point.X, point.Y);
    }

    /// <summary>Puts its lower left corner at a point of the parent's rectangle, whatever its anchors are.</summary>
    public void MoveCorner(Vector2 corner) => At = corner - Area.Min - anchorPoint;

    Vector2 Place => new(LocalPosition.X, LocalPosition.Y);

    private protected override void OnParentChanged() => Arrange();

    void Arrange()
    {
        at = At;
        var frame = Parent is UiObject parent ? parent.Area : default;
        var stretch = anchor.Max - anchor.Min;
        size = frame.Size * stretch + sizeDelta;
        anchorPoint = frame.At(anchor.Min + stretch * anchor.Pivot);
        Put();
        var area = new Area(-anchor.Pivot * size, (Vector2.One - anchor.Pivot) * size);
        if (area == Area)
            return;
        Area = area;
        foreach (var child in Children)
            (child as UiObject)?.Arrange();
        Resized?.Invoke();
    }

    void Put()
    {
        placed = anchorPoint + at + shift;
        if (Place != placed)
            LocalPosition = new(placed, LocalPosition.Z);
    }
}

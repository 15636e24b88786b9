namespace Engine.Ui;

/// <summary>
/// Shows the rectangles below its object: flat on the screen, or standing in the scene. On the screen its object always fills the window,
/// and world places are pixels from the lower left corner. A canvas below another one is only a part of it.
/// </summary>
public sealed class Canvas : Visual<Canvas>
{
    /// <summary>Nothing on the screen stands out farther than so many pixels.</summary>
    const float NearSide = 10000;

    /// <summary>Whether it stands in the scene, where its object is. Give that object a scale: the metres of one unit.</summary>
    public bool IsInScene { get; init; }

    /// <summary>Whether a canvas in the scene is seen through whatever stands before it.</summary>
    public bool ShowsThrough { get; init; }

    /// <summary>The higher lie above the lower; of equals, the one that became active last.</summary>
    public int Order { get; set; }

    /// <summary>On the screen, this much is always to be seen: the window shows more in one direction if its shape differs.</summary>
    public Vector2 ReferenceSize { get; set; } = Screen.UsualSize;

    /// <summary>Pixels of a unit on the screen; 0 for a canvas in the scene, which has no fixed size there.</summary>
    public float PixelsPerUnit { get; private set; }

    public UiObject Rect => (UiObject)Object;

    /// <summary>The way that a point of the screen hides, in the space of this canvas; null if no camera shows it.</summary>
    /// <param name="point">Pixels from the lower left corner.</param>
    internal Ray? RayThrough(Vector2 point) => IsInScene ? Camera.Main?.RayThrough(point) : new(new(point, -NearSide), Vector3.UnitZ);

    /// <summary>Whether it is not merely a part of another canvas.</summary>
    internal bool IsOutermost
    {
        get
        {
            for (var place = Object.Parent; place != null; place = place.Parent)
                if (place is UiObject && place.Find<Canvas>() != null)
                    return false;
            return true;
        }
    }

    protected override void OnShow()
    {
        if (Object is not UiObject)
            throw new InvalidOperationException($"{this} needs a rectangle: put it on a UiObject.");
        if (Object.Layer == Layer.Default)
            Object.Layer = IsInScene ? Layer.Ui3D : Layer.Ui;
        Fit();
    }

    /// <summary>Fills the window, whatever has become of it.</summary>
    internal void Fit()
    {
        if (IsInScene || !IsOutermost)
            return;
        var ratio = Screen.Size / ReferenceSize;
        PixelsPerUnit = Math.Min(ratio.X, ratio.Y);
        var (rect, size, centre) = (Rect, Screen.Size / PixelsPerUnit, new Vector3(Screen.Size / 2, 0));
        if (rect.Size != size)
            rect.Size = size;
        if (rect.LocalScale.X != PixelsPerUnit)
            rect.LocalScale = new(PixelsPerUnit);
        if (rect.Position != centre)
            rect.Position = centre;
    }
}

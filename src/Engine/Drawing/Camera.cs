namespace Engine.Drawing;

/// <summary>An eye of the scene: it looks along its object's forward.</summary>
public sealed class Camera : Visual<Camera>
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Width by height of the narrowest picture that <see cref="FieldOfView"/> is meant for. On a narrower one, as much is seen to the sides, and more
    /// above and below.</summary>
    public float LeastAspect { get; set; }

    /// <summary>If given, far things look as large as near ones, and so many metres fit between the lower and the upper edge.</summary>
    public float? FlatHeight { get; set; }

    /// <summary>Metres.</summary>
    public float Near { get; set; } = 0.5f;

    /// <summary>Metres.</summary>
    public float Far { get; set; } = 220;

    /// <summary>The one that game code means by "the camera": the first active one that is marked so.</summary>
    public bool IsMain { get; set; } = true;

    /// <summary>Lower ones draw first.</summary>
    public int Order { get; set; }

    /// <summary>The corners of its part of the picture: 0, 0 is the lower left of the whole, 1, 1 the upper right.</summary>
    public (Vector2 From, Vector2 To) Part { get; set; } = (Vector2.Zero, Vector2.One);

    /// <summary>What it sees.</summary>
    public Layers Layers { get; set; } = Layers.All;

    /// <summary>If given, it sees nothing else than this object and all below it.</summary>
    public SceneObject? Only { get; set; }

    /// <summary>If given, it draws there and not on the screen.</summary>
    public Picture? Target { get; set; }

    /// <summary>What is behind everything: the sky, unless given. <see cref="Color.Clear"/> leaves a hole in a <see cref="Picture"/>.</summary>
    public Color? Backdrop { get; set; }

    /// <summary>Whether all that it sees is blurred, as behind a menu.</summary>
    public bool IsBlurred { get; set; }

    /// <summary>From 0, as sharp as can be, to 3, hardly to be recognised.</summary>
    public float BlurSize { get; set; } = 3;

    /// <summary>From 0 to 1: how much the upper and the lower part blur, as in a close picture of a small model. Only with high quality.</summary>
    public float Miniature { get; set; }

    /// <summary>Whether what is seen through knows how near things are behind it: smoke then melts into all that it touches, and one sees deeper into
    /// water where something stands in it. Only with high quality.</summary>
    public bool KnowsDepth { get; set; }

    public static Camera? Main
    {
        get
        {
            foreach (var camera in All)
                if (camera.IsMain)
                    return camera;
            return null;
        }
    }

    /// <summary>The width of its picture, seen as 1 high.</summary>
    public float Aspect => Size.X / Size.Y;

    /// <summary>The whole picture that it draws a part of, in pixels.</summary>
    Vector2 Whole => Target is { } picture ? new(picture.Width, picture.Height) : Screen.Size;
    Vector2 Size => Whole * (Part.To - Part.From);

    /// <summary>Half the height of what it sees in a distance of a metre.</summary>
    internal float ReachUp => (FlatHeight / 2 ?? MathF.Tan(float.DegreesToRadians(FieldOfView) / 2)) * MathF.Max(1, LeastAspect / Aspect);

    /// <summary>Half of what it sees in a distance of a metre, to the right and up.</summary>
    Vector2 Reach => new Vector2(Aspect, 1) * ReachUp;

    /// <summary>Moves it, without turning it, to the nearest place from where it sees all of a room. If it is flat, its height fits the room.</summary>
    public void Frame(Bounds room)
    {
        const float Off = 30; // metres: a flat one sees the same from anywhere
        var isFlat = FlatHeight != null;
        var reach = isFlat ? default : Reach;
        var (low, high, nearest) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity), 0f);
        for (var corner = 0; corner < 8; corner++)
        {
            var half = room.Size / 2 * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            var seen = Object.DirectionToLocal(half);
            low = Vector2.Min(low, new Vector2(seen.X, seen.Y) + reach * seen.Z);
            high = Vector2.Max(high, new Vector2(seen.X, seen.Y) - reach * seen.Z);
            nearest = MathF.Min(nearest, seen.Z);
        }
        var (middle, size) = ((low + high) / 2, high - low);
        if (isFlat)
            FlatHeight = MathF.Max(size.Y, size.X / Aspect);
        var away = MathF.Max(Near - nearest, isFlat ? Off : MathF.Max(size.X / reach.X, size.Y / reach.Y) / 2);
        Object.Position = room.Center + Object.DirectionToWorld(new(middle, -away));
    }

    /// <summary>Where a point of the world is seen: pixels from the lower left corner, and in Z how many metres it is ahead (less than 0: behind).</summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var seen = Object.DirectionToLocal(point - Object.Position);
        var place = new Vector2(seen.X, seen.Y) / Reach / (FlatHeight == null ? seen.Z : 1);
        return new(Whole * Part.From + (place + Vector2.One) / 2 * Size, seen.Z);
    }

    /// <summary>The way that a point of the screen hides, from the near end of what the camera sees.</summary>
    /// <param name="point">Pixels from the lower left corner, as <see cref="InputDevices"/> count them.</param>
    public Ray RayThrough(Vector2 point)
    {
        var place = ((point - Whole * Part.From) / Size * 2 - Vector2.One) * Reach;
        var (start, direction) = FlatHeight == null
            ? (new Vector3(place, 1) * Near, new Vector3(place, 1))
            : (new Vector3(place, Near), Vector3.UnitZ);
        return new(Object.Position + Object.DirectionToWorld(start), Object.DirectionToWorld(direction).Normalised());
    }
}

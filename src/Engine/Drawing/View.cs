namespace Engine.Drawing;

/// <summary>What one camera sees in one frame: all that painters have to know about it.</summary>
/// <param name="Eye">Where the camera is. The three directions are its own.</param>
/// <param name="ToClip">Takes points of the world to the graphics library's clip space.</param>
/// <param name="Size">Of the picture, in pixels.</param>
/// <param name="Time">Game time in seconds, for what moves by itself.</param>
/// <param name="Quality">How much the picture may cost.</param>
/// <param name="Layers">What the camera cares for.</param>
/// <param name="Only">If given, nothing else is to be seen than this and all below it.</param>
readonly record struct View(Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward, Matrix4x4 ToClip, Vector2 Size, float Time, Quality Quality,
    Layers Layers, SceneObject? Only)
{
    /// <summary>Whether the camera cares for a thing, wherever that is.</summary>
    public bool Shows(SceneObject thing) => (Layers == Layers.All || Layers.Has(thing.Layer)) && (Only == null || thing.IsIn(Only));

    /// <summary>Whether any of a ball can be in the picture.</summary>
    public bool Reaches(Vector3 place, float radius)
    {
        var spot = Vector4.Transform(place, ToClip);
        var reach = spot.W + radius * 3; // more than the sharpest lens shows
        return spot.W > -radius && Math.Abs(spot.X) < reach && Math.Abs(spot.Y) < reach;
    }

    /// <summary>How large a metre is on the picture, at some place.</summary>
    public float PixelsPerMetre(Vector3 place)
    {
        var ahead = place.X * ToClip.M14 + place.Y * ToClip.M24 + place.Z * ToClip.M34 + ToClip.M44;
        return new Vector3(ToClip.M12, ToClip.M22, ToClip.M32).Length() * Size.Y / 2 / Math.Max(ahead, 0.1f);
    }
}

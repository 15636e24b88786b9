namespace Engine.Effects;

/// <summary>What effects have to know about a camera.</summary>
/// <param name="Eye">Where it is. The three directions are its own.</param>
/// <param name="ToClip">Takes points of the world into the picture, where they reach from -W to W.</param>
/// <param name="Layers">What it cares for.</param>
/// <param name="Only">If given, nothing else is to be seen than this and all below it.</param>
readonly record struct Sight(Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward, Matrix4x4 ToClip, Quality Quality, Layers Layers, SceneObject? Only)
{
    /// <summary>Whether the camera cares for what an object has made, wherever that is.</summary>
    public bool Shows(SceneObject maker) => (Layers == Layers.All || Layers.Has(maker.Layer)) && (Only == null || maker.IsIn(Only));

    /// <summary>Whether any of a ball can be in the picture.</summary>
    public bool Reaches(Vector3 place, float radius)
    {
        var spot = Vector4.Transform(place, ToClip);
        var reach = spot.W + radius * 3; // more than the sharpest lens shows
        return spot.W > -radius && Math.Abs(spot.X) < reach && Math.Abs(spot.Y) < reach;
    }
}

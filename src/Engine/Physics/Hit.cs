namespace Engine.Physics;

/// <summary>What a ray or a sweep met first.</summary>
/// <param name="Normal">Away from the collider.</param>
/// <param name="Distance">How far the ray or the sweep came, in metres.</param>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;

    /// <summary>The body that the collider belongs to; null if it is a fixed part of the scene.</summary>
    public Body? Body => Collider.Body;
}

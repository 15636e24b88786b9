namespace Game.Combat.Surroundings;

/// <summary>Makes the body of its object as heavy as its colliders are large. A cubic metre of water weighs 1: what is lighter floats.</summary>
public sealed class DensitySetter : VComponent
{
    public ObjectMaterialType objectMaterialType { get; init; }

    public static float GetDensityByObjectMaterialType(ObjectMaterialType type) => type switch
    {
        ObjectMaterialType.heavyTank => 2,
        ObjectMaterialType.lightTank => 0.6f,
        ObjectMaterialType.wood => 0.5f,
        _ => 0.8f,
    };

    /// <summary>In cubic metres: that of all boxes, balls and meshes on the object and below.</summary>
    public static float GetObjectVolume(Component component)
    {
        using var _ = VListPool<Collider>.Rent(out var colliders);
        component.Object.FindAllBelow(into: colliders);
        var (scale, volume) = (Vector3.Abs(component.Object.Scale), 0f);
        foreach (var collider in colliders)
            volume += collider.IsTrigger ? 0 : collider switch
            {
                BoxCollider box => VolumeOf(box.Size * scale),
                MeshCollider mesh => VolumeOf(mesh.Mesh.Bounds.Size * scale),
                SphereCollider ball => 4 / 3f * MathF.PI * MathF.Pow(Math.Max(scale.X, Math.Max(scale.Y, scale.Z)) * ball.Radius, 3),
                _ => 0,
            };
        return volume;
    }

    protected override void OnStart()
    {
        Object.Find<Body>()?.Mass = GetDensityByObjectMaterialType(objectMaterialType) * GetObjectVolume(this);
        Object.Remove(this);
    }

    static float VolumeOf(Vector3 size) => size.X * size.Y * size.Z;
}

namespace Engine.Physics;

/// <summary>
/// The components that hear of what happens to a collider: on its object, and on its body's. It ends as soon as one of the two colliders is gone.
/// </summary>
ref struct Audience<T>(Collider own, Collider other) where T : class
{
    readonly SceneObject? bodyObject = own.BodyNow?.Object;
    SceneObject place = own.Object;
    int next;

    public T Current { get; private set; } = null!;

    public readonly Audience<T> GetEnumerator() => this;

    public bool MoveNext()
    {
        while (own.IsActive && other.IsActive)
        {
            while (next < place.Components.Count)
                if (place.Components[next++] is T listener && ((Component)(object)listener).IsActive)
                {
                    Current = listener;
                    return true;
                }
            if (bodyObject == null || place == bodyObject)
                return false;
            (place, next) = (bodyObject, 0);
        }
        return false;
    }
}

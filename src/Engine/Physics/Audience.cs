namespace Engine.Physics;

/// <summary>
/// The components that hear of what happens to a collider: on its object, and on its body's. It ends as soon as one of the two colliders is gone.
/// </summary>
/// <param name="news">What happens: most components hear nothing, or little.</param>
ref struct Audience(Collider own, Collider other, Hook news)
{
    readonly SceneObject? bodyObject = own.BodyNow?.Object;
    SceneObject place = own.Object;
    int next;

    public Component Current { get; private set; } = null!;

    public readonly Audience GetEnumerator() => this;

    public bool MoveNext()
    {
        while (own.IsActive && other.IsActive)
        {
            while (next < place.Components.Count)
                if (place.Components[next++] is { IsActive: true } component && component.Overrides(news))
                {
                    Current = component;
                    return true;
                }
            if (bodyObject == null || place == bodyObject)
                return false;
            (place, next) = (bodyObject, 0);
        }
        return false;
    }
}

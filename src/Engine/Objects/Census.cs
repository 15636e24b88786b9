namespace Engine.Objects;

/// <summary>The components of a tree at one moment, parents first. Hooks may change the tree while one goes through it.</summary>
readonly ref struct Census
{
    [field: ThreadStatic] static Stack<List<Component>> Spare => field ??= [];

    readonly List<Component> components;

    Census(List<Component> components) => this.components = components;

    public static Census Of(SceneObject top)
    {
        var components = Spare.TryPop(out var spare) ? spare : [];
        top.Collect(components);
        return new(components);
    }

    public List<Component>.Enumerator GetEnumerator() => components.GetEnumerator();

    public void Dispose()
    {
        components.Clear();
        Spare.Push(components);
    }
}

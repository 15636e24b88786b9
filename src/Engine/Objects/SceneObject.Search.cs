namespace Engine.Objects;

// How to find components and objects. T may be a component class or an interface that components implement.
public partial class SceneObject
{
    /// <summary>The first such component of this object, or null.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The first such component of this object, which must have one.</summary>
    public T Get<T>() where T : class => Find<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}.");

    /// <summary>The first such component here or above, or null.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var place = this; place != null; place = place.Parent)
            if (place.Find<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All such components here and above, the nearest first.</summary>
    /// <param name="into">A list to use again, where garbage matters.</param>
    public List<T> FindAllAbove<T>(List<T>? into = null) where T : class
    {
        into ??= [];
        for (var place = this; place != null; place = place.Parent)
            place.AddOwn(into);
        return into;
    }

    /// <summary>The first such component here or below, children in their order, each with all below it; or null.</summary>
    /// <param name="inactive">Whether to search switched-off objects too. Disabled components always count.</param>
    public T? FindBelow<T>(bool inactive = false) where T : class
    {
        if (!inactive && !IsSwitchedOn)
            return null;
        if (Find<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.FindBelow<T>(inactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All such components here and below, in the order of <see cref="FindBelow"/>.</summary>
    /// <param name="into">A list to use again, where garbage matters.</param>
    public List<T> FindAllBelow<T>(bool inactive = false, List<T>? into = null) where T : class
    {
        into ??= [];
        if (!inactive && !IsSwitchedOn)
            return into;
        AddOwn(into);
        foreach (var child in children)
            child.FindAllBelow(inactive, into);
        return into;
    }

    /// <summary>The parent of the parent, and so on; null beyond the top.</summary>
    /// <param name="levels">1 for the parent.</param>
    public SceneObject? Ancestor(int levels)
    {
        var place = this;
        for (; levels > 0 && place != null; levels--)
            place = place.Parent;
        return place;
    }

    /// <summary>The first object with this name here or below, in the order of <see cref="FindBelow"/>; or null.</summary>
    public SceneObject? FindNamed(string name, bool inactive = false)
    {
        if (!inactive && !IsSwitchedOn)
            return null;
        if (Name == name)
            return this;
        foreach (var child in children)
            if (child.FindNamed(name, inactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The object at a path of names below this one, such as "turret/gun root", active or not; or null.</summary>
    public SceneObject? Find(string path)
    {
        var place = this;
        foreach (var name in path.Split('/'))
            if ((place = place.children.Find(child => child.Name == name)) == null)
                break;
        return place;
    }

    void AddOwn<T>(List<T> into) where T : class
    {
        foreach (var component in components)
            if (component is T found)
                into.Add(found);
    }
}

namespace Engine.Objects;

// When an object is active, how it is born with all below it, and how it dies.
public partial class SceneObject
{
    bool isRetiring;

    /// <summary>Whether it lives in the scene, and it and all above are switched on.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Its own switch, set by <see cref="SetActive"/>.</summary>
    public bool IsSwitchedOn { get; private set; }

    public bool IsDestroyed { get; private set; }

    public void SetActive(bool on)
    {
        IsSwitchedOn = on;
        Refresh();
    }

    /// <summary>Destroys the object and all below it at the end of the frame. Until then it lives on.</summary>
    public void Destroy() => Application.Current.Doom(this);

    public void DestroyNow()
    {
        if (IsDestroyed || isRetiring)
            return;
        isRetiring = true;
        using var all = Census.Of(this);
        foreach (var component in all)
            if (component.Object.Claim(this))
                component.Retire();
        Die();
        Parent?.children.Remove(this);
        Parent = null;
    }

    /// <summary>Makes this object the top of an application's tree.</summary>
    internal void Crown() => IsActive = true;

    internal void Collect(List<Component> into)
    {
        into.AddRange(components);
        foreach (var child in children)
            child.Collect(into);
    }

    /// <summary>Lets the tree follow a change of activity: first all creation hooks, then the others.</summary>
    void Refresh()
    {
        if (IsGoing || !UpdateActivity())
            return;
        using var all = Census.Of(this);
        foreach (var component in all)
            component.Create();
        foreach (var component in all)
            component.Refresh();
    }

    bool UpdateActivity()
    {
        var isActive = IsSwitchedOn && Parent is { IsActive: true };
        if (isActive == IsActive)
            return false;
        IsActive = isActive;
        foreach (var child in children)
            child.UpdateActivity();
        return true;
    }

    void Die()
    {
        (IsDestroyed, IsActive) = (true, false);
        foreach (var component in components)
            component.Die();
        foreach (var child in children)
            child.Die();
    }

    bool IsGoing => IsDestroyed || isRetiring || Parent is { IsGoing: true };

    /// <summary>Whether it is a thing or somewhere below it.</summary>
    public bool IsIn(SceneObject tree) => this == tree || Parent != null && Parent.IsIn(tree);

    /// <summary>Marks this object and all above it, up to the top of a dying tree, as past saving.
    /// Answers false if a hook has moved it out in time.</summary>
    bool Claim(SceneObject top) => (this == top || Parent != null && Parent.Claim(top)) && (isRetiring = true);

    void RefuseIfGone()
    {
        if (IsGoing)
            throw new InvalidOperationException($"{Path} is destroyed: nothing can be added to it.");
    }
}

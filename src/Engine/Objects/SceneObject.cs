using System.Collections;

namespace Engine.Objects;

/// <summary>
/// A thing in the scene: a name, a place, components and children. Write trees as
/// <c>new("tank") { new TankBody(), new("turret", at: new(0, 1, 0)) { … } }</c>.
/// A tree lives from the moment it is added to something that lives; before, none of its hooks runs.
/// </summary>
public partial class SceneObject : IMortal, IEnumerable
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    Func<SceneObject>? recipe;
    Layer? ownLayer;

    /// <param name="name">What logs and look-ups call it.</param>
    /// <param name="at">The place in the parent, in metres.</param>
    /// <param name="turn">Pitch, yaw and roll in the parent, in degrees.</param>
    /// <param name="scale">One, unless given.</param>
    /// <param name="layer">The parent's, unless given.</param>
    /// <param name="tag">Tells what hits it, or drives on it, what sort of thing it is.</param>
    /// <param name="active">Whether its hooks run at once, or wait for <see cref="SetActive"/>.</param>
    public SceneObject(string name, Vector3 at = default, Vector3 turn = default, Vector3? scale = null, Layer? layer = null, string tag = "",
        bool active = true)
    {
        (Name, localPosition, localRotation, localScale) = (name, at, Space.Turn(turn), scale ?? Vector3.One);
        (ownLayer, Tag, IsSwitchedOn) = (layer, tag, active);
    }

    /// <summary>Also names the object, for components further on in the tree to refer to.</summary>
    public SceneObject(string name, out SceneObject self, Vector3 at = default, Vector3 turn = default, Vector3? scale = null,
        Layer? layer = null, string tag = "", bool active = true) : this(name, at, turn, scale, layer, tag, active) => self = this;

    public string Name { get; set; }
    public string Tag { get; set; }
    public SceneObject? Parent { get; private set; }
    public Group<SceneObject> Children => new(children);
    public Group<Component> Components => new(components);

    /// <summary>Its own, or the nearest above.</summary>
    public Layer Layer
    {
        get => ownLayer ?? Parent?.Layer ?? Layer.Default;
        set
        {
            ownLayer = value;
            MarkMoved(); // colliders look at their layer again
        }
    }

    /// <summary>The names from the scene down to here.</summary>
    public string Path => Parent is { Name.Length: > 0 } ? $"{Parent.Path}/{Name}" : Name;

    /// <summary>The place among its siblings; also the order in which user interfaces are drawn.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            Parent!.children.Remove(this);
            Parent.children.Insert(Math.Min(value, Parent.children.Count), this);
        }
    }

    /// <summary>Adds a component. If the object is active, its creation and enable hooks run before this returns.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object != null)
            throw new InvalidOperationException($"{component} cannot be added to {Path} too.");
        RefuseIfGone();
        component.Attach(this);
        components.Add(component);
        component.Create();
        component.Refresh();
        return component;
    }

    /// <summary>Takes a component off at once, with its last hooks.</summary>
    public void Remove(Component component)
    {
        if (component.IsDestroyed || !components.Contains(component))
            return;
        component.Retire();
        component.Die();
        components.Remove(component);
    }

    /// <summary>Adds a new child, and with it its whole tree. Use <see cref="SetParent"/> to move an old one.</summary>
    public SceneObject Add(SceneObject child)
    {
        if (child.Parent != null)
            throw new InvalidOperationException($"{child.Path} cannot be added to {Path} too: move it with SetParent.");
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>Moves the object, with all below it, under another one.</summary>
    /// <param name="keepPlace">Whether it stays as it is in the world: where it is, turned as it is, and as large.
    /// Else it keeps its place in the parent.</param>
    public void SetParent(SceneObject parent, bool keepPlace = true)
    {
        parent.RefuseIfGone();
        if (IsDestroyed || isRetiring)
            throw new InvalidOperationException($"{Path} is destroyed: it cannot be moved.");
        if (parent.IsIn(this))
            throw new InvalidOperationException($"{Path} cannot be put below itself.");
        var (position, rotation, scale) = keepPlace ? (Position, Rotation, Scale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent.children.Add(this);
        MarkMoved();
        OnParentChanged();
        if (keepPlace)
            (Position, Rotation, Scale) = (position, rotation, scale);
        Refresh();
    }

    /// <summary>Moves the object out of its parent, to the top of the active scene.</summary>
    public void Detach() => SetParent(Scene.Active);

    /// <summary>Makes an object that <see cref="Copy"/> can repeat, such as the first cell of a list.</summary>
    public static SceneObject From(Func<SceneObject> recipe)
    {
        var made = recipe();
        made.recipe = recipe;
        return made;
    }

    /// <summary>Runs the recipe of this object again. The copy is as it was written, whatever has happened to the original.</summary>
    /// <param name="parent">Where it is added: to the same parent, unless given.</param>
    public SceneObject Copy(SceneObject? parent = null) => (parent ?? Parent ?? Scene.Active).Add(From(recipe
        ?? throw new InvalidOperationException($"{Path} has no recipe to repeat: write it as SceneObject.From(() => new(…)) or as a template.")));

    /// <summary>Runs as soon as it hangs below another parent, before anything there comes to life.</summary>
    private protected virtual void OnParentChanged() { }

    public override string ToString() => Path;

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();
}

namespace Game.Framework.Nodes;

/// <summary>A tree of plain objects that find each other as components in a scene do, without a scene.</summary>
public sealed class VNode(string name)
{
    readonly List<VNode> children = [];
    readonly List<VNodeComponent> own = [];

    public string name { get; set; } = name;
    public VNode? parentNode { get; private set; }
    public IReadOnlyList<VNode> childrenNodes => children;
    public IReadOnlyList<VNodeComponent> components => own;

    public void AddChild(VNode node)
    {
        children.Add(node);
        node.parentNode = this;
    }

    public void AddComponent(VNodeComponent component)
    {
        own.Add(component);
        component.myNode = this;
    }

    public T AddComponent<T>() where T : VNodeComponent, new()
    {
        var component = new T();
        AddComponent(component);
        return component;
    }

    public T? GetComponent<T>() where T : class => GetComponents<T>().FirstOrDefault();
    public IEnumerable<T> GetComponents<T>() where T : class => own.OfType<T>();
    public T? GetComponentInChildren<T>() where T : class => GetComponentsInChildren<T>().FirstOrDefault();

    /// <summary>Its own first, then those of each child with all below it.</summary>
    public IEnumerable<T> GetComponentsInChildren<T>() where T : class =>
        GetComponents<T>().Concat(children.SelectMany(static child => child.GetComponentsInChildren<T>()));

    /// <summary>This node, all its children, and then what is below each of them in the same way.</summary>
    public IEnumerable<VNode> GetAllSubNodesIncludeSelf() => Descendants().Prepend(this);

    IEnumerable<VNode> Descendants() => children.Concat(children.SelectMany(static child => child.Descendants()));
}

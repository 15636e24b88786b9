namespace Game.Framework.Nodes;

/// <summary>What a <see cref="VNode"/> can do. Its look-ups are those of its node.</summary>
public abstract class VNodeComponent
{
    public VNode myNode { get; internal set; } = null!;
    public string name { get => myNode.name; set => myNode.name = value; }

    public T? GetComponent<T>() where T : class => myNode.GetComponent<T>();
    public IEnumerable<T> GetComponents<T>() where T : class => myNode.GetComponents<T>();
    public T? GetComponentInChildren<T>() where T : class => myNode.GetComponentInChildren<T>();
    public IEnumerable<T> GetComponentsInChildren<T>() where T : class => myNode.GetComponentsInChildren<T>();

    /// <summary>The first one on its own node or, if there is none, on the nearest above that has one.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var node = myNode; node != null; node = node.parentNode)
            if (node.GetComponent<T>() is { } found)
                return found;
        DLogError.L(() => $"GetComponentInParent失败:{typeof(T).Name}");
        return null;
    }
}

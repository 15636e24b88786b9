namespace Game.Framework.Nodes;

/// <summary>
/// Builds a tree from a designer's file: each node has a "Name", "Components" and "Children", and each component a "TypeName"
/// and a "TypeJson", a text that holds the properties to set.
/// </summary>
public sealed class VNodeSturctCreator : VComponent
{
    /// <summary>The last tree that was built for a scene.</summary>
    [field: ThreadStatic] public static SceneObject? rootNode { get; private set; }

    protected override void OnStart() => Create("ActorConfig");

    /// <summary>Builds the tree and brings it to life; its actors start when all of it stands.</summary>
    public static void Create(string configFileName)
    {
        DLog.L(() => $"开始构建节点，节点配置文件名{configFileName}");
        rootNode = CreatObjectStructByJson(Resources.Read(configFileName, JsonValue.Parse))
            ?? throw new InvalidDataException($"\"{configFileName}\" holds no node.");
        Scene.Active.Add(rootNode);
    }

    /// <summary>Builds a node with all below it, but leaves it to the caller to add it to the scene. Null if this is no node.</summary>
    public static SceneObject? CreatObjectStructByJson(JsonValue node)
    {
        if (!node.IsObject)
            return null;
        var made = new SceneObject(NameOf(node));
        foreach (var component in ComponentsOf<Component>(node))
            made.Add(component);
        foreach (var child in ChildrenOf(node).Select(CreatObjectStructByJson).OfType<SceneObject>())
            made.Add(child);
        return made;
    }

    /// <summary>Makes plain nodes of a tree that is written down, for what needs no scene.</summary>
    public static VNode? CreatVNodeStructByJson(JsonValue node)
    {
        if (!node.IsObject)
            return null;
        var made = new VNode(NameOf(node));
        foreach (var component in ComponentsOf<VNodeComponent>(node))
            made.AddComponent(component);
        foreach (var child in ChildrenOf(node).Select(CreatVNodeStructByJson).OfType<VNode>())
            made.AddChild(child);
        return made;
    }

    /// <summary>Looks a class up by its name: among those of this frame, then among the engine's, and then in the rest of the game.</summary>
    public static Type? GetType(string typeName)
    {
        DLog.L(() => $"加载类型：{typeName}");
        var own = typeof(VComponent).Assembly.GetTypes();
        return own.Where(static type => type.Namespace?.StartsWith(typeof(VComponent).Namespace!, StringComparison.Ordinal) == true)
            .Concat(typeof(Component).Assembly.GetTypes())
            .Concat(Application.Current.Content.SelectMany(static content => content.GetTypes()))
            .FirstOrDefault(type => type.Name == typeName);
    }

    static string NameOf(JsonValue node) => $"{node["Name"]}";

    static IEnumerable<JsonValue> ChildrenOf(JsonValue node) => node["Children"]?.Items ?? [];

    /// <exception cref="InvalidDataException">There is no such class.</exception>
    static IEnumerable<T> ComponentsOf<T>(JsonValue node)
    {
        foreach (var entry in node["Components"]?.Items ?? [])
        {
            var (typeName, typeJson) = ($"{entry["TypeName"]}", $"{entry["TypeJson"]}");
            DLog.L(() => $"{typeJson} {typeName}");
            if (GetType(typeName) is not { IsAbstract: false } type || !type.IsAssignableTo(typeof(T)))
                throw new InvalidDataException($"Node \"{NameOf(node)}\": \"{typeName}\" is no {typeof(T).Name}.");
            yield return (T)JsonMapping.Read(JsonValue.Parse(typeJson), type)!;
        }
    }
}

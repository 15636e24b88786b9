namespace Engine.Net;

public static partial class Network
{
    /// <summary>All that is spawned.</summary>
    public static IReadOnlyCollection<NetObject> Objects => Session.Objects.All;

    /// <summary>The object that the player at this process drives.</summary>
    public static NetObject? LocalPlayer => Session.Objects.LocalPlayer;

    /// <summary>The spawned object with an id, or null.</summary>
    public static NetObject? Find(uint id) => Session.Objects.Find(id);

    /// <summary>Server: brings a tree that stands in the scene to all clients. They make it from the same template.
    /// To take it away, destroy it.</summary>
    /// <param name="tree">Has a <see cref="NetObject"/> on it or below.</param>
    /// <param name="owner">Who gives its commands; null for the server itself.</param>
    public static void Spawn(SceneObject tree, Connection? owner = null)
    {
        if (RequireServer())
            Session.Objects.Spawn(Networked(tree), owner);
    }

    /// <summary>Server: gives a client the object that its player drives, and spawns it if need be.
    /// The one before loses its owner and stays.</summary>
    public static void SetPlayer(Connection client, SceneObject tree)
    {
        if (RequireServer())
            Session.Objects.SetPlayer(client, Networked(tree));
    }

    static NetObject Networked(SceneObject tree) => tree.FindBelow<NetObject>(inactive: true)
        ?? throw new InvalidOperationException($"{tree.Path} has no NetObject: put one on top of its template.");
}

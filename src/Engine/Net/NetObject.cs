namespace Engine.Net;

/// <summary>
/// Makes the object it stands on, with all below, one thing for the network: it has an id, may have an owner, and speaks
/// through its <see cref="NetComponent"/>s. Put it on top of a template, then <see cref="Network.Spawn"/> the tree on the server;
/// what stands in a scene from the start is spawned by itself. Destroyed on the server, it goes everywhere.
/// </summary>
public sealed class NetObject : Component
{
    NetComponent[]? parts;

    /// <summary>The same number everywhere; 0 until it is spawned.</summary>
    public uint Id { get; private set; }

    public bool IsSpawned { get; private set; }

    /// <summary>The client that gives its commands. Only the server knows it.</summary>
    public Connection? Owner { get; internal set; }

    /// <summary>Whether this process's client gives its commands.</summary>
    public bool IsMine { get; internal set; }

    /// <summary>The template or scene whose recipe has it, and its place among the networked objects there.</summary>
    internal (string Path, ushort Place)? Origin { get; private set; }

    /// <summary>Whether it came with its scene: clients have it already.</summary>
    internal bool IsOfScene { get; set; }

    /// <summary>What goes with it: on a client, all that its template has made.</summary>
    internal SceneObject Tree { get => field ?? Object; set; }

    /// <summary>Whether clients may hear of it: not yet while <see cref="NetComponent.OnServerStart"/> runs.</summary>
    internal bool IsAnnounced { get; set; }

    /// <summary>Its components, as they stand in the tree, inactive ones too. Those below a networked object further down are that one's.</summary>
    internal NetComponent[] Parts => parts ??= Gather();

    internal NetComponent? Part(int index) => index < Parts.Length ? Parts[index] : null;

    /// <summary>Its id; on the server it gets one as soon as somebody refers to it, even before it is spawned.</summary>
    internal uint ClaimId() => Id != 0 || !Network.IsServer ? Id : Id = Application.Current.Session.Objects.NextId();

    internal void Enter(uint id)
    {
        (Id, IsSpawned) = (id, true);
        _ = Parts;
    }

    internal void Leave() => (Id, IsSpawned, IsAnnounced, IsMine, Owner) = (0, false, false, false, null);

    /// <summary>Notes in every networked object of a new tree which recipe made it.</summary>
    internal static SceneObject Mark(SceneObject tree, string path)
    {
        ushort count = 0;
        Mark(tree, path, ref count);
        return tree;
    }

    NetComponent[] Gather()
    {
        var all = Object.FindAllBelow<NetComponent>(inactive: true);
        all.RemoveAll(part => part.Object.FindAbove<NetObject>() != this);
        for (var i = 0; i < all.Count; i++)
            all[i].Join(this, checked((byte)i));
        return [.. all];
    }

    static void Mark(SceneObject tree, string path, ref ushort count)
    {
        if (tree.Find<NetObject>() is { } found)
            found.Origin = (path, checked(count++));
        foreach (var child in tree.Children)
            Mark(child, path, ref count);
    }

    protected override void OnDestroy() => Application.Current.Session.Objects.Remove(this);
}

/*
 * Keeps the spawned objects in a table by id and writes the messages that tell clients of them.
 * Spawn enters an object, runs its server hooks and then sends it to the clients that are ready; a
 * client admitted later gets the table through SendAll, which NetScenes calls. Changed components
 * wait in a queue until SendChanges writes and empties it. A host's own client shares these
 * objects, so spawn and owner messages skip it, and its flags and hooks are handled directly.
 */
namespace Engine.Net;

/// <summary>All spawned objects, and what the server does with them.</summary>
sealed partial class NetObjects(Session session)
{
    readonly Dictionary<uint, NetObject> all = [];
    readonly List<NetComponent> changed = [];
    /// <summary>
    /// Raised before use, so the first id is 1: PacketWriter writes 0 for a null component. Clear
    /// does not reset it.
    /// </summary>
    uint lastId;

    public IReadOnlyCollection<NetObject> All => all.Values;
    public NetObject? LocalPlayer { get => field.Alive(); private set; }

    public NetObject? Find(uint id) => all.GetValueOrDefault(id);
    public uint NextId() => ++lastId;

    public void Spawn(NetObject thing, Connection? owner)
    {
        if (thing.IsSpawned || !thing.Object.IsActive)
            throw new InvalidOperationException($"{thing} cannot be spawned {(thing.IsSpawned ? "twice" : "before it is active in the scene")}.");
        (thing.Owner, thing.IsMine) = (owner, owner is { IsLocal: true });
        thing.Enter(thing.ClaimId());
        all.Add(thing.Id, thing);
        // The hooks run before anything is sent, so the state they set is already in the spawn
        // message.
        Start(thing, NetHook.ServerStart);
        if (!thing.IsSpawned)
            return; // it has removed itself
        thing.IsAnnounced = true;
        // Clients that are not ready are passed over; SendAll brings them the object on admission.
        foreach (var client in session.Clients)
            if (client.IsReady)
                SendSpawn(thing, client);
        if (session.IsClient)
            StartClient(thing);
    }

    /// <summary>A networked object dies: the server's take those of the clients with them.</summary>
    public void Remove(NetObject thing)
    {
        // A second call for the same object ends here, so its despawn is sent only once.
        if (!all.Remove(thing.Id))
            return;
        if (session.IsServer)
            using (var writer = Begin(MessageKind.Despawn, thing))
                session.SendToOthers(writer.Bytes, Channel.Reliable);
        thing.Leave();
    }

    public void SetPlayer(Connection client, NetObject thing)
    {
        var before = client.Player;
        // Set before any owner message, because StandingOf reads it: the old object then goes out
        // as None, the new one as Mine | Player = 3.
        client.Player = thing;
        if (client.IsLocal)
            LocalPlayer = thing;
        if (before != null && before != thing)
            SetOwner(before, null);
        if (!thing.IsSpawned)
        {
            Spawn(thing, client);
            return;
        }
        SetOwner(thing, client);
        // Naming the same object again does not run the hook twice.
        if (client.IsLocal && before != thing)
            Start(thing, NetHook.LocalPlayerStart);
    }

    /// <summary>Destroys what belonged to a client that has gone.</summary>
    public void DestroyAllOf(Connection client)
    {
        foreach (var thing in all.Values)
            if (thing.Owner == client)
                thing.Object.Destroy();
    }

    /// <summary>Forgets all objects when the role ends, or the scene.</summary>
    public void Clear(bool keep)
    {
        // Walks a copy, so the table may change while objects leave.
        foreach (var thing in all.Values.ToArray())
        {
            thing.Leave();
            if (!keep && !thing.IsOfScene)
                thing.Tree.Destroy();
        }
        all.Clear();
        changed.Clear();
        LocalPlayer = null;
    }

    public void AddChanged(NetComponent component) => changed.Add(component);

    public void SendChanges()
    {
        foreach (var component in changed)
            try
            {
                using var writer = Begin(MessageKind.State, component.Net);
                writer.Write(component.Index);
                component.WriteChanges(writer);
                // An object no longer spawned still has its changes written, but they are not
                // sent.
                if (component.Net.IsSpawned)
                    session.SendToOthers(writer.Bytes, Channel.Reliable);
            }
            catch (Exception error)
            {
                Log.Error($"{component}: its changes cannot be sent.", error);
            }
        // Failed components are dropped too, not tried again.
        changed.Clear();
    }

    /// <summary>Begins a message about an object.</summary>
    public PacketWriter Begin(MessageKind kind, NetObject thing)
    {
        // The caller must dispose the writer, and use its Bytes before that. The id takes seven
        // bits a byte: 300 becomes 172, 2.
        var writer = PacketWriter.Rent();
        writer.WriteEnum(kind);
        writer.Compact(thing.Id);
        return writer;
    }

    /// <summary>Tells a client that has just come into the scene of all there is.</summary>
    public void SendAll(Connection client)
    {
        foreach (var thing in all.Values)
            try
            {
                SendSpawn(thing, client);
            }
            catch (Exception error)
            {
                Log.Error($"{thing} cannot be sent.", error);
            }
    }

    static void Start(NetObject thing, NetHook hook)
    {
        foreach (var part in thing.Parts)
            part.Start(hook);
    }

    void SetOwner(NetObject thing, Connection? owner)
    {
        var before = thing.Owner;
        // Assigned before both messages, since StandingOf compares it. An unchanged owner is told
        // once, not twice.
        thing.Owner = owner;
        if (before != owner)
            SendOwner(before, thing);
        SendOwner(owner, thing);
        thing.IsMine = owner is { IsLocal: true };
    }

    void SendSpawn(NetObject thing, Connection client)
    {
        if (client.IsLocal)
            return;
        if (thing.Origin is not { } origin)
        {
            Log.Error($"{thing} is made from no template: clients cannot make it too.");
            return;
        }
        using var writer = Begin(MessageKind.Spawn, thing);
        writer.WriteEnum(StandingOf(thing, client) | (thing.IsOfScene ? Standing.OfScene : 0));
        writer.Write(origin.Path);
        writer.Write(origin.Place);
        writer.Write(thing.Object.LocalPosition);
        writer.Write(thing.Object.LocalRotation);
        // No index is written here, unlike in SendChanges, so the order of Parts matters to the
        // reader.
        foreach (var part in thing.Parts)
            part.WriteAll(writer);
        client.Send(writer.Bytes, Channel.Reliable);
    }

    void SendOwner(Connection? client, NetObject thing)
    {
        // Also covers null, the server as owner. A client not yet ready learns its standing from
        // the spawn message.
        if (client is not { IsReady: true, IsLocal: false })
            return;
        using var writer = Begin(MessageKind.Owner, thing);
        writer.WriteEnum(StandingOf(thing, client));
        client.Send(writer.Bytes, Channel.Reliable);
    }

    /// <summary>
    /// The flags are independent: a client's player that it owns gives 1 | 2 = 3, and SendSpawn
    /// makes that 7 for an object of the scene.
    /// </summary>
    static Standing StandingOf(NetObject thing, Connection client) =>
        (thing.Owner == client ? Standing.Mine : 0) | (client.Player == thing ? Standing.Player : 0);

    /// <summary>What an object is to a client.</summary>
    [Flags]
    enum Standing : byte { None = 0, Mine = 1, Player = 2, OfScene = 4 }
}

/*
 * Gives networked objects their life on a client, from spawn to despawn, and pairs those of a
 * scene with their counterparts on the server. Scene objects are marked after loading; the server
 * then spawns them, while a client switches them off and files them by origin until their spawn
 * message wakes them. Everything else is made from its template. Once entered under its id, an
 * object is found by that id for later owner, state, call and despawn messages.
 */
namespace Engine.Net;

// What a client does with what the server tells of objects, and how those come in that stand in a scene from the start.
sealed partial class NetObjects
{
    readonly Dictionary<(string Path, ushort Place), NetObject> waiting = [];

    /// <summary>Notes which objects have come with a scene, and not by being made since.</summary>
    public static void MarkOfScene(SceneLoad load)
    {
        // An object that a template brought into the scene has that template's path as its origin,
        // so it does not count.
        foreach (var thing in load.Scene!.FindAllBelow<NetObject>(inactive: true))
            thing.IsOfScene = thing.Origin?.Path == load.Path;
    }

    /// <summary>Server: brings to life what stands in the scene.</summary>
    public void SpawnOfScene()
    {
        foreach (var thing in Application.Current.Root.FindAllBelow<NetObject>())
            if (thing is { IsOfScene: true, IsSpawned: false, Object.IsActive: true })
                Spawn(thing, null);
    }

    /// <summary>Client: lets what stands in the scene wait, so that it starts with the state from the server.</summary>
    public void HoldOfScene()
    {
        waiting.Clear();
        foreach (var thing in Application.Current.Root.FindAllBelow<NetObject>(inactive: true))
        {
            if (thing is not { IsOfScene: true, IsSpawned: false })
                continue;
            // Path and place are the same in both processes, so they can name an object that has
            // no id yet.
            waiting[thing.Origin!.Value] = thing;
            thing.Object.SetActive(false);
        }
    }

    public void ReadSpawn(ref PacketReader reader)
    {
        reader.Compact(out var id);
        reader.ReadEnum(out Standing standing);
        reader.Read(out string? path);
        reader.Read(out ushort place);
        reader.Read(out Vector3 position);
        reader.Read(out Quaternion rotation);
        // The id is read wider than it is kept: 4,294,967,296 would turn into 0, which means not
        // spawned.
        reader.Require(id is > 0 and <= uint.MaxValue && path != null);
        if (reader.Failed)
            return;
        // An id that is still in use is freed first, so that it stands for the new object alone.
        if (Find((uint)id) is { } old)
            TakeAway(old);
        var thing = (standing & Standing.OfScene) != 0 ? Wake((path!, place), position, rotation) : Make(path!, position, rotation);
        if (thing == null)
        {
            reader.Skip();
            Log.Error($"The server has spawned object {place} of \"{path}\", but there is none here.");
            return;
        }
        // This also gathers the parts and numbers them, in the order in which their states are
        // read below.
        thing.Enter((uint)id);
        all.Add(thing.Id, thing);
        thing.IsMine = (standing & Standing.Mine) != 0;
        if ((standing & Standing.Player) != 0)
            LocalPlayer = thing;
        // Every part has its state before the first hook runs, so hooks may look at the other
        // parts.
        foreach (var part in thing.Parts)
            part.ReadAll(ref reader);
        thing.IsAnnounced = true;
        Start(thing, NetHook.News);
        StartClient(thing);
    }

    public void ReadDespawn(ref PacketReader reader)
    {
        if (ReadObject(ref reader) is { } thing)
            TakeAway(thing);
    }

    public void ReadOwner(ref PacketReader reader)
    {
        var thing = ReadObject(ref reader);
        reader.ReadEnum(out Standing standing);
        if (thing == null || !reader.Complete)
            return;
        thing.IsMine = (standing & Standing.Mine) != 0;
        // The start hook is not run again for the object that is the local player already.
        if ((standing & Standing.Player) == 0 || LocalPlayer == thing)
            return;
        LocalPlayer = thing;
        Start(thing, NetHook.LocalPlayerStart);
    }

    public void ReadState(ref PacketReader reader)
    {
        if (ReadPart(ref reader) is not { } part)
            return;
        part.ReadChanges(ref reader);
        if (reader.Complete)
            part.Start(NetHook.News);
    }

    public void ReadCall(Connection from, ref PacketReader reader) => ReadPart(ref reader)?.ReadCall(from, ref reader);

    /// <summary>Null if it is not here any more or, for what came the unreliable way, not yet.</summary>
    NetObject? ReadObject(ref PacketReader reader)
    {
        reader.Compact(out var id);
        // A number too large counts as unknown; cut to 32 bits, 4,294,967,297 would pass for
        // object 1.
        return id <= uint.MaxValue ? Find((uint)id) : null;
    }

    NetComponent? ReadPart(ref PacketReader reader)
    {
        var thing = ReadObject(ref reader);
        reader.Read(out byte index);
        var part = thing?.Part(index);
        // A missing object is tolerated, but a present one without that part makes the reader
        // fail: with three parts, index 3 does.
        reader.Require(thing == null || part != null);
        if (thing == null)
            reader.Skip();
        return part;
    }

    NetObject? Make(string path, Vector3 position, Quaternion rotation)
    {
        var made = Template.Draft(path);
        (made.LocalPosition, made.LocalRotation) = (position, rotation);
        if (Scene.Active.Add(made).FindBelow<NetObject>(inactive: true) is not { } thing)
            return null;
        // Despawning then destroys all that the template made, even what stands above the
        // networked object.
        thing.Tree = made;
        thing.Object.SetActive(true);
        return thing;
    }

    NetObject? Wake((string, ushort) origin, Vector3 position, Quaternion rotation)
    {
        // Taking it out of the list means that it can be woken only once.
        if (!waiting.Remove(origin, out var thing) || thing.IsDestroyed)
            return null;
        (thing.Object.LocalPosition, thing.Object.LocalRotation) = (position, rotation);
        thing.Object.SetActive(true);
        return thing;
    }

    void TakeAway(NetObject thing)
    {
        // This has to come before Leave, which sets the id to 0.
        all.Remove(thing.Id);
        thing.Leave();
        thing.Tree.Destroy();
    }

    void StartClient(NetObject thing)
    {
        Start(thing, NetHook.ClientStart);
        if (thing == LocalPlayer)
            Start(thing, NetHook.LocalPlayerStart);
    }
}

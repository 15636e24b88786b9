namespace Engine.Net;

/// <summary>Keeps the server and its clients in one scene.</summary>
sealed class NetScenes : IDisposable
{
    readonly Session session;
    string active = "", shared = "";
    ushort number;
    bool isWorn;

    public NetScenes(Session session)
    {
        this.session = session;
        Scene.Loaded += OnLoaded;
    }

    /// <summary>
    /// Where a server begins; null to begin where it is. If it stands already, it is only loaded again if a battle has left its traces there.
    /// </summary>
    public string? OnlineScene { get; set; }

    /// <summary>Where one finds oneself when it is over; null to stay.</summary>
    public string? OfflineScene { get; set; }

    /// <summary>The scene on its way, if the network has asked for it.</summary>
    public SceneLoad? Loading { get; private set; }

    public void Begin()
    {
        shared = active;
        if (OnlineScene is { } scene && (scene != active || isWorn))
            Change(scene);
        else
            session.Objects.SpawnOfScene();
    }

    public void End()
    {
        Loading?.GiveUp();
        (Loading, isWorn) = (null, true);
        if (OfflineScene is { } scene && scene != active)
            Scene.Load(scene);
    }

    /// <summary>Loads a scene, even if it is the one that stands, and takes the clients along.</summary>
    public void Change(string path)
    {
        _ = Application.Current.Templates.Find(path); // one that does not exist is refused before anybody sets out
        shared = path;
        number++;
        foreach (var client in session.Clients)
            Invite(client);
        Loading = Scene.Load(path);
    }

    /// <summary>Server: tells a client where to go.</summary>
    public void Invite(Connection client)
    {
        if (client.IsLocal)
            return;
        client.IsReady = client.HasScene = false;
        using var writer = PacketWriter.Rent();
        writer.WriteEnum(MessageKind.Scene);
        writer.Write(number);
        writer.Write(shared);
        client.Send(writer.Bytes, Channel.Reliable);
    }

    /// <summary>Client: goes where the server is.</summary>
    public void Follow(ref PacketReader reader)
    {
        reader.Read(out number);
        reader.Read(out string? path);
        if (!reader.Complete)
            return;
        if (string.IsNullOrEmpty(path))
            Arrive();
        else
            Loading = Scene.Load(path);
    }

    /// <summary>Server: a client stands in the scene.</summary>
    public void Admit(Connection client, ref PacketReader reader)
    {
        reader.Read(out ushort scene);
        if (!reader.Complete || scene != number || client.HasScene)
            return; // it is still on its way to the next; and once is enough, for the answer is long
        client.HasScene = true;
        if (Loading == null)
            Admit(client);
    }

    /// <summary>Sees to it that a scene which could not be loaded holds up nobody.</summary>
    public void Check()
    {
        if (Loading is not { Error: not null })
            return;
        Loading = null;
        if (!session.IsServer)
            session.LoseServer("its scene cannot be loaded");
    }

    public void Dispose() => Scene.Loaded -= OnLoaded;

    void OnLoaded(SceneLoad load)
    {
        if (!load.IsAdditive)
            (active, isWorn) = (load.Path, false);
        NetObjects.MarkOfScene(load);
        if (session.IsServer)
            session.Objects.SpawnOfScene();
        else if (session.IsClient)
            session.Objects.HoldOfScene();
        if (load != Loading)
            return;
        Loading = null;
        if (session.IsServer)
        {
            Network.ReportServerSceneChanged();
            foreach (var client in session.Clients)
                if (client.HasScene)
                    Admit(client);
        }
        else
            Arrive();
        if (session.IsClient)
            Network.ReportClientSceneChanged();
    }

    void Admit(Connection client)
    {
        client.IsReady = true;
        session.Objects.SendAll(client);
    }

    /// <summary>Client: says that it is there, and gets the objects.</summary>
    void Arrive()
    {
        session.Objects.Clear(keep: false);
        using var writer = PacketWriter.Rent();
        writer.WriteEnum(MessageKind.Ready);
        writer.Write(number);
        session.Server?.Send(writer.Bytes, Channel.Reliable);
    }
}

namespace Engine.Net;

public static partial class Network
{
    /// <summary>
    /// The scene in which a server begins. If it stands already, it is not loaded again, unless a battle has been there. Null is the one that stands.
    /// </summary>
    public static string? OnlineScene { get => Session.Scenes.OnlineScene; set => Session.Scenes.OnlineScene = value; }

    /// <summary>The scene to go to when the role ends; null to stay.</summary>
    public static string? OfflineScene { get => Session.Scenes.OfflineScene; set => Session.Scenes.OfflineScene = value; }

    /// <summary>The scene on its way, if the network has asked for it.</summary>
    public static SceneLoad? SceneLoad => Session.Scenes.Loading;

    /// <summary>Server: loads a scene, even if it stands already, and takes all clients along.</summary>
    public static void ChangeScene(string path)
    {
        if (RequireServer())
            Session.Scenes.Change(path);
    }
}

namespace Game.Net;

/// <summary>The game's side of the talk with the game server. It lives as long as the program.</summary>
[Resource("System/ClientNetwork")]
sealed class ClientNetwork : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Actor { ActorName = name },
        new("log") { new DlogLevelSetter { logLevel = LogLevel.Module } },
        new("network") { new VNetworkManager() },
    };
}

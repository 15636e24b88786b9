namespace Game.Net.Servers;

/// <summary>Where a server on this machine is.</summary>
public sealed class IPConfigHelper : ObjectInActor
{
    public string ipForLocal { get; set; } = "127.0.0.1";
    public int portForLocal { get; set; } = 1034;
}

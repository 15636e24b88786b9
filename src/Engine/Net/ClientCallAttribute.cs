namespace Engine.Net;

/// <summary>A partial method of a <see cref="NetComponent"/> by which the server tells all clients:
/// declare <c>Explode</c>, call <c>Explode</c>, and write <c>OnExplode</c>, which runs on each client.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ClientCallAttribute(Channel channel = Channel.Reliable) : Attribute
{
    public Channel Channel => channel;

    /// <summary>Leaves out the owner, who knows already.</summary>
    public bool SkipOwner { get; init; }

    /// <summary>Leaves out the host's own client, for the server has done it already.</summary>
    public bool SkipHost { get; init; }
}

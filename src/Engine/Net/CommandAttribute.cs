namespace Engine.Net;

/// <summary>A partial method of a <see cref="NetComponent"/> by which the owning client asks the server to do something:
/// declare <c>Fire</c>, call <c>Fire</c>, and write <c>OnFire</c>, which runs on the server.</summary>
/// <remarks>Called on the server itself, it simply runs: so tanks driven by the computer, and all of single player, need no other way.</remarks>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(Channel channel = Channel.Reliable) : Attribute
{
    public Channel Channel => channel;
}

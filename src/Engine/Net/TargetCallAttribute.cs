namespace Engine.Net;

/// <summary>A partial method of a <see cref="NetComponent"/> by which the server tells one client. Its first parameter is the
/// <see cref="Connection"/>, or null for nobody; <c>OnName</c>, which runs there, does not take it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TargetCallAttribute(Channel channel = Channel.Reliable) : Attribute
{
    public Channel Channel => channel;
}

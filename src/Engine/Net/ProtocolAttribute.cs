namespace Engine.Net;

/// <summary>The number of an assembly's calls, properties and messages. The compiler part writes it; who has another cannot join.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class ProtocolAttribute(ulong number) : Attribute
{
    public ulong Number => number;
}

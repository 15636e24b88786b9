namespace Engine;

/// <summary>The number of an assembly's code, which the compiler part writes: another one as soon as a line is, and the same wherever that code is built.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class CodeNumberAttribute(ulong number) : Attribute
{
    public ulong Number => number;
}

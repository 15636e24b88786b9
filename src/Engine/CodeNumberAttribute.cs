namespace Engine;

/// <summary>The number of an assembly's code. The compiler part writes it: it is another one as soon as a line is, and the same wherever and by whom the same code is built.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class CodeNumberAttribute(ulong number) : Attribute
{
    public ulong Number => number;
}

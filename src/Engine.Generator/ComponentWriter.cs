/*
 * Complete leads the work on one class: it gathers the marked members, drops and reports those
 * that are not partial, checks the limits, and then has the state, the calls and the receiver
 * written. Faults are collected on the way and go out with the code through Finish.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Engine.Generator;

/// <summary>Completes one level of a component's class hierarchy.</summary>
sealed partial class ComponentWriter(INamedTypeSymbol type) : TypeWriter(type)
{
    /// <summary>
    /// One bit of a ulong for each property of a class; the calls are counted together with those
    /// of the base classes.
    /// </summary>
    const int MostProperties = 64, MostCalls = 255;

    public Output Complete()
    {
        if (!IsComponent(Type))
            Faults.Add(Type, "NET002", $"{Type.Name} has networked members, but is no NetComponent");
        if (!IsComponent(Type) || !CanBeCompleted())
            return Finish();

        var properties = Type.GetMembers().OfType<IPropertySymbol>().Where(property => NetGenerator.Mark(property, "Sync") != null).ToList();
        var calls = Calls(Type).ToList();
        // IsWhole reports as it filters, so this must come before bits and call numbers are given
        // out by position.
        properties.RemoveAll(property => IsWhole(property, property.IsPartialDefinition));
        calls.RemoveAll(call => IsWhole(call, call.IsPartialDefinition));
        if (properties.Count > MostProperties)
            Faults.Add(Type, "NET003", $"{Type.Name} has {properties.Count} synchronised properties; {MostProperties} are the most for one class");
        // Exactly 255 calls pass; 256 are reported.
        if (Levels(Type).Sum(level => Calls(level).Count()) is > MostCalls and var sum)
            Faults.Add(Type, "NET003", $"{Type.Name} has {sum} calls, with those of its base classes; {MostCalls} are the most");

        // Call numbers go on where the base class stops: if that ends at 3, two calls here get 3
        // and 4, and NetCallEnd becomes 5. Both constants are written even for a class without
        // calls.
        Code.AppendLine($"    const int NetCallStart = {Name(Type.BaseType!)}.NetCallEnd;");
        Code.AppendLine($"    protected new const int NetCallEnd = NetCallStart + {calls.Count};");
        if (properties.Count > 0)
            WriteState(properties);
        for (var i = 0; i < calls.Count; i++)
            WriteCall(calls[i], i);
        if (calls.Count > 0)
            WriteReceiver(calls);
        return Finish();
    }

    bool IsWhole(ISymbol member, bool isPartial)
    {
        if (!isPartial)
            Faults.Add(member, "NET006", $"{member.Name} must be partial, for its code is written by the compiler part");
        return !isPartial;
    }

    static IEnumerable<INamedTypeSymbol> Levels(INamedTypeSymbol type)
    {
        for (var level = type; level != null; level = level.BaseType)
            yield return level;
    }

    /// <summary>The words before a member or an accessor, which its other half must repeat.</summary>
    static string Modifiers(ISymbol? member) => member?.DeclaringSyntaxReferences[0].GetSyntax() switch
    {
        MemberDeclarationSyntax declaration => declaration.Modifiers + " ",
        AccessorDeclarationSyntax { Modifiers.Count: > 0 } accessor => accessor.Modifiers + " ",
        _ => "",
    };

    /// <summary>
    /// A hole in a raw string indents only the first line put into it, so the later ones bring
    /// their own spaces. Empty entries, such as properties without a hook, are dropped.
    /// </summary>
    static string Lines(IEnumerable<string> lines, int indent = 8) => string.Join("\n" + new string(' ', indent), lines.Where(line => line != ""));
}

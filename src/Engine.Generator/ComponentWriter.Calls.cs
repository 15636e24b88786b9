/*
 * Writes the code of networked calls. For a call X, WriteCall emits the body that packs the
 * arguments and sends them, runs OnX on the spot, or does both, as the route says. WriteReceiver
 * emits the switch that unpacks them at the other end and runs OnX. Both must be given the same
 * list of calls, for a call's place in it is its number, and both take the parameters from Sent,
 * so that reading follows the order of writing.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generator;

// The calls of a class: X, which the author declares, sends; OnX, which he writes, runs at the other end.
sealed partial class ComponentWriter
{
    static readonly string[] Kinds = ["Command", "ClientCall", "TargetCall"];

    /// <summary>
    /// The implementing half of a partial method has a PartialDefinitionPart and is left out, so a
    /// call is not counted twice.
    /// </summary>
    static IEnumerable<IMethodSymbol> Calls(INamedTypeSymbol type) =>
        type.GetMembers().OfType<IMethodSymbol>().Where(method => Kind(method) != null && method.PartialDefinitionPart == null);

    /// <summary>
    /// Null means that the method is no call. With several marks, the first in the order of Kinds
    /// wins.
    /// </summary>
    static string? Kind(IMethodSymbol method) => Kinds.FirstOrDefault(kind => NetGenerator.Mark(method, kind) != null);

    /// <summary>What travels: not the connection to which a target call goes.</summary>
    static List<IParameterSymbol> Sent(IMethodSymbol method) => [.. method.Parameters.Skip(Kind(method) == "TargetCall" ? 1 : 0)];

    void WriteCall(IMethodSymbol method, int index)
    {
        var (name, kind, sent) = (method.Name, Kind(method)!, Sent(method));
        var target = method.Parameters.FirstOrDefault();
        // The question mark is part of the compared text, so a plain Connection is refused too,
        // and so is a method without parameters, whose target is null. Leaving here is what lets
        // the code below use target without asking.
        if (kind == "TargetCall" && target?.Type.ToDisplayString() != "Engine.Net.Connection?")
        {
            Faults.Add(method, "NET004", $"{name} needs a first parameter of type Connection?: the client to whom the call goes");
            return;
        }
        foreach (var parameter in sent)
            Check(parameter, parameter.Type);
        // OnX must have the same parameter types in the same order; nullable marks on reference
        // types make no difference. Unlike the fault above, this one does not stop the writing.
        if (!HasBody(name, sent))
        {
            var parameters = sent.Select(parameter => $"{parameter.Type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat)} {parameter.Name}");
            Faults.Add(method, "NET005", $"{name} needs a body for the other side: void On{name}({string.Join(", ", parameters)})");
        }

        var mark = NetGenerator.Mark(method, kind)!;
        // The attribute holds the channel as a bare number, so the generated code casts it back to
        // the enum.
        var channel = $"({Net}Channel){mark.ConstructorArguments[0].Value}";
        string Option(string option) => mark.NamedArguments.Any(argument => argument.Key == option && argument.Value.Value is true) ? "true" : "false";
        var (route, how) = kind switch
        {
            "Command" => ($"NetCommand(\"{name}\")", channel),
            "ClientCall" => ($"NetClientCall(\"{name}\", {Option("SkipOwner")}, {Option("SkipHost")})", $"{channel}, null, {Option("SkipOwner")}"),
            _ => ($"NetTargetCall(\"{name}\", {Name(target!)})", $"{channel}, {Name(target!)}"),
        };
        // The two bits of the route are tested one after the other, not as alternatives, so a call
        // can both travel and run here. The number sent is NetCallStart plus index: if the base
        // classes end at 3, the call with index 1 travels as 4.
        Code.AppendLine($$"""

                {{Modifiers(method)}}void {{name}}({{string.Join(", ", method.Parameters.Select(p => $"{Name(p.Type)} {Name(p)}"))}})
                {
                    var netRoute = {{route}};
                    if ((netRoute & {{Net}}NetRoute.Wire) != 0)
                    {
                        var netWriter = NetBegin(NetCallStart + {{index}});
                        {{Lines(sent.Select(p => Write(p.Type, Name(p), "netWriter")), 12)}}
                        NetSend(netWriter, {{how}});
                    }
                    if ((netRoute & {{Net}}NetRoute.Here) != 0)
                        On{{name}}({{string.Join(", ", sent.Select(Name))}});
                }
            """);
    }

    void WriteReceiver(List<IMethodSymbol> calls)
    {
        // Taking NetCallStart off turns the number back into an index: 4 - 3 is case 1. A call of
        // a base class comes out negative and matches no case.
        Code.AppendLine($$"""

                protected override void NetReceive(int call, {{Net}}Connection from, ref {{Net}}PacketReader reader)
                {
                    switch (call - NetCallStart)
                    {
            """);
        for (var i = 0; i < calls.Count; i++)
        {
            var sent = Sent(calls[i]);
            // The check of the sender or call comes before any argument is read, and OnX runs only
            // if the reader is complete after the last one. Each case returns, so a call handled
            // here does not go on to the base class.
            Code.AppendLine($$"""
                            case {{i}}:
                            {
                                if (!{{(Kind(calls[i]) == "Command" ? "NetTakesCommand(from, ref reader)" : "NetTakesCall(ref reader)")}})
                                    return;
                                {{Lines(sent.Select((parameter, n) => Read(parameter.Type, $"value{n}", "reader")), 16)}}
                                if (reader.Complete)
                                    On{{calls[i].Name}}({{string.Join(", ", sent.Select((_, n) => $"value{n}"))}});
                                return;
                            }
                """);
        }
        // Numbers without a case go up to the base class, with the reader as this level received
        // it.
        Code.AppendLine("""
                    }
                    base.NetReceive(call, from, ref reader);
                }
            """);
    }

    /// <summary>Whether this class or one above has the method that the other side runs.</summary>
    bool HasBody(string name, List<IParameterSymbol> sent) => Levels(Type).Any(level => level.GetMembers("On" + name).OfType<IMethodSymbol>().Any(body =>
        body.Parameters.Select(parameter => parameter.Type).SequenceEqual(sent.Select(parameter => parameter.Type), SymbolEqualityComparer.Default)));
}

/*
 * Writes the Write and Read methods of a marked struct, and an id if it is a message. Both methods
 * walk the same list of instance fields, so that order is the format: moving a field changes what
 * travels.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generator;

/// <summary>Completes a struct whose fields travel in the order of declaration.</summary>
sealed class RecordWriter(INamedTypeSymbol type) : TypeWriter(type)
{
    public Output Complete()
    {
        if (!CanBeCompleted())
            return Finish();
        var name = Name(Type);
        // Backing fields of automatic properties are among these, so such properties travel too,
        // while computed ones have no field and do not.
        var fields = Type.GetMembers().OfType<IFieldSymbol>().Where(field => !field.IsStatic && !field.IsConst).ToList();
        foreach (var field in fields)
        {
            Check(Shown(field), field.Type);
            // An init setter is enough, because Read sets the members in an object initializer.
            if (Shown(field) is IPropertySymbol { SetMethod: null } or IFieldSymbol { IsReadOnly: true })
                Faults.Add(Shown(field), "NET009", $"{Shown(field).Name} needs a setter, be it init, for it is set when the record is read");
        }
        var isMessage = NetGenerator.Mark(Type, "Message") != null;
        // The id is the low 32 bits of the hash of the full name, so renaming or moving the struct
        // changes it.
        if (isMessage)
            Code.AppendLine($"    static uint {Net}IMessage<{name}>.MessageId => {(uint)NetGenerator.Hash(FullName)}u;\n");
        // Read takes all values into locals, value0, value1 and so on, before it builds the struct
        // in one go.
        Code.AppendLine($$"""
                void {{Net}}IWire<{{name}}>.Write({{Net}}PacketWriter writer)
                {
                    {{string.Join("\n        ", fields.Select(field => Write(field.Type, Shown(field).Name, "writer")))}}
                }

                static void {{Net}}IWire<{{name}}>.Read(ref {{Net}}PacketReader reader, out {{name}} value)
                {
                    {{string.Join("\n        ", fields.Select((field, i) => Read(field.Type, $"value{i}", "reader")))}}
                    value = new() { {{string.Join(", ", fields.Select((field, i) => $"{Shown(field).Name} = value{i}"))}} };
                }
            """);
        // A message names only IMessage as its interface, so that must bring IWire with it for the
        // methods above to compile.
        return Finish($" : {Net}{(isMessage ? "IMessage" : "IWire")}<{name}>");
    }

    /// <summary>The property that a field belongs to, or the field itself.</summary>
    static ISymbol Shown(IFieldSymbol field) => field.AssociatedSymbol ?? field;
}

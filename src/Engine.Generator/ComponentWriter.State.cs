/*
 * Writes the bodies of synchronised properties and the overrides that carry them. A property's
 * place in the list is its bit in two masks: netChanges, which the setter passes to NetSet and
 * NetWrite to NetWriteChanges, and netNews, which NetRead fills and NetTell empties. Reading and
 * telling are separate steps, so the hooks do not run between the reads of two properties.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generator;

// The [Sync] properties of a class: how they are set, how their changes travel, and how others hear of them.
sealed partial class ComponentWriter
{
    void WriteState(List<IPropertySymbol> properties)
    {
        // Both masks belong to one class level, so a derived class counts its bits from 0 again. A
        // ulong has room for 64.
        Code.AppendLine("    ulong netChanges, netNews;");
        for (var i = 0; i < properties.Count; i++)
            WriteProperty(properties[i], i);

        // The base class comes first in both directions, and the properties follow in list order;
        // the two must stay alike, or values would be read into the wrong properties. The third
        // property has i = 2 and is tested with 1UL << 2, which is 4.
        Code.AppendLine($$"""

                protected override void NetWrite({{Net}}PacketWriter writer, bool all)
                {
                    base.NetWrite(writer, all);
                    var changes = NetWriteChanges(writer, ref netChanges, all);
                    {{Lines(properties.Select((property, i) => $"if ((changes & 1UL << {i}) != 0) {Write(property.Type, property.Name, "writer")}"))}}
                }

                protected override void NetRead(ref {{Net}}PacketReader reader, bool all)
                {
                    base.NetRead(ref reader, all);
                    netNews = NetReadChanges(ref reader, all);
                    {{Lines(properties.Select((property, i) => $"if ((netNews & 1UL << {i}) != 0) {{ {ReadProperty(property)} }}"))}}
                }
            """);
        // The news is copied and cleared before the hooks run, so a hook that leads back here does
        // not hear it again. NetDiffer leaves out properties that were read but ended up as they
        // were.
        if (properties.Any(property => Hook(property) != null))
            Code.AppendLine($$"""

                    protected override void NetTell()
                    {
                        base.NetTell();
                        var news = netNews;
                        netNews = 0;
                        {{Lines(properties.Select((property, i) => Hook(property) == null ? "" :
                            $"if ((news & 1UL << {i}) != 0 && NetDiffer(netOld{property.Name}, {property.Name})) On{property.Name}Changed(netOld{property.Name}, {property.Name});"))}}
                    }
                """);
    }

    void WriteProperty(IPropertySymbol property, int bit)
    {
        var (name, type) = (property.Name, Name(property.Type));
        Check(property, property.Type);
        // Catches a missing setter as well as an init one, since the pattern asks for a setter
        // that is not init.
        if (property.SetMethod is not { IsInitOnly: false } || property.GetMethod == null)
        {
            Faults.Add(property, "NET009", $"{name} needs a getter and a setter, for the server changes it");
            return;
        }
        var hook = Hook(property);
        // The generated half of the hook takes over the parameter names of the author's half,
        // because the compiler warns when they differ.
        var (old, now) = hook is { Parameters: { Length: 2 } both } ? (Name(both[0]), Name(both[1])) : ("old", "now");
        var isReference = IsComponent(property.Type);
        if (isReference)
            Code.AppendLine($"    {Net}Reference<{Name(property.Type.WithNullableAnnotation(NullableAnnotation.NotAnnotated))}> net{name};");
        if (hook != null)
            Code.AppendLine($"    {type} netOld{name} = default!;");
        // The order in the setter matters: an equal value leaves before NetSet can mark a change,
        // and a refused one before anything is stored. The hook is declared even if the author
        // wrote none, for C# drops calls to a partial void method without a body.
        Code.AppendLine($$"""

                partial void On{{name}}Changed({{type}} {{old}}, {{type}} {{now}});

                {{Modifiers(property)}}{{type}} {{name}}
                {
                    {{Modifiers(property.GetMethod)}}get => {{(isReference ? $"net{name}.Find()" : "field")}};
                    {{Modifiers(property.SetMethod)}}set
                    {
                        var before = {{name}};
                        if (!NetDiffer(before, value))
                            return;
                        var change = NetSet(ref netChanges, 1UL << {{bit}}, "{{name}}");
                        if (change == {{Net}}NetChange.Refused)
                            return;
                        {{(isReference ? $"net{name}" : "field")}} = value;
                        if (change == {{Net}}NetChange.Told)
                            On{{name}}Changed(before, value);
                    }
                }
            """);
    }

    static string ReadProperty(IPropertySymbol property)
    {
        // The old value must be kept before the read overwrites it, for NetTell compares the two
        // later.
        var keep = Hook(property) == null ? "" : $"netOld{property.Name} = {property.Name}; ";
        // A component's reference is read straight into its field, past the setter; other values
        // go through the setter.
        return keep + (IsComponent(property.Type) ? $"reader.Read(out net{property.Name});" : $"{Read(property.Type, "next", "reader")} {property.Name} = next;");
    }

    /// <summary>The method by which the author hears of changes, if there is one.</summary>
    static IMethodSymbol? Hook(IPropertySymbol property) =>
        property.ContainingType.GetMembers($"On{property.Name}Changed").OfType<IMethodSymbol>().FirstOrDefault();
}

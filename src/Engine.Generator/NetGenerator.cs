/*
 * Finds marked types and adds the generated source to the compilation. IsCandidate sifts by syntax
 * alone, which is cheap; Complete then asks the semantic model and hands structs to RecordWriter
 * and classes to ComponentWriter. The resulting Output is compared by value, so an unchanged one
 * need not be reported or added again.
 */
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generator;

/// <summary>Completes the partial properties, methods and structs that carry an attribute of Engine.Net.</summary>
[Generator]
public sealed class NetGenerator : IIncrementalGenerator
{
    static readonly string[] MemberMarks = ["Sync", "Command", "ClientCall", "TargetCall"];

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var outputs = context.SyntaxProvider.CreateSyntaxProvider(
            static (node, _) => node is TypeDeclarationSyntax type && IsCandidate(type),
            static (syntax, cancel) => Complete((TypeDeclarationSyntax)syntax.Node, syntax.SemanticModel, cancel))
            .Where(static output => output != null);

        context.RegisterSourceOutput(outputs, static (production, output) =>
        {
            foreach (var fault in output!.Faults)
                production.ReportDiagnostic(fault.ToDiagnostic());
            // A type may have faults and no code; then only its diagnostics go out.
            if (output.Code != "")
                production.AddSource(output.Name + ".g.cs", SourceText.From(output.Code, Encoding.UTF8));
        });
    }

    /// <summary>The attribute of Engine.Net with a name, if the symbol has it.</summary>
    internal static AttributeData? Mark(ISymbol symbol, string name) => symbol.GetAttributes().FirstOrDefault(data =>
        data.AttributeClass is { } type && type.Name == name + "Attribute" && type.ContainingNamespace.ToDisplayString() == "Engine.Net");

    /// <summary>
    /// FNV-1a, taken over UTF-16 letters instead of bytes. Unlike string.GetHashCode, it gives the
    /// same number in every process, so both ends of a connection can agree on it.
    /// </summary>
    internal static ulong Hash(string text) =>
        text.Aggregate(14695981039346656037UL, (hash, letter) => unchecked((hash ^ letter) * 1099511628211UL));

    static bool IsCandidate(TypeDeclarationSyntax type) => type is ClassDeclarationSyntax ? type.Members.Any(IsMarked) : type.AttributeLists.Count > 0;

    /// <summary>
    /// Looks for the words anywhere in the attribute's name, so that SyncAttribute and qualified
    /// names pass. A chance hit does no harm, for Complete checks the real attribute.
    /// </summary>
    static bool IsMarked(MemberDeclarationSyntax member) => member is PropertyDeclarationSyntax or MethodDeclarationSyntax &&
        member.AttributeLists.SelectMany(list => list.Attributes).Any(attribute => MemberMarks.Any(attribute.Name.ToString().Contains));

    static Output? Complete(TypeDeclarationSyntax syntax, SemanticModel model, CancellationToken cancel)
    {
        if (model.GetDeclaredSymbol(syntax, cancel) is not INamedTypeSymbol type)
            return null;
        if (type.IsValueType)
            return (Mark(type, "Wire") ?? Mark(type, "Message")) == null ? null : new RecordWriter(type).Complete();
        // Here the attributes are resolved, so one of the same name from another namespace does
        // not count.
        if (!type.GetMembers().Any(member => MemberMarks.Any(mark => Mark(member, mark) != null)))
            return null;

        // A class in several files is completed once, for its first part that has marked members.
        var first = type.DeclaringSyntaxReferences.Select(part => (TypeDeclarationSyntax)part.GetSyntax(cancel)).First(part => part.Members.Any(IsMarked));
        // Each part with marked members arrives here by itself; the others give null, or the class
        // would be completed more than once.
        return first == syntax ? new ComponentWriter(type).Complete() : null;
    }
}

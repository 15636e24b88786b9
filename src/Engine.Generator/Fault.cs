using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generator;

/// <summary>A mistake of the author's, at his own line. Equal to another if nothing has changed.</summary>
sealed record Fault(string Id, string Text, string Path, TextSpan Span, LinePositionSpan Lines)
{
    public Diagnostic ToDiagnostic() => Diagnostic.Create(
        new DiagnosticDescriptor(Id, "Networked member", "{0}", "Net", DiagnosticSeverity.Error, true), Location.Create(Path, Span, Lines), Text);
}

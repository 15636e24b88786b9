/*
 * Collects the faults of one type and compares them by content and order, so that an Output with
 * the same faults counts as unchanged.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generator;

/// <summary>The mistakes in one type.</summary>
sealed class Faults : List<Fault>, IEquatable<Faults>
{
    public void Add(ISymbol at, string id, string text)
    {
        var line = at.Locations[0].GetLineSpan();
        Add(new Fault(id, text, line.Path, at.Locations[0].SourceSpan, line.Span));
    }

    public bool Equals(Faults? other) => other != null && this.SequenceEqual(other);
    public override bool Equals(object? other) => Equals(other as Faults);
    /// <summary>
    /// Equal lists have equal counts, which is all a hash must keep to.
    /// </summary>
    public override int GetHashCode() => Count;
}

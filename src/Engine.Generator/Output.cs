namespace Engine.Generator;

/// <summary>What comes of one type. The text itself is the model: equal text, nothing to do.</summary>
/// <param name="Signature">What both ends of a connection must agree on.</param>
sealed record Output(string Name, string Code, string Signature, Faults Faults);

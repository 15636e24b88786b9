namespace Engine.Generator;

/// <summary>What comes of one type. The text itself is the model: equal text, nothing to do.</summary>
sealed record Output(string Name, string Code, Faults Faults);

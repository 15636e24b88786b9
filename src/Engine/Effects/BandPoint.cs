namespace Engine.Effects;

/// <summary>A point of a <see cref="GroundBand"/>.</summary>
/// <param name="Side">Across the ribbon, of length 1.</param>
/// <param name="Along">Metres from the start of the ribbon.</param>
/// <param name="Strength">From 0, not to be seen, to 1.</param>
public readonly record struct BandPoint(Vector3 Place, Vector3 Side, float Along, float Strength);

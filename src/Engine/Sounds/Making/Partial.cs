namespace Engine.Sounds.Making;

/// <summary>One of the tones in which a struck body rings.</summary>
/// <param name="Ratio">Its pitch, as a multiple of the body's lowest.</param>
/// <param name="Gain">Its strength beside the others.</param>
/// <param name="Decay">Seconds until it cannot be heard any more.</param>
public readonly record struct Partial(float Ratio, float Gain, float Decay);

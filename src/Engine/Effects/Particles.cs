namespace Engine.Effects;

/// <summary>A cloud of small things such as smoke and sparks.</summary>
public sealed class Particles : Visual<Particles>;

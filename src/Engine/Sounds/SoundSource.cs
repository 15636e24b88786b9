namespace Engine.Sounds;

/// <summary>Where a sound comes from.</summary>
public sealed class SoundSource : Component;

namespace Game.Framework.Tweens;

/// <summary>The name by which screens know <see cref="VSize"/>.</summary>
public sealed class VUISize : VSize;

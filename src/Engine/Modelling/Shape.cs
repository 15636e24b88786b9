namespace Engine.Modelling;

/// <summary>What a model view shows: a <see cref="Mesh"/> made on the spot, or a <see cref="ModelPiece"/> that is baked when somebody looks.</summary>
public abstract class Shape;

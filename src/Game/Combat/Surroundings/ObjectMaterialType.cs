namespace Game.Combat.Surroundings;

/// <summary>What a thing is made of, for <see cref="DensitySetter"/>.</summary>
public enum ObjectMaterialType { common, heavyTank, lightTank, wood }

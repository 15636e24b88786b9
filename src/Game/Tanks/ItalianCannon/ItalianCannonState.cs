namespace Game.Tanks.ItalianCannon;

/// <summary>What the Bombard is: it drives, it stands folded, or its two small guns fire.</summary>
public enum ItalianCannonState { NormalState = 0, CannonState = 1, HEGunState = 2 }

namespace Game.Tanks.KongFuTank;

/// <summary>What a move is for: red hurts, yellow hampers, blue is a trick, and green protects. What opens a chain is white.</summary>
public enum PunchColor { White, Red, Yellow, Blue, Green, Gold }

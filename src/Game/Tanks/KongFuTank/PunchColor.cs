namespace Game.Tanks.KongFuTank;

/// <summary>What a move is for: red hurts, yellow hampers, blue is a trick, and green protects. The others are white.</summary>
public enum PunchColor { White, Red, Yellow, Blue, Green }

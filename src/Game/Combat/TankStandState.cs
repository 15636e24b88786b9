namespace Game.Combat;

/// <summary>What is under the tracks of a tank.</summary>
public enum TankStandState { OnRoughGround, OnSmoothGround, InAir }

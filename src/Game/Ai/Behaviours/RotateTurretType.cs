namespace Game.Ai.Behaviours;

/// <summary>Where a tank looks.</summary>
public enum RotateTurretType { RandomRotate, RotateToDamageSourcePos, RotateToHearFirePos }

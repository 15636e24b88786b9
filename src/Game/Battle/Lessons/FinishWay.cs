namespace Game.Battle.Lessons;

/// <summary>
/// What ends a <see cref="TeachStep"/>. <see cref="OnTimeDelay"/> is whatever else the scene waits for: it calls <see cref="TeachStep.FinishStep"/>.
/// </summary>
public enum FinishWay { OnTankEnter = 1, OnEnemyTankDead = 2, OnSwipeUp = 4, OnSwipeDown = 5, OnTimeDelay = 6, OnExplosion = 11 }

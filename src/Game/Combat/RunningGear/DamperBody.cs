namespace Game.Combat.RunningGear;

/// <summary>The hull of a tank on its four corners, which stand above the wheels.</summary>
public sealed class DamperBody : VComponent
{
    public required SceneObject targetFl { get; init; }
    public required SceneObject targetFr { get; init; }
    public required SceneObject targetBl { get; init; }
    public required SceneObject targetBr { get; init; }

    /// <summary>The gun has fired in this direction.</summary>
    public void FireRecoil(Vector3 fireForward) { }
}

namespace Game.Combat.Lasers;

/// <summary>Does something in every frame in which a beam touches it. Its object has the tag "LaserTrigger", and a collider.</summary>
public sealed class LaserTrigger : VComponent
{
    public event Action? events;

    public void OnLaserHit() => events.Tell();
}

namespace Game.Combat.Surroundings;

/// <summary>Lets its body lie still until something touches it, such as a wall of loose blocks.</summary>
public sealed class SleepOnAwake : VComponent
{
    /// <summary>From now on it moves by the laws of physics.</summary>
    public void SetNotKinematicObject() => Object.Get<Body>().IsKinematic = false;

    protected override void OnStart() => Object.Get<Body>().Sleep();
}

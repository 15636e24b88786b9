/*
 * Turns its object towards the target's position anew in each late update.
 */
namespace Game.Combat.Surroundings;

/// <summary>Always looks at something.</summary>
public sealed class LookAt : VComponent
{
    public SceneObject? target { get; set; }

    protected override void OnLateUpdate()
    {
        // With no target, or one no longer alive, the last rotation stays.
        if (target.Alive() is { } thing)
            Object.Rotation = Space.Look(thing.Position - Object.Position);
    }
}

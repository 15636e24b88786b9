namespace Engine.Physics;

/// <summary>Gives the scene in which it stands a gravity of its own, such as the moon's: <c>new Gravity { Pull = World.MoonGravity }</c>.</summary>
public sealed class Gravity : Component
{
    public required Vector3 Pull { get; init; }

    protected override void OnEnable() => World.Gravity = Pull;
    protected override void OnDisable() => World.Gravity = World.EarthGravity;
}

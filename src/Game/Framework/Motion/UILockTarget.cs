namespace Game.Framework.Motion;

/// <summary>Keeps a part of the interface over a thing in the scene, or over another part.</summary>
public sealed class UILockTarget : VComponent
{
    static readonly Vector2 OutOfSight = new(-10000);

    public SceneObject? lockTarget { get; set; }

    protected override void OnLateUpdate()
    {
        if (lockTarget.Alive() is { } target)
            Object.Position = new(ScreenPlace.Of(target) ?? OutOfSight, 0);
    }
}

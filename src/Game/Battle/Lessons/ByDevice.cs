namespace Game.Battle.Lessons;

/// <summary>Shows one thing to who plays with his fingers, and another to who has keys and a mouse.</summary>
sealed class ByDevice : VComponent
{
    public required SceneObject Touch { get; init; }
    public required SceneObject Keys { get; init; }

    protected override void OnEnable() => Choose();
    protected override void OnUpdate() => Choose();

    void Choose()
    {
        Touch.SetActive(InputDevices.IsTouchInUse);
        Keys.SetActive(!InputDevices.IsTouchInUse);
    }
}

namespace Game.Workshop.Bridge;

/// <summary>Shuts a way, or lets one through: a board or a bar that turns on its hinge.</summary>
sealed class Barrier : VComponent
{
    Spring turn = new(160, 13);

    /// <summary>What stops a tank. It is there as soon as the way is shut.</summary>
    public required Collider Stop { get; init; }

    public required SceneObject Look { get; init; }

    /// <summary>How it lies when one can pass, and when not, in degrees.</summary>
    public required (Vector3 Open, Vector3 Shut) Turns { get; init; }

    public bool IsShut { get; private set; }

    /// <param name="atOnce">Nobody sees it happen.</param>
    public void Set(bool isShut, bool atOnce = false)
    {
        if (isShut != IsShut && !atOnce)
            BridgeSounds.Barrier.PlayAt(Look.Position);
        Stop.IsEnabled = IsShut = isShut;
        if (!atOnce)
            return;
        turn.Jump(isShut ? 1 : 0);
        Place();
    }

    protected override void OnUpdate()
    {
        turn.Follow(IsShut ? 1 : 0, Time.Delta);
        Place();
    }

    void Place() => Look.LocalRotation = Space.Turn(Vector3.Lerp(Turns.Open, Turns.Shut, turn.Value));
}

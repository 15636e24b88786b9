namespace Game.Battle.Chapters.E7;

/// <summary>Leaps up or ducks when a shell flies round the moon.</summary>
sealed class Startled : VComponent
{
    Spring height = new(60, 7);
    Vector3 place;

    public required Boomerangs Shells { get; init; }

    /// <summary>How fast it goes up at first, in metres per second. Below 0 it ducks.</summary>
    public required float Leap { get; init; }

    protected override void OnStart()
    {
        place = Object.Position;
        Shells.Left += () => height.Push(Leap);
    }

    protected override void OnUpdate()
    {
        height.Follow(0, Time.Delta);
        Object.Position = place + new Vector3(0, height.Value, 0);
    }
}

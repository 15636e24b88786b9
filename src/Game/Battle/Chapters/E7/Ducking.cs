namespace Game.Battle.Chapters.E7;

/// <summary>The night-light wakes, and ducks, when a shell flies round the moon.</summary>
sealed class Ducking : VComponent
{
    /// <summary>How fast it goes down at first, in metres per second, and seconds until it sleeps again.</summary>
    const float Fright = -26, Awake = 1.6f;

    Spring height = new(60, 7);
    Vector3 place;
    double sleepsAt;

    public required Boomerangs Shells { get; init; }

    protected override void OnStart()
    {
        place = Object.Position;
        Shells.Left += Duck;
    }

    protected override void OnUpdate()
    {
        height.Follow(0, Time.Delta);
        Object.Position = place + new Vector3(0, height.Value, 0);
        var isAwake = Time.Now < sleepsAt;
        Object.Part("awake").SetActive(isAwake);
        Object.Part("asleep").SetActive(!isAwake);
    }

    void Duck()
    {
        height.Push(Fright);
        sleepsAt = Time.Now + Awake;
    }
}

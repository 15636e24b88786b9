namespace Game.Battle.Chapters.E7;

/// <summary>The night-light wakes when a shell flies round the moon.</summary>
sealed class LightSleeper : VComponent
{
    /// <summary>Seconds until it sleeps again.</summary>
    const float Awake = 1.6f;

    double sleepsAt;

    public required Boomerangs Shells { get; init; }

    protected override void OnStart() => Shells.Left += () => sleepsAt = Time.Now + Awake;

    protected override void OnUpdate()
    {
        var isAwake = Time.Now < sleepsAt;
        Object.Part("awake").SetActive(isAwake);
        Object.Part("asleep").SetActive(!isAwake);
    }
}

using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A great toy that shells have disturbed calms down when no more come.</summary>
sealed class Forgetful : Component
{
    /// <summary>Seconds for which it remembers a shell.</summary>
    const float Memory = 12;

    double disturbed;

    public required Fragile Skin { get; init; }

    protected override void OnEnable()
    {
        Skin.Struck += Remember;
        Skin.Broken += Remember;
    }

    protected override void OnDisable()
    {
        Skin.Struck -= Remember;
        Skin.Broken -= Remember;
    }

    protected override void OnFixedUpdate()
    {
        if (Skin.Felt > 0 && Time.Now - disturbed > Memory)
            Skin.Restore();
    }

    void Remember() => disturbed = Time.Now;
}

namespace Game.Account.Channels;

/// <summary>Shows its object in mainland China only.</summary>
public sealed class DisableIfNotChinese : VComponent
{
    /// <summary>Shows it everywhere else.</summary>
    public bool invert { get; init; }

    protected override void OnStart() => Object.SetActive(IOSRegionDetector.IsMainlandChina() != invert);
}

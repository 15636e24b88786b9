using Game.Account;

namespace Game.Garage.Settings;

/// <summary>Says which game this is, for whoever asks the makers something.</summary>
sealed class VersionAndChannelLabel : VComponent
{
    public required Label versionText { get; init; }

    protected override void OnStart() => versionText.Text = $"V {Application.Version}  {MarketChannel.CurrentChannel} .{MarketChannel.CurrentChannel:D}";
}

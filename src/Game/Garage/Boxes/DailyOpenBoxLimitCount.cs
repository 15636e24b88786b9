namespace Game.Garage.Boxes;

/// <summary>How many boxes a player may open in a day.</summary>
public sealed class DailyOpenBoxLimitCount : VComponent
{
    public required Label limitCount { get; init; }

    protected override void OnStart() => limitCount.Text = $"{TableReader.DefaultConfig.gift_box_daily_limit}";
}

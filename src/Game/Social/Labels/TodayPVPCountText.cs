using Game.Net;

namespace Game.Social.Labels;

/// <summary>In how many online battles the player has fought today.</summary>
public sealed class TodayPVPCountText : BasePlayerInfoText
{
    public override string PropertyName => S.today_pvp_times;
}

using Game.Account;

namespace Game.Net.Upkeep;

/// <summary>Sees a new day begin for the player, and asks the game server to begin its counts anew.</summary>
public sealed class DailyRefreshController : Component
{
    const float interval = 60;

    bool logined;
    float timePass = interval;

    protected override void OnCreate() => VNetworkManager.onLogin += OnLogin;

    protected override void OnUpdate()
    {
        if (!logined || (timePass += Time.RealDelta) <= interval)
            return;
        timePass = 0;
        if (VNetworkManager.Logined && PlayerData.Singleton.playerData is { } player
            && !player.IsToday(player.daily_refresh_date))
            NetPlayerLoginModule.Singleton?.RequestDailyRefresh();
    }

    protected override void OnDestroy() => VNetworkManager.onLogin -= OnLogin;

    void OnLogin() => logined = true;
}

using System.Globalization;
using Game.Account;
using Game.Data.Store;

namespace Game.DevTools.Trials;

/// <summary>Asks the game server the same thing many times. It also looks whether a time survives being written down, and then ends the program: never put it into a scene that is played.</summary>
sealed class Tester : Component
{
    public int callTimes { get; init; } = 10;

    public void Test1() => Repeat(static () => NetPlayerLoginModule.Singleton?.Register());

    public void Test2() => Repeat(static () => NetFreeSupplyModule.Singleton?.RequestFreeSupply(isAdRewardPlayed: false));

    protected override void OnStart()
    {
        var now = Time.Date.UtcDateTime;
        DLog.L(() => $"{DateTime.Parse(STool.ToMysqlTimeStr(now), CultureInfo.InvariantCulture) - now}");
        Application.Current.Quit();
    }

    void Repeat(Action call)
    {
        for (var i = 0; i < callTimes; i++)
            call();
    }
}

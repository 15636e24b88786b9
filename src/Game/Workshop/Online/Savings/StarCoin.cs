using Game.Battle.Hud;
using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Workshop.Online.Savings;

/// <summary>A point for whoever takes it, as a ball through a hoop is. It does not come back.</summary>
sealed partial class StarCoin : NetTankEnterDetector
{
    /// <summary>It has been this player's.</summary>
    [TargetCall] public partial void TargetCounted(Connection? driver);
    void OnTargetCounted() => GameTipsPool.ShowGameTip(Localization.Get("piggy_bank_coin"), positive: true);

    protected override void OnTankEnter(NetTankBody tank)
    {
        tank.Score++;
        TargetCounted(tank.Net.Owner);
    }
}

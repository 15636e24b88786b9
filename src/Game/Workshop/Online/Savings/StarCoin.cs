using Game.Battle.Hud;
using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Workshop.Online.Savings;

/// <summary>Points for whoever takes it, as for a ball through a hoop. It does not come back.</summary>
sealed partial class StarCoin : NetTankEnterDetector
{
    public required int Points { get; init; }

    /// <summary>Tells a player that he has taken the coin.</summary>
    [TargetCall] public partial void TargetCounted(Connection? driver);
    void OnTargetCounted() => GameTipsPool.ShowGameTip(Localization.Get("piggy_bank_coin", Points), positive: true);

    protected override void OnTankEnter(NetTankBody tank)
    {
        tank.Score += Points;
        TargetCounted(tank.Net.Owner);
    }
}

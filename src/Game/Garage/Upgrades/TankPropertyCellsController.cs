using Game.Data.Balance;
using Game.Data.Tanks;
using Game.Framework.Sounds;
using Game.Net;
using Game.Showcase;

namespace Game.Garage.Upgrades;

/// <summary>Has a cell for each property of the tank on the stand, and below them what its own parts are for: its next level or, after the last, coins.</summary>
sealed partial class TankPropertyCellsController : StandListener
{
    /// <summary>Metres a second: for a step, and for bars that are all full.</summary>
    const float SmallHop = 1.6f, BigHop = 2.6f;

    static readonly string[] Others = [S.diamond, S.tank_extra, S.common_components];

    (TankType Tank, int Level, bool IsFull) shown;

    public required TankPropertyCell[] tankProperties { get; init; }
    public required LevelStars Stars { get; init; }
    public required Label upgradeTankButtonText { get; init; }
    public required Button UpgradeKey { get; init; }
    public required SceneObject sellTankComponentButton { get; init; }
    public required Label sellTankComponentButtonText { get; init; }

    /// <summary>What the arrow keys go to first: the next step or, when all are taken, the next level.</summary>
    public UiObject? FirstKey =>
        tankProperties.Select(static cell => cell.upgradePropertyBtn).Append(UpgradeKey).FirstOrDefault(static key => key is { IsUsable: true, Object.IsActive: true })?.Rect;

    static TankType tankType => ShowSingleTankController.CurrentTankType;

    /// <summary>Asks for the next level, or says what it still takes.</summary>
    public void UpgradeTankLevelByComponent()
    {
        if (LevelCrane.IsBringingStar)
            return; // a hasty second click: no dialog lies over what the player has got by the first
        switch (CommonTool.CheckCanUpgradeTank(PlayerData.Singleton, tankType))
        {
            case TankErrorCode.Success:
                NetTankInfoModule.Singleton?.RequestUpgradeTankLevelByComponent(tankType);
                break;
            case TankErrorCode.DontHaveTank:
                Tell("tank_not_unlocked");
                break;
            case TankErrorCode.TankLevelReachMax:
                Tell("tank_max_level");
                break;
            case TankErrorCode.NotAllPropertyReachMax:
                Tell("upgrade_requires_attributes_max");
                break;
            default:
                Tell("insufficient_parts");
                break;
        }
    }

    /// <summary>Makes universal parts parts of this tank.</summary>
    public void RequestExchangeTargetTankComponent()
    {
        var (tank, most) = (tankType, PlayerData.Singleton.GetInt(S.common_components));
        if (!PlayerData.Singleton.IfHasTank(tank))
            Tell("current_tank_not_unlocked");
        else if (most <= 0)
            Tell("no_universal_parts");
        else
        {
            ChooseAmountView.ShowView(count => NetTankInfoModule.Singleton?.RequestExchangeTargetTankComponent(tank, count), null, most,
                Localization.Get("select_universal_parts_exchange_quantity", Localization.Get($"{tank}")));
            if (PlayerData.Singleton.GetTankPropertyLevel(tank, TankProperty.TankLevel) is var level && level < Config.MaxTankLevel)
                ChooseAmountView.instance?.Amount = ValueAlgorithmCommon.GetUpgradeTankCostParts((int)tank, level) - PlayerData.Singleton.GetTankComponents(tank); // what it still takes
        }
    }

    /// <summary>Sells what a tank at its highest level no longer needs.</summary>
    public void RequestSellTargetTankComponent()
    {
        var (tank, most) = (tankType, PlayerData.Singleton.GetTankComponents(tankType));
        if (!PlayerData.Singleton.IfHasTank(tank))
            Tell("current_tank_not_unlocked");
        else if (PlayerData.Singleton.GetTankData(tank).tank_level < Config.MaxTankLevel)
            Tell("tank_not_level5");
        else if (most <= 0)
            Tell("no_surplus_universal_parts");
        else
            ChooseAmountView.ShowView(count => NetTankInfoModule.Singleton?.RequestSellTankExtraComponents(tank, count), null, most,
                Localization.Get("select_parts_to_sell_quantity", Localization.Get($"{tank}")));
    }

    protected override void OnEnable()
    {
        foreach (var key in Others)
            PlayerData.AddListener(key, OnPropertyChanged);
        Show();
    }

    protected override void OnDisable()
    {
        foreach (var key in Others)
            PlayerData.RemoveListener(key, OnPropertyChanged);
    }

    protected override void Show()
    {
        var (player, tank, before) = (PlayerData.Singleton, tankType, shown);
        var level = player.GetTankPropertyLevel(tank, TankProperty.TankLevel);
        shown = (tank, level, player.IfHasTank(tank) && CommonTool.IfTankFullUpgraded(player.GetTankData(tank)));
        for (var i = 0; i < tankProperties.Length; i++)
        {
            tankProperties[i].Object.SetActive(i < Config.TankPropertyCount((int)tank));
            tankProperties[i].OnPropertyChanged();
        }
        var isLast = level >= Config.MaxTankLevel;
        upgradeTankButtonText.Text = $"{player.GetTankComponents(tank)}/{(isLast ? "-" : ValueAlgorithmCommon.GetUpgradeTankCostParts((int)tank, level))}";
        UpgradeKey.Object.SetActive(!isLast);
        UpgradeKey.Tone = CommonTool.CheckCanUpgradeTank(player, tank) == TankErrorCode.Success ? Tone.Yellow : Tone.Slate;
        sellTankComponentButton.SetActive(isLast);
        sellTankComponentButtonText.Text = $"n×{CommonTool.SellComponentCoin(tank)}";

        var isSeen = Object.IsActive && before.Tank == tank;
        if (isSeen && level == before.Level + 1)
            LevelCrane.Begin(level, () =>
            {
                if (shown.Tank != tank)
                    return; // the player looks at another one by now
                Stars.Show(level, isNew: true);
                ShowSingleTankController.instance?.ShowSteps();
                Toast.Show(Localization.Get("level_has_more_steps"));
            });
        else if (!isSeen || !LevelCrane.IsBringingStar)
            Stars.Show(level, isNew: false);
        if (isSeen && shown.IsFull && !before.IsFull)
        {
            InterfaceSounds.Star.Play();
            Hop(BigHop);
            TellHits(tank, level);
        }
    }

    static void Tell([TextKey] string key) => AlertView.ShowAlertViewByLocalizeKey(key, null);

    static void Hop(float speed) => ShowSingleTankController.instance?.Object.Find<TankSprings>()?.Hop(speed);

    /// <summary>What the steps of a level are good for: a new tank of the same kind needs so many hits to stop this one.</summary>
    static void TellHits(TankType tank, int level)
    {
        var attacker = new Fighter(tank);
        var (before, now) = (attacker.ShotsToKill(new(tank, CommonTool.MostSteps(level - 1))), attacker.ShotsToKill(new(tank, CommonTool.MostSteps(level))));
        if (now > before)
            Toast.Show(Localization.Get("more_hits_to_stop", now, before));
    }

    /// <summary>Each further tooth sounds a little higher.</summary>
    void OnStepped(TankPropertyCell cell)
    {
        UpgradeSounds.Ratchet.Play(pitch: 1 + 0.05f * cell.Bar.Steps);
        Screw.Fly((UiObject)Object.Parent!, cell.upgradePropertyBtn.Rect, static () =>
        {
            ShowSingleTankController.instance?.ShowSteps();
            Hop(SmallHop);
        });
    }
}

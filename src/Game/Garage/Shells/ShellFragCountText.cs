using Game.Data.Shells;
using Game.Net;

namespace Game.Garage.Shells;

/// <summary>The fragments of the shell in the middle, with a key for what they are good for: its next level or, after the last, coins.</summary>
sealed class ShellFragCountText : ShellListener
{
    public required Label fragCountText { get; init; }
    public required Button upgradeStarButton { get; init; }
    public required Label upgradeStarCoinCostCount { get; init; }
    public required SellShellButton sellShellButton { get; init; }

    /// <summary>Says where there are more, as long as there are too few.</summary>
    public required SceneObject Where { get; init; }

    /// <summary>What the arrow keys go to first.</summary>
    public UiObject? FirstKey => upgradeStarButton is { IsUsable: true, Object.IsActive: true } ? upgradeStarButton.Rect : sellShellButton.Object.IsActive ? sellShellButton.Rect : null;

    /// <summary>Asks for the next level. Nothing changes before the game server says so.</summary>
    public void OnUpgradeShellButtonClick()
    {
        var code = CommonTool.CheckCanUpgradeShell(PlayerData.Singleton, shellType);
        if (code == ShellErrorCode.NoEnoughCoin)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_NoEnoughCoin, null);
        else if (code == ShellErrorCode.Success)
            NetShellsInfoModule.Singleton?.RequestUpgradeShell(shellType);
    }

    protected override void Show(ShellDataClass? record)
    {
        var code = CommonTool.CheckCanUpgradeShell(PlayerData.Singleton, shellType);
        var isLast = code == ShellErrorCode.ShellReachMaxLevel;
        upgradeStarButton.Object.SetActive(record != null && !isLast);
        sellShellButton.Object.SetActive(isLast && record!.shell_frag_count > 0);
        fragCountText.Text = record == null ? "-" : isLast ? $"<color=#00ff00>{record.shell_frag_count}</color>/-" : Fragments(record);
        if (sellShellButton.Object.IsSwitchedOn)
            sellShellButton.OpenSell(shellType);
        Where.SetActive(code == ShellErrorCode.NoEnoughShellFragCount);
        upgradeStarButton.IsUsable = code is ShellErrorCode.Success or ShellErrorCode.NoEnoughCoin;
        upgradeStarButton.Tone = code == ShellErrorCode.Success ? Tone.Yellow : Tone.Slate;
        upgradeStarCoinCostCount.Text = $"{ShellInfo.GetShellInfo(shellType).UpgradeCostCoinCount}";
    }

    protected override void OnEnable() => PlayerData.AddListener(S.coin, OnPropertyChanged);

    protected override void OnDisable() => PlayerData.RemoveListener(S.coin, OnPropertyChanged);

    static string Fragments(ShellDataClass record)
    {
        var cost = ShellInfo.GetShellInfo(shellType).UpgradeCostCount;
        return $"<color={(record.shell_frag_count < cost ? "#ff0000" : "#00ff00")}>{record.shell_frag_count}</color>/{cost}";
    }
}

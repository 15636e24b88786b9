/*
 * Builds one row of the upgrade panel and keeps it in step with the player's data. Build lays out
 * the row and adds the component that holds the labels, key and bar. The controller calls
 * OnPropertyChanged when it shows its tank; there the new total is compared with the last one
 * shown, to tell whether a step has just come. OnClick only asks: the row changes when
 * OnPropertyChanged next runs.
 */
using Game.Data.Tanks;
using Game.Showcase;

namespace Game.Garage.Upgrades;

/// <summary>A property of the tank on the stand: what it is worth, its steps at this level, and a key that says what the next one brings and costs.</summary>
sealed class TankPropertyCell : VComponent
{
    const float Height = 58, KeyWidth = 112;

    /// <summary>
    /// What OnPropertyChanged showed last, kept as a pair because totals of two different tanks
    /// must not be compared.
    /// </summary>
    int shownTotal;
    TankType shownTank;

    public required TankProperty tankPropertiesType { get; init; }
    public required Icon Mark { get; init; }
    public required Label Name { get; init; }
    public required Label valueText { get; init; }
    public required Label upgradeValueText { get; init; }
    public required Label upgradeCostText { get; init; }

    /// <summary>Takes the place of the key when there is no step left at this level.</summary>
    public required SceneObject Full { get; init; }

    public required Button upgradePropertyBtn { get; init; }
    public required RatchetBar Bar { get; init; }

    /// <summary>The player has seen a step come.</summary>
    public event Action<TankPropertyCell>? Stepped;

    /// <summary>
    /// Read anew at each use, so a click counts for the tank that is on the stand at that moment.
    /// </summary>
    static TankType tankType => ShowSingleTankController.CurrentTankType;

    /// <summary>
    /// The steps end 14 units before the key: 46 + (width - 172) is width - 126, and the key begins
    /// at width - 112. For the two skills, icon and name are only a start, as OnPropertyChanged
    /// replaces them.
    /// </summary>
    public static UiObject Build(TankProperty property, string icon, [TextKey] string name, float width)
    {
        var cell = new UiObject($"{property}", size: new(width, Height))
        {
            new("icon", Anchor.Left, size: new(36, 36)) { new Icon(icon).As(out var mark) },
            new("name", Anchor.TopLeft, at: new(46, -5), size: new(width - KeyWidth - 128, 20))
            {
                new Label { Key = name, Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true }.As(out var caption),
            },
            new("value", Anchor.TopRight, at: new(-KeyWidth - 14, -3), size: new(80, 24))
            {
                new Label("", TextStyles.Name) { Align = Anchor.Right }.As(out var value),
            },
            new("steps", Anchor.BottomLeft, at: new(46, 7), size: new(width - KeyWidth - 60, 19)) { new RatchetBar().As(out var bar) },
            new("upgrade", Anchor.Right, at: new(0, 2), size: new(KeyWidth, Height - 8))
            {
                new Button(Tone.Green).As(out var key),
                new("more", Anchor.Left, at: new(9, 0), size: new(48, 30)) { new Label("", TextStyles.Key) { Size = 21, Shrinks = true }.As(out var more) },
                new("diamond", Anchor.Right, at: new(-32, 0), size: new(24, 24)) { new Icon("diamond") },
                new("cost", Anchor.Right, at: new(-6, 0), size: new(26, 30)) { new Label("", TextStyles.Key) { Size = 21, Shrinks = true }.As(out var cost) },
            },
            new("full", out var tick, Anchor.Right, at: new((40 - KeyWidth) / 2, 2), size: new(40, 40)) { new Icon("check") },
        };
        var shown = new TankPropertyCell
        {
            tankPropertiesType = property, Mark = mark, Name = caption, valueText = value, upgradeValueText = more, upgradeCostText = cost, Full = tick,
            upgradePropertyBtn = key, Bar = bar,
        };
        key.Clicked = shown.OnClick;
        cell.Add(shown);
        return cell;
    }

    /// <summary>Asks for the next step. Nothing changes before the game server says so.</summary>
    public void OnClick()
    {
        switch (CommonTool.CheckCanUpgradeProperty(PlayerData.Singleton, tankType, tankPropertiesType))
        {
            case TankErrorCode.Success:
                NetTankInfoModule.Singleton?.RequestUpgradeTankProperty(tankType, tankPropertiesType);
                break;
            case TankErrorCode.NoEnoughDiamond:
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_NoEnoughDiamond, null);
                break;
            default:
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
                break;
        }
    }

    /// <summary>Shows what the player has now.</summary>
    public void OnPropertyChanged()
    {
        var (player, tank) = (PlayerData.Singleton, tankType);
        var code = CommonTool.CheckCanUpgradeProperty(player, tank, tankPropertiesType);
        var (isOwned, isFull) = (code != TankErrorCode.DontHaveTank, code == TankErrorCode.PropertyLevelReachMax);
        var total = player.GetTankPropertyLevel(tank, tankPropertiesType);
        // Worked out before the next line overwrites what was shown. On the same tank, 6 to 7 is a
        // step; 6 to 8, another tank or a hidden row shows the new state without a snap.
        var isStep = tank == shownTank && total == shownTotal + 1 && Object.IsActive;
        (shownTank, shownTotal) = (tank, total);
        if (tankPropertiesType is TankProperty.Skill1 or TankProperty.Skill2)
            (Mark.Name, Name.Key) = (SkillIcon.Of(tank, tankPropertiesType - TankProperty.Skill1), SkillIcon.KeyOf(tank, tankPropertiesType - TankProperty.Skill1));

        var (atFirst, step) = TableReader.TankPropertiesTable[(int)tank].GrowthOf(tankPropertiesType);
        valueText.Text = $"{atFirst + step * total}";
        upgradeValueText.Text = code == TankErrorCode.Success ? $"+{step}" : "";
        upgradeCostText.Text = $"{CommonTool.StepCost(player, tank, tankPropertiesType)}";
        // A missing tank or a full bar takes the key away. With too few diamonds it stays, slate
        // and without the gain, and a click explains the refusal.
        upgradePropertyBtn.IsUsable = isOwned && !isFull;
        upgradePropertyBtn.Object.SetActive(upgradePropertyBtn.IsUsable);
        // A tank that the player does not own shows neither key nor tick.
        Full.SetActive(isFull);
        upgradePropertyBtn.Tone = code == TankErrorCode.Success ? Tone.Green : Tone.Slate;
        // The total runs on over the levels, but the bar has teeth for one, so the steps of
        // earlier levels are taken off: if those were 5, a total of 7 fills 2 teeth.
        Bar.Show(total - CommonTool.MostSteps(player.GetTankPropertyLevel(tank, TankProperty.TankLevel) - 1), isStep);
        // Comes after Bar.Show, because the controller's handler takes its pitch from Bar.Steps.
        if (isStep)
            Stepped?.Invoke(this);
    }
}

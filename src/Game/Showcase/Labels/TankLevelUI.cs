namespace Game.Showcase.Labels;

/// <summary>The level of the tank on the stand, or a lock if the player doesn't have it.</summary>
public sealed class TankLevelUI : StandListener
{
    public required Label levelText { get; init; }
    public required Image lockImage { get; init; }

    /// <summary>Levels are counted from 0 and shown from 1.</summary>
    public static string LevelOf(TankType tank) => Localization.Get("TankLevel", PlayerData.Singleton.GetTankPropertyLevel(tank, TankProperty.TankLevel) + 1);

    protected override void OnEnable() => Show();

    protected override void Show()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        var isHis = PlayerData.Singleton.IfHasTank(tank);
        (levelText.IsEnabled, lockImage.IsEnabled) = (isHis, !isHis);
        if (isHis)
            levelText.Text = LevelOf(tank);
    }
}

namespace Game.Showcase.Labels;

/// <summary>The level and the role of the tank on the stand, or a lock if the player doesn't have it.</summary>
public sealed class TankLevelLockTypeUI : StandListener
{
    public required Label levelText { get; init; }
    public required Icon tankClassTypeImage { get; init; }
    public required SceneObject lockImage { get; init; }

    protected override void OnEnable() => Show();

    protected override void Show()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        var isHis = PlayerData.Singleton.IfHasTank(tank);
        levelText.Object.SetActive(isHis);
        tankClassTypeImage.Object.SetActive(isHis);
        lockImage.SetActive(!isHis);
        if (isHis)
            (levelText.Text, tankClassTypeImage.Name) = (TankLevelUI.LevelOf(tank), SpritePoolController.GetSprite(TableReader.TankPropertiesTable[(int)tank].tank_class!));
    }
}

namespace Game.Showcase.Labels;

/// <summary>Marks the tank on the stand if the player doesn't have it.</summary>
public sealed class TankLockUI : StandListener
{
    public required SceneObject lockImage { get; init; }

    /// <summary>Whether it marks those that he has.</summary>
    public bool reverse { get; init; }

    protected override void OnEnable() => Show();

    protected override void Show() => lockImage.SetActive(PlayerData.Singleton.IfHasTank(ShowSingleTankController.CurrentTankType) == reverse);
}

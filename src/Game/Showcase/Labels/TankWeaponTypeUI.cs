namespace Game.Showcase.Labels;

/// <summary>What the tank on the stand fires, by the icon of the weapon. Where there is no second weapon, that is not seen.</summary>
public sealed class TankWeaponTypeUI : StandListener
{
    public required Icon weaponImage { get; init; }
    public bool isSecondWeapon { get; init; }

    protected override void OnEnable() => Show(); // another component may have brought another weapon

    protected override void Show()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        var weapon = isSecondWeapon ? CommonTool.SecondWeapon(tank, LocalDBCtrl.GetTankSelectedCpntID(tank))?.ToExplosionObjectType() : CommonTool.OwnShell(tank);
        weaponImage.IsEnabled = weapon != null;
        if (weapon != null)
            weaponImage.Name = SpritePoolController.GetWeaponSprite($"{weapon}");
    }
}

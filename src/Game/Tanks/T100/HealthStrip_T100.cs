using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T100;

/// <summary>As long as his tank is a ship, it also shows the player when its big guns are loaded.</summary>
public sealed class HealthStrip_T100 : HealthStrip
{
    Battleship? ship;

    public required CooldownCell BigGuns { get; init; }

    public override void DisableStrip()
    {
        Watch(null);
        base.DisableStrip();
    }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        Watch(isHoledObject ? lo.Object.Find<Battleship>() : null);
    }

    void Watch(Battleship? next)
    {
        ship?.onStartOrFinishTrans -= Show;
        ship = next;
        ship?.onStartOrFinishTrans += Show;
        Show(ship is { IsOn: true });
    }

    void Show(bool isShip) => BigGuns.Watch(isShip ? ship?.Turret.battleShipGunFireCD : null);
}

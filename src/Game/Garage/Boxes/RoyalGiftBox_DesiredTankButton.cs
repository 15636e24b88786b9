using Game.Data.Tanks;
using Game.Net;

namespace Game.Garage.Boxes;

/// <summary>Chooses the tank that the player would like to find in a royal box: each click the next one, and then none. Only who has the clover may wish.</summary>
public sealed class RoyalGiftBox_DesiredTankButton : ViewButton
{
    static readonly Color Faded = new(0, 0, 0, 0.5f);

    public required Icon img { get; init; }
    public required Label desiredTank { get; init; }

    public bool canDesire { get; private set; }

    /// <summary>The last choice made here; 0 is none.</summary>
    public int desiredTankID { get; private set; }

    /// <summary>The tanks that he may wish for.</summary>
    public static List<TankType> GetCanDesiredTank() => CommonTool.GetCanDesiredTank(PlayerData.Singleton);

    public override void OnClick()
    {
        if (!canDesire)
        {
            AlertView.ShowAlertViewByLocalizeKey("clover_cannon_purchase_loot_box_choice", null);
            return;
        }
        var tanks = GetCanDesiredTank();
        var next = tanks.IndexOf((TankType)desiredTankID) + 1; // the first one, if the last choice is no longer among them
        desiredTankID = next < tanks.Count ? (int)tanks[next] : 0;
        NetTankInfoModule.Singleton?.RequestSelectRoyalGiftBoxDesiredTank((TankType)desiredTankID);
    }

    protected override void OnStart()
    {
        PlayerData.AddListener(S.tank, OnTanksChanged);
        PlayerData.AddListener(S.player_extra, OnWishChanged);
        OnTanksChanged(new());
    }

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(S.tank, OnTanksChanged);
        PlayerData.RemoveListener(S.player_extra, OnWishChanged);
    }

    void OnTanksChanged(JsonValue value)
    {
        canDesire = PlayerData.Singleton.IfHasTank(TankType.T200);
        img.Color = canDesire ? Color.White : Faded;
        OnWishChanged(value); // it may just have come true
    }

    void OnWishChanged(JsonValue value)
    {
        if (!canDesire)
            return;
        var wish = (TankType)(PlayerData.Singleton.GetExtraData?.royal_gift_box_desired_tank ?? 0);
        desiredTank.Key = wish != 0 && !PlayerData.Singleton.IfHasTank(wish) ? $"{wish}" : "none";
    }
}

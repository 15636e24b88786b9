/*
 * Lists the paints of the tank on the stand, and dips the tank into a tin of the one that is
 * clicked. Show in the base class reads GarmentsOf and Worn to fill the cells. Pick calls TryOn,
 * and Choose stores the paint if it is owned; otherwise a purchase goes through Request.
 */
using Game.Account;
using Game.Combat.Paints;
using Game.Data.Tanks;
using Game.Net;
using Game.Showcase;

namespace Game.Garage.Wardrobe;

/// <summary>The paints of the tank on the stand. It is dipped into their tin, and shakes itself dry.</summary>
sealed class PaintController : WardrobeController
{
    public override string PropertyName => S.paint;

    protected override string UnlockKey => "unlock_paint";
    protected override string AskKey => "unlock_paint_prompt";
    protected override string LevelKey => "paint_level_requirement";
    protected override (string, string) NothingKeys => ("default_skin", "");

    protected override int Worn => healthColor?.PaintID ?? -1;

    static HealthColor? healthColor => ShowSingleTankController.CurrentTank?.Find<HealthColor>();

    /// <summary>
    /// An id is the tank times 1000 plus a number within it: 3000 belongs to tank 3 and, with
    /// remainder 0, bears the default skin's name.
    /// </summary>
    protected override IEnumerable<Garment> GarmentsOf(TankType tank) =>
        from row in TableReader.TankPaintTable.Values
        where row.id / 1000 == (int)tank && row.version_limit <= BaseAppController.CurrentIntVersion
        select new Garment(row.id, $"pt_{row.icon}", row.id % 1000 == 0 ? "default_skin" : $"paint_{row.icon}", "", row.tank_level_limit, row.cost_type!, row.cost_count,
            (CommonTool.GetPaintTokenCount(PlayerData.Singleton, row.id), row.cost_token), CommonTool.IfPaintDataUnlocked(PlayerData.Singleton, row.id));

    protected override void TryOn(int id)
    {
        // The dip ends its work later, so the paint must go to the tank that was there at the
        // click.
        var tank = healthColor;
        Visit.Dip(TankPaints.ColorOf(TableReader.TankPaintTable[id].icon), () => tank.Alive()?.LoadPaint(id));
    }

    protected override void Choose(TankType tank, int id) => LocalDBCtrl.SetTankSelectedPaint(tank, id);
    protected override bool MayGet(int id) => CommonTool.CheckCanUnlockPaint(PlayerData.Singleton, id) == PaintErrorCode.Success;
    protected override void Request(int id) => NetTankInfoModule.Singleton?.RequestUnlockTankPaint(id);
}

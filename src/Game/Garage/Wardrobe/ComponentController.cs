/*
 * Lists the components that the tank on the stand can carry, and hands each click, choice and
 * purchase on to the code that carries it out. The base class drives it: Show reads GarmentsOf and
 * Worn, Pick calls TryOn, and an owned component then goes to Choose. For the others MayGet
 * colours the purchase key, and Request runs once the player has agreed.
 */
using Game.Account;
using Game.Combat.Equipment;
using Game.Data.Tanks;
using Game.Net;
using Game.Showcase;

namespace Game.Garage.Wardrobe;

/// <summary>The components of the tank on the stand, if it can carry any. A magnet sets them down on it.</summary>
sealed class ComponentController : WardrobeController
{
    public override string PropertyName => S.component;

    protected override string UnlockKey => "unlock_component";
    protected override string AskKey => "unlock_component_prompt";
    protected override string LevelKey => "component_level_requirement";
    protected override (string, string) NothingKeys => ("components", "no_available_components");

    /// <summary>
    /// With no tank, or none that carries components, -1 matches no garment, and Show then
    /// describes nothing.
    /// </summary>
    protected override int Worn => tankCpnt?.componentID ?? -1;

    static TankCpntController? tankCpnt => ShowSingleTankController.CurrentTank?.Find<TankCpntController>();

    /// <summary>
    /// The thousands of a row's id name its tank: 3002 / 1000 is 3.
    /// </summary>
    protected override IEnumerable<Garment> GarmentsOf(TankType tank) =>
        from row in TableReader.TankComponentTable.Values
        where row.id / 1000 == (int)tank && row.version_limit <= BaseAppController.CurrentIntVersion
        let isEmpty = row.empty_cpnt == 1
        select new Garment(row.id, isEmpty ? "cpnt_none" : $"cpnt_{row.id}", isEmpty ? "none" : $"cpnt_{row.id}", isEmpty ? "" : $"cpnt_info_{row.id}",
            row.tank_level_limit, row.cost_type!, row.cost_count, (CommonTool.GetCpntBluePrintCount(PlayerData.Singleton, row.id), row.cost_blueprint),
            CommonTool.IfCpntDataUnlocked(PlayerData.Singleton, row.id));

    protected override void TryOn(int id)
    {
        // Held now because the magnet does its work about 0.28 seconds later, when another tank
        // may be on the stand.
        var tank = tankCpnt;
        Visit.SetDown(() => tank.Alive()?.LoadComponent(id));
    }

    protected override void Choose(TankType tank, int id) => LocalDBCtrl.SetTankSelectedCpnt(tank, id);
    protected override bool MayGet(int id) => CommonTool.CheckCanUnlockComponent(PlayerData.Singleton, id) == CpntErrorCode.Success;
    protected override void Request(int id) => NetTankInfoModule.Singleton?.RequestUnlockTankComponent(id);
}

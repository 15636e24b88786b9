using Game.Account;

namespace Game.Combat.Equipment;

/// <summary>Puts the chosen component on a tank. It lies beside the body of tanks that can carry one.</summary>
public sealed class TankCpntController : VComponent, IStaysOnModel
{
    int currentCpntID = -1;

    /// <summary>What the component hangs on.</summary>
    public required SceneObject cpntRoot { get; init; }

    public BaseTankCpnt? cpnt { get => field.Alive(); private set; }

    /// <summary>The number that was asked for or, if this game does not have it, that of the component which comes with the tank; -1 for none.</summary>
    public int componentID { get; private set; } = -1;

    /// <summary>Wants another component, or none with a number below 0.</summary>
    public void LoadComponent(int cpntID)
    {
        componentID = cpntID < 0 || IsThere(cpntID) ? cpntID : UsualID;
        Mount(componentID >= 0 && TableReader.TankComponentTable[componentID].empty_cpnt != 1 ? componentID : -1);
    }

    /// <summary>Shows what the player has chosen since.</summary>
    public void HomeViewCheckCpnt()
    {
        if (LocalDBCtrl.GetTankSelectedCpntID(Tank) is var chosen && chosen != componentID)
            LoadComponent(chosen);
    }

    /// <summary>Wears what comes with the tank, for a picture of one that nobody has.</summary>
    public void WearUsual()
    {
        if (UsualID is > 0 and var id && TableReader.TankComponentTable[id].empty_cpnt != 1)
            cpntRoot.Add(VTool_Tank.DraftModel($"TankComponent/{id}"));
    }

    TankType Tank => Object.Find<BaseTankBody>()?.tankType ?? Enum.Parse<TankType>(Object.Name);

    int UsualID => (int)Tank * 1000 is var id && TableReader.TankComponentTable.ContainsKey(id) ? id : -1;

    static bool IsThere(int id) => TableReader.TankComponentTable.TryGetValue(id, out var row) && BaseAppController.CurrentIntVersion >= row.version_limit;

    void Mount(int id)
    {
        if (id == currentCpntID)
            return;
        currentCpntID = id;
        cpnt?.Object.DestroyNow();
        if (id < 0)
            return;
        cpnt = Template.Make($"TankComponent/{id}", parent: cpntRoot).Get<BaseTankCpnt>();
        cpnt.Init(Object.Find<NetTankBody>());
        Object.FindBelow<ICpntHolder>()?.SetCpnt(id, cpnt);
    }
}

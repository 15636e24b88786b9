using System.Globalization;
using Game.Battle;
using Game.Battle.Modes;
using Game.Devices.Pickups;

namespace Game.Workshop.Things;

/// <summary>Mends the tanks of one team, or all.</summary>
public sealed class Construct_BloodBag : ConstructObject
{
    /// <summary>0 if it is for all.</summary>
    public int teamID { get; set; }

    /// <summary>One sees whose it is.</summary>
    public override string? NetPath => teamID == 0 ? "Pickups/PlasterForAll" : "Pickups/Plaster";

    public override bool NeedSaveData => true;
    public override string SaveData() => teamID.ToString(CultureInfo.InvariantCulture);
    public override void ReadData(string info) => teamID = int.TryParse(info, CultureInfo.InvariantCulture, out var team) ? team : 0;

    /// <summary>Where everybody fights for himself, nobody has a team. Against the computer, none is for all: enemies who mend themselves are never done with.</summary>
    public override void OnPutInScene()
    {
        teamID = NetGameController.instance?.WantGamePlayMode switch
        {
            ChaosFightMode => 0,
            ConstructSAMode or PVEMode when teamID == 0 => 1,
            _ => teamID,
        };
        base.OnPutInScene();
    }

    protected override void SetUp(SceneObject part) => part.Get<NetBloodBag>().teamID = teamID;
}

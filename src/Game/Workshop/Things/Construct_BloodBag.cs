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

    public override bool NeedSaveData => true;
    public override string SaveData() => teamID.ToString(CultureInfo.InvariantCulture);
    public override void ReadData(string info) => teamID = int.TryParse(info, CultureInfo.InvariantCulture, out var team) ? team : 0;

    /// <summary>Where everybody fights for himself, nobody has a team.</summary>
    protected override void SetUp(SceneObject part)
    {
        if (NetGameController.instance?.WantGamePlayMode is ChaosFightMode)
            teamID = 0;
        part.Get<NetBloodBag>().teamID = teamID;
    }
}

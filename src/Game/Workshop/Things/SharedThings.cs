using Game.Devices.Springs;
using Game.Workshop.Guards;

namespace Game.Workshop.Things;

/// <summary>
/// Things of which a map knows only where they are: the server puts the rest into the battle. That are all tanks, and what lies about in arenas, too.
/// </summary>
[Resource("Construct")]
sealed class SharedThings : TemplateTable<Func<ConstructObject>>
{
    /// <summary>Metres more in which no way leads past a spring: a tank that turns there would touch it with a corner.</summary>
    const float Berth = 1;

    protected override IReadOnlyDictionary<string, Func<ConstructObject>> Rows => new Dictionary<string, Func<ConstructObject>>(Tanks)
    {
        ["5"] = static () => new Construct_BloodBag(),
        ["6"] = static () => new ConstructObject { NetPath = "Pickups/RandomCube" },
        [CMapCommon.WORMHOLE_ID] = static () => new Construct_WormHole { NetPath = "Devices/Wormhole" },
        // the computer does not know where it would come down
        ["9"] = static () => new ConstructObject { NetPath = "Devices/Spring/On", Question = "spring_reach", Obstacle = new(SpringModel.Size + Berth, 1, SpringModel.Size + Berth) },
        [CMapCommon.OCCUPIED_MODE_ID] = static () => new ConstructObject { NetPath = "Arenas/Zone" },
        ["18"] = static () => new ConstructObject { NetPath = "Devices/Mousetrap", canRotate = true },
        ["19"] = static () => new ConstructObject { NetPath = "Props/Barrel" },
        ["20"] = static () => new Construct_Fireworks { NetPath = "Props/FireworksBox" },
    };

    static IEnumerable<KeyValuePair<string, Func<ConstructObject>>> Tanks =>
        from id in TableReader.ConstructItemsTable.Keys
        let tank = CMapCommon.TankOf(id)
        where tank != null && CommonTool.IsInGame(tank.Value)
        select KeyValuePair.Create<string, Func<ConstructObject>>($"{id}", () => new Construct_Tank { Type = tank.Value, canRotate = true, NetPath = ResourcePath.TankRoot + tank });

    protected override SceneObject Build(string name, Func<ConstructObject> make) => new(name) { make() };
}

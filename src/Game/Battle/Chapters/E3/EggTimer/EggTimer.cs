/*
 * Sets up a kitchen level around a timer that the player has to reach and then hold out beside.
 * Steps gives the order of play, and Cast puts the enemies into eggs on the map. EggClock reads
 * its time from the running hold step, and each egg compares that time with its own delay, so the
 * length of the hold and the delays in Cast have to be tuned together.
 */
using Game.Battle.Chapters.E3.Eggs;
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>One reaches the egg timer, and holds out there while enemies come from all corners.</summary>
[Resource("Game_SA_E3_3")]
public sealed class EggTimer : KitchenLevel
{
    static readonly BattleMap Map = new(
        """
        22222222222222222
        22222222222222222
        22............B22
        22B............22
        22............C22
        22.A..@......m.22
        22......T.....A22
        22......+...t..22
        22..........?..22
        22..SS.m...SS..22
        22......m....D.22
        22.C....C......22
        22111111111111122
        22222222222222222
        """)
    {
        Marks = "+TB",
        Theme = Kitchen.Theme with
        {
            Draw = static map => new KitchenModel(map) { Tiles = (Color.Hex(0x6CE6D6), Color.Hex(0x4CD6C8)), Joint = Color.Hex(0x9CF2E6), Tins = [0xFF5FA2, 0xFFB52E], Sun = default, IsTidy = true },
        },
        Things = new Dictionary<char, string> { ['m'] = "Devices/Mousetrap/Tempting" },
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'T';
    /// <summary>
    /// The eggs wait for the middle step: until it runs, the clock has passed 0 seconds, and only a
    /// shot by the player wakes one. The toaster pops when half of the 60 seconds are gone.
    /// </summary>
    protected override Step[] Steps => [Reach('+', "Step_Timer"), Hold('+', 60, "Step_Hold"), Fight()];

    /// <summary>
    /// An egg starts to knock 1.4 seconds before its delay, so A knocks at 2.6 and hatches at about
    /// 4. D is due at 66, after the hold of 60: it still comes by itself, because the clock goes on
    /// counting once it has rung.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['T'] = Prop("Props/EggTimer", yaw: 0),
        ['t'] = Prop("Props/Toaster", yaw: 0),
        ['A'] = Egg(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 85, speed: 3), after: 4),
        ['B'] = Egg(Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 85), after: 22),
        ['C'] = Egg(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 0, hp: 2400, damage: 85, speed: 3), after: 44),
        ['D'] = Egg(Enemy(TankType.E10, BTAILevel.Chasing, yaw: 180, hp: 4700, damage: 150), after: 66, size: 1.3f),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Lies at the same mark that the steps Reach and Hold use, so moving + in the map moves
        // both.
        scene.Add(new SceneObject("mat", at: Middle('+')) { new SunburstModel(deep: 0x9468FF, pale: 0x9C74FF, radius: 13.5f).Stand() });
        scene.Add(new SceneObject("toast", at: Middle('@')) { Model.Of<ToastMatModel>().Stand() });
    }

    /// <summary>Somebody who hatches when his time has come.</summary>
    /// <param name="after">The seconds that the timer has run by then.</param>
    static Role Egg(Role enemy, float after, float size = 1) => enemy with { Make = () => Hatching.Around(enemy.Make(), after, size) };
}

/*
 * Describes a kitchen level as data, which its base class gets through the overrides. The map is
 * drawn twice, first the ground and then what stands on it, and a letter of the second drawing
 * gets its meaning from Cast or from the map's Things. Furnish then adds scenery that has no
 * letter, placed relative to the player's cell, so it moves along when '@' does.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Enemies chase the player across a kitchen floor with mousetraps, which they do not see: they see the cheese.</summary>
[Resource("Game_SA_E3_0")]
public sealed class Crumbs : KitchenLevel
{
    /// <summary>
    /// Both drawings are 20 by 17, and must stay so for a letter to stand on its cell. The four w
    /// fill columns 2 to 5 of row 4, counted from 0, which is the whole gap between the 2s and the
    /// S: the way to '?' leads over them.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22....S...*.......22
        22....S.......BBB.22
        22....S...........22
        22.............*..22
        22......*.........22
        22...........SS...22
        22SS..............22
        22................22
        22................22
        22..*...........*.22
        22................22
        22................22
        22................22
        22111111111111111122
        22222222222222222222
        """,
        """
        ....................
        ....................
        ...?................
        .........E..........
        ..wwww..............
        ....l...............
        ...............K....
        .....l....J.........
        .....K..............
        ...............n....
        ...m..n..m..y.......
        ....................
        ....n..r...m.....y..
        ..........@.........
        ....................
        ....................
        ....................
        """)
    {
        Theme = Kitchen.Theme,
        Things = new Dictionary<char, string> { ['m'] = "Devices/Mousetrap/Tempting", ['l'] = "Props/LostBlock" },
        Marks = "n",
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '?';

    /// <summary>
    /// One entry serves every cell with its letter: K is drawn twice, so the level has four
    /// enemies, two of them hidden in one gang. The traps m, n, y, r and w are the same prop, and
    /// differ only in turn and scale.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 160),
        ['K'] = Hidden(Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 160), gang: "K", range: 13, after: 30),
        ['E'] = Enemy(TankType.E8, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 150),
        ['n'] = Prop("Devices/Mousetrap/Tempting", yaw: 16), // nobody sets them in rows
        ['y'] = Prop("Devices/Mousetrap/Tempting", yaw: -22),
        ['r'] = Prop("Devices/Mousetrap/Tempting", yaw: 14, static trap => trap.LocalScale = new(2.4f, 1.4f, 2.4f)), // for rats
        ['w'] = Prop("Devices/Mousetrap/Tempting", yaw: 90),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("rug", at: Middle('@') + new Vector3(-6.1f, 0, 0.6f)) { Model.Of<CheeseRugModel>().Stand() });
        // Unlike the rug, the mouse gets an Obstacle, as it is not meant to be driven over.
        scene.Add(new SceneObject("mouse", at: Middle('@') + new Vector3(7.4f, 0, -1.2f), turn: new(0, 179, 0), scale: new(0.92f)) { Model.Of<ToyMouseModel>().Stand(), new Obstacle { Size = new(3.6f, 3, 4) } });
    }
}

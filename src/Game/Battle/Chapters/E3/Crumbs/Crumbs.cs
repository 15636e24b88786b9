/*
 * Lays out a kitchen level with traps, two toy mice and a cube to reach. Map holds the ground and
 * the letters upon it, Cast says what most letters become, and Things covers the two that need no
 * settings. Goal names the cell of the cube, so its letter has to match the Cast entry and the
 * drawing. Furnish comes on top of that, with a slice of cheese under the player's start.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Enemies chase the player across a kitchen floor with mousetraps, which they do not see: they see the cheese.</summary>
[Resource("Game_SA_E3_0")]
public sealed class Crumbs : KitchenLevel
{
    /// <summary>
    /// The theme is a changed copy: only its Draw is replaced, for tiles of another colour, and
    /// Kitchen.Theme itself stays as it is. A letter added to the second drawing needs an entry in
    /// Things or in Cast.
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
        ..........n.n..K....
        .....l....J.........
        .....K..............
        ....................
        ...m....r.R.........
        ....................
        ....n........g...y..
        ...n...h..@.........
        ....................
        ....................
        ....................
        """)
    {
        Theme = Kitchen.Theme with { Draw = static map => new KitchenModel(map) { Tiles = (Color.Hex(0x9A6CFF), Color.Hex(0x8458F0)), Joint = Color.Hex(0xA880FF), Sun = default } },
        Things = new Dictionary<char, string> { ['m'] = "Devices/Mousetrap/Tempting", ['l'] = "Props/LostBlock" },
        Marks = "n",
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '?';

    /// <summary>
    /// Built anew whenever it is read, so changes to a returned dictionary are lost. A letter can
    /// only name a whole cell, which is why g and h set a LocalPosition as well. The large traps r
    /// and R are turned by 12 and -12, and lean towards opposite sides of the gap between them.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 130),
        ['K'] = Hidden(Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 130), gang: "K", range: 13, after: 30),
        ['E'] = Enemy(TankType.E8, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 125),
        ['n'] = Prop("Devices/Mousetrap/Tempting", yaw: 16), // nobody sets them in rows
        ['y'] = Prop("Devices/Mousetrap/Tempting", yaw: -22),
        ['r'] = LargeTrap(yaw: 12),
        ['R'] = LargeTrap(yaw: -12),
        ['w'] = Prop("Devices/Mousetrap/Tempting", yaw: 90),
        ['g'] = Prop("Props/GreedyMouse", yaw: 2, static mouse => mouse.LocalPosition = new(-1, 0, -0.9f)),
        ['h'] = Prop("Props/WiseMouse", yaw: 0, static mouse => mouse.LocalPosition = new(0.8f, 0, 0.3f)),
        ['?'] = Cube(),
    };

    /// <summary>For rats: whoever chases the player comes by here.</summary>
    static Role LargeTrap(float yaw) => Prop("Devices/Mousetrap/Tempting", yaw, static trap => trap.LocalScale = new(1.9f, 1.4f, 1.7f));

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // At 0.7 the slice is about 7.3 wide and 8.3 long. It has no Obstacle, so the player can
        // start on it and drive off.
        scene.Add(new SceneObject("slice", at: Middle('@') + new Vector3(-0.9f, 0, 0.9f), turn: new(0, -10, 0), scale: new(0.7f)) { Model.Of<CheeseRugModel>().Stand() });
    }
}

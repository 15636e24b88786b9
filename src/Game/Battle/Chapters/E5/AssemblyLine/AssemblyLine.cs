/*
 * Lays out a battle from two drawings, then puts a hippo at the start of the belt and its tanks
 * into its throat. Furnish makes the tanks all at once and gives each an Unfinished; BakerHippo
 * gets the same ones as Orders, and calls Leave on the next whenever its mouth has snapped shut.
 * What is solid about the hippo are three obstacles, added to it as children.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Six come out of the mouth of a hippo that bakes them, one after the other, and wait at the end of its tongue for their screws. Whoever is hit there loses the gun that is not
/// yet screwed on. The cube lies in the mouth.
/// </summary>
[Resource("Game_SA_E5_1")]
public sealed class AssemblyLine : BenchLevel
{
    /// <summary>Metres from the middle of the first belt to the edge of the bench behind it: nobody hides behind the hippo.</summary>
    const float Wall = 4.5f * BattleMap.CellSize;

    /// <summary>
    /// The first belt has a letter of its own, V, as it is another prop and Furnish measures the
    /// hippo from it. The ground around it is open: only the obstacles from Furnish close it off.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB........b.....BB
        BB..s........s..BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        .........E...E....
        ..................
        ..................
        ....?.............
        ....V..@..........
        ....V.............
        ....>>>>>>>>>v....
        .............v....
        .............v....
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = ">vV", Theme = Theme with { Width = 1.28f, Draw = static map => new BakeryModel(map) } };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Lamplight();
    protected override char? Goal => '>';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E5, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 245),
        ['>'] = Prop("Levels/Tongue", yaw: 90),
        ['v'] = Prop("Levels/Tongue", yaw: 180),
        ['V'] = Prop("Levels/TongueRoot", yaw: 180),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var (start, end) = (PlacesOf('V').MaxBy(static belt => belt.Z), PlacesOf('v').MinBy(static belt => belt.Z));
        scene.Add(new SceneObject("tip", at: end - new Vector3(0, 0, BeltModel.Size / 2)) { Model.Of<TongueTipModel>().Stand() });
        scene.Add(new SceneObject("gingerbread", at: Middle('@') + new Vector3(7.9f, 0, 1.3f)) { Model.Of<GingerTankModel>().Stand() });
        // One for each lamp, since BakerHippo shows by the lamps how many are left. The order here
        // is that in which they come out: the third and the sixth are E10, the others E2.
        var orders = new Unfinished[BakerHippoModel.Lamps];
        for (var i = 0; i < orders.Length; i++)
        {
            var tank = (i % 3 == 2 ? Enemy(TankType.E10, BTAILevel.Chasing, yaw: 180, hp: 3900, damage: 305) : Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 305)).Make();
            // All wait at the same spot, 0.8 metres behind the middle of the first belt.
            tank.LocalPosition += start + new Vector3(0, 0, BakerHippoModel.Throat);
            tank.Add(orders[i] = new());
            scene.Find(Enemies)!.Add(tank);
        }
        var hippo = scene.Add(new SceneObject("hippo", at: start) { Lively.Stand<BakerHippoModel>(), new BakerHippo { Orders = orders } });
        // The two sides leave a lane of 3.2 metres between them, for the tanks and for whoever
        // fetches the cube.
        Block(-BakerHippoModel.Paws, -BakerHippoModel.Gap, 0, BakerHippoModel.Shoulders);
        Block(BakerHippoModel.Gap, BakerHippoModel.Paws, 0, BakerHippoModel.Shoulders);
        // Closes the lane at the back. Wall is 4.5 cells, as half the cell of V and four open rows
        // lie before the B cells there.
        Block(-BakerHippoModel.Paws, BakerHippoModel.Paws, BakerHippoModel.Shoulders, Wall);

        // Takes edges in metres from the middle of the first belt, and makes a centre and a size
        // of them: 1.6 to 6.2 and 0 to 4.5 give a centre at x = 3.9, z = 2.25 and a size of 4.6 by
        // 4.5. Left must be less than right and front less than back, or the size turns negative.
        void Block(float left, float right, float front, float back) =>
            hippo.Add(new SceneObject("side", at: new((left + right) / 2, 0, (front + back) / 2)) { new Obstacle { Size = new(right - left, BattleMap.BlockHeight, back - front) } });
    }
}

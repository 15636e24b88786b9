using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Battlefield.Scenery;
using Game.Combat.Equipment;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// An armoured train goes round and round, and one waits for it at the crossing, where somebody has left barrels. Through the tunnel one gets between two trains.
/// </summary>
[Resource("Game_SA_E2_2")]
public sealed class Railway : LevelScene
{
    /// <summary>Where the barrels stand around the middle of the crossing: the train just gets past. In metres.</summary>
    static readonly Vector3 Barrel = new(2.2f, 0, 1.85f);

    /// <summary>Metres of rails: from the engine to the crossing when the fight begins, and from one car to the next.</summary>
    const float Ahead = 13, Apart = 3;

    static readonly BattleMap Map = new(
        """
        22222222222222222
        22222222222222222
        22.............22
        22.............22
        22..*.......*..22
        22.........j...22
        22..........b..22
        22.............22
        22.............22
        22........j.b..22
        22.............22
        22.............22
        22111111111111122
        22222222222222222
        """,
        """
        .................
        .................
        ...p.....t...q...
        .........k...C...
        ....E....E...B...
        ..........k..A...
        .....h...........
        ...s.!..+....r...
        .................
        .................
        .....m..@u.......
        .................
        .................
        .................
        """,
        """
        .................
        .................
        .........?.......
        .................
        .................
        .................
        .................
        .................
        .................
        .................
        .................
        .................
        .................
        .................
        """)
    {
        Marks = "Bpqrs!u",
        Theme = Nursery.Theme("TRAIN", ('u', static pen => RugPrints.Ticket(pen.At(new(1.35f, 0, -0.6f), turn: new(0, 3, 0), scale: 1.55f)))) with { Foreground = 0.6f },
        Things = new Dictionary<char, string> { ['k'] = "Props/LostBlock", ['j'] = "Devices/Spring/On" },
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'A';
    protected override float Strength => 1.08f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['A'] = Engine(Enemy(TankType.E10, BTAILevel.Train, yaw: 180, hp: 3900, damage: 170)),
        ['B'] = Wagon(Model.Of<TenderModel>(), Enemy(TankType.E5, BTAILevel.Train, yaw: 180, hp: 2350, damage: 120)),
        ['C'] = Wagon(Model.Of<TailLampModel>(), Enemy(TankType.E8, BTAILevel.Train, yaw: 180, hp: 2350, damage: 120)),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 130),
        ['m'] = Prop("Props/SignalMonkey", yaw: 0, static monkey => monkey.LocalPosition = new(1.3f, 0, -0.6f)),
        ['h'] = Prop("Props/Station", yaw: 0),
        ['t'] = Prop("Props/Tunnel", yaw: 90),
        ['+'] = Prop("Props/Crossing", yaw: 0),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var track = new Track([Middle('p'), Middle('q'), Middle('r'), Middle('s')]);
        var train = from driver in scene.Find(Enemies)!.FindAllBelow<TankPropertySetter>(inactive: true) where driver.btaiLevel == BTAILevel.Train select driver.Object;
        foreach (var (number, car) in train.Index())
        {
            var place = track.Nearest(Middle('+')) - Ahead - number * Apart;
            (car.LocalPosition, car.LocalRotation) = (track.At(place), Space.Look(track.WayAt(place)));
        }
        scene.Add(new SceneObject("railway") { new Rails { Track = track, Station = Middle('!') }, new TrackModel(track).Stand() });
        var powder = PowderStore.Around(Barrel, range: 4.6f);
        powder.LocalPosition = Middle('+');
        scene.Add(powder);
    }

    /// <summary>An enemy who pulls the train: his tank has the front of an engine.</summary>
    Role Engine(Role enemy) => enemy.Fitted(tank =>
    {
        const float Length = LocomotiveModel.Front - LocomotiveModel.Rear;
        var front = tank.Part("hull").Add(Model.Of<LocomotiveModel>().Stand());
        tank.Add(new BoxCollider { Center = new(0, 0.6f, LocomotiveModel.Rear + Length / 2), Size = new(1, 0.9f, Length) });
        tank.Add(new Whistle { Funnel = front.Part("funnel"), Crossing = Middle('+') });
    });

    /// <summary>An enemy who drives behind the engine, with a load.</summary>
    static Role Wagon(Model load, Role enemy) => enemy.Fitted(tank =>
    {
        tank.Part("hull").Add(load.Stand());
        var bar = tank.Add(Model.Of<CouplingModel>().Stand());
        tank.Add(new Coupling { Look = bar, Bow = 1.05f, Tail = 1.2f });
    });
}

/*
 * Lays out a level where six kings, each with a team of his own, surround a cake and the player
 * starts among them. Map gives letters their cells, Cast turns letters into tanks, and Furnish
 * places most scenery relative to the same letters through Middle, so moving a letter moves what
 * hangs on it. Furnish calls its base first, because it then strips the paper hats found in the
 * scene. Campaign progress decides whether a sleeping cat or a passing tail joins them.
 */
using Game.Battle.Chapters.E3.Cats;
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// The kings of all chapters sit round a cake; only the cat has not come. Who is hit blames the king beside whom the player stands, and the two quarrel. With the last of them
/// the day of the toys ends. He begins between two of them: his first shot starts the first quarrel.
/// </summary>
[Resource("Game_SA_E8_4")]
public sealed class TheLastSlice : PartyLevel
{
    /// <summary>What all want some of, and who would like to have all of it.</summary>
    const char Cake = 'C', Unicorn = 'U';

    /// <summary>
    /// Both grids are 21 by 16 cells and must stay aligned; the border of B, two cells deep, leaves
    /// 17 by 12 open. Cake and Unicorn have no role in Cast and are listed in Marks instead.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBBB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BB.................BB
        BBBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBBB
        """,
        """
        .....................
        .....................
        ................L.i..
        .....................
        .....................
        ......N...Q.......P..
        ........@............
        .....UU...C..........
        .....UU...C..........
        ..i..............R...
        .....................
        ............K........
        .....................
        .....................
        .....................
        .....................
        """)
    {
        Marks = $"P{Cake}{Unicorn}",
        Theme = BirthdayTable.Theme,
        Things = BirthdayTable.Things,
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => Cake;

    /// <summary>
    /// Keys must match letters of the second grid; each king's letter stands there once.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = King(TankType.E11, team: 4, yaw: 160),
        ['L'] = King(TankType.E100, team: 5, yaw: 200),
        ['N'] = King(TankType.E101, team: 6, yaw: 145),
        ['P'] = King(TankType.T50, team: 7, yaw: 270),
        ['Q'] = King(TankType.T100, team: 8, yaw: 215),
        ['R'] = King(TankType.T101, team: 9, yaw: 240),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        foreach (var hat in scene.FindAllBelow<PaperHat>(inactive: true))
            hat.Object.Remove(hat); // kings have crowns
        var middle = Middle(Cake) + new Vector3(-0.3f, 0, 0.3f);
        // The cake's body reaches from this origin towards negative z and shrinks towards it, so
        // the cube 3.4 m back comes clear once the body is less deep than that.
        scene.Add(new SceneObject("cake", at: middle + new Vector3(-1.2f, 0, 2.3f)) { new WorriedCake(), new SceneObject("under it", at: new(0, 0, -3.4f)) { Draft("Props/BonusCube") } });
        scene.Add(new SceneObject("mat", at: Middle('@') + new Vector3(0, 0, 6)) { new SunburstModel(0x7446D6, 0x7E50DE).Stand() });
        scene.Add(new SceneObject("quarrel", at: Middle('@') + new Vector3(0, 0, 7.2f))
        {
            new ImpactModel(4.8f, new(0xFFFFFF, 0, glow: 0.3f), new(0xFFC82A, 0, glow: 0.2f)).Stand(),
            Model.Of<DrawnSliceModel>().Stand(),
        });
        scene.Add(new SceneObject("rug", at: (middle + Middle(Unicorn)) / 2 - new Vector3(0, 0, 0.8f)) { Model.Of<PartyRugModel>().Stand() });
        // The fork is shifted so that both Hand points meet: x is 2.97 + 2.2 = 5.17 and z is
        // -0.68. Dropping y keeps its origin on the ground, and leaves the hands only 3 cm apart
        // in height.
        scene.Add(new SceneObject("unicorn", at: Middle(Unicorn) + new Vector3(0.9f, 0, -0.4f))
        {
            new Obstacle { Size = UnicornModel.Size },
            new SceneObject("fork", at: (UnicornModel.Hand - GreatForkModel.Hand) with { Y = 0 }) { Draft("Props/GreatFork") },
            Lively.Stand<UnicornModel>(),
            BlindSpot.Build(at: new(-4.1f, 3.7f), size: new(4.5f, 6.5f)),
        });
        scene.Add(new SceneObject("light", at: Middle(Unicorn) + new Vector3(2.3f, 6.5f, -3)) { new PointLight { Color = Color.Hex(0xFFF2E8), Strength = 1.8f, Radius = 10 } });
        scene.Add(new SceneObject("good night", at: middle) { new GoodNight { Table = Ground.Size } });
        // States above Won count too. Only the cat brings a CatFace, and GreedyPaw.Of starts from
        // her shoulder if given one, else from below the edge.
        if (Campaign.StateOf(TankType.E8, 4) >= LevelSign.Won) // she has come after all
            scene.Add(SleepingCat(at: Ground.FloorOf(6, 3)));
        else
            scene.Add(new SceneObject("tail", at: new(0, 0, Ground.Size.Y / 2 - 3)) { new PassingTail { Width = Ground.Size.X } });
    }

    /// <summary>She is full of cake.</summary>
    static SceneObject SleepingCat(Vector3 at)
    {
        var look = Model.Of<CatModel>().Stand();
        for (var i = 0; i < CatModel.Joints; i++)
            look.Part($"arm {i}").SetActive(false); // she lies on it
        // With the arm hidden nothing leads to the paw, so it gets a fixed place.
        look.Part("paw").LocalPosition = new(2.8f, 0, -1.7f);
        // Positions inside are scaled by 0.42 as well: the bulk at x 6 ends up 2.52 m from her
        // origin.
        return new("cat", at: at, scale: new(0.42f))
        {
            new SceneObject("bulk", at: new(6, 0, 2)) { new Obstacle { Size = new(18, 4, 12) } },
            look,
            new CatFace { Look = look },
        };
    }

    /// <summary>
    /// The Diner comes from a function, so each call makes a new one with its own team.
    /// </summary>
    static Role King(TankType type, int team, float yaw) => With(Enemy(type, BTAILevel.Chasing, yaw, hp: 5400, damage: 250), () => new Diner { Team = team });
}

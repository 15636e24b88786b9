/*
 * Builds a tutorial level whose teaching steps are tied to letters in its map. Cast turns some
 * letters into the player, checkpoints and props, while Furnish looks up others with Middle and
 * PlacesOf to place four steps: drive onto a mark, aim at boards, beat a slow tank, and beat the
 * guards beside a barrel. Each step gets the banner it introduces itself with, and the same banner
 * objects go into the hint screen.
 */
using Game.Battle.Lessons;
using Game.Battle.Modes;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Net;

namespace Game.Battle.Chapters.E1;

/// <summary>The first level of all. It leads from left to right: drive, aim, fire, and enjoy it.</summary>
[Resource("Game_SA_E1_0")]
sealed class FirstLesson : LevelScene
{
    /// <summary>
    /// Both grids have 11 rows of 29 characters, so a letter in the second shares row and column
    /// with a cell of the first. Moving a letter moves what hangs on it: the two 'e' stand right
    /// above and below 'x', which keeps the barrel between its guards.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        11111111111111111122..2222222
        1...............1122.21111122
        1...............1122.21111122
        1...............1122.21111122
        1...............S112..2S..BB2
        1.........................b22
        1..........:::::::::::::::.b2
        1............::..::....:..b22
        1...............S111..1S..BB2
        11111111111111111111111111222
        22222222222222222222222222222
        """,
        """
        ..T.P.T.....P..T.....?...P...
        ....f....f....f...P.k..T..T..
        .............................
        .............................
        .g..O.............*.c....*...
        .........D..........k....e...
        ......@K.M......+...a..+.x...
        ...q....t.t.t.....*....*.e...
        ..............*...T...*..*...
        ..T.....T.P..*..T..P...T.P...
        ............P........T.......
        """)
    {
        Marks = "Maex",
        Theme = Theme.Summer with { Mown = 3, Undergrowth = 0, LeavesTurned = Theme.Summer.Leaves, Width = 1.05f },
        Things = new Dictionary<char, string> { ['c'] = "Props/Crate", ['k'] = "Props/LostBlock" },
    };

    /// <summary>So wide is the mark to drive to, in metres.</summary>
    const float MarkSize = 3;

    /// <summary>What is on the rug stands so high, in metres.</summary>
    const float RugHeight = 0.12f;

    protected override BattleMap Ground => Map;
    protected override BaseGamePlayMode Rules => new LessonMode();

    /// <summary>
    /// 'M', 'a', 'x' and 'e' have no role here, for Furnish only reads their places. The rug is
    /// shifted by 1.5 and its blue disc lies 4.5 from its middle, so the disc is 6 metres from 'K'
    /// and has to agree with 'M', two cells further on.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 90),
        ['+'] = Checkpoint(yaw: 90),
        ['?'] = Cube(),
        ['t'] = Prop("Props/LeaningBoard", yaw: 0, static board => board.LocalPosition = new(0, RugHeight, 0)),
        ['O'] = Prop("Props/Kennel", yaw: 0, static kennel => kennel.LocalPosition = new(-0.6f, 0, -0.9f)),
        ['D'] = Prop("Props/HuggingPuppy", yaw: 9, static puppy => (puppy.LocalPosition, puppy.LocalScale) = (new(-0.2f, 0, 0.6f), new(0.84f))),
        ['q'] = Prop("Props/Ball", yaw: 0, static ball => ball.LocalScale = new(1.9f)),
        ['K'] = Prop("Props/BoneRug", yaw: 0, static rug => rug.LocalPosition = new(1.5f, 0, 0)),
        ['f'] = Prop("Props/DaisyBorder", yaw: 0),
        ['g'] = Prop("Props/DaisyBorder", yaw: 90),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // The second banner also hands out its targets, which BoardLesson gets below to keep the
        // banner in step with the boards.
        var (drive, aim) = (StepBanner.Build("Lesson_Drive", "flag"), StepBanner.Build("Lesson_Aim", "target", out var targets));
        var (fight, blast) = (StepBanner.Build("Lesson_Fight", "tank"), StepBanner.Build("Lesson_Barrel", "barrel"));
        scene.Add(LessonScreen.Build("hints", SteeringHint.Build(), GestureHints.Build(), drive, aim, fight, blast));
        scene.Add(Draft("Lessons/LeadArrow"));
        scene.Add(new NextScene { Path = VNetworkManager.SceneName_Home });
        // One object in two roles: a child of the drive step, and the locateImage of its
        // TeachStep. It is raised to lie on top of the rug.
        var mark = Draft("Lessons/LocateMark");
        mark.LocalPosition = new(0, RugHeight, 0);
        var barrel = Draft("Props/Barrel"); // it comes with the step: a shell that has missed somebody may have set it off before
        barrel.Get<NetExplosionBarrel>().HeedsPlayersOnly = true;
        // Only a draft: Make is called on it once for each 'e', which gives two tanks. With speed
        // 0 they stay beside the barrel.
        var guard = Enemy(TankType.E5, BTAILevel.Simple, yaw: 270, hp: 450, damage: 90, view: 11, speed: 0);
        // Children are placed relative to their step, hence Middle('x') is taken from each guard's
        // place.
        scene.Find("enemies")!.Add(new SceneObject("lesson")
        {
            new TeachStepRoot(),
            new("drive", at: Middle('M'), layer: Layer.IgnoreRays)
            {
                new BoxCollider { Size = new(MarkSize, 2, MarkSize), Center = new(0, 1, 0), IsTrigger = true },
                new TeachStep { finishWay = FinishWay.OnTankEnter, introText = drive, locateImage = mark },
                mark,
            },
            new("aim", at: Middle('t')) { new TeachStep { finishWay = FinishWay.OnTimeDelay, introText = aim }, new BoardLesson { Banner = targets } },
            new("fight", at: Middle('a'))
            {
                new TeachStep { finishWay = FinishWay.OnEnemyTankDead, gestureType = GestureType.None, introText = fight },
                new("careless") { Enemy(TankType.E2, BTAILevel.Simple, yaw: 270, hp: 2900, damage: 90, view: 11, speed: 0.8f).Make() },
            },
            new("blast", at: Middle('x'))
            {
                new TeachStep { finishWay = FinishWay.OnEnemyTankDead, gestureType = GestureType.Tap, introText = blast },
                barrel,
                from place in PlacesOf('e')
                select new SceneObject("guard", place - Middle('x')) { guard.Make() },
            },
        });
    }
}

using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Chapters.E3.Cats;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Combat;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class CatTests
{
    const string Level = "Game_SA_E3_4";

    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static void Enter()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(Level);
        Frames(5 * Second);
    }

    /// <summary>Who only drives wins, and is destroyed less often than those who fight: his enemies fire, and the cat minds.</summary>
    [GameTest]
    public void The_cat_wins_for_who_does_not_shoot()
    {
        const int Seeds = 3;
        var (deaths, fighters) = (0, 0);
        for (var seed = 1; seed <= Seeds; seed++)
        {
            Chance.Source = new Random(seed).NextDouble;
            Enter();
            var (mouse, seconds, ownShots) = (Scene.Active.Add(new Mouse()), 0, 0);
            FlyerExplosionObject.onFlyerObjectInit += Count;
            for (; seconds < 400 && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverVictory; seconds++)
                Frames(Second);
            FlyerExplosionObject.onFlyerObjectInit -= Count;
            Assert.That((GameOverDetector.Instance!.EnemiesLeft, ownShots), Is.EqualTo((0, 0)));
            var fighter = ChapterTests.Play(Level, seed);
            TestContext.Out.WriteLine($"{seconds} s and {mouse.Deaths} deaths; who fights: {fighter}");
            (deaths, fighters) = (deaths + mouse.Deaths, fighters + fighter.Deaths);

            void Count(FlyerExplosionObject shell) => ownShots += shell.MyDamageSource == Player.Object ? 1 : 0;
        }
        Assert.That(deaths, Is.LessThan(fighters));
    }

    /// <summary>The player can get away at his speed; her other guests are too slow.</summary>
    [GameTest]
    [TestCase(4, 0)]
    [TestCase(2.5f, 1500)]
    [TestCase(0, 1500)]
    public void A_paw_comes_down_where_two_shots_were_fired(float speed, int damage)
    {
        EnterAlone();
        FireTwice();
        Player.speed = speed;
        for (var i = 0; i < Second; i++)
            Drive(-Vector2.UnitY);
        Assert.That(Player.maxHp - Player.hp, Is.EqualTo(damage));
    }

    [GameTest]
    public void Her_other_paw_lies_on_the_cube_until_this_one_strikes()
    {
        EnterAlone();
        DriveToCube();
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        FireTwice();
        Frames(Second);
        DriveToCube();
        Assert.That(CubeBonus.gotCubeBonus);

        static void DriveToCube()
        {
            for (var i = 0; i < 2 * Second && !CubeBonus.gotCubeBonus; i++)
                Drive((Scene.Find<CubeBonus>()!.Object.Position - Player.Object.Position).XZ_To_Vector2().Normalised());
        }
    }

    static void EnterAlone()
    {
        Enter();
        foreach (var enemy in GameOverDetector.Instance!.Enemies)
            enemy.Object.SetActive(false);
        Player.SerAPI_InvincibleDuration(0);
    }

    static void FireTwice()
    {
        var sleeper = Scene.Find<LightSleeper>()!;
        for (var shot = 0; shot < 2; shot++)
        {
            Assert.That(sleeper.BlowIn, Is.Negative, "one shot is forgiven");
            while (!Player.AIFinishCD())
                Frames(1);
            Player.AIRequestFireAt(Player.Object.Position + new Vector3(-5, 0, 0));
            Frames(shot == 0 ? Second : 2);
        }
        Assert.That(sleeper.BlowIn, Is.Positive);
    }

    static void Drive(Vector2 way)
    {
        Player.ApplyMoveTowards(way, 1);
        Frames(1);
    }

    /// <summary>Drives from side to side at some distance, so that few shells meet him, and does nothing else.</summary>
    sealed class Mouse : Component
    {
        /// <summary>Metres; and seconds until he turns round.</summary>
        const float Distance = 14, Turn = 1.5f;

        public int Deaths { get; private set; }

        protected override void OnFixedUpdate()
        {
            if (Player is not { hp: > 0 } || NetGameController.instance is not { state: GameState.InGame } || GameOverDetector.Instance is { IsWon: true })
                return;
            var here = Player.Object.Position;
            var nearest = GameOverDetector.Instance!.Enemies.Select(enemy => Flat(enemy.Object.Position - here)).MinBy(static way => way.Length());
            var ahead = nearest.Normalised();
            var aside = new Vector2(ahead.Y, -ahead.X) * ((int)(Time.Now / Turn) % 2 == 0 ? 1 : -1);
            var way = aside + ahead * Math.Clamp((nearest.Length() - Distance) / 3, -1, 1);
            for (var turn = 0; turn < 8 && !IsFree(here, way); turn++)
                way = Flat(Vector3.Transform(new(way.X, 0, way.Y), Space.Turn(0, -45)));
            Player.ApplyMoveTowards(way.Normalised(), 1);
        }

        protected override void OnUpdate()
        {
            if (NetGameController.instance?.StandAloneGameState != StandAloneState.DelayingTryRevive || Time.Scale > 0)
                return;
            Deaths++;
            ReviveView.Instance!.OnReviveButtonClick();
        }

        static bool IsFree(Vector3 here, Vector2 way) =>
            here + new Vector3(way.X, 0, way.Y).Normalised() * 2 is var next && Vector3.Distance(NavGround.instance!.Nearest(next), next) < 0.5f;

        static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
    }
}

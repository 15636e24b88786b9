/*
 * Tests the cat level from two sides: whether one can win it without firing, and what her paws do
 * after two shots. For the first, a Mouse component steers the player, listens for shells and
 * revives him, while WinWithoutAShot advances the game second by second until victory. For the
 * second, EnterAlone switches the enemies off, so that every shot and every scratch comes from the
 * player or the cat. Random numbers come from a seed, which keeps the long runs comparable.
 */
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Chapters.E3.Cats;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Combat.Projectiles;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class CatTests
{
    const string Level = "Game_SA_E3_4";

    /// <summary>Who only drives wins: his enemies fire, and the cat minds.</summary>
    [GameTest]
    public void The_cat_wins_for_who_does_not_shoot() => Assert.That(WinWithoutAShot(seed: 3), Is.LessThan(4));

    /// <summary>Takes a minute or two.</summary>
    [Explicit, GameTest]
    public void Who_does_not_shoot_is_destroyed_less_often()
    {
        int[] seeds = [.. Enumerable.Range(1, 8)];
        // Both sums run over the same eight seeds, so each driver has a fighter to be compared
        // with.
        var (drivers, fighters) = (seeds.Sum(WinWithoutAShot), seeds.Sum(static seed => ChapterTests.Play(Level, seed).Deaths));
        TestContext.Out.WriteLine($"Deaths of {seeds.Length} who only drive: {drivers}; of those who fight: {fighters}");
        Assert.That(drivers, Is.LessThan(fighters));
    }

    /// <returns>How often the player was destroyed.</returns>
    static int WinWithoutAShot(int seed)
    {
        // Set before the level is entered, so that whatever it draws while loading follows the
        // seed too.
        Chance.Source = new Random(seed).NextDouble;
        Enter(Level);
        var (mouse, seconds, ownShots) = (Scene.Active.Add(new Mouse()), 0, 0);
        // The event is static and outlives the level; without the removal below, Count would go on
        // listening in later tests.
        FlyerExplosionObject.onFlyerObjectInit += Count;
        // Gives up after 400 seconds of game time; the assertion below then fails because enemies
        // are left.
        for (; seconds < 400 && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverVictory; seconds++)
            Frames(Second);
        FlyerExplosionObject.onFlyerObjectInit -= Count;
        TestContext.Out.WriteLine($"{seconds} s, {mouse.Deaths} deaths");
        // A victory counts only without a shot of his own, so the Mouse cannot have won by
        // fighting.
        Assert.That((GameOverDetector.Instance!.EnemiesLeft, ownShots), Is.EqualTo((0, 0)));
        return mouse.Deaths;

        void Count(FlyerExplosionObject shell) => ownShots += shell.MyDamageSource == Player.Object ? 1 : 0;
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
        // Drives back for one second, one frame at a time, at the speed of the case. At 4 he is
        // out from under the paw; at 2.5 or 0 it costs him 1500.
        for (var i = 0; i < Second; i++)
            Drive(-Vector2.UnitY);
        Assert.That(Player.maxHp - Player.hp, Is.EqualTo(damage));
    }

    [GameTest]
    public void Her_other_paw_lies_on_the_cube_until_this_one_strikes([Values(TankType.E1, TankType.E4)] TankType tank)
    {
        // The tank has to be among the player's own before it is selected, and both come before
        // the level, which builds him from that choice.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)tank, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(tank);
        EnterAlone();
        DriveToCube();
        // The first attempt must fail, or the second would not show that the strike has freed the
        // cube.
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        FireTwice();
        Frames(Second);
        DriveToCube();
        Assert.That(CubeBonus.gotCubeBonus);

        static void DriveToCube()
        {
            Player.Object.Position = Scene.Find<CubeBonus>()!.Object.Position + new Vector3(0, 0, -5);
            // Two seconds at most, with the direction taken anew each frame, from 5 metres before
            // the cube.
            for (var i = 0; i < 2 * Second && !CubeBonus.gotCubeBonus; i++)
                Drive((Scene.Find<CubeBonus>()!.Object.Position - Player.Object.Position).XZ_To_Vector2().Normalised());
        }
    }

    static void EnterAlone()
    {
        Enter(Level);
        foreach (var enemy in GameOverDetector.Instance!.Enemies)
            enemy.Object.SetActive(false);
        // Ends the protection he may have at the start, since the paw's damage is to be measured.
        Player.SerAPI_InvincibleDuration(0);
    }

    static void FireTwice()
    {
        var sleeper = Scene.Find<LightSleeper>()!;
        for (var shot = 0; shot < 2; shot++)
        {
            // A negative BlowIn means that no blow is due. That holds before the second shot as
            // well, which proves that the first was forgiven.
            Assert.That(sleeper.BlowIn, Is.Negative, "one shot is forgiven");
            while (!Player.AIFinishCD())
                Frames(1);
            Player.AIRequestFireAt(Player.Object.Position + new Vector3(-5, 0, 0));
            // A whole second after the first shot, but 2 frames after the second: the blow is then
            // announced and has not yet fallen, and the caller can still act.
            Frames(shot == 0 ? Second : 2);
        }
        Assert.That(sleeper.BlowIn, Is.Positive);
    }

    static void Drive(Vector2 way)
    {
        Player.ApplyMoveTowards(way, 1);
        Frames(1);
    }

    /// <summary>Drives from side to side at some distance, so that few shells meet him, and comes nearer if nobody fires.</summary>
    sealed class Mouse : Component
    {
        /// <summary>Metres; and seconds until he turns round, and until he comes nearer.</summary>
        const float Farthest = 14, Nearest = 5, Turn = 1.5f, Patience = 4;

        /// <summary>
        /// Game time of the last shell by anybody, his enemies' included; 0 until the first one.
        /// </summary>
        double heardAt;

        public int Deaths { get; private set; }

        protected override void OnFixedUpdate()
        {
            // Gives no orders while he is destroyed, before the game runs and after it is won.
            if (Player is not { hp: > 0 } || NetGameController.instance is not { state: GameState.InGame } || GameOverDetector.Instance is { IsWon: true })
                return;
            var here = Player.Object.Position;
            // Stays at 14 metres for the first 4 seconds of silence, then comes 2 metres nearer
            // each second: 10 after 6 seconds, and 5, the least, from 8.5 on. The next shell sends
            // him back to 14.
            var distance = Math.Clamp(Farthest - 2 * ((float)(Time.Now - heardAt) - Patience), Nearest, Farthest);
            var nearest = GameOverDetector.Instance!.Enemies.Select(enemy => Flat(enemy.Object.Position - here)).MinBy(static way => way.Length());
            var ahead = nearest.Normalised();
            // At right angles to the nearest enemy, changing sides every 1.5 seconds.
            var aside = new Vector2(ahead.Y, -ahead.X) * ((int)(Time.Now / Turn) % 2 == 0 ? 1 : -1);
            // Adds a pull towards the wanted distance, full from 3 metres off: with 14 wanted, an
            // enemy at 17 gives 1, at 14 gives 0 and at 12.5 gives -0.5, which is backwards.
            var way = aside + ahead * Math.Clamp((nearest.Length() - distance) / 3, -1, 1);
            // Tries the way and then turns it by 45 degrees at a time. Eight turns make a full
            // circle, so if nothing is free he keeps the way he wanted first.
            for (var turn = 0; turn < 8 && !IsFree(here, way); turn++)
                way = Flat(Vector3.Transform(new(way.X, 0, way.Y), Space.Turn(0, -45)));
            Player.ApplyMoveTowards(way.Normalised(), 1);
        }

        protected override void OnUpdate()
        {
            // Acts only when the game offers a revival and its time stands still, so that a death
            // is counted when the button can be pressed.
            if (NetGameController.instance?.StandAloneGameState != StandAloneState.DelayingTryRevive || Time.Scale > 0)
                return;
            Deaths++;
            ReviveView.Instance!.OnReviveButtonClick();
        }

        protected override void OnEnable() => FlyerExplosionObject.onFlyerObjectInit += Hear;
        protected override void OnDisable() => FlyerExplosionObject.onFlyerObjectInit -= Hear;

        void Hear(FlyerExplosionObject shell) => heardAt = Time.Now;

        /// <summary>
        /// Looks 2 metres ahead: the way is free if the nearest place one can drive on lies within
        /// half a metre of that point.
        /// </summary>
        static bool IsFree(Vector3 here, Vector2 way) =>
            here + new Vector3(way.X, 0, way.Y).Normalised() * 2 is var next && Vector3.Distance(NavGround.instance!.Nearest(next), next) < 0.5f;

        static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
    }
}

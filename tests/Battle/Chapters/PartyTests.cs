/*
 * Checks two party levels: in one, foes hang from balloons and sink as they are hit; in the other,
 * tanks look for chairs when the music stops. Creating Hands brings up the level with a fixed
 * seed, and its methods then drive, shoot and wait for the player. Flyer and Game are looked up
 * anew at each use, so a test that follows one flyer through several hits keeps him in a variable.
 * Two explicit tests hand a tactic to Tricks.Pays.
 */
using Game.Battle.Chapters.E8.Flying;
using Game.Battle.Chapters.E8.Music;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class PartyTests
{
    const string Balloons = "Game_SA_E8_0", Chairs = "Game_SA_E8_1";

    /// <summary>
    /// The nearest flyer with somebody below him. Despite the exclamation mark this is null when
    /// none is left, which BringDown relies on to stop.
    /// </summary>
    static Aloft Flyer => Scene.FindAll<Aloft>().Where(static flyer => flyer.Below != null).MinBy(static flyer => Vector3.Distance(flyer.Object.Position, Player.Object.Position))!;

    static void Hit(Aloft flyer) => flyer.Object.Get<NetTankBody>().SerAPI_ApplyDamage(new() { damage = 700 }, Player.Object);

    [GameTest]
    public void With_his_last_balloon_he_comes_down_on_a_friend()
    {
        _ = new Hands(Balloons, seed: 1);
        var (flyer, left) = (Flyer, GameOverDetector.Instance!.EnemiesLeft);
        for (var hits = 0; hits < 2; hits++)
        {
            Hit(flyer);
            Frames(Second);
            // He sinks by 0.7 with each of the first two hits: 3.4 - 0.7 = 2.7, then 2.0.
            Assert.That(flyer.Object.Position.Y, Is.EqualTo(3.4f - 0.7f * (hits + 1)).Within(0.2f));
        }
        Hit(flyer);
        Frames(2 * Second);
        // Two fewer, because the fall costs both him and the friend he lands on.
        Assert.That(left - GameOverDetector.Instance.EnemiesLeft, Is.EqualTo(2));
    }

    [GameTest]
    public void Who_points_at_a_balloon_hits_it()
    {
        _ = new Hands(Balloons, seed: 1);
        Frames(5);
        foreach (var balloon in Flyer.Object.FindAllBelow<Balloon>())
        {
            var head = balloon.Object.PointToWorld(BalloonModel.Head);
            var seen = Camera.Main!.ToScreen(head);
            // The balloon's head is projected onto the screen, and the turret's aim is worked out
            // from that point alone; it must come back to within 1.5 of the head.
            Assert.That(Vector3.Distance(TapTurretController.GetTurretFirePos(Player.Object.FindBelow<BaseTurret>()!, new(seen.X, seen.Y)), head), Is.LessThan(1.5f));
        }
    }

    [GameTest]
    public void Who_has_no_friend_below_drives_on()
    {
        _ = new Hands(Balloons, seed: 1);
        var flyer = Flyer;
        var tank = flyer.Object.Get<NetTankBody>();
        // Removes the foes who are not aloft, so that nobody is left to land on. The array is
        // needed because foes die during the loop.
        foreach (var other in Foes.Alive.Where(static foe => foe.Object.Find<Aloft>() == null).ToArray())
            Foes.Hurt(other, other.hp, isFatal: true);
        for (var hits = 0; hits < 3; hits++)
            Hit(flyer);
        Frames(2 * Second);
        // On the ground with about 70 percent of his hp. The comparer gives height and share their
        // own tolerances, 0.2 and 0.1; the cast to float keeps the division from being cut to 0 or
        // 1.
        Assert.That((tank.Object.Position.Y, (float)tank.hp / tank.maxHp),
            Is.EqualTo((0f, 0.7f)).Using<(float, float)>(static (a, b) => Math.Abs(a.Item1 - b.Item1) < 0.2f && Math.Abs(a.Item2 - b.Item2) < 0.1f));
    }

    [GameTest]
    public void Who_dies_up_there_falls_down()
    {
        _ = new Hands(Balloons, seed: 1);
        var (flyer, tank) = (Flyer, Flyer.Object.Get<NetTankBody>());
        tank.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        // The tolerance of 0.3 is meant for the height; a single balloon left, counting 1, still
        // fails.
        Assert.That((tank.Object.Position.Y, flyer.Object.FindAllBelow<Balloon>().Count()), Is.EqualTo((0f, 0)).Within(0.3f));
    }

    [GameTest]
    public void A_shot_brings_the_cube_down()
    {
        var hands = new Hands(Balloons, seed: 1);
        foreach (var foe in Foes.Alive.Skip(1).ToArray())
            Foes.Hurt(foe, foe.hp, isFatal: true);
        var cube = Scene.Find<CubeBonus>()!.Object;
        // Waits 5 to the side, on the ground. The cube must still be missing after this drive, so
        // that the later success is owed to the shot.
        hands.DriveTo(cube.Position with { Y = 0 } - new Vector3(5, 0, 0), seconds: 25);
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        hands.ShootAt(cube.Position + new Vector3(0, 1, 0));
        hands.Wait(1);
        hands.DriveTo(cube.Position, seconds: 5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [Explicit, GameTest]
    public void It_pays_to_shoot_the_flyers_first() => Tricks.Pays(Balloons, BringDown, runs: 5);

    static bool BringDown(NetTankBody tank)
    {
        const float Sight = 11, AimError = 0.7f;
        if (Flyer is not { } flyer)
            return false;
        if (Vector3.Distance(tank.Object.Position, flyer.Object.Position) > Sight)
            return Tricks.Drive(tank, flyer.Object.Position with { Y = 0 });
        // While the gun reloads this is skipped, yet the method still returns true, so the tank
        // holds its place in sight of the flyer. The shot is scattered by up to 0.7 in X and in Z.
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(flyer.Object.Get<NetTankBody>().Center + new Vector3(Chance.Between(-AimError, AimError), 0, Chance.Between(-AimError, AimError)));
        return true;
    }

    static ChairGame Game => Scene.Find<ChairGame>()!;

    /// <summary>Lets the time pass until the music plays or does not.</summary>
    static void Await(Hands hands, bool quiet)
    {
        // Gives up silently after about 20 seconds, so tests that depend on the state have to
        // check it or its effects.
        for (var seconds = 0f; Game.IsQuiet != quiet && seconds < 20; seconds += 0.1f)
            hands.Wait(0.1f);
    }

    [GameTest]
    public void Everybody_listens_to_the_first_music()
    {
        var hands = new Hands(Chairs, seed: 1);
        Await(hands, quiet: true);
        Assert.That((Game.IsQuiet, Player.hp), Is.EqualTo((true, Player.maxHp)));
    }

    [GameTest]
    public void Who_has_a_chair_when_the_music_plays_again_stays_and_another_is_out()
    {
        var hands = new Hands(Chairs, seed: 1);
        Await(hands, quiet: true);
        var (hp, foes) = (Player.hp, Foes.Alive.ToArray());
        foreach (var foe in foes)
            Foes.Hurt(foe, 500);
        Assert.That(foes.Select(static foe => foe.hp), Is.EqualTo(foes.Select(static foe => foe.maxHp)), "nobody is hurt as long as it is quiet");
        // The player takes the nearest chair while it is quiet, and so isn't the one left standing
        // when the music returns.
        hands.DriveTo(Game.Chairs.MinBy(static chair => Vector3.Distance(chair.Place, Player.Object.Position))!.Place, seconds: 5);
        Await(hands, quiet: false);
        hands.Wait(1);
        // One foe is out and the player unhurt. With 5 foes, 4 remain beside the player, which
        // makes five tanks for 4 chairs: again one too few.
        Assert.That((Player.hp, Foes.Alive.Count(), Game.Chairs.Count), Is.EqualTo((hp, foes.Length - 1, foes.Length - 1)));
    }

    [GameTest]
    public void Who_stands_gets_a_knock_and_all_others_go_on()
    {
        var hands = new Hands(Chairs, seed: 1);
        Await(hands, quiet: true);
        var (hp, foes) = (Player.hp, Foes.Alive.Count());
        Await(hands, quiet: false);
        // Two frames are enough for the knock, and too few for much else to change the player's
        // hp.
        Frames(2);
        Assert.That((hp - Player.hp, Foes.Alive.Count()), Is.EqualTo((750, foes)));
    }

    [GameTest]
    public void The_cube_gets_the_last_chair()
    {
        var hands = new Hands(Chairs, seed: 1);
        // Leaves one foe and the player, thus a single chair; Single below throws if there are
        // more or none.
        foreach (var foe in Foes.Alive.Skip(1).ToArray())
            Foes.Hurt(foe, foe.hp, isFatal: true);
        hands.Wait(2);
        Assert.That(Scene.Find<CubeBonus>()!.Object.Position, Is.EqualTo(Game.Chairs.Single().Place));
    }

    /// <summary>
    /// The tank moves while it is quiet and it has no chair itself. MinBy gives null when no chair
    /// is free, so the pattern fails and the tactic does nothing.
    /// </summary>
    [Explicit, GameTest]
    public void It_pays_to_look_for_a_chair() => Tricks.Pays(Chairs, static tank => Game.IsQuiet && !Game.Chairs.Exists(chair => chair.Sitter == tank)
        && Game.Chairs.Where(static chair => chair.Sitter == null).MinBy(chair => Vector3.Distance(chair.Place, tank.Object.Position)) is { } free && Tricks.Drive(tank, free.Place));
}

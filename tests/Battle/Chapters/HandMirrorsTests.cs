/*
 * Checks how shots at hand mirrors lead the torch's beam through the level, what that beam opens
 * or kills, and whether the arrow keeps the player out of it. Mirrors sorts the mirrors from the
 * player's side, so tests pick them by index, and Turn drives up to one and hits it. Beam gives
 * the way of the light, whose number of points tells how far it has been led. Tests that play a
 * whole fight go through Hands, others place the player themselves after Enter.
 */
using Game.Ai;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Lasers;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class HandMirrorsTests
{
    const string Level = "Game_SA_E4_1";

    /// <summary>From the player's side to theirs.</summary>
    static SceneObject[] Mirrors => [.. Scene.FindAll<Obstacle>().Select(static thing => thing.Object.Parent!).Where(static thing => thing.FindNamed("glass") != null)
        .OrderBy(static mirror => mirror.Position.Z).ThenBy(static mirror => mirror.Position.X)];

    static LaserShell Beam => Scene.Find<BunkerTurret>()!.turret!.laser!;

    /// <summary>
    /// DriveTo stops within 1 m of the spot or gives up after 15 s, and the shot is fired from
    /// wherever he is then. The wait comes on top of the 0.6 s in ShootAt, so the mirror can finish
    /// turning before the next step.
    /// </summary>
    static void Turn(Hands hands, SceneObject mirror)
    {
        hands.DriveTo(mirror.Position + new Vector3(-4.5f, 0, -2.2f));
        hands.ShootAt(mirror.Position + new Vector3(0, 0.6f, 0));
        hands.Wait(0.5f);
    }

    /// <summary>It runs along the back wall of their camp then, past both corners.</summary>
    [GameTest]
    public void Three_shots_at_mirrors_send_the_torch_into_their_camp([Values(TankType.E1, TankType.E4, TankType.T2)] TankType tank)
    {
        PlayerData.Singleton.FindOrAdd<TankDataClass>((int)tank);
        LocalDBCtrl.SetSelectedTankType(tank);
        var hands = new Hands(Level, seed: 1);
        Player.SerSetInvincible = true;
        foreach (var mirror in Mirrors.Take(3).ToArray())
            Turn(hands, mirror);
        // The 60 s count from the beginning of play, so driving and shooting are included.
        while (Beam.Look.Way.Count < 5 && hands.Seconds < 60)
            hands.Wait(0.1f); // somebody stands in it
        Assert.That(Beam.Look.Way, Has.Count.EqualTo(5));
    }

    [GameTest]
    public void The_beam_that_turns_a_mirror_does_not_come_back()
    {
        PlayerData.Singleton.FindOrAdd<TankDataClass>((int)TankType.E4);
        LocalDBCtrl.SetSelectedTankType(TankType.E4);
        Enter(Level);
        HoldDrivers();
        var mirror = Mirrors[1];
        Player.Object.Position = mirror.Position - new Vector3(5, 0, 0);
        Frames(30);
        Player.AIRequestFireAt(mirror.Position + new Vector3(0, 0.6f, 0));
        Frames(4 * Second);
        // An eighth of a turn is 45°, whose sine and cosine are both 0.707; the absolute value
        // lets it turn either way. The share of hit points must still be 1, so the beam has not
        // touched him. The tolerance covers both numbers.
        Assert.That((Math.Abs(mirror.FindNamed("glass")!.Forward.X), Player.HPPercent), Is.EqualTo((0.707f, 1f)).Within(0.01f), "it has turned by an eighth");
    }

    [GameTest]
    public void Who_lets_the_torch_do_it_wins_sooner()
    {
        var (withTorch, without) = (0f, 0f);
        for (var seed = 1; seed <= 3; seed++)
        {
            var hands = new Hands(Level, seed);
            foreach (var mirror in Mirrors.Take(3).ToArray())
                Turn(hands, mirror);
            hands.DriveTo(new(-12, 0, -15)); // out of their sight
            hands.Wait(12);
            // From here TestPlayer fights until the level is won or 400 s are over. The seconds
            // spent on the mirrors stay in the sum, so the trick has to earn them back.
            hands.LetGo();
            withTorch += hands.Seconds;
            without += ChapterTests.Play(Level, seed).Seconds;
        }
        TestContext.Out.WriteLine($"{withTorch / 3:0} s with the torch, {without / 3:0} s without");
        // At least 15 % must be saved: if the fights without the torch take 300 s together, those
        // with it must stay below 255 s.
        Assert.That(withTorch, Is.LessThan(without * 0.85f));
    }

    /// <summary>Three shots at the second mirror turn it the other way, to the cube.</summary>
    [GameTest]
    public void Only_light_opens_the_way_to_the_cube()
    {
        var hands = new Hands(Level, seed: 1);
        var screen = Scene.Active.FindNamed("PaperScreen")!;
        hands.DriveTo(screen.Position + new Vector3(5, 0, 0));
        // Three shells first, to show that the screen withstands them. Only then are the mirrors
        // turned.
        for (var i = 0; i < 3; i++)
            hands.ShootAt(screen.Position);
        Assert.That(screen.Get<Obstacle>().IsActive);
        var mirrors = Mirrors;
        // The first mirror is hit once and the second three times. At an eighth of a turn each,
        // the second ends up 135° from where it stood.
        foreach (var mirror in new[] { mirrors[0], mirrors[1], mirrors[1], mirrors[1] })
            Turn(hands, mirror);
        hands.Wait(7);
        Assert.That(screen.Find<Obstacle>(), Is.Null);
    }

    [GameTest]
    public void Who_dies_in_the_light_reads_so_and_comes_back_beside_it()
    {
        var hands = new Hands(Level, seed: 1);
        // The body is kept in a variable because he comes back as another one: the old one tells
        // where he died, the new one where he returns. With a single hit point, the first touch of
        // light is enough.
        var (player, head) = ((NetTankBody)BaseCampObject.localCampObject!, Scene.Find<BunkerTurret>()!.Object);
        (player.hp, player.Object.Position) = (1, (head.Position + head.Forward * 4) with { Y = 0 });
        for (var i = 0; i < 12 * Second && player.hp > 0; i++)
            Frames(1);
        Assert.That(Scene.Find<LastBlow>()!.Words, Is.EqualTo(Localization.Get("lost_to_light")));
        Assert.That(BunkerTurret.IsInLight(player.Object.Position));
        hands.Wait(4);
        Assert.That(BaseCampObject.localCampObject, Is.Not.EqualTo(player));
        Assert.That(BunkerTurret.IsInLight(BaseCampObject.localCampObject!.Object.Position), Is.False);
    }

    /// <summary>It waits with him, and leads on as soon as the light has gone out.</summary>
    [GameTest]
    public void Whoever_follows_the_arrow_never_drives_into_burning_light([Values(0, 2, 4)] int delay)
    {
        Enter(Level);
        var (player, torch, arrow) = (BaseCampObject.localCampObject!.Object, Scene.Find<BunkerTurret>()!, Scene.Find<TrailArrow>()!);
        // Only the enemy nearest to this point is left, and he is held for the whole test, so the
        // arrow has one goal that does not move.
        var enemies = GameOverDetector.Instance!.Enemies.OrderBy(static enemy => Vector3.Distance(enemy.Object.Position, new(-1.5f, 0, 6))).ToArray();
        using var still = enemies[0].Object.Find<BTTankController>()!.Hold(); // beyond the light
        foreach (var enemy in enemies.Skip(1))
            enemy.SerApplyDead(DeadType.DamageDead);
        // The delay shifts the moment at which he sets out, so he meets the torch at different
        // points of its rhythm.
        Frames((12 + delay) * Second);
        var beam = torch.Object.Position.Z;
        for (var i = 0; i < 30 * Second && player.Position.Z < beam + 1; i++, Frames())
        {
            // Without an arrow he stands still, but the frame and the count of the loop go on, so
            // waiting uses up the 30 s too.
            if (!arrow.Look.IsActive)
                continue;
            player.Position += ((arrow.Object.Position - player.Position) with { Y = 0 }).Normalised() * 0.1f;
            // Within half a metre of the beam's line, the torch must still have time left before
            // its next shot. Farther away it may burn.
            Assert.That(torch.UntilShot > 0 || MathF.Abs(player.Position.Z - beam) > 0.5f, "it is dark when he gets there");
        }
        Assert.That(player.Position.Z, Is.GreaterThan(beam + 0.9f), "he gets through");
    }
}

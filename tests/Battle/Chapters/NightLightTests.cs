/*
 * Plays one level in which a lamp on wheels rolls to its bed while the player stays near, and
 * enemies come for it in waves. Tests that are about the lamp call SendHome first, so that nobody
 * disturbs it, and then move lamp, player or the last enemy to where they need them. The others
 * leave the enemies alone and look at their targets, at who still lurks, or at how often the
 * player is destroyed.
 */
using Game.Battle.Chapters.E4.Bedtime;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;

namespace Tests.Battle.Chapters;

public sealed class NightLightTests
{
    const string Level = "Game_SA_E4_2";

    /// <summary>
    /// Found anew at each call, so position, mood and hp are those of the moment. A test that
    /// compares must store the earlier value.
    /// </summary>
    static NightLamp Lamp => Scene.Find<NightLamp>()!;

    /// <summary>
    /// One enemy is spared and held, because the level is won when none is left. It is the first of
    /// the list, which Skip passes over and which is then at index 0.
    /// </summary>
    static void SendHome()
    {
        foreach (var enemy in GameOverDetector.Instance!.Enemies.Skip(1).ToArray())
            enemy.SerApplyDead(DeadType.DamageDead);
        GameOverDetector.Instance.Enemies[0].Object.Find<Game.Ai.BTTankController>()!.Hold();
    }

    [GameTest]
    public void It_rolls_while_the_player_is_near_and_sleeps_in_its_bed()
    {
        var hands = new Hands(Level, seed: 1);
        SendHome();
        var start = Lamp.Object.Position;
        hands.DriveTo(start + new Vector3(-3, 0, 0));
        hands.Wait(2);
        Assert.That(Vector3.Distance(Lamp.Object.Position, start), Is.GreaterThan(3));
        // He keeps driving to a point three metres behind the lamp, worked out anew each round, as
        // it turns and rolls on. Ninety seconds end the loop if it never falls asleep.
        for (; Lamp.Mood != LampMood.Asleep && hands.Seconds < 90; hands.Wait(0.1f))
            hands.DriveTo(Lamp.Object.Position - Lamp.Heading * 3, seconds: 0.3f);
        hands.Wait(2.5f);
        // Size times scale is the length of the bed, and half of it is the farthest that the lamp
        // may be from its middle. A bed of 6 metres allows 3.
        Assert.That(Vector3.Distance(Lamp.Object.Position, Scene.Find<Bed>()!.Object.Position), Is.LessThan(BedModel.Size.Z * BedTemplate.Large / 2));
        TestContext.Out.WriteLine($"{hands.Seconds} s");
    }

    /// <summary>Whether one sets out with it at once, or looks at it first.</summary>
    [GameTest]
    public void At_first_nobody_disturbs_the_two([Values(1, 2, 3)] int seed, [Values] bool setsOut)
    {
        var hands = new Hands(Level, seed);
        while (hands.Seconds < 7)
        {
            if (setsOut)
                hands.DriveTo(Lamp.Object.Position - Lamp.Heading * 3, seconds: 0.3f);
            hands.Wait(0.1f);
            // Checked in each round and not only at the end, so that a target taken up for a
            // moment is noticed, too.
            Assert.That(GameOverDetector.Instance!.Enemies.Select(static enemy => enemy.Object.Find<Game.Ai.BTTankController>()!.target), Is.All.Null, $"{hands.Seconds} s");
        }
    }

    /// <summary>Who has beaten a few of them can breathe, and look for a place in the dark before the next come.</summary>
    [GameTest]
    public void They_come_in_waves()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(13);
        // The 7 only lets the loop begin; after each wave the enemies that are left are counted.
        // It ends when there are none.
        for (var left = 7; left > 0; left = GameOverDetector.Instance!.Enemies.Count)
        {
            // Whoever has no Lurking has already come out. They are copied into an array first,
            // since the list changes as they die.
            var wave = Array.FindAll([.. GameOverDetector.Instance!.Enemies], static enemy => enemy.Object.Find<Lurking>() == null);
            Assert.That(wave, Has.Length.InRange(2, 3));
            Array.ForEach(wave, static enemy => enemy.SerApplyDead(DeadType.DamageDead));
            hands.Wait(4.5f);
            // After 4.5 seconds all others must still lurk, and ten more bring the next wave.
            // After the last wave the list is empty, and the check passes.
            Assert.That(GameOverDetector.Instance.Enemies.Select(static enemy => enemy.Object.Find<Lurking>()), Is.All.Not.Null);
            hands.Wait(10);
        }
        Assert.That(Hands.IsWon);
        Frames(Second);
        Assert.That(Scene.Find<LeadArrow>()!.Look.IsActive, Is.False, "it has nobody to point to");
    }

    [GameTest]
    public void The_players_shells_fly_past_it_and_others_hit_it()
    {
        var hands = new Hands(Level, seed: 1);
        SendHome();
        var (place, player, enemy) = (Lamp.Object.Position, BaseCampObject.localCampObject!, (NetTankBody)GameOverDetector.Instance!.Enemies[0]);
        // Player and enemy stand four metres on either side of the lamp, so each shot has it in
        // its way.
        player.Object.Position = place - new Vector3(4, 0, 0);
        enemy.Object.Position = place + new Vector3(4, 0, 0);
        hands.Wait(0.1f);
        hands.ShootAt(enemy.Center);
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
        var turns = Lamp.hp;
        enemy.AIRequestFireAt(Lamp.Center);
        hands.Wait(0.6f);
        Assert.That(Lamp.hp, Is.LessThan(turns));
    }

    /// <summary>That is far wider than its cart.</summary>
    [GameTest, TestCase(2.8f, true), TestCase(4, false)]
    public void Who_drives_into_its_cloud_winds_it_up(float distance, bool isWound)
    {
        var hands = new Hands(Level, seed: 1);
        SendHome();
        // With no hp left it counts as run down, and only the cloud can wind it up again.
        Lamp.hp = 0;
        BaseCampObject.localCampObject!.Object.Position = Lamp.Object.Position - new Vector3(distance, 0, 0);
        hands.Wait(0.1f);
        Assert.That(Lamp.Mood, Is.EqualTo(isWound ? LampMood.Rolling : LampMood.RunDown));
    }

    /// <summary>Alone it is curious.</summary>
    [GameTest]
    public void Left_before_the_hat_box_it_finds_the_cube()
    {
        var hands = new Hands(Level, seed: 1);
        SendHome();
        // Only the lamp is moved to the box; the player stays where he was, so that it is alone.
        Lamp.Object.Position = Scene.Find<HatBox>()!.Object.Position + new Vector3(-5, 0, -2);
        hands.Wait(6);
        Assert.That(Scene.Find<HatBox>()!.IsOpen);
        hands.DriveTo(Scene.Find<CubeBonus>()!.Object.Position);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>Else it would leave its way for nothing.</summary>
    [GameTest]
    public void Whose_cube_has_been_found_before_no_hat_box_makes_the_light_curious()
    {
        // Set before the level is loaded, so that it finds the cube marked as got in all five
        // places.
        PlayerData.Singleton.playerData = new() { e4_levels = new string(LevelSign.WonWithCube, 5) };
        var hands = new Hands(Level, seed: 1);
        SendHome();
        var place = Lamp.Object.Position = Scene.Find<HatBox>()!.Object.Position + new Vector3(-5, 0, -2);
        hands.Wait(6);
        Assert.That(Scene.Find<HatBox>()!.IsOpen, Is.False);
        Assert.That(Vector3.Distance(Lamp.Object.Position, place), Is.LessThan(1));
    }

    /// <summary>They come for the light, one after the other. He lies under a cloth at the wall, and winds it up again when it has gone out.</summary>
    [Explicit, GameTest]
    public void Who_lets_the_light_wait_and_lies_in_the_dark_is_destroyed_less_often()
    {
        var (inTheDark, beside) = (0, 0);
        for (var seed = 1; seed <= 12; seed++)
        {
            var hands = new Hands(Level, seed);
            for (var round = 0; round < 3; round++)
            {
                hands.DriveTo(new(-21.6f, 0, -13.1f), seconds: 6);
                hands.LieInWait(25);
                // The lamp may run down while he lies 25 seconds in the dark, so he winds it up
                // before the next round.
                if (Lamp.Mood == LampMood.RunDown)
                    hands.DriveTo(Lamp.Object.Position, seconds: 4);
            }
            TestContext.Out.WriteLine($"{GameOverDetector.Instance!.Enemies.Count} left after {hands.Seconds:0} s, {hands.Deaths}");
            hands.LetGo();
            // Deaths are read after LetGo and summed over twelve seeds, each of which is also
            // played the plain way. Single plays may differ; only the sums are compared.
            inTheDark += hands.Deaths;
            var other = ChapterTests.Play(Level, seed);
            beside += other.Deaths;
            TestContext.Out.WriteLine($"{hands.Seconds:0} s {hands.Deaths}, beside it {other}");
        }
        Assert.That(inTheDark, Is.LessThan(beside));
    }
}

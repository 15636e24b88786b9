/*
 * Plays one level in which moths fly at lit lamps, and checks that it pays to leave only the lamp
 * among the barrels burning. LeaveOnlyThePowderLamp shoots out the others through PutOut, and each
 * test goes on from there with the same Hands, whose seconds and deaths add up on the way.
 */
using Game.Battle.Levels;
using Game.Battlefield.Props;

namespace Tests.Battle.Chapters;

public sealed class MothsTests
{
    const string Level = "Game_SA_E4_3";

    /// <summary>Barrels stand around it.</summary>
    static LampBulb PowderLamp => Scene.FindNamed("PowderLamp")!.FindBelow<LampBulb>()!;

    static NetExplosionBarrel Barrel => Scene.FindNamed("PowderLamp")!.FindBelow<NetExplosionBarrel>()!;

    static void PutOut(Hands hands, LampBulb lamp)
    {
        // A shot may miss, so he tries again until the lamp is out, but gives up after twelve.
        for (var shots = 0; lamp.IsLit && shots < 12; shots++)
        {
            // With ten metres between the lamps he stops 5.5 from the one he shoots at. For the
            // powder lamp itself both ends are the same, and he drives up to it.
            hands.DriveTo(Vector3.Lerp(lamp.Object.Position, PowderLamp.Object.Position, 0.55f), seconds: 5);
            hands.ShootAt(lamp.Object.Position + new Vector3(0, 0.8f, 0));
        }
    }

    static void LeaveOnlyThePowderLamp(Hands hands)
    {
        // ToArray fixes the list first, as LampBulb.Lit shrinks with each lamp that goes out.
        foreach (var lamp in LampBulb.Lit.Where(static lamp => lamp != PowderLamp).OrderBy(static lamp => lamp.Object.Position.Z).ToArray())
            PutOut(hands, lamp);
    }

    [GameTest]
    public void They_fly_at_the_lamp_that_is_lit()
    {
        var hands = new Hands(Level, seed: 1);
        LeaveOnlyThePowderLamp(hands);
        hands.DriveTo(new(0, 0, -15));
        hands.Wait(4);
        var moths = GameOverDetector.Instance!.Enemies.ToArray();
        var ways = new float[moths.Length];
        const int Looks = 4; // they flutter about it, now nearer, now farther
        // Each look adds a quarter of the distance, which makes a mean: 4, 8, 6 and 6 metres give
        // 6.
        for (var look = 0; look < Looks; look++)
        {
            hands.Wait(1);
            for (var i = 0; i < moths.Length; i++)
                ways[i] += Vector3.Distance(moths[i].Object.Position, PowderLamp.Object.Position) / Looks;
        }
        TestContext.Out.WriteLine($"{hands.Seconds:0} s, {hands.Deaths} deaths, metres from the lamp: {string.Join(", ", ways.Select(static way => $"{way:0.0}"))}");
        Assert.That(ways, Is.All.LessThan(7));
    }

    [GameTest]
    public void Who_leaves_only_the_lamp_between_the_barrels_wins_sooner()
    {
        var (withTrick, without) = (0f, 0f);
        for (var seed = 1; seed <= 3; seed++)
        {
            var hands = new Hands(Level, seed);
            LeaveOnlyThePowderLamp(hands);
            hands.DriveTo(new(0, 0, -12), seconds: 5);
            hands.Wait(2);
            for (var shots = 0; shots < 5 && !Barrel.Exploded; shots++) // somebody may fly into the line
                hands.ShootAt(Barrel.Object.Position + new Vector3(0, 0.5f, 0));
            TestContext.Out.WriteLine($"{hands.Seconds:0} s, {hands.Deaths} deaths, {GameOverDetector.Instance!.EnemiesLeft} left");
            hands.LetGo();
            // Read after LetGo, and set against a plain play with the same seed.
            withTrick += hands.Seconds;
            without += ChapterTests.Play(Level, seed).Seconds;
        }
        TestContext.Out.WriteLine($"{withTrick / 3:0} s with the trick, {without / 3:0} s without");
        Assert.That(withTrick, Is.LessThan(without * 0.85f));
    }

    [GameTest]
    public void In_the_dark_the_cube_glows()
    {
        var hands = new Hands(Level, seed: 1);
        var look = Scene.Find<CubeBonus>()!.meshObject;
        LeaveOnlyThePowderLamp(hands);
        // The dark begins only with the last lamp, so the mesh must still be off while the powder
        // lamp burns.
        Assert.That(look.IsActive, Is.False);
        PutOut(hands, PowderLamp);
        Assert.That(LampBulb.Lit, Is.Empty);
        Assert.That(look.IsActive);
    }
}

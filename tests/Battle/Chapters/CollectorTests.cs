/*
 * Plays a level against a foe who draws things to himself: the guns of the fallen, what lies on
 * the cube, and kegs. The tests enter the level, set tanks down where they are needed, let frames
 * pass and then read his turrets, his health or his driver. He is looked up in the scene at each
 * use, so the level must be entered first. The last test hands a way of playing to Tricks.Pays
 * instead.
 */
using Game.Ai;
using Game.Battle.Chapters.E5;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Turrets;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class CollectorTests
{
    const string Level = "Game_SA_E5_4";

    static NetTankBody Magnet => Scene.Find<Collector>()!.Tank;
    static BaseInstallableTurret Roof => (BaseInstallableTurret)Magnet.turret!;

    static void Enter()
    {
        LevelPlay.Enter(Level);
        Player.Injure(0);
    }

    /// <summary>Four who fight for him, and the one that lies on the cube.</summary>
    [GameTest]
    public void He_wears_five_guns_and_the_last_lay_on_the_cube()
    {
        Enter();
        var cube = Scene.Find<CubeBonus>()!.Object;
        // The copy settles who is to fall before the first death changes who is alive. The seconds
        // after each leave time for his gun to reach the roof.
        foreach (var foe in Foes.Alive.Where(static foe => foe != Magnet).ToArray())
        {
            foe.SerApplyDead(DeadType.DamageDead);
            Frames(3 * Second);
        }
        Assert.That(Roof.turrets, Has.Count.EqualTo(4));
        Player.Object.Position = cube.Position;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus, Is.False, "something lies on it");
        // The player makes room first. Five metres from the cube the magnet is near enough to draw
        // the last gun off it.
        Player.Object.Position = new(0, 0, -12);
        Magnet.Object.Position = cube.Position + new Vector3(-5, 0, 0);
        Frames(4 * Second);
        Assert.That(Roof.turrets, Has.Count.EqualTo(5));
        Magnet.Object.Position = new(0, 0, 12);
        Player.Object.Position = cube.Position;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [GameTest]
    public void He_hugs_a_keg_until_it_bursts_and_another_one_comes()
    {
        Enter();
        Player.SerAPI_InvincibleDuration(60);
        var keg = Scene.FindAll<Keg>().MinBy(static keg => Vector3.Distance(keg.Object.Position, Magnet.Object.Position))!;
        var hp = Magnet.hp;
        Player.Object.Position = keg.Object.Position + new Vector3(0, 0, -5);
        while (!Player.AIFinishCD())
            Frames();
        Player.AIRequestFireAt(keg.Object.Position + new Vector3(0, 0.5f, 0));
        Frames(4 * Second);
        Assert.That(hp - Magnet.hp, Is.InRange(1700, 1900));
        Assert.That((keg.IsReady, Magnet.Object.Find<Dazzled>() != null), Is.EqualTo((false, true)));
        Player.Object.Position = new(0, 0, -12);
        // Twenty seconds at most, and fewer if the keg is ready earlier. He is put back each
        // second, as he may have moved in between.
        for (var wait = 0; wait < 20 && !keg.IsReady; wait++)
        {
            Magnet.Object.Position = keg.Object.Position + new Vector3(5, 0, 0); // nobody may stand where it comes down
            Frames(Second);
        }
        Assert.That(keg.IsReady);
    }

    /// <summary>He has no gun to fire around, so he charges, and runs into the keg's blast. What he was about to do is over then.</summary>
    [GameTest]
    public void A_keg_in_the_middle_of_his_trick_dazes_him_for_as_long_as_it_should()
    {
        const float Dazed = 4;
        Enter();
        var driver = Magnet.Object.Get<BTTankController>();
        var keg = Scene.FindAll<Keg>().MinBy(static keg => Vector3.Distance(keg.Object.Position, Magnet.Object.Position))!;
        Player.Object.Position = keg.Object.Position + new Vector3(0, 0, -5);
        Magnet.hp = Magnet.maxHp / 4;
        // That the driver is not awake does not tell a charge from a daze, so the speed must be
        // above 7 as well.
        WaitFor(() => !driver.IsAwake && Magnet.BuffSpeed.BaseV > 7, "he charges");
        Player.AIRequestFireAt(keg.Object.Position + new Vector3(0, 0.5f, 0));
        WaitFor(static () => Magnet.InjuryFactor > 1, "it has burst");
        Frames(5);
        var place = Magnet.Object.Position;
        // Five frames have passed and ten are taken off, so the checks end five frames short of
        // four seconds. Until then he must neither wake nor move half a metre from where he was.
        for (var left = Dazed * Second - 10; left > 0; left--)
        {
            Frames();
            Assert.That((driver.IsAwake, Vector3.Distance(Magnet.Object.Position, place) < 0.5f), Is.EqualTo((false, true)), $"{left / Second} s too early");
        }
        WaitFor(() => driver.IsAwake, "he has come to");

        static void WaitFor(Func<bool> moment, string what)
        {
            for (var left = 15 * Second; !moment(); left--)
            {
                Assert.That(left, Is.Positive, what);
                Frames();
            }
        }
    }

    [Explicit, GameTest]
    public void It_pays_to_light_kegs() => Tricks.Pays(Level, LightKegs, runs: 5);

    /// <summary>He lights every keg near him that would fly to the magnet, and then makes use of the time in which that does not know where it is.</summary>
    static bool LightKegs(NetTankBody tank)
    {
        const float Near = 12, Close = 7;
        var here = tank.Object.Position;
        // An injury factor above 1 is taken as the sign that he is dazed. With Near at 12 this
        // counts up to 24 metres away: at 20 the player drives closer, at 6 with a clear view he
        // stays and fires.
        if (Scene.Find<Collector>() is { Tank: { hp: > 0 } magnet } && magnet.InjuryFactor > 1 && Vector3.Distance(magnet.Object.Position, here) < 2 * Near)
        {
            if (!tank.turret!.CanSee(magnet) || Vector3.Distance(magnet.Object.Position, here) > Close)
                Tricks.Drive(tank, magnet.Object.Position);
            tank.turret.SerAIRotateTowards(magnet.Object.Position - here);
            if (tank.AIFinishCD() && tank.turret.CanSee(magnet))
                tank.AIRequestFireAt(magnet.Center);
            return true;
        }
        // MinBy gives null if no ready keg is nearer than 12 metres, and the pattern then ends in
        // false, just as a gun that is still loading does.
        if (!tank.AIFinishCD() || Scene.FindAll<Keg>().Where(keg => keg.IsReady && Vector3.Distance(keg.Object.Position, here) < Near)
            .MinBy(keg => Vector3.Distance(keg.Object.Position, here)) is not { } keg)
            return false;
        tank.AIRequestFireAt(keg.Object.Position + new Vector3(0, 0.5f, 0));
        return true;
    }
}

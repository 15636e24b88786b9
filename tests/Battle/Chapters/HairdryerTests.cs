/*
 * Checks what a shot at the hairdryer's switch sets off: the enemies lose hit points in the wind,
 * and the cube is blown to where it can be reached. Hands drives and shoots for the player, and
 * its seconds count only while the game is running. Dryer and Switch are looked up in the scene,
 * so Hands must have entered the level before.
 */
using Game.Battle.Chapters.E6;
using Game.Battle.Levels;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class HairdryerTests
{
    const string Level = "Game_SA_E6_2";

    static Dryer Dryer => Scene.Find<Dryer>()!;

    static Vector3 Switch => Dryer.Object.Position + new Vector3(0, 0.9f, 0);

    [GameTest]
    public void In_the_wind_they_shoot_themselves()
    {
        var hands = new Hands(Level, seed: 1);
        hands.DriveTo(Switch + new Vector3(2, 0, -5));
        var before = HitPoints();
        hands.ShootAt(Switch);
        Assert.That(Dryer.IsReady, Is.False);
        hands.Wait(10);
        Assert.That(HitPoints(), Is.LessThan(before - 1500), "without another shot of the player's");
        Assert.That(Scene.Find<Headwind>()!.IsBlowing, Is.False);
        hands.Wait(13);
        Assert.That(Dryer.IsReady, "it has cooled down");

        // Whoever has died drops out of the sum, so a death lowers it as wounds do.
        static int HitPoints() => Foes.Alive.Sum(static foe => foe.hp);
    }

    [GameTest]
    public void The_cube_comes_with_the_wind_but_not_with_a_breath()
    {
        var hands = new Hands(Level, seed: 1);
        HoldDrivers();
        var cube = Scene.Find<CubeBonus>()!.Object;
        var home = cube.Position;
        Assert.That(home.Y, Is.GreaterThan(1.5f), "nobody drives there");
        // Nothing has been shot yet: after 4 s the cube has moved over 0.3 m, and after 7.5 s it
        // is home again.
        hands.Wait(4);
        Assert.That(Vector3.Distance(cube.Position, home), Is.GreaterThan(0.3f), "it is light");
        hands.Wait(3.5f);
        Assert.That(Vector3.Distance(cube.Position, home), Is.LessThan(0.1f));
        hands.ShootAt(Switch);
        hands.Wait(6);
        hands.DriveTo(cube.Position);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [Explicit, GameTest]
    public void It_pays_to_blow_back() => Tricks.Pays(Level, static tank =>
    {
        // The answer is false while the dryer is not ready or the switch is over 12 m away. Within
        // reach it is true even if the gun is still loading and nothing is fired.
        if (!Dryer.IsReady || Vector3.Distance(Switch, tank.Object.Position) > 12)
            return false;
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Switch);
        return true;
    }, runs: 15);
}

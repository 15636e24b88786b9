/*
 * Tests the level with the battleship, whose basin can be emptied by a shot at the ball or
 * directly by Basin.Turn. Most tests steer through Hands, which enters the level with a fixed seed
 * and lets time pass, and look at the ship, its shells or the player before and after. The last
 * one plays whole fights to compare the trick with ordinary play.
 */
using Game.Ai;
using Game.Battle.Chapters.E6;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Projectiles;

namespace Tests.Battle.Chapters;

public sealed class TheBattleshipTests
{
    const string Level = "Game_SA_E6_4";

    /// <summary>
    /// Looked up at each use, and throws once no T100 is alive.
    /// </summary>
    static NetTankBody Ship => Foes.Alive.First(static foe => foe.tankType == TankType.T100);
    static SceneObject Ball => Scene.Find<Knob>()!.Object;

    [GameTest]
    public void Without_water_it_lies_on_its_side_and_then_swims_again()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(1);
        Assert.That(Ship.InjuryFactor, Is.EqualTo(0.5f));
        hands.ShootAt(Ball.Position + new Vector3(0, 0.5f, 0));
        hands.Wait(3.5f);
        Assert.That(Ship.InjuryFactor, Is.EqualTo(5));
        // The upward part of the ship's up direction is the cosine of its tilt: below 0.96 it
        // leans more than 16 degrees, above 0.99 less than about 8.
        Assert.That(Ship.Object.Up.Y, Is.LessThan(0.96f));
        hands.Wait(10);
        Assert.That(Ship.InjuryFactor, Is.EqualTo(0.5f));
        Assert.That(Ship.Object.Up.Y, Is.GreaterThan(0.99f));
    }

    /// <summary>Whoever sees its muzzles glow gets out of the way, and not for nothing.</summary>
    [GameTest]
    public void It_announces_no_salvo_that_does_not_come()
    {
        var (hands, warnings, shells) = (new Hands(Level, seed: 1), 0, 0);
        ((NetTankBody)BaseCampObject.localCampObject!).SerSetInvincible = true;
        var (driver, wasWarning) = (Ship.Object.Get<BTTankController>(), false);
        FlyerExplosionObject.onFlyerObjectInit += Count;
        // Goes on by single steps, so that no short gap between two warnings is missed.
        for (; hands.Seconds < 20; hands.Wait(Time.Step))
        {
            if (driver.ShotIn != null && !wasWarning)
            {
                // A warning is judged when the next one begins: by then a shell must have come
                // since it. The first has none before it and passes.
                Assert.That(warnings == 0 || shells > 0, $"nothing came before {hands.Seconds:0.0} s");
                (warnings, shells) = (warnings + 1, 0);
            }
            wasWarning = driver.ShotIn != null;
        }
        FlyerExplosionObject.onFlyerObjectInit -= Count;
        // With a single warning the check in the loop would have judged nothing.
        Assert.That(warnings, Is.GreaterThan(1));

        void Count(FlyerExplosionObject shell) => shells += shell.MyDamageSource == Ship.Object ? 1 : 0;
    }

    /// <summary>The great guns are still being loaded then, but they would fly over him.</summary>
    [GameTest]
    public void Whoever_comes_near_after_a_salvo_meets_the_guns_in_its_bow()
    {
        var (hands, player, shells) = (new Hands(Level, seed: 1), (NetTankBody)BaseCampObject.localCampObject!, 0);
        player.SerSetInvincible = true;
        FlyerExplosionObject.onFlyerObjectInit += Count;
        // Three shells of the ship show that it has fired; the count then goes on with the player
        // close by.
        while (shells < 3 && hands.Seconds < 20)
            hands.Wait(Time.Step);
        player.Object.Position = Ship.Object.Position + new Vector3(0, 0, -7);
        hands.Wait(3);
        FlyerExplosionObject.onFlyerObjectInit -= Count;
        Assert.That(shells, Is.GreaterThan(3));

        void Count(FlyerExplosionObject shell) => shells += shell.MyDamageSource == Ship.Object ? 1 : 0;
    }

    [GameTest]
    public void Its_guns_hurt_nobody_who_watches_it_run_aground()
    {
        var hands = new Hands(Level, seed: 1);
        var player = (NetTankBody)BaseCampObject.localCampObject!;
        // Turned directly, as only what follows matters here. The player is not made invincible,
        // or no loss could be measured.
        Scene.Find<Basin>()!.Turn();
        hands.Wait(3);
        Assert.That(LossByShot(), Is.Zero);
        hands.Wait(3);
        Assert.That(LossByShot(), Is.GreaterThan(0), "he sees himself again");

        // Fills him up before each hit, so the second measurement does not depend on the first.
        // The damage is applied in the ship's name without a shell, so aim plays no part.
        int LossByShot()
        {
            var before = player.hp = player.maxHp;
            player.SerAPI_ApplyDamage(new() { damage = 740 }, Ship.Object);
            return before - player.hp;
        }
    }

    [GameTest]
    public void Only_on_dry_ground_one_gets_the_cube()
    {
        var hands = new Hands(Level, seed: 1);
        var (player, cube) = ((NetTankBody)BaseCampObject.localCampObject!, Scene.Find<CubeBonus>()!.Object);
        player.SerSetInvincible = true;
        player.Object.Position = cube.Position with { Y = 0 };
        hands.Wait(1);
        // Checked before the water goes, because the flag is static and has to be seen false
        // first.
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        Scene.Find<Basin>()!.Turn();
        hands.Wait(3);
        player.Object.Position = cube.Position with { Y = 0 };
        hands.Wait(0.5f);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    [Explicit, GameTest]
    public void It_pays_to_pull_the_plug() => Tricks.Pays(Level, static tank =>
    {
        if (!Scene.Find<Knob>()!.IsReady)
            return false;
        // Too far off, or something is in the way: he drives to a place 5 m from the ball and
        // tries again from there.
        if (Vector3.Distance(Ball.Position, tank.Object.Position) > 9 || !Tricks.CanHit(tank, Ball.Position))
            return Tricks.Drive(tank, to: Ball.Position + new Vector3(0, 0, -5));
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Ball.Position + new Vector3(0, 0.5f, 0));
        // Also true while he reloads, so that he stays there instead of being handed back to the
        // TestPlayer.
        return true;
    }, runs: 15);
}

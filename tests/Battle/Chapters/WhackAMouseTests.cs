/*
 * Plays one level through scripted hands and checks that a shot at a barrel drives the mice out of
 * their holes and that the cube can be seen and caught. The tests measure time in waits of
 * seconds, so their shots, waits and checks only make sense in the order given. BlowThemOut is the
 * rule of play that Tricks.Pays gets in the explicit test, and it finds its barrel through the
 * same helpers as the test of the mice.
 */
using Game.Battle.Chapters.E7;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;

namespace Tests.Battle.Chapters;

public sealed class WhackAMouseTests
{
    const string Level = "Game_SA_E7_3";

    /// <summary>
    /// The search runs anew at each enumeration, so a barrel that has exploded meanwhile is gone
    /// from the next result.
    /// </summary>
    static IEnumerable<NetExplosionBarrel> Barrels => Scene.FindAll<NetExplosionBarrel>().Where(static barrel => !barrel.Exploded);

    /// <summary>
    /// Gives null if there are no barrels, which BlowThemOut takes as a reason not to fire.
    /// </summary>
    static NetExplosionBarrel? Nearest(IEnumerable<NetExplosionBarrel> barrels, BaseCampObject tank) => barrels.MinBy(barrel => Vector3.Distance(barrel.Object.Position, tank.Object.Position));

    [Explicit, GameTest]
    public void It_pays_to_fire_at_the_barrels() => Tricks.Pays(Level, BlowThemOut);

    [GameTest]
    public void A_barrel_at_one_hole_blows_all_mice_out_and_they_find_home_again()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(9);
        var mice = Foes.Alive.ToArray();
        Assert.That(mice, Has.Length.EqualTo(6));
        Assert.That(mice.Select(static mouse => mouse.maxHp - mouse.hp), Is.All.Zero, "the first barrel only shows what they do");
        hands.ShootAt(Nearest(Barrels, BaseCampObject.localCampObject!)!.Object.Position + new Vector3(0, 0.5f, 0));
        hands.Wait(1.5f); // by then the blast has come out of the farthest hole
        Assert.That(mice.Select(static mouse => mouse.Object.Position.Y), Is.All.InRange(0.5f, 10), "they are in the air");
        // A share of full health holds mice of different strength to one limit: of 100 points, 64
        // left would pass and 65 would not.
        Assert.That(mice.Select(static mouse => (float)mouse.hp / mouse.maxHp), Is.All.LessThan(0.65f), "each of them is burnt");
        hands.Wait(3);
        Assert.That(mice.Select(static mouse => mouse.Object.Find<Dazzled>()), Is.All.Not.Null);
        hands.Wait(10);
        Assert.That(mice.Select(static mouse => mouse.RigidBody!.IsKinematic), Is.All.True, "each sits in a hole, or is below");
    }

    [GameTest]
    public void The_cube_looks_out_of_one_hole_after_the_other()
    {
        var hands = new Hands(Level, seed: 1);
        // The set keeps exact positions, so a hole that is used twice counts once, and each place
        // must equal one of the burrow's holes.
        var (cube, holes) = (Scene.Find<CubeBonus>()!.Object, new HashSet<Vector3>());
        for (var i = 0; i < 300; i++)
        {
            hands.Wait(0.1f);
            if (cube.Get<Collider>().IsEnabled)
                holes.Add(cube.Position);
        }
        Assert.That(holes, Has.Count.GreaterThan(1).And.SubsetOf(Scene.Find<Burrow>()!.Holes));
    }

    [GameTest]
    public void Who_sees_its_golden_light_gets_to_the_cube_in_time()
    {
        var hands = new Hands(Level, seed: 1);
        var cube = Scene.Find<CubeBonus>()!.Object;
        // One mouse stays alive. The array fixes who is to die before the first death changes who
        // is alive.
        foreach (var mouse in Foes.Alive.Skip(1).ToArray())
            mouse.SerApplyDead(DeadType.DamageDead);
        for (var looks = 0; looks < 5 && !CubeBonus.gotCubeBonus; looks++)
        {
            // Waits for the next move, so that each attempt begins at most a tenth of a second
            // after it and has the full time left.
            for (var last = cube.Position; cube.Position == last;)
                hands.Wait(0.1f);
            hands.Wait(0.4f); // he has to see it first
            hands.DriveTo(cube.Position, seconds: 4.2f);
        }
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>He keeps away from the powder, and fires at it as soon as two or more would come out.</summary>
    static bool BlowThemOut(NetTankBody tank)
    {
        const float Safe = 5, Sight = 14;
        // Distance is filtered before the nearest is chosen: with barrels at 4 and 8, the one at 4
        // is too close and he fires at the one at 8. While a mouse is still dazzled he holds his
        // fire.
        if (Foes.Alive.Count() < 2 || Foes.Alive.Any(static mouse => mouse.Object.Find<Dazzled>() != null) || !tank.AIFinishCD()
            || Nearest(Barrels.Where(barrel => Vector3.Distance(barrel.Object.Position, tank.Object.Position) is > Safe and < Sight), tank) is not { } barrel)
            return false;
        tank.AIRequestFireAt(barrel.Object.Position + new Vector3(0, 0.5f, 0));
        return true;
    }
}

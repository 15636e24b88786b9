/*
 * Plays one level in which a giant charges at the player, sticks in holes and goes on as a mouse
 * when he has burnt. Most tests wait until Caught, when he is dazzled in the first hole, and then
 * burn him, shoot at him or move the player. Burn brings about the change to a mouse directly,
 * without a fight. StandBehindHole is the tactic which Tricks.Pays tries out: it keeps a hole on
 * the line between the giant and the tank.
 */
using Game.Ai;
using Game.Battle.Chapters.E7;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Tanks.T101;

namespace Tests.Battle.Chapters;

public sealed class MouseAndGiantTests
{
    const string Level = "Game_SA_E7_4";

    /// <summary>Seconds until he sticks in the first hole.</summary>
    const float Caught = 8.5f;

    /// <summary>What a shell of a tank does with which one may come here.</summary>
    const int Hit = 750;

    /// <summary>
    /// Looked up anew each time, and whoever is a mouse is passed over. A test that needs him after
    /// Burn therefore keeps him in a variable.
    /// </summary>
    static T101Tank? Giant => Foes.Alive.OfType<T101Tank>().FirstOrDefault(static giant => !giant.IsMouse);

    [Explicit, GameTest]
    public void It_pays_to_stand_behind_a_hole() => Tricks.Pays(Level, StandBehindHole, runs: 20);

    /// <summary>So one sees the trick before one has thought of it.</summary>
    [GameTest]
    public void His_first_charge_ends_in_the_hole_before_the_player_who_fells_him_there()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var giant = Giant!;
        Assert.That(giant.Object.Find<Dazzled>(), Is.Not.Null);
        // Less than -0.4 means that he points more than about 23 degrees downwards.
        Assert.That(giant.Object.Forward.Y, Is.LessThan(-0.4f), "his nose is in it");
        Burn(giant);
        hands.Wait(2);
        Assert.That(giant.RigidBody!.IsKinematic, Is.False, "the mouse is out");
        Assert.That(giant.InjuryFactor, Is.InRange(2, 4), "and does not know where");
        Assert.That(giant.Object.Position.Y, Is.GreaterThan(-0.2f));
        hands.Wait(6);
        Assert.That((giant.Object.Find<Dazzled>() == null, giant.Object.Get<BTTankController>().IsAwake), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void His_friends_gape_at_the_hole_in_which_he_has_burnt([Values] bool isStuck)
    {
        var hands = new Hands(Level, seed: 1);
        // Only in this case does he burn in the hole. Otherwise he burns right at the start, and
        // his friends must not be dazzled by it.
        if (isStuck)
            hands.Wait(Caught);
        var giant = Giant!;
        Burn(giant);
        hands.Wait(1);
        giant.SerApplyDead(DeadType.DamageDead);
        hands.Wait(4);
        Assert.That(Foes.Alive.Count(static mouse => mouse.Object.Find<Dazzled>() != null), Is.EqualTo(isStuck ? 3 : 0));
        var player = BaseCampObject.localCampObject!;
        // The same single hit goes to each of them: it has to fell all three who gape, and none of
        // the others. ToArray is needed because they may die in the loop.
        foreach (var mouse in Foes.Alive.ToArray())
            mouse.SerAPI_ApplyDamage(new() { damage = Hit }, player.Object);
        Assert.That(Foes.Alive.Count(), Is.EqualTo(isStuck ? 0 : 3), "they fall at the first hit then");
    }

    /// <summary>As much as a giant would get, and the fight would never end.</summary>
    [GameTest]
    public void While_the_player_is_away_his_mouse_mends_a_share_of_what_a_mouse_has()
    {
        var hands = new Hands(Level, seed: 1);
        var giant = Giant!;
        Burn(giant);
        hands.Wait(1);
        // Both numbers describe the same blow and must agree: from 4000 hp, reduceHp is 3000 and
        // endHP 1000. That leaves room to mend.
        giant.SerSendFinalDamage(new() { reduceHp = giant.hp - 1000, endHP = 1000 }, null);
        ((NetTankBody)BaseCampObject.localCampObject!).SerApplyDead(DeadType.DamageDead);
        hands.Wait(6);
        // At least one point must come back, but no more than 16 percent of a mouse's hp. If that
        // were 5000, he could have 1800 at most.
        Assert.That(giant.hp, Is.InRange(1001, 1000 + 0.16f * giant.MausModeMaxHP));
    }

    /// <summary>It hangs between him and the camera.</summary>
    [GameTest]
    public void Who_points_at_him_does_not_aim_at_the_cube_on_his_deck()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var (player, cube, before) = (BaseCampObject.localCampObject!, Scene.Find<CubeBonus>()!.Object, Giant!.hp);
        var seen = Camera.Main!.ToScreen(cube.PointToWorld(cube.Get<SphereCollider>().Center));
        // The cube's centre is turned into a point on the screen, and GetTurretFirePos turns that
        // into a target, as for a tap there. The giant must lose hp, although the cube is what was
        // pointed at.
        hands.ShootAt(TapTurretController.GetTurretFirePos(player.Object.FindBelow<BaseTurret>()!, new(seen.X, seen.Y)));
        hands.Wait(1);
        Assert.That(Giant!.hp, Is.LessThan(before));
    }

    /// <summary>From aside, too: that face is high above him, and seen over the ground behind him.</summary>
    [GameTest]
    public void Who_fires_at_the_face_of_his_rider_hits_him()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var (player, rider, before) = (BaseCampObject.localCampObject!, Giant!.Object.FindNamed("mask")!, Giant.hp);
        player.Object.Position = Giant.Object.Position with { Y = 0.1f } + new Vector3(6, 0, 0);
        // The point on the screen is worked out only after this second, when the player has
        // settled at his new place.
        hands.Wait(1);
        var seen = Camera.Main!.ToScreen(rider.PointToWorld(new(0, 1.3f, -0.9f)));
        hands.ShootAt(TapTurretController.GetTurretFirePos(player.Object.FindBelow<BaseTurret>()!, new(seen.X, seen.Y)));
        hands.Wait(1);
        Assert.That(Giant!.hp, Is.LessThan(before));
    }

    /// <summary>Whoever has learnt the trick may rely on it.</summary>
    [GameTest]
    public void The_same_hole_catches_him_each_time_that_he_comes()
    {
        const float Apart = 5;
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var (giant, player) = (Giant!, BaseCampObject.localCampObject!.Object);
        // Has to be found while he still sticks, since the nearest snare is then the one that
        // caught him.
        var hole = Scene.FindAll<Snare>().MinBy(hole => Vector3.Distance(hole.Object.Position, giant.Object.Position))!.Object.Position;
        while (giant.Object.Find<Dazzled>() != null)
            hands.Wait(0.1f);
        // Giant and player stand five metres on either side of the hole, so the straight way to
        // the player leads over it.
        giant.Object.Position = hole + new Vector3(0, 0, Apart);
        player.Position = hole - new Vector3(0, 0, Apart);
        hands.Wait(7);
        Assert.That(giant.Object.Find<Dazzled>(), Is.Not.Null);
        // Being dazzled alone could also come from another hole; the distance ties it to this one.
        Assert.That(Vector3.Distance(giant.Object.Position, hole), Is.LessThan(2));
    }

    [GameTest]
    public void When_he_burns_his_toolbox_comes_down_beside_the_player()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var player = (NetTankBody)BaseCampObject.localCampObject!;
        // With only 100 hp left, more than 1000 at the end can only come from the box.
        player.SerSendFinalDamage(new() { reduceHp = player.hp - 100, endHP = 100 }, null);
        Burn(Giant!);
        hands.Wait(2);
        var box = Scene.FindNamed("Toolbox")!.Position;
        Assert.That(Vector3.Distance(box, player.Object.Position), Is.InRange(2, 5));
        player.Object.Position = box;
        hands.Wait(0.1f);
        Assert.That(player.hp, Is.GreaterThan(1000));
    }

    [GameTest]
    public void He_pops_out_again_and_stands_on_his_tracks()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught + 8.5f);
        Assert.That(Giant!.Object.Find<Dazzled>(), Is.Null);
        // An Up.Y of 0.95 allows a tilt of about 18 degrees.
        Assert.That(Giant.Object.Up.Y, Is.GreaterThan(0.95f));
    }

    [GameTest]
    public void Nobody_keeps_a_mouse_in_its_hole_by_standing_on_it()
    {
        var hands = new Hands(Level, seed: 1);
        // He dies without Burn, and the mice then come up where a FromBelow is. The player is put
        // onto the first of these places, at ground level.
        Giant!.SerApplyDead(DeadType.DamageDead);
        var hole = Scene.FindAll<FromBelow>()[0].Object.Position with { Y = 0 };
        BaseCampObject.localCampObject!.Object.Position = hole;
        hands.Wait(2);
        Assert.That(Scene.FindAll<FromBelow>(), Is.Empty);
        Assert.That(Foes.Alive.Count(), Is.EqualTo(3));
    }

    [GameTest]
    public void The_spring_throws_one_onto_his_back_where_the_cube_is()
    {
        var hands = new Hands(Level, seed: 1);
        hands.Wait(Caught);
        var (player, spring) = (BaseCampObject.localCampObject!, Scene.FindNamed("Way")!.Position);
        player.Object.Position = spring + new Vector3(0, 0.1f, 0);
        hands.Wait(4);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>
    /// Lowers his hp to what a mouse has at most, and then switches him over. From 9000 hp with a
    /// MausModeMaxHP of 4000, reduceHp is 5000. His hp must not be below that maximum, or reduceHp
    /// would be negative.
    /// </summary>
    static void Burn(T101Tank giant)
    {
        giant.SerSendFinalDamage(new() { reduceHp = giant.hp - giant.MausModeMaxHP, endHP = giant.MausModeMaxHP }, null);
        giant.SerSetInToMausMode();
    }

    /// <summary>He keeps a hole between himself and the giant, and fires when he sticks.</summary>
    static bool StandBehindHole(NetTankBody tank)
    {
        const float Behind = 5, Sight = 14;
        // Without a giant, or while he is dazzled, the tactic gives no orders.
        if (Giant is not { } giant || giant.Object.Find<Dazzled>() != null)
            return false;
        var hole = Scene.FindAll<Snare>().MinBy(hole => Vector3.Distance(hole.Object.Position, tank.Object.Position))!.Object.Position;
        // Five metres beyond the hole as seen from the giant, with the height left out. A giant at
        // Z 10 and a hole at Z 0 give a place at Z -5.
        var place = hole + ((hole - giant.Object.Position) with { Y = 0 }).Normalised() * Behind;
        if (tank.AIFinishCD() && Vector3.Distance(tank.Object.Position, giant.Object.Position) < Sight)
            tank.AIRequestFireAt(giant.Center);
        // Within a metre of the place he stands still and returns true; else the result is that of
        // the drive.
        return Vector3.Distance(tank.Object.Position, place) < 1 || Tricks.Drive(tank, place);
    }
}

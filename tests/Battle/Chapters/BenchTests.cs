/*
 * Plays the workbench levels frame by frame in the scene that Enter loads, and looks up belts,
 * cartons, tape and tanks afresh whenever they are needed. The ordinary tests put the player or
 * his shot in place, let time run and check positions and health. The explicit ones hand a trick,
 * a function called with the player's tank, to Tricks.Pays to see whether playing that way is
 * worth it. A trick returns false when it leaves the tank alone.
 */
using Game.Battle;
using Game.Battle.Chapters.E5;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Devices.Belts;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

/// <summary>The levels on the workbench.</summary>
public sealed class BenchTests
{
    /// <summary>
    /// Positions of the belt pieces in no promised order; callers choose the ends by the smallest Z
    /// or the largest X.
    /// </summary>
    static Vector3[] Belts => [.. Scene.FindAll<Conveyor>().Select(static belt => belt.Object.Position)];
    static int Gaping => Foes.Alive.Count(static foe => foe.Object.Find<Dazzled>() != null);

    /// <summary>The one who has left the factory last, while he is not finished.</summary>
    static NetTankBody? OnTheBelt => Scene.FindAll<Unfinished>().Select(static one => one.Object.Get<NetTankBody>()).FirstOrDefault(static tank => tank is { hp: > 0, Object.Position.Y: < 5 });

    [GameTest]
    public void Who_sits_still_is_delivered_into_their_camp_without_a_scratch_and_all_gape_when_he_fires()
    {
        Enter("Game_SA_E5_0");
        // The belt piece with the smallest Z is where the ride begins; health is kept to prove
        // that nothing hits him on the way.
        var (start, health) = (Belts.MinBy(static belt => belt.Z), Player.hp);
        Player.Object.Position = start;
        // The Z of an E9 serves as the line of their camp: he must end more than 6 metres beyond
        // it.
        var wall = Foes.Alive.First(static foe => foe.tankType == TankType.E9).Object.Position.Z;
        Frames(12 * Second);
        Assert.That((Player.hp, Player.Object.Position.Z > wall + 6, Player.Object.Position.X > start.X + 10), Is.EqualTo((health, true, true)));
        Assert.That(Gaping, Is.Zero);
        // The gun has to be loaded before the request, or the shot that makes them gape might not
        // be fired.
        while (!Player.AIFinishCD())
            Frames(1);
        Player.AIRequestFireAt(Player.Object.Position + Vector3.UnitZ * 3);
        Frames(5);
        Assert.That(Gaping, Is.AtLeast(4));
    }

    /// <summary>He holds the key ahead all the time. Only who presses it anew in the parcel wants out.</summary>
    [GameTest]
    public void Who_simply_drives_on_is_delivered_too([Values] bool wantsOut, [Values] bool atOnce)
    {
        Enter("Game_SA_E5_0", seconds: atOnce ? 0 : 5);
        // The level may still be in its opening phase, above all when no seconds were spent on
        // entering. The key must go down only once the game runs.
        while (NetGameController.instance!.state != GameState.InGame)
            Frames();
        var (start, health) = (Belts.MinBy(static belt => belt.Z), Player.hp);
        InputDevices.Press(Key.W);
        Frames(3 * Second);
        // By now, 3 seconds on, he must sit in a closed carton, or the rest would prove nothing
        // about getting out.
        Assert.That(Scene.FindAll<Carton>().Any(static carton => carton.IsClosed && carton.Rider == Player.Object));
        if (wantsOut)
        {
            // Half a second without the key makes the next press a new one, which is what opens
            // the parcel; merely holding it does not.
            InputDevices.Release(Key.W);
            Frames(Second / 2);
            InputDevices.Press(Key.W);
        }
        Frames(8 * Second);
        // Delivered means more than 10 metres to the right of the start, and that must be true
        // exactly when he did not want out. Only who stays inside has to keep his health.
        Assert.That(Player.Object.Position.X > start.X + 10, Is.Not.EqualTo(wantsOut));
        Assert.That(Player.hp == health || wantsOut);
    }

    /// <summary>Straight to the mark one would drive between the guns.</summary>
    /// <param name="ahead">Metres from the start.</param>
    /// <param name="degrees">Where the arrow points, from ahead to the right.</param>
    [GameTest]
    [TestCase(0, 0, 0, TestName = "The arrow leads into the parcel")]
    [TestCase(0, 3, 0, TestName = "The arrow leads on along the belt")]
    [TestCase(6, 4, -45, TestName = "The arrow leads back to the belt")]
    public void The_arrow_leads_into_their_camp_on_the_belt(float aside, float ahead, float degrees)
    {
        Enter("Game_SA_E5_0");
        Player.Object.Position += new Vector3(aside, 0, ahead);
        Frames(Second);
        var way = Scene.Find<LeadArrow>()!.Object.Forward;
        // Atan2 takes X first, so 0 is straight ahead along Z and the right is positive: an arrow
        // to (-1, 1) gives -45, as in the third case, where he stands 6 metres to the right.
        Assert.That(float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), Is.EqualTo(degrees).Within(20));
    }

    [GameTest]
    public void On_the_belt_the_first_hit_costs_them_their_gun_and_the_second_finishes_them()
    {
        Enter("Game_SA_E5_1");
        Player.Injure(0);
        for (var i = 0; i < 6; i++)
        {
            // Each of the six rounds waits for a living tank that is still unfinished, then gives
            // it another second before the first hit.
            while (OnTheBelt is null)
                Frames(Second / 2);
            Frames(Second);
            var tank = OnTheBelt!;
            Hit(tank);
            // After the first hit no turret is left below the tank, yet it lives.
            Assert.That((tank.Object.FindBelow<BaseTurret>(), tank.hp > 0), Is.EqualTo((null as BaseTurret, true)));
            Frames(3 * Second); // a flag pops out, and that is all
            Hit(tank);
            Assert.That(tank.hp, Is.Zero);
        }

        // The same damage both times, so the difference between losing the gun and dying comes
        // from the tank's state and not from the strength of the hit.
        static void Hit(NetTankBody tank) => tank.SerAPI_ApplyDamage(new() { damage = 785 }, Player.Object);
    }

    /// <summary>Between two tanks there is time to drive up the belt.</summary>
    [GameTest]
    public void In_the_mouth_of_the_factory_lies_the_cube()
    {
        Enter("Game_SA_E5_1");
        var cube = Scene.Find<CubeBonus>()!.Object.Position;
        // Wait until a tank has passed the cube by 4 metres; the gap behind it is the moment to
        // drive in.
        while (OnTheBelt is not { } tank || tank.Object.Position.X < cube.X + 4)
            Frames(1);
        Player.Object.Position = cube - new Vector3(0, 0, 6);
        // Four seconds at most for the 6 metres, ending early once he has the cube.
        for (var i = 0; i < 4 * Second && !CubeBonus.gotCubeBonus; i++)
        {
            Player.ApplyMoveTowards(Vector2.UnitY, 1);
            Frames(1);
        }
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>Compared with somebody who lets them come to life first.</summary>
    [Explicit, GameTest]
    public void It_pays_to_fire_at_the_belt() => Tricks.Pays(static seed => Tricks.Play("Game_SA_E5_1", seed, FireAtBelt), than: static seed => Tricks.Play("Game_SA_E5_1", seed, static _ =>
    {
        // The player compared with holds his fire as long as a foe is unfinished; the callback
        // itself does nothing and returns false.
        Scene.Find<TestPlayer>()!.Spares = static foe => foe.Object.Find<Unfinished>() != null;
        return false;
    }));

    [GameTest]
    public void A_shot_at_the_catch_of_the_tape_takes_along_all_who_stand_beside_it()
    {
        Enter("Game_SA_E5_3");
        Player.Injure(0);
        var (tape, cube) = (Scene.Find<SteelTape>()!, Scene.Find<CubeBonus>()!);
        while (!tape.IsReady)
            Frames(1);
        var place = tape.Object.Position;
        // Chosen before the shot and turned into an array, since the tape moves and kills, and a
        // later query would find others.
        var beside = Foes.Alive.Where(foe => Math.Abs(foe.Object.Position.Z - place.Z) < 3.8f).ToArray();
        // More than one must stand there, and the cube must still be hidden, or the last assertion
        // would hold without any shot.
        Assert.That((beside.Length > 1, cube.meshObject.IsActive), Is.EqualTo((true, false)));
        Player.Object.Position = place - Vector3.UnitZ * 7;
        Frames(2);
        Player.AIRequestFireAt(place + new Vector3(0, 0.6f, 0));
        Frames(3 * Second);
        // Each loses the same 1800, and all end up close to where the tape lay, so they were
        // dragged and not merely hurt.
        Assert.That(beside.Select(static foe => foe.maxHp - foe.hp), Is.All.EqualTo(1800));
        Assert.That(beside.Select(foe => Vector3.Distance(foe.Object.Position, place)), Is.All.LessThan(TapeCaseModel.Mouth + 5.4f));
        Assert.That(cube.meshObject.IsActive);
    }

    [Explicit, GameTest]
    public void It_pays_to_shoot_at_the_catch() => Tricks.Pays("Game_SA_E5_3", LetTheTapeGo);

    [Explicit, GameTest]
    public void It_pays_to_be_a_parcel() => Tricks.Pays("Game_SA_E5_0", Ride);

    /// <summary>He sits still until he is there.</summary>
    static bool Ride(NetTankBody tank)
    {
        var (start, end) = (Belts.MinBy(static belt => belt.Z), Belts.MaxBy(static belt => belt.X));
        var here = tank.Object.Position;
        // Leaves him to himself once he has arrived, beyond the last belt piece in both
        // directions, and also as soon as somebody gapes or fewer than 6 foes are alive. The &&
        // binds tighter than the ||.
        if (here.Z > end.Z - 1 && here.X > end.X || Gaping > 0 || Foes.Alive.Count() < 6)
            return false;
        // Sitting still counts only on a belt, within 2 metres of a piece, and when he is either a
        // metre along or already in a carton. Otherwise he drives to the start.
        return Belts.Any(belt => Vector3.Distance(belt, here) < 2) && (here.Z > start.Z + 1 || Scene.FindAll<Carton>().Any(static carton => carton.Rider == Player.Object))
            || Tricks.Drive(tank, start);
    }

    /// <summary>He takes them as they come out of the factory, and aims ahead: they ride.</summary>
    static bool FireAtBelt(NetTankBody tank)
    {
        const float Ride = 3.2f, Reach = 12;
        // The row is the Z shared by most belt pieces.
        var row = Belts.GroupBy(static belt => belt.Z).MaxBy(static belts => belts.Count())!.Key; // there they ride to the right
        if (OnTheBelt is not { } target || Vector3.Distance(target.Object.Position, tank.Object.Position) > Reach || Math.Abs(target.Object.Position.Z - row) > 1)
            return false;
        // Aims where the target will be: at 3.2 metres a second and half a second of flight, 1.6
        // metres to the right of its centre.
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(target.Center + Vector3.UnitX * (Ride * tank.turret!.SecondsTo(target.Center)));
        return true;
    }

    static bool LetTheTapeGo(NetTankBody tank)
    {
        // Nothing to do once the tape is gone, so the player goes on fighting as usual.
        if (Scene.Find<SteelTape>() is not { IsGone: false, Object.Position: var place } tape)
            return false;
        // He heads for a place 7 metres before the tape but stops driving within 9, and from there
        // waits for tape and gun to be ready.
        if (Vector3.Distance(place, tank.Object.Position) > 9)
            return Tricks.Drive(tank, place - Vector3.UnitZ * 7);
        if (tape.IsReady && tank.AIFinishCD())
            tank.AIRequestFireAt(place + new Vector3(0, 0.6f, 0));
        return true;
    }
}

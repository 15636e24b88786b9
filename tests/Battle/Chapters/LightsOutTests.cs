/*
 * Checks the dark level Game_SA_E4_0: what guards see by their lamps, the pool of light around the
 * player, the answer to a shot and the way to the foot switch. Cell turns a column and row into a
 * place, and ClothAt finds the cloth that lies there. Some tests set the player down directly and
 * run frames, while others let Hands play with a seed. The last test compares the hit points lost
 * by a player who steals to the switch with those of one who simply fights.
 */
using Game.Ai.Guards;
using Game.Battle.Chapters.E4;
using Game.Battle.Lessons;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Surroundings;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class LightsOutTests
{
    const string Level = "Game_SA_E4_0";

    static List<AITankController> Guards => Scene.FindAll<AITankController>();
    /// <summary>
    /// Needs a living OwnLamp, so it cannot be read once the lamp is gone.
    /// </summary>
    static Decal Pool => Scene.Find<OwnLamp>()!.Object.FindBelow<Decal>()!;

    /// <summary>The middle of a cell, counted from the upper left corner of the floor.</summary>
    static Vector3 Cell(int column, int row) => new(column * 3 - 22.5f, 0, 22.5f - row * 3);

    /// <summary>
    /// First throws if no cloth lies within one unit of the place. The callers then use the cloth's
    /// own position, not the middle of the cell.
    /// </summary>
    static SceneObject ClothAt(Vector3 place)
    {
        SceneObject[] cloths = [.. Scene.Find<BushReginController>()!.Object.Children];
        return cloths.First(cloth => Vector3.Distance(cloth.Position, place) < 1);
    }

    /// <summary>In the light of a lamp, at the same place, with the cloth and without it.</summary>
    [GameTest]
    public void Under_a_cloth_guards_do_not_see_one()
    {
        _ = new Hands(Level, seed: 1);
        // Cell(7, 8) is x = 7 * 3 - 22.5 = -1.5 and z = 22.5 - 8 * 3 = -1.5.
        var (guard, cloth) = (Guards[0], ClothAt(Cell(7, 8)));
        Player.ChangePosition(cloth.Position);
        var way = ((guard.wayPoints[0].Position - cloth.Position) with { Y = 0 }).Normalised(); // he looks where he drives
        // The guard stands six units behind the cloth on the line to his first way point, so that
        // driving on and looking at the cloth are the same direction.
        guard.TankBody!.ChangePosition(cloth.Position with { Y = 0 } - way * 6);
        guard.Object.Rotation = Space.Look(way);
        Frames(Second / 2);
        // The light on the player is proved first. That the guard still patrols can then be put
        // down to the cloth and not to darkness.
        Assert.That(guard.Object.Get<GuardLamp>().Shines(Player.Object.Position));
        Assert.That(guard.aiState, Is.EqualTo(AIState.Patrol));
        cloth.Destroy();
        Frames(5);
        Assert.That(guard.aiState, Is.EqualTo(AIState.Locking));
    }

    /// <summary>It would tell where he is, and where he begins an elephant shines.</summary>
    [GameTest]
    public void The_floor_is_lit_around_the_player_but_not_where_he_begins_or_under_a_cloth()
    {
        _ = new Hands(Level, seed: 1);
        var start = Player.Object.Position;
        // The elements are evaluated from left to right, so he is moved in this order. Coming back
        // to the open cell and to the start shows that the light returns and goes out again.
        Assert.That(new[] { LightAt(start), LightAt(Cell(4, 5)), LightAt(ClothAt(Cell(7, 8)).Position), LightAt(Cell(4, 5)), LightAt(start) },
            Is.EqualTo(new[] { 0, 0.85f, 0, 0.85f, 0 }).Within(0.02f));

        static float LightAt(Vector3 place)
        {
            Player.ChangePosition(place);
            // The pool gets a second to fade to its new strength before its alpha is read.
            Frames(Second);
            Assert.That(Vector3.Distance(Pool.Object.Position, Player.Object.Position), Is.LessThan(0.1f));
            return Pool.Color.A;
        }
    }

    /// <summary>Neither a wreck nor a bright room has any use for it.</summary>
    [GameTest]
    public void That_light_goes_out_with_him_and_for_good_when_he_has_switched_on_the_lamp()
    {
        var hands = new Hands(Level, seed: 1);
        Player.ChangePosition(Cell(4, 5));
        hands.Wait(1);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        Assert.That((Player.hp, Pool.Color.A), Is.EqualTo((0, 0f)).Within(0.02f));
        hands.Wait(4);
        Assert.That((Player.hp > 0, Pool.Color.A), Is.EqualTo((true, 0.85f)).Within(0.02f));
        // The switch has to remove the lamp itself, hence the check for null and not for an alpha
        // of 0.
        Player.ChangePosition(Scene.Find<FootSwitch>()!.Object.Position);
        hands.Wait(3);
        Assert.That(Scene.Find<OwnLamp>(), Is.Null);
    }

    [GameTest]
    public void A_shot_calls_all_guards_and_they_find_back_to_their_rounds()
    {
        var hands = new Hands(Level, seed: 1);
        // The place is remembered before he is moved away, since the guards are to search where
        // the shot was fired.
        var (guards, middle) = (Guards, Player.Object.Position);
        hands.ShootAt(middle + new Vector3(0, 0, -6));
        Assert.That(guards.Select(static guard => guard.IsCalled), Is.All.True);
        Player.ChangePosition(ClothAt(Cell(1, 15)).Position);
        hands.Wait(7);
        // One guard within 8 units is enough here, whereas all of them must have come back later.
        Assert.That(guards.Min(guard => Vector3.Distance(guard.Object.Position, middle)), Is.LessThan(8), "they look for him where he was");
        hands.Wait(25);
        Assert.That(guards.Select(static guard => guard.IsCalled), Is.All.False);
        // After 32 seconds in all, each guard must be within 12 units of one of his own way
        // points.
        Assert.That(guards.Select(static guard => guard.wayPoints.Min(corner => Vector3.Distance(corner.Position, guard.Object.Position))), Is.All.LessThan(12));
    }

    /// <summary>There is no other way to the switch than through that of the torch. The arrow waits with him until it is out.</summary>
    [GameTest]
    public void Whoever_follows_the_arrow_to_the_switch_is_not_burnt([Range(0, 4)] int delay)
    {
        // The five delays let him set out 4 to 8 seconds into the level, so that he meets the
        // torch at different points of its turn.
        Enter(Level, seconds: 4 + delay);
        HoldDrivers();
        // With the guards gone, a loss of hit points cannot come from their guns.
        foreach (var guard in Guards)
            guard.TankBody!.SerApplyDead(DeadType.DamageDead);
        var (arrow, step) = (Scene.Find<LeadArrow>()!, TeachStep.currentTeachStep!);
        // Runs one frame a turn for at most 30 seconds. While the arrow is hidden he stands still,
        // unless he is within 4 units of the step and can go straight to it.
        for (var i = 0; i < 30 * Second && !step.IsFinished; i++, Frames())
            if (arrow.Look.IsActive)
                Player.ApplyMoveTowards(arrow.Object.Forward.XZ_To_Vector2(), 1);
            else if (Vector3.Distance(Player.Object.Position, step.Object.Position) < 4)
                Player.ApplyMoveTowards((step.Object.Position - Player.Object.Position).XZ_To_Vector2(), 1); // he sees the mark
        Assert.That((step.IsFinished, Player.hp), Is.EqualTo((true, Player.maxHp)));
    }

    [GameTest]
    public void Who_steals_to_the_switch_gets_away_with_less()
    {
        var (withTrick, without) = (0, 0);
        // Each seed is played both ways, and the losses are summed over all four, so a single
        // unlucky run does not decide.
        for (var seed = 1; seed <= 4; seed++)
        {
            var thief = new Hands(Level, seed);
            foreach (var place in new[] { Cell(12, 11), Cell(15, 8), Cell(14, 6), Cell(13, 1) })
            {
                // He waits in the dark while the way is watched, but drives on at once when a lamp
                // has him. IsWatched tests each guard's lamp at every fifth of the way, the goal
                // included.
                while (!IsLit && IsWatched(place))
                    thief.Wait(0.1f);
                thief.DriveTo(place, seconds: 6);
            }
            // The route must end on the switch; otherwise the comparison would measure something
            // else.
            Assert.That(Scene.Find<FootSwitch>()!.IsOn);
            thief.Wait(1.5f); // until the bulb burns
            thief.LetGo();
            withTrick += LossOf(thief);
            var brawler = new Hands(Level, seed);
            brawler.LetGo();
            without += LossOf(brawler);
        }
        // If the brawler loses 5000 in all, the thief must lose less than 4000.
        Assert.That(withTrick, Is.LessThan(without * 0.8f));
    }

    /// <summary>In hit points, all lives together.</summary>
    static int LossOf(Hands hands)
    {
        // With 1000 hit points a life, 2 deaths and 400 left, the loss is 3 * 1000 - 400 = 2600:
        // two whole lives and 600 of the third.
        var loss = (hands.Deaths + 1) * Player.maxHp - Player.hp;
        TestContext.Out.WriteLine($"{hands.Seconds:0} s, {hands.Deaths} deaths, {loss} hit points lost");
        return loss;
    }

    /// <summary>Whether the player stands in the light of a guard. Then waiting does not help.</summary>
    static bool IsLit => BaseCampObject.localCampObject is { } player && Scene.FindAll<GuardLamp>().Exists(lamp => lamp.Shines(player.Object.Position));

    /// <summary>Whether a lamp or a torch shines on the way there.</summary>
    static bool IsWatched(Vector3 place) => BunkerTurret.IsLightBetween(Player.Object.Position, place)
        || Scene.FindAll<GuardLamp>().Exists(lamp => Enumerable.Range(1, 5).Any(step => lamp.Shines(Vector3.Lerp(Player.Object.Position, place, step / 5f))));
}

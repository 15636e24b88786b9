/*
 * Follows a guarding tank through its states and along its rounds. Post puts a tank of team 2 on
 * the field with the given AITankController and returns that controller, through which the tests
 * read state, place and speed. One test moves the player in and out of sight and waits for each
 * state in turn, so its steps depend on their order. The others let the guard patrol alone and
 * measure where it went.
 */
using Game.Ai.Guards;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>Tanks that stand guard.</summary>
public sealed class GuardTests
{
    const string Field = "............/............/............/............/............/............/............/............";

    [GameTest]
    public void He_aims_and_fires_at_whom_he_sees_and_looks_out_for_him_when_he_is_gone()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        var (mind, player) = (Post(new() { delayActivate = 0, patrolType = PatrolType.WayPointPatrol }), TankField.Put("E1", new(0, 0, 6)));
        battle.Until(() => mind.aiState == AIState.Locking);
        var start = Time.Now;
        battle.Until(() => mind.aiState == AIState.CD);
        // Between seeing him and firing lie 1.5 s of aiming.
        Assert.That(Time.Now - start, Is.EqualTo(1.5).Within(0.1));
        battle.Until(() => player.hp < player.maxHp);

        player.ChangePosition(new(0, 0, -9));
        battle.Until(() => mind.aiState == AIState.LostTarget);
        // After one second out of sight the guard still looks for him; after the two seconds
        // further down he has gone back to his patrol.
        battle.Frames(Second);
        Assert.That(mind.aiState, Is.EqualTo(AIState.LostTarget));
        player.ChangePosition(new(0, 0, 6));
        battle.Frames(3);
        Assert.That(mind.aiState, Is.EqualTo(AIState.Locking), "he has not forgotten him yet");

        player.ChangePosition(new(0, 0, -9));
        battle.Frames(2 * Second);
        Assert.That(mind.aiState, Is.EqualTo(AIState.Patrol));
        // The player is still at z = -9, where he was forgotten. Naming him as the source of the
        // damage is what brings the guard back to aiming.
        mind.TankBody!.SerAPI_ApplyDamage(new() { damage = 100 }, player.Object);
        battle.Until(() => mind.aiState == AIState.Locking); // he looks for who has hit him
    }

    [GameTest]
    [TestCase(PatrolType.NavPathPatrol, 6, 30, TestName = "He may go anywhere")]
    [TestCase(PatrolType.RectPatrol, 1, 3.3f, TestName = "He may stay near his post")]
    [TestCase(PatrolType.WayPointPatrol, 9.4f, 10.1f, TestName = "He may go from point to point")]
    public void Rounds(PatrolType type, float farthest, float most)
    {
        Chance.Source = new Random(2).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        var mind = Post(new() { delayActivate = 0, aiSpeed = 3, patrolType = type, wayPoints = [Place(new("1", at: new(0, 0, 10))), Place(new("2", at: new(5, 0, 0)))] });
        var (far, distance, last) = (0f, 0f, default(Vector3));
        for (var i = 0; i < 25 * Second; i++)
        {
            battle.Frames();
            // far is the greatest distance from the origin, while distance adds up the way driven
            // in each frame.
            var place = mind.Object.Position;
            (far, distance, last) = (Math.Max(far, place.Length()), distance + Vector3.Distance(place, last), place);
        }
        // Clamp and Max give back the measured value only if it lies within bounds. Near the post,
        // 2 stays 2 and passes, but 4 becomes 3.3 and differs. The way driven must be at least 30
        // m, so nobody passes by standing still.
        Assert.That((far, distance), Is.EqualTo((float.Clamp(far, farthest, most), Math.Max(distance, 30))));
    }

    /// <summary>There he goes where everybody goes. Where no way leads on, he waits for a better idea.</summary>
    [GameTest]
    public void Online_he_keeps_his_speed_and_drives_nowhere_without_a_way()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var mind = Post(new() { delayActivate = 0, aiSpeed = 1 });
        // Read before any frame runs, to show that aiSpeed = 1 changes nothing here.
        var speed = mind.TankBody!.BuffSpeed.BaseV;
        mind.Object.Position = new(20, 0, 5);
        battle.Frames(10 * Second);
        Assert.That((mind.patrolType, mind.TankBody.BuffSpeed.BaseV), Is.EqualTo((PatrolType.NavPathPatrol, speed)));
        Assert.That(Vector3.Distance(mind.Object.Position, new(20, 0, 5)), Is.LessThan(0.5f));
    }

    static AITankController Post(AITankController mind)
    {
        TankField.Put("E1", team: 2, isPlayer: false, before: tank => tank.Add(mind));
        return mind;
    }
}

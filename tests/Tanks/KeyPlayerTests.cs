/*
 * Plays a tank with randomly chosen driving keys and judges it by what it destroyed and how far it
 * drove. The loop presses keys, replaces fallen enemies and compares the own tank with the frame
 * before, while Count gets kills and hits from the global damage event, to which it is attached
 * only while the loop runs.
 */
using Game.Ai;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Battle;

namespace Tests.Tanks;

/// <summary>Somebody at a keyboard plays each tank with a skill for ten minutes, against three of the others, on the proving ground.</summary>
public sealed class KeyPlayerTests
{
    static readonly Key[] Ways = [Key.W, Key.A, Key.S, Key.D];

    /// <summary>Half a minute for all: run it when something has changed that all tanks do.</summary>
    [Explicit, GameTest, TestCaseSource(typeof(TankField), nameof(TankField.Skilled))]
    public void Ten_minutes_at_the_keys(string type)
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(300);
        TankNetWorkManager.AskForTank(Enum.Parse<TankType>(type), null);
        battle.Frames(50);
        // Every third of the other types, counted without the one played: places 0, 3 and 6, and
        // fewer if the list ends before.
        var foes = TankField.Skilled.Where(other => other != type).Index().Where(foe => foe.Index % 3 == 0).Select(static foe => foe.Item).Take(3).ToArray();
        var tanks = new NetTankBody?[foes.Length];
        var (kills, deaths, hits, shots, way, wasAlive, wasLoaded, last) = (0, 0, 0, 0, 0f, true, true, FriendsBattle.Own.Object.Position);
        BaseLifeObject.onGotDamageInfoGlobal += Count;
        var held = Key.W;
        for (var frame = 0; frame < 600 * Second; frame++, battle.Frames(1))
        {
            // Every two seconds a slot that is empty, or whose tank is dead or destroyed, gets a
            // new enemy at x = -12, 0 or 12.
            for (var i = 0; i < foes.Length && frame % 100 == 0; i++)
                if (tanks[i] is not { IsDestroyed: false, hp: > 0 })
                {
                    tanks[i] = TankField.Put(foes[i], new(-12 + 12 * i, 0, 9), team: 2, isPlayer: false);
                    tanks[i]!.Object.Add(new BTTankController { Character = BTAILevel.DodgePVPAI });
                }
            if (frame % 70 == 0)
            {
                InputDevices.Release(held);
                InputDevices.Press(held = Chance.Of(Ways));
            }
            Tap(Key.Space, frame, every: 20);
            Tap(Key.Q, frame, every: 150);
            Tap(Key.E, frame + 75, every: 150);
            // The frame still runs after this, since it is the loop's own step.
            if (BaseCampObject.localCampObject is not NetTankBody own)
                continue;
            deaths += wasAlive && own.hp <= 0 ? 1 : 0;
            wasAlive = own.hp > 0;
            // Counts only the change from loaded to loading, so one reload is one shot. A tank
            // without a turret counts as loaded.
            shots += wasLoaded && own.turret is { fireCD.FinishedCD: false } ? 1 : 0;
            wasLoaded = own.turret is not { fireCD.FinishedCD: false };
            // A step is capped at one metre, so coming back elsewhere after a death adds hardly
            // anything to the way.
            way += Math.Min(1, Vector3.Distance(last, own.Object.Position));
            last = own.Object.Position;
        }
        BaseLifeObject.onGotDamageInfoGlobal -= Count;
        TestContext.Out.WriteLine($"KEYS {type} against {string.Join(", ", foes)}: {kills} destroyed, {deaths} lost, {hits} hits by {shots} shots, {way:0} m driven");
        Assert.That((kills, way), Is.GreaterThan((2, 300f)));

        void Count(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker)
        {
            if (victim == attacker || attacker == null || attacker != BaseCampObject.localCampObject)
                return;
            hits++;
            kills += info.isFatalDamage ? 1 : 0;
        }
    }

    /// <summary>
    /// Holds the key for five frames in each round; every must be more than 5, or the release is
    /// never reached.
    /// </summary>
    static void Tap(Key key, int frame, int every)
    {
        if (frame % every == 0)
            InputDevices.Press(key);
        else if (frame % every == 5)
            InputDevices.Release(key);
    }
}

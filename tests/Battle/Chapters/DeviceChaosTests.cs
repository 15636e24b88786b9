/*
 * Upsets a level forty times at random, lets it settle, and then checks that nothing is left
 * stuck. Upset picks one event and tells it in words, which are written out before the checks so
 * that a failure can be followed. Roam then tries whether the player can really drive, and at last
 * all foes are felled to see that victory comes.
 */
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;

namespace Tests.Battle.Chapters;

/// <summary>Whoever dies, comes back or gets in the way while a device is at work: in the end the player can drive, nobody is lost, and the level has an end.</summary>
public sealed class DeviceChaosTests
{
    /// <summary>Metres above the ground: there some wait for their turn, and nothing reaches them.</summary>
    const float Sky = 12;

    /// <summary>Those of the later chapters, where devices carry tanks about.</summary>
    static readonly string[] Levels = [.. ChapterTests.Levels.Where(static level => string.CompareOrdinal(level, "Game_SA_E5") > 0)];

    [GameTest, TestCaseSource(nameof(Levels))]
    public void Devices_let_everybody_go_again(string level)
    {
        var (random, hands, story) = (new Random(1), new Hands(level, seed: 1), new List<string>());
        for (var i = 0; i < 40; i++)
        {
            story.Add($"{hands.Seconds:0.0} s: {Upset(random)}");
            hands.Wait(random.Next(3) == 0 ? 0.1f : 2 * random.NextSingle());
        }
        // Forty seconds pass in any case, and up to twenty more while there is no player. He may
        // come back between two passes, so he is made invincible again in each.
        for (var i = 0; i < 40 || NetTankBody.Player == null && i < 60; i++)
        {
            NetTankBody.Player?.SerSetInvincible = true;
            Frames(Second);
        }
        TestContext.Out.WriteLine(string.Join('\n', story));
        // Without a player both values are null and this fails, so the lines below can rely on
        // him.
        Assert.That((NetTankBody.Player?.canMove, NetTankBody.Player?.RigidBody!.IsKinematic), Is.EqualTo((true, false)));
        foreach (var tank in Foes.Alive.Append(NetTankBody.Player!).Where(static tank => tank.Object.Position.Y < Sky))
            Assert.That(Vector3.Distance(NavGround.instance!.Nearest(tank.Object.Position), tank.Object.Position), Is.LessThan(6), $"{tank.nickName} at {tank.Object.Position}");
        // Roam drives him about, and is called only if the level is not won yet.
        Assert.That(Hands.IsWon || Roam() > 0.7f, "he is stuck");
        foreach (var foe in Foes.Alive.ToArray())
            foe.SerApplyDead(DeadType.DamageDead);
        Frames(20 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    /// <summary>
    /// The cases are tried in order, and a guard that fails passes the number on. A 3 without any
    /// device moves the player instead, and without a player it ends as "nothing". A 7 needs three
    /// foes below Sky, so this event does not take the last two of them.
    /// </summary>
    static string Upset(Random random)
    {
        switch (random.Next(10))
        {
            case < 5 when NetTankBody.Player is { } player && Scene.Active.FindAllBelow<ShotTrigger>().ToArray() is { Length: > 0 } devices:
                var device = devices[random.Next(devices.Length)].Object.Position;
                if (random.Next(2) == 0)
                    Put(player, device, random.Next(-5, 6), random.Next(-5, 6));
                player.AIRequestFireAt(device + new Vector3(0, 0.5f, 0));
                return $"he fires at {device}";
            case < 7 when NetTankBody.Player is { } player:
                // The place of the cube is added even if there is none, then as the origin, so
                // there is at least one to choose from.
                var places = Foes.Alive.Select(static foe => foe.Object.Position).Append(Scene.Find<CubeBonus>()?.Object.Position ?? default).ToArray();
                Put(player, places[random.Next(places.Length)], random.Next(-2, 3), random.Next(-2, 3));
                return $"he is at {player.Object.Position}";
            case 7 when Foes.Alive.Where(static foe => foe.Object.Position.Y < Sky).ToArray() is { Length: > 2 } foes:
                var fallen = foes[random.Next(foes.Length)];
                fallen.SerApplyDead(DeadType.DamageDead);
                return $"{fallen.nickName} falls at {fallen.Object.Position}";
            case 8:
                NetTankBody.Player?.SerApplyDead(random.Next(2) == 0 ? DeadType.DamageDead : DeadType.DrownDead);
                return "he falls";
            default:
                return "nothing";
        }
    }

    /// <summary>
    /// Nearest brings a point that lies off the drivable ground back onto it.
    /// </summary>
    static void Put(NetTankBody tank, Vector3 beside, float x, float z) => tank.Object.Position = NavGround.instance!.Nearest(beside + new Vector3(x, 0, z));

    /// <returns>How far he gets, in metres, if he tries each direction for a second.</returns>
    static float Roam()
    {
        var (from, farthest) = (NetTankBody.Player!.Object.Position, 0f);
        // Each direction starts where the one before ended, but the distance is measured from the
        // first place, and the largest counts.
        foreach (var way in new Vector2[] { new(0, 1), new(1, 0), new(0, -1), new(-1, 0) })
            for (var i = 0; i < Second && NetTankBody.Player is { } player; i++)
            {
                player.ApplyMoveTowards(way, 1);
                Frames();
                farthest = Math.Max(farthest, Vector3.Distance(from, player.Object.Position));
            }
        return farthest;
    }
}

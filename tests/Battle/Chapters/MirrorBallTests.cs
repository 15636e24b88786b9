using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Battlefield.Ballroom;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Framework.Music;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class MirrorBallTests
{
    const string Level = "Game_SA_E4_4";

    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static IReadOnlyList<BaseLifeObject> Enemies => GameOverDetector.Instance!.Enemies;

    static BaseLifeObject King => Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E101);

    static void Enter()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(Level);
        Frames(2);
    }

    /// <summary>Five of them, beside five who know nothing of it.</summary>
    [GameTest]
    public void Who_dances_ahead_of_the_light_wins_sooner_and_falls_less()
    {
        const int Players = 5;
        var fallen = 0;
        ChapterTests.Run[] plain = [.. Enumerable.Range(1, Players).Select(static seed => ChapterTests.Play(Level, seed))];
        ChapterTests.Run[] dancing = [.. Enumerable.Range(1, Players).Select(seed => ChapterTests.Play(Level, seed, trick: () => Dance(ref fallen)))];
        TestContext.Out.WriteLine($"plain: {string.Join(", ", plain)}; dancing: {string.Join(", ", dancing)}, and {fallen} while they danced");
        Assert.That(fallen + dancing.Sum(static run => run.Deaths), Is.LessThan(plain.Sum(static run => run.Deaths)));
        Assert.That(dancing.Sum(static run => run.Seconds), Is.LessThan(plain.Sum(static run => run.Seconds)));
    }

    /// <summary>Round the floor, a few steps before the next beam that comes, until none comes any more. He fires at whom he sees.</summary>
    static int Dance(ref int fallen)
    {
        const float Away = 15, Lead = 15;
        var (beam, ball, steps) = (Scene.Find<BunkerTurret>()!.Object, Scene.Find<Turntable>()!.Object.Position, 0);
        for (; steps < 150 * Second && beam.IsActive; steps++)
        {
            Frames(1);
            if (NetGameController.instance!.StandAloneGameState == StandAloneState.DelayingTryRevive && Time.Scale == 0)
            {
                fallen++;
                ReviveView.Instance!.OnReviveButtonClick();
            }
            if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } tank)
                continue;
            var way = (tank.Object.Position - ball) with { Y = 0 };
            var ahead = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z) - MathF.Atan2(beam.Forward.X, beam.Forward.Z));
            var step = Vector3.Transform(way, Space.Turn(0, Lead - (ahead % 90 + 90) % 90)).Normalised() * Away - way;
            if (step.Length() > 0.4f)
                tank.ApplyMoveTowards(new(step.X, step.Z), 1);
            if (tank.AIFinishCD() && Enemies.Where(Sees).MinBy(enemy => Vector3.Distance(enemy.Object.Position, tank.Object.Position)) is { } target)
                tank.AIRequestFireAt(target.Center);
        }
        return steps / Second;
    }

    static bool Sees(BaseLifeObject enemy)
    {
        var eyes = Player.Object.Position + new Vector3(0, 0.8f, 0);
        return World.Ray(eyes, enemy.Center - eyes, out var hit, triggers: false, except: Player.RigidBody) && hit.Body?.Object == enemy.Object;
    }

    [GameTest]
    public void With_the_king_the_beams_go_and_with_the_last_the_room_whirls()
    {
        Enter();
        Frames(8 * Second);
        Assert.That(Scene.FindAll<BunkerTurret>(), Has.Count.EqualTo(BallOfMirrors.Beams));
        King.SerApplyDead(DeadType.DamageDead);
        Frames(5);
        Assert.That(Scene.FindAll<BunkerTurret>(), Is.Empty);
        Assert.That(Scene.Find<Turntable>()!.IsWhirling, Is.False);
        foreach (var knight in Enemies.ToArray())
            knight.SerApplyDead(DeadType.DamageDead);
        Frames(5);
        Assert.That(Scene.Find<Turntable>()!.IsWhirling);
        Frames(5 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    [GameTest]
    public void The_cube_shows_itself_in_the_light_that_stands_still()
    {
        Enter();
        var cube = Scene.Find<CubeBonus>()!;
        var place = cube.Object.Position;
        Frames(5 * Second);
        Assert.That((cube.meshObject.IsActive, cube.Object.Find<Decal>() != null, cube.Object.Position), Is.EqualTo((false, true, place)));
        Player.Object.Position = place + new Vector3(3, 0, 0);
        Frames(3);
        Assert.That((cube.meshObject.IsActive, CubeBonus.gotCubeBonus), Is.EqualTo((true, false)));
        Player.Object.Position = place;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>One hears when they will burn.</summary>
    [GameTest]
    public void Each_phrase_of_the_waltz_begins_with_the_light()
    {
        Enter();
        var (beam, heard) = (Scene.Find<BunkerTurret>()!, new List<Sound>());
        for (var step = 0; step < 20 * Second; step++)
        {
            Frames(1);
            if (Jukebox.Playing is not { } song || song == heard.LastOrDefault())
                continue;
            heard.Add(song);
            Assert.That(beam.UntilShot, Is.EqualTo(0).Within(0.1f).Or.EqualTo(5).Within(0.1f), $"{song}");
        }
        Assert.That(heard, Is.EqualTo(Songs.Waltz));
    }
}

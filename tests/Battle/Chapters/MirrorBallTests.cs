/*
 * Checks the level Game_SA_E4_4, where a king waits on a mirror ball until his knights are gone,
 * and where beams of light, a waltz and a hidden cube keep their own time. Most tests enter the
 * level at second zero and count frames from there, destroying enemies directly to reach the next
 * stage. The duel is played by Hands instead, once with Dance and once without, and just the part
 * against the king is compared.
 */
using Game.Battle;
using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Framework.Music;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class MirrorBallTests
{
    const string Level = "Game_SA_E4_4";

    static IReadOnlyList<BaseLifeObject> Enemies => GameOverDetector.Instance!.Enemies;

    /// <summary>
    /// Throws when no E101 is among the enemies, so it has to be fetched while he is still listed.
    /// </summary>
    static BaseLifeObject King => Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E101);

    /// <summary>They fight the knights alike. Then half of them ask the king for a dance.</summary>
    [Explicit, GameTest]
    public void Who_dances_ahead_of_the_light_beats_the_king_sooner_and_falls_less()
    {
        Tricks.Pays(static seed => Duel(seed, Dance), than: static seed => Duel(seed, static hands => hands.LetGo()));

        static ChapterTests.Run Duel(int seed, Action<Hands> fight)
        {
            var hands = new Hands(Level, seed);
            // The pattern matches a list of exactly one enemy who is already injured, so the
            // measuring begins when the king stands alone and has been hit.
            hands.LetGo(until: static () => Enemies is [{ InjuryFactor: > 0 }]);
            // What the knights cost is taken off again: 40 seconds and 1 death here, 100 seconds
            // and 3 deaths at the end, give 60 seconds and 2 deaths.
            var (seconds, deaths) = (hands.Seconds, hands.Deaths);
            fight(hands);
            return new(Hands.IsWon, hands.Deaths - deaths, (int)(hands.Seconds - seconds), Enemies.Count);
        }
    }

    /// <summary>Round the floor, a few steps before the next beam that comes. He fires at whom he sees.</summary>
    static void Dance(Hands hands)
    {
        const float Away = 13, Lead = 15;
        var (beam, ball) = (Scene.Find<BunkerTurret>()!.Object, Scene.Find<Turntable>()!.Object.Position);
        hands.Fight(tank =>
        {
            var way = (tank.Object.Position - ball) with { Y = 0 };
            var ahead = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z) - MathF.Atan2(beam.Forward.X, beam.Forward.Z));
            // The double remainder folds the angle into 0 to 90 also when it is negative: -100
            // gives -10, then 80. The turn is then 15 - 80 = -65 degrees, which leaves him 15
            // degrees from the beam's line, at 13 units from the ball.
            return ball + Vector3.Transform(way, Space.Turn(0, Lead - (ahead % 90 + 90) % 90)).Normalised() * Away;
        });
    }

    [GameTest]
    public void The_king_comes_last_and_his_crown_is_the_players()
    {
        Enter(Level, seconds: 0);
        Frames(8 * Second);
        var (king, ball) = ((NetTankBody)King, Scene.Find<Turntable>()!);
        Assert.That(Scene.FindAll<BunkerTurret>(), Has.Count.EqualTo(BallOfMirrors.Beams));
        // As much damage as he has hit points would destroy him anywhere else, so full health
        // proves that he is out of reach.
        king.SerAPI_ApplyDamage(new() { damage = king.maxHp }, Player.Object);
        Assert.That((king.hp, king.Object.Position.Y), Is.EqualTo((king.maxHp, BallOfMirrors.Top)).Within(0.1f), "nothing hurts him up there");
        // Where is evaluated lazily over Enemies, so the knights are copied before their deaths
        // can change it.
        foreach (var knight in Enemies.Where(enemy => enemy != king).ToArray())
            knight.SerApplyDead(DeadType.DamageDead);
        Frames(4 * Second);
        Assert.That(Vector3.Distance(king.Object.Position, Player.Object.Position), Is.GreaterThan(4), "he falls onto nobody");
        Assert.That(king.Object.Position.Y, Is.EqualTo(0).Within(0.2f));
        king.SerApplyDead(DeadType.DamageDead);
        Frames(5);
        Assert.That(Scene.FindAll<BunkerTurret>(), Is.Empty);
        // The beams go within five frames of his death, but the star comes later: it is still
        // unset here and must be the player four seconds on.
        Assert.That(ball.Star, Is.Null);
        Frames(4 * Second);
        Assert.That(ball.Star, Is.EqualTo(Player.Object));
        Frames(5 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    /// <summary>Nobody asks him whether he wants back.</summary>
    [GameTest]
    public void Who_falls_with_the_king_is_brought_back_and_crowned()
    {
        var hands = new Hands(Level, seed: 1);
        // The player is appended last, and no frame runs between the deaths, so all fall in the
        // same moment.
        foreach (var life in Enemies.Append(Player).ToArray())
            life.SerApplyDead(DeadType.DamageDead);
        hands.Wait(1);
        Frames(7 * Second);
        // Zero deaths counted by Hands means that it did not have to bring him back; the level
        // did.
        Assert.That(hands.Deaths, Is.EqualTo(0));
        Assert.That(Scene.Find<Turntable>()!.Star, Is.EqualTo(Player.Object));
        Frames(7 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverVictory));
    }

    [GameTest]
    public void The_cube_shows_itself_in_the_light_that_stands_still()
    {
        Enter(Level, seconds: 0);
        var cube = Scene.Find<CubeBonus>()!;
        var place = cube.Object.Position;
        Frames(5 * Second);
        // The cube itself is hidden, yet its decal is there and it has not moved.
        Assert.That((cube.meshObject.IsActive, cube.Object.Find<Decal>() != null, cube.Object.Position), Is.EqualTo((false, true, place)));
        Player.Object.Position = place + new Vector3(3, 0, 0);
        Frames(3);
        // Three units away is near enough to see it and too far to take it.
        Assert.That((cube.meshObject.IsActive, CubeBonus.gotCubeBonus), Is.EqualTo((true, false)));
        Player.Object.Position = place;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>One hears when they will burn.</summary>
    [GameTest]
    public void Each_phrase_of_the_waltz_begins_with_the_light()
    {
        Enter(Level, seconds: 0);
        var (beam, heard) = (Scene.Find<BunkerTurret>()!, new List<Sound>());
        // Goes by single frames so that a change of song is noticed in the frame in which it
        // happens, while UntilShot still belongs to it.
        for (var step = 0; step < 20 * Second; step++)
        {
            Frames(1);
            // Skips silence and a song that goes on, so a phrase is noted once, at its beginning.
            if (Jukebox.Playing is not { } song || song == heard.LastOrDefault())
                continue;
            heard.Add(song);
            // A phrase may start as the beam fires or with five seconds to go, each within a tenth
            // of a second.
            Assert.That(beam.UntilShot, Is.EqualTo(0).Within(0.1f).Or.EqualTo(5).Within(0.1f), $"{song}");
        }
        // The whole waltz must be heard in its order within the 20 seconds.
        Assert.That(heard, Is.EqualTo(Songs.Waltz));
    }
}

/*
 * Plays the level Game_SA_E8_4 and checks the quarrel among its kings, the clue, the cube under
 * the cake and the ending that follows the last king. Each test loads the level by Enter, changes
 * the scene directly through positions, damage or deaths, and then runs frames in which the game
 * answers. Progress read from PlayerData has to be set before Enter. King and Hit choose and hurt
 * a single king, while Win destroys all of them at once for tests that need nothing but the
 * ending.
 */
using Game.Battle;
using Game.Battle.Chapters.E3.Cats;
using Game.Battle.Chapters.E8;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Sounds;
using Game.Framework.Music;
using Game.Presentation.Cameras;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class LastSliceTests
{
    /// <summary>
    /// Single throws unless exactly one enemy has this type, so a changed cast fails here and not
    /// in a later assertion.
    /// </summary>
    static NetTankBody King(TankType type) => GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().Single(king => king.tankType == type);

    /// <summary>
    /// The damage is dealt in the name of the player's own object, so whatever quarrel follows is
    /// the game's doing and not that of a faked attacker.
    /// </summary>
    static void Hit(NetTankBody king) => king.SerAPI_ApplyDamage(new() { damage = 100 }, BaseCampObject.localCampObject!.Object);

    [GameTest]
    public void Who_is_hit_blames_the_king_beside_whom_the_player_stands()
    {
        Enter("Game_SA_E8_4");
        var (player, victim, neighbour, far) = (Player, King(TankType.T100), King(TankType.T101), King(TankType.E11));
        player.ChangePosition(neighbour.Object.Position + new Vector3(0, 0, -4));
        Frames(2);
        Hit(victim);
        // No frame runs between the hit and this check, so the hostility has to arise within the
        // damage call. It is expected towards the far king as well as the neighbour.
        Assert.That((victim.IsHostile(neighbour), victim.IsHostile(far)), Is.EqualTo((true, true)));
        Frames(15 * Second);
        Assert.That((victim.teamID, neighbour.teamID), Is.EqualTo((1, 1)), "they have made it up");
    }

    /// <summary>So it begins: he shoots at one of the two beside whom he is, and gets out of their way.</summary>
    [GameTest]
    public void Two_who_quarrel_hurt_each_other_and_not_the_player_between_them()
    {
        Enter("Game_SA_E8_4");
        var (player, one, other) = (Player, King(TankType.E101), King(TankType.T100));
        Hit(one);
        for (var frame = 0; frame < 12 * Second; frame++)
        {
            // He drives for the first two seconds to get out of the way and then stands still for
            // the other ten, since default is a zero direction.
            player.ApplyMoveTowards(frame < 2 * Second ? new(1, -0.5f) : default, 1);
            Frames();
        }
        // The losses of both kings are added, so 1200 and 900 would do. The single hit of 100
        // cannot explain such a sum; they must have hurt each other.
        Assert.That(one.maxHp - one.hp + other.maxHp - other.hp, Is.GreaterThan(2000));
        Assert.That(player.maxHp - player.hp, Is.LessThan(1000));
    }

    /// <summary>One cannot stand beside one king, and shoot another.</summary>
    [GameTest]
    public void When_one_king_is_left_the_clue_speaks_no_more_of_two()
    {
        Enter("Game_SA_E8_4");
        var kings = GameOverDetector.Instance!.Enemies.ToArray();
        // The last king is spared. The clue is checked before each death, thus with every number
        // of kings from all of them down to two.
        foreach (var king in kings.SkipLast(1))
        {
            Assert.That(Clue.Text, Is.EqualTo(Localization.Get("task_E8_4")));
            king.SerApplyDead(DeadType.DamageDead);
            Frames(2);
        }
        Assert.That(Clue.Text, Is.EqualTo(Localization.Get("GMIT_In_MissionMode")));
    }

    /// <summary>With each king a slice goes, and the cake gets smaller.</summary>
    [GameTest]
    public void What_is_under_the_cake_is_to_be_had_once_two_kings_have_gone()
    {
        Enter("Game_SA_E8_4");
        var player = Player;
        // The kings left alive must not destroy him on the way, or a failed try would say nothing
        // about the cake.
        player.internalInvincible = true;
        var cube = Scene.Find<CubeBonus>()!.Object.Position;
        Reach();
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        King(TankType.E11).SerApplyDead(DeadType.DamageDead);
        King(TankType.T101).SerApplyDead(DeadType.DamageDead);
        Reach();
        Assert.That(CubeBonus.gotCubeBonus);

        // Tries to drive into the cube and leaves the verdict to the caller. It runs once with all
        // kings alive and once with two gone, from the same starting place.
        void Reach()
        {
            // He starts 4.5 units short of the cube along Z and is driven towards it for three
            // seconds; Y of the two-dimensional direction is Z in the world.
            player.ChangePosition(cube with { Y = 0.3f } - new Vector3(0, 0, 4.5f));
            for (var frame = 0; frame < 3 * Second; frame++)
            {
                player.ApplyMoveTowards(Vector2.UnitY, 1);
                Frames();
            }
        }
    }

    /// <summary>When nobody is left the story is told to its end, and nothing stops it.</summary>
    [GameTest]
    public void The_end_is_told_to_its_end_also_to_who_has_just_been_destroyed()
    {
        Enter("Game_SA_E8_4");
        var game = NetGameController.instance!;
        foreach (var king in GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().ToArray())
        {
            // The player is destroyed half a second before the last king, so the battle is won
            // while he is a wreck.
            if (GameOverDetector.Instance.EnemiesLeft == 1)
            {
                Player.SerApplyDead(DeadType.DamageDead);
                Frames(Second / 2);
            }
            king.SerApplyDead(DeadType.DamageDead);
        }
        Frames(8 * Second);
        // Eight seconds later he must be alive again without anybody having asked for it.
        Assert.That(BaseCampObject.localCampObject, Is.InstanceOf<NetTankBody>().With.Property("hp").GreaterThan(0));
        // A pause is asked for in the middle of the ending and must leave the state at Playing.
        game.PauseStandAlone();
        Assert.That(game.StandAloneGameState, Is.EqualTo(StandAloneState.Playing), "who sees it for the first time sees it to the end");
        Frames(4 * Second);
        Assert.That(GoodNight.IsWatched, "they are toys");
        Assert.That(Jukebox.Playing, Is.EqualTo(Songs.Cheers));
        Assert.That(BaseCampObject.localCampObject!.Object.FindBelow<EngineSound>(), Is.Null, "nobody hums in the night");
        // This makes 8 + 4 + 9 = 21 seconds since the last king fell.
        Frames(9 * Second);
        Assert.That((game.StandAloneGameState, Jukebox.Playing), Is.EqualTo((StandAloneState.GameOverVictory, Songs.MusicBox)));
    }

    /// <summary>Even if he has won in a corner, from which he does not see the cake.</summary>
    [GameTest]
    public void All_friends_come_to_where_the_player_is_and_he_sees_who_takes_the_last_slice()
    {
        Enter("Game_SA_E8_4");
        var player = Player;
        player.ChangePosition(new(18, 0.3f, -15));
        Win();
        // Starts at the greatest float so that the first distance measured replaces it. The
        // minimum is taken over all frames, because a friend might pass through the player and
        // still end far from him.
        var nearest = float.MaxValue;
        for (var i = 0; i < 5.9f * Second; i++)
        {
            Frames();
            foreach (var friend in Scene.FindAll<Friend>())
                nearest = Math.Min(nearest, Vector3.Distance(friend.Object.Position, player.Object.Position));
        }
        var friends = Scene.FindAll<Friend>().Select(friend => friend.Object.Position).ToArray();
        // The count matters for the next check too: without any friend, nearest would still be
        // float.MaxValue and pass.
        Assert.That(friends, Has.Length.EqualTo(7).And.All.Matches<Vector3>(place => Vector3.Distance(place, player.Object.Position) < 12 && MathF.Abs(place.X) < 27 && MathF.Abs(place.Z) < 24));
        Assert.That(nearest, Is.GreaterThan(2.5f), "nobody comes through him");
        Frames(Second);
        Assert.That(Scene.Find<SmoothFollow>()!.Target, Is.EqualTo(Scene.Find<WorriedCake>()!.Object));
    }

    /// <summary>Before that she is the king who has not come: only her tail goes by.</summary>
    [GameTest]
    [TestCase("22221", 0, 1, TestName = "Whoever comes to the last table for the first time sees a tail")]
    [TestCase("22222", 1, 0, TestName = "Whoever comes back to the last table finds the cat asleep on it")]
    public void The_cat_comes_late(string levels, int cats, int tails)
    {
        // The two cases differ in the last character of e8_levels alone, so the last level's own
        // result decides between cat and tail.
        PlayerData.Singleton.playerData = new() { e1_levels = new string(LevelSign.Won, 5), e8_levels = levels };
        Enter("Game_SA_E8_4");
        Assert.That((Scene.FindAll<CatFace>().Count, Scene.FindAll<PassingTail>().Count), Is.EqualTo((cats, tails)));
    }

    [GameTest]
    public void Who_knows_the_end_skips_it_and_no_words_stay()
    {
        PlayerData.Singleton.playerData = new() { e8_levels = new string(LevelSign.Won, 5) };
        Enter("Game_SA_E8_4");
        Win();
        // At 14 seconds the ending is still running; unskipped, it is expected to be over by 21.
        Frames(14 * Second);
        // The label is fetched before the skip, so that its state can be read afterwards.
        var words = Scene.FindAll<Label>().Single(static label => label.Key == "good_night");
        Assert.That(PauseButton.TryToggle(), "Escape is for the battle");
        Frames(Second);
        Assert.That((NetGameController.instance!.StandAloneGameState, words.Object.IsActive), Is.EqualTo((StandAloneState.GameOverVictory, false)));
    }

    static void Win()
    {
        // The copy keeps the loop independent of changes to Enemies as kings die. No frame runs
        // between the deaths.
        foreach (var king in GameOverDetector.Instance!.Enemies.ToArray())
            king.SerApplyDead(DeadType.DamageDead);
    }
}

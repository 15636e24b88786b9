using Game.Battle;
using Game.Battle.Screens;
using Game.Net;
using static Tests.Ui.UiPlay;

namespace Tests.Battle;

/// <summary>The game server is slow, silent or confused after a victory: the player goes on all the same, and only where he wants to.</summary>
public sealed class ServerTroubleTests
{
    const string Here = "Game_SA_E1_1", Next = "Game_SA_E1_2", Home = "1Home";

    ServedPlayer player = null!;

    static bool IsTold => AlertView.instance.Alive() is { Object.IsActive: true };

    /// <summary>The player has won a level, and sees the results.</summary>
    void Win()
    {
        player = new(Here);
        NetGameController.instance!.GameOverStandAlone(win: true, gotCube: false);
        Frames(2 * Second);
    }

    /// <summary>Presses a key, and waits until a scene that comes of it stands.</summary>
    static void Press(Key key)
    {
        Strike(key);
        Frames(3 * Second);
    }

    /// <summary>The server says whether the player may enter the level that he has asked for, as far as it knows.</summary>
    void Answer(PlayerLevelsErrorCode code = PlayerLevelsErrorCode.Success)
    {
        player.Hear(Msg.PLAYER_PLAY_LEVEL, $$"""{"0":{{(int)code}}}""");
        Frames(3 * Second);
    }

    [GameTest]
    public void A_prompt_reward_stays_to_be_seen()
    {
        player = new(Here);
        NetGameController.instance!.GameOverStandAlone(win: true, gotCube: false);
        player.Hear(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"coinBonus\":120,\"diamondBonus\":5,\"partBonus\":3}"}""");
        Frames(5 * Second);
        var result = LevelResultViewController.instance!;
        Assert.That(result.coinBunus.Text, Is.EqualTo("120"));
        Assert.That(result.Extras.Where(static extra => extra.Object.IsActive).Select(static extra => extra.Count.Text), Is.EqualTo(new[] { "5", "3" }));
    }

    [GameTest]
    public void A_late_reward_joins_the_results_and_does_not_begin_them_anew()
    {
        Win();
        Frames(3 * Second);
        var result = LevelResultViewController.instance!;
        Assert.That((result.healthPercentText.Text, result.coinBunus.Text), Is.EqualTo(("100%", "-")));
        player.Hear(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"coinBonus\":120}"}""");
        Assert.That(result.healthPercentText.Text, Is.EqualTo("100%"));
        Frames(Second);
        Assert.That((result.healthPercentText.Text, result.coinBunus.Text), Is.EqualTo(("100%", "120")));
    }

    [GameTest]
    public void Who_has_gone_home_is_not_fetched_by_a_late_answer()
    {
        Win();
        Press(Key.Enter);
        Assert.That(player.Asked, Does.Contain("""1410{"0":1,"1":2}"""));
        Press(Key.Escape);
        Answer();
        Assert.That(Scene.Active.Name, Is.EqualTo(Home));
    }

    [GameTest]
    public void Who_fights_already_is_not_sent_back_to_the_start_by_a_second_answer()
    {
        Win();
        Press(Key.Enter);
        Answer();
        var battle = NetGameController.instance;
        Assert.That(Scene.Active.Name, Is.EqualTo(Next));
        Answer();
        Assert.That(NetGameController.instance, Is.SameAs(battle));
    }

    [GameTest]
    public void Who_gets_no_answer_reads_so_and_can_still_go()
    {
        Win();
        Press(Key.Enter);
        Frames(5 * Second);
        Assert.That((IsTold, AlertView.instance!.alertText.Text), Is.EqualTo((true, Localization.Get("server_away"))));
        Press(Key.Escape);
        Assert.That((IsTold, Scene.Active.Name), Is.EqualTo((false, Here)));
        Press(Key.Escape);
        Assert.That(Scene.Active.Name, Is.EqualTo(Home));
    }

    [GameTest]
    public void Who_has_read_the_answer_does_not_hear_that_none_has_come()
    {
        Win();
        Press(Key.Enter);
        Answer(PlayerLevelsErrorCode.LevelNotUnlocked);
        AssertError(nameof(PlayerLevelsErrorCode.LevelNotUnlocked));
        Press(Key.Enter);
        Frames(5 * Second);
        Assert.That(IsTold, Is.False);
    }

    /// <summary>It was promised to him for five levels, and stands at home.</summary>
    [GameTest]
    public void Who_has_won_a_tank_is_led_to_it_and_not_on([Values] bool isLate)
    {
        player = new(Here);
        NetGameController.instance!.GameOverStandAlone(win: true, gotCube: false);
        Frames(isLate ? 2 * Second : 1);
        player.Hear(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"unlockTank\":true,\"tankType\":2}"}""");
        Frames(2 * Second);
        Assert.That(EndGameViewController.instance!.Home.Get<Button>().Key, Is.EqualTo("new_tank"));
        Press(Key.Enter);
        Assert.That(Scene.Active.Name, Is.EqualTo(Home));
    }

    /// <summary>He has won the last level of a chapter, and begins it anew at once. The tank waits for him on the stand at home.</summary>
    [GameTest]
    public void No_word_of_a_new_tank_disturbs_the_next_battle()
    {
        Win();
        player.Hear(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"unlockTank\":true,\"tankType\":2}"}""");
        Press(Key.R);
        Frames(5 * Second);
        Assert.That((Scene.Active.Name, IsTold), Is.EqualTo((Here, false)));
    }
}

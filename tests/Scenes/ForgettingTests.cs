using Tests.Net;

namespace Tests.Scenes;

/// <summary>One comes home a hundred times an evening, and a battle server runs for weeks: what is left behind has to go.</summary>
public class ForgettingTests
{
    const int Visits = 10;

    /// <summary>The scene that stands, and one that something may remember until its next turn.</summary>
    const int Most = 2;

    readonly List<WeakReference> seen = [];

    [GameTest]
    public void Who_comes_home_again_and_again_leaves_no_home_behind()
    {
        for (var visit = 0; visit < Visits; visit++)
        {
            Scene.Load("Gallery/Home/HomeTank");
            Frames(30);
            Note();
        }
        Assert.That(Remembered, Is.InRange(1, Most));
    }

    /// <summary>Nobody draws what they are like: no window ever catches up with it.</summary>
    [GameTest]
    public void A_battle_server_forgets_the_battles_that_are_over_and_so_do_who_play_there()
    {
        Game.Account.AppController.Type = ApplicationType.FightServer;
        using var battle = new TestBattle("ProvingGround");
        var friend = battle.Join();
        for (var visit = 0; visit < Visits; visit++)
        {
            Network.ChangeScene("ProvingGround");
            battle.Frames(5);
            Note();
            friend.Do(Note);
        }
        Assert.That(Remembered, Is.InRange(2, 2 * Most));
    }

    int Remembered
    {
        get
        {
            Resources.Release();
            return seen.Count(static scene => scene.IsAlive);
        }
    }

    void Note() => seen.Add(new(Scene.Active));
}

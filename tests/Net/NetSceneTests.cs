/*
 * Follows a server and its clients through loading, reloading and changing scenes. A change only
 * begins when ChangeScene returns, so the tests run frames before they look at the result, and
 * they look up objects and the active scene anew afterwards.
 */
namespace Tests.Net;

public class NetSceneTests
{
    [GameTest]
    public void A_server_that_stands_in_its_scene_does_not_load_it_again()
    {
        Scene.Load("Tests/NetScene");
        Frames();
        AssertJournal("bunker.Create tower.Create");
        // The scene is there already, so a second load would show as further Create entries in the
        // journal below.
        using var battle = new TestBattle("Tests/NetScene");
        AssertJournal("bunker.ServerStart tower.ServerStart bunker.Start tower.Start");
    }

    [GameTest]
    public void A_change_of_scene_reloads_it_and_takes_the_clients_along()
    {
        using var battle = new TestBattle("Tests/NetScene");
        var client = battle.Join();
        Network.Spawn(Template.Make("Tests/Light"));
        battle.Frames(2);
        // Two tanks come from the scene and one was spawned. After the reload only the two of the
        // scene remain.
        Assert.That(client.Do(() => Network.Objects.Count), Is.EqualTo(3));
        var before = client.Do(() => Scene.Active);

        Network.ChangeScene("Tests/NetScene");
        Assert.That(Network.SceneLoad, Is.Not.Null);
        battle.Frames(5);
        var tower = Scene.Active.Find("yard/tower")!.Get<TestTank>();
        tower.Health = 9;
        tower.Object.Position = Vector3.One;
        battle.Frames(2);
        client.Do(() =>
        {
            Assert.That(Scene.Active, Is.Not.SameAs(before));
            Assert.That(Network.Objects, Has.Count.EqualTo(2));
            Assert.That(Scene.Active.Find("yard/tower")!.Get<TestTank>().Health, Is.EqualTo(9));
        });
        var late = battle.Join();
        Assert.That(late.Do(() => Scene.Active.Find("yard/tower")!.Position), Is.EqualTo(Vector3.One), "it has moved since");
        // A scene that cannot be found throws, and the clients must still be ready afterwards.
        Assert.That(() => Network.ChangeScene("Tests/Nowhere"), Throws.Exception);
        Assert.That(Network.Clients, Has.All.Property("IsReady").True);
    }

    [GameTest]
    public void Two_changes_in_a_row_leave_all_in_the_last_scene()
    {
        using var battle = new TestBattle("Tests/NetScene");
        // With packets two frames under way, the second change follows when news of the first can
        // only just have reached the client.
        battle.Net.Delay = 2;
        var client = battle.Join();
        Network.ChangeScene("Tests/NetScene");
        battle.Frames(2);
        Network.ChangeScene("Tests/OtherScene");
        battle.Frames(12);
        Assert.That(client.Do(() => (Scene.Active.Name, Network.Objects.Count)), Is.EqualTo(("OtherScene", 1)));
        Assert.That(Network.Clients[0].IsReady);
    }
}

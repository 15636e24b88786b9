namespace Tests.Net;

public class SpawnTests
{
    [GameTest]
    public void A_spawned_tree_comes_to_a_client_with_its_state()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var heavy = Template.Make("Tests/Heavy", at: new(1, 2, 3)).FindBelow<HeavyTestTank>()!;
        var light = Template.Make("Tests/Light").Get<TestTank>();
        (heavy.Health, heavy.Plates, heavy.Target, heavy.Map) = (90, 3, light, new('x', 65_000));
        Network.Spawn(heavy.Object.Parent!);
        Network.Spawn(light.Object);
        AssertJournal("body.Create Light.Create body.ServerStart Light.ServerStart");

        battle.Frames(2);
        client.Do(() =>
        {
            AssertJournal("body.Create body.Health 100>90 body.ClientStart 90 Light.Create Light.ClientStart 100 body.Start Light.Start");
            var seen = Scene.Find<HeavyTestTank>()!;
            Assert.That((seen.Health, seen.Plates, seen.Map.Length, seen.Net.Object.Position), Is.EqualTo((90f, (byte)3, 65_000, new Vector3(1, 2, 3))));
            Assert.That(seen.Target, Is.Not.Null.And.Not.SameAs(seen));
        });
    }
}

/*
 * Tries the parts a tank can carry, above all the drum of the E11: which one is loaded, how it
 * shows on pictures and in the player's own view, and how it fires. `TankCpntController` is first
 * tried alone on a bare object, then as part of a whole tank. In battles the wanted part is
 * written into `tankBattleData` through `before`, since the tank must know it when it is spawned.
 * One frame is 20 ms.
 */
using Game.Combat.Equipment;
using Game.Combat.Projectiles;
using Game.Tanks.E11;
using Tests.Net;

namespace Tests.Tanks;

public sealed class TankCpntTests
{
    /// <summary>
    /// The columns are the tank, the number chosen, the number kept and the number of the part
    /// carried. An unknown 11999 falls back to 11000, while 1501000 is kept though nothing is
    /// carried.
    /// </summary>
    [GameTest]
    [TestCase("E11", 11001, 11001, 11001, TestName = "One that there is")]
    [TestCase("E11", 11999, 11000, 11000, TestName = "One that there is not")]
    [TestCase("E11", -1, -1, null, TestName = "None")]
    [TestCase("T1501", 1501000, 1501000, null, TestName = "One that stands for none")]
    [TestCase("E1", 0, -1, null, TestName = "A tank that has none")]
    public void A_tank_carries_what_was_chosen_or_what_it_came_with(string tank, int chosen, int id, int? carried)
    {
        // The bare object has no tank on it; its name is all that tells the controller which tank
        // this is.
        Place(new(tank) { new("root", out var root), new TankCpntController { cpntRoot = root }.As(out var controller) });
        controller.LoadComponent(chosen);
        Assert.That((controller.componentID, controller.cpnt?.CpntID), Is.EqualTo((id, carried)));
        var before = controller.cpnt;
        controller.LoadComponent(chosen);
        // Choosing the same part twice must not build it anew. Where nothing is carried, both are
        // null.
        Assert.That(controller.cpnt, Is.SameAs(before), "it is there already");
        controller.LoadComponent(-1);
        Assert.That((controller.cpnt, root.Children.Count), Is.EqualTo(((BaseTankCpnt?)null, 0)));
    }

    [GameTest, TestCase("T34", 1), TestCase("E11", 1), TestCase("E1", null)]
    public void On_a_picture_it_wears_what_it_comes_with(string type, int? parts)
    {
        var tank = Template.Draft($"0Tanks/{type}");
        tank.Find<TankCpntController>()?.WearUsual();
        // E1 has no controller, so the question yields null and not 0.
        Assert.That(tank.Find<TankCpntController>()?.cpntRoot.Children.Count, Is.EqualTo(parts));
    }

    [GameTest]
    public void A_tank_that_is_only_looked_at_shows_what_its_player_has_chosen()
    {
        PlayerData.Singleton.playerData = new() { id = 7 };
        PlayerData.Singleton.Add(new ComponentDataClass { component_id = 11001 });
        var tank = VTool_Tank.InstantiateTankModel(TankType.E11);
        tank.Get<TankCpntController>().HomeViewCheckCpnt();
        // He owns 11001 but has not chosen it yet, so the usual 11000 is shown.
        Assert.That(tank.Get<TankCpntController>().cpnt!.CpntID, Is.EqualTo(11000));
        LocalDBCtrl.SetTankSelectedCpnt(TankType.E11, 11001);
        tank.Get<TankCpntController>().HomeViewCheckCpnt();
        // `Single` also fails if the old drum were still there beside the new one.
        Assert.That(tank.Part("drum").FindAllBelow<BaseTankCpnt>().Single().CpntID, Is.EqualTo(11001));
        Frames(3);
    }

    [GameTest, TestCase(11000, "SS SS SS SS SS"), TestCase(11001, "SS SS SS HSS SS")]
    public void A_drum_fires_its_rounds_and_turns_on_with_each_shot(int drum, string shells)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var client = battle.Join();
        // The second kind of shell is given for both drums, but only 11001 fires it, as its fourth
        // round.
        var tank = TankField.Put("E11", isPlayer: false, before: tree => tree.Get<E11Tank>().tankBattleData = new() { cpntID = drum, shellType_second = ExplosionObjectType.HSS });
        battle.Frames(10);
        var shots = new List<string>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.Object.Name);
        // At most 12 s, so a drum that stops firing fails by its list of shells instead of hanging
        // the test.
        for (var i = 0; i < 600 && shots.Count < 5; i++)
        {
            tank.turret!.RequestFireAt(new(0, 0.5f, 20));
            battle.Frames();
        }
        Assert.That(string.Join(' ', shots), Is.EqualTo(shells));
        // 0.4 s for the last turn to end and to reach the guest, on whose side it is measured.
        battle.Frames(20);
        client.Do(() => Assert.That(Scene.Find<E11Tank>()!.Object.Part("drum").LocalDegrees.Y, Is.EqualTo(90).Within(0.1f), "five steps"));
    }

    [GameTest]
    public void A_drum_is_as_full_for_its_driver_as_for_the_server_whatever_gets_lost()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        var tank = TankField.Put("E11", before: tree => tree.Get<E11Tank>().tankBattleData = new() { cpntID = 11000 });
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        // From here no packet arrives: the driver's own gun counts the shot at once, while the
        // server hears nothing of it and stays at 4.
        battle.Net.Loss = 1;
        Fire();
        Assert.That((Shots(), driver.Do(Shots)), Is.EqualTo((4, 3)), "it was lost on its way");
        battle.Net.Loss = 0;
        Fire();
        // The server has now counted one shot, and the driver, who has fired twice, agrees with it
        // again.
        Assert.That((Shots(), driver.Do(Shots)), Is.EqualTo((3, 3)));

        void Fire()
        {
            // Waits until the gun is ready on the driver's side, for it is there that the order is
            // given.
            battle.Until(() => driver.Do(() => Scene.Find<E11Tank>()!.turret!.CanFireAndFinishedCD()));
            driver.Do(() => Scene.Find<E11Tank>()!.turret!.RequestFireAt(new(0, 0.5f, 20)));
            battle.Frames(5);
        }

        static int Shots() => Scene.Find<E11Tank>()!.turret!.fireCD.shotNumber;
    }

    [GameTest]
    public void A_drum_that_the_table_gives_no_rounds_still_fires_one_by_one()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // The table is changed before the tank is put down, so that its drum is built with 0
        // rounds.
        TableReader.ReloadTable("TankComponent", """{"11000": {"id": 11000, "extra_param_i1": 0, "extra_param_f1": 2}}""");
        var tank = TankField.Put("E11", isPlayer: false, before: tree => tree.Get<E11Tank>().tankBattleData = new() { cpntID = 11000 });
        var shots = 0;
        tank.onFireAt += _ => shots++;
        for (var i = 0; i < 300; i++)
        {
            tank.turret!.RequestFireAt(new(0, 0.5f, 20));
            battle.Frames();
        }
        // A turn reckoned by dividing by 0 rounds would leave a rotation that is not finite, and
        // its length would show it.
        Assert.That((shots > 1, float.IsFinite(tank.Object.Part("drum").LocalRotation.Length())), Is.EqualTo((true, true)));
    }
}

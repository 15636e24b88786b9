/*
 * Checks how battle objects take sides, what score and tank properties come from, and how a client
 * learns which tank is its own. The first three tests set fields on a bare TestLife and read the
 * derived values back. The camera test needs a server and a joined client, because the local team
 * and the held object differ between the two, and what it checks inside client.Do is the client's
 * view. Static state such as the score type and the local team is set directly by the tests that
 * need it.
 */
using Game.Combat;
using Game.Data.Battles;
using Tests.Net;

namespace Tests.Combat;

public class CampTests
{
    [GameTest]
    [TestCase(0, 0, false, true, true, false)]
    [TestCase(0, 3, false, true, true, false)]
    [TestCase(3, 4, false, true, true, false)]
    [TestCase(3, 3, false, false, false, true)]
    [TestCase(3, 3, true, true, false, true)]
    public void Sides_tell_friends_from_enemies(int one, int other, bool isIndie, bool hostile, bool reallyHostile, bool ally)
    {
        // Only b carries the forced flag, yet the loop expects the same answers in both
        // directions, so one such object is enough to make a pair hostile. With teams 3 and 3 they
        // are then hostile and still allies, but not really hostile.
        var (a, b) = (new TestLife { teamID = one }, new TestLife { teamID = other, forceIndieObject = isIndie });
        foreach (var (from, to) in new[] { (a, b), (b, a) })
            Assert.That((from.IsHostile(to), from.IsRealHostile(to), from.IsAlly(to), from.IsHostile(null)), Is.EqualTo((hostile, reallyHostile, ally, true)));
        // Being the same object makes an ally even on team 0, where two different objects are
        // none. On team 0 an object also counts as hostile to itself.
        Assert.That((a.IsAlly(a), a.IsHostile(a)), Is.EqualTo((true, one == 0)));
    }

    [GameTest]
    public void Held_ground_is_worth_a_point_a_second_where_that_counts()
    {
        var tank = new TestLife { serReport = new() };
        tank.OccupiedTime = 5;
        // Five seconds held are worth nothing until the score type is OccupiedTime, so this must
        // be checked before the type is set.
        Assert.That(tank.score, Is.Zero);
        NetGameControllerBase.CurrentScoreType = ScoreType.OccupiedTime;
        tank.OccupiedTime = 12.9f;
        // The score drops the fraction, 12.9 seconds giving 12 points, while OccupiedTime keeps
        // it. The report must follow the score.
        Assert.That((tank.score, tank.serReport.score, tank.OccupiedTime), Is.EqualTo((12, 12, 12.9f)));
    }

    [GameTest]
    public void A_tank_is_worth_what_its_player_or_the_computer_s_level_makes_of_it()
    {
        var row = TableReader.TankPropertiesTable[(int)TankType.E1];
        var player = new PVPPlayerData { id = 7, tankData = new() { health = 3, skill1 = 9 }, shellData = new(1100, 4), cpntID = 1001 };
        var tank = new TestLife { serPVPPlayerData = player, aiLevel = 2 };
        tank.InitPVPBattleData();
        Assert.That((tank.ID, tank.tankBattleData.skill1, tank.tankBattleData.shellType, tank.tankBattleData.cpntID), Is.EqualTo((7, 9, ExplosionObjectType.HE, 1001)));
        Assert.That((player.GetShellLevelByShellName("HE"), player.GetShellLevelByShellName("SS"), player.GetShellLevelByShellName("no shell")), Is.EqualTo((4, 0, 0)));
        Assert.That(Worth(TankProperty.Health), Is.EqualTo(row.base_hp + 3 * row.base_hp_d));
        // From here the computer's level decides: aiLevel 2 gives ten steps of damage, and the
        // player's skill1 of 9 no longer counts.
        tank.controledByPlayer = false;
        Assert.That((Worth(TankProperty.Damage), Worth(TankProperty.Skill1)), Is.EqualTo((row.base_damage + 10 * row.base_damage_d, 0)));

        int Worth(TankProperty property) => tank.GetTankPropertyValue_OL(TankType.E1, property);
    }

    [GameTest]
    [TestCase(1, 0)]
    [TestCase(2, 180)]
    [TestCase(4, 30)]
    public void The_camera_goes_to_the_player_s_tank_and_looks_from_its_side(int team, float yaw)
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        client.Do(() =>
        {
            // The rig starts at 30 degrees, so team 4 expecting 30 means that its turn is left
            // alone, while teams 1 and 2 turn it to 0 and 180.
            Template.Make("System/CameraRig", turn: new(0, 30, 0));
            BaseCampObject.onSetLocalTeamID += now => Probe.Write($"team {now}");
        });
        var tank = Template.Make("Tests/Life", at: new(30, 0, 7));
        tank.Get<TestLife>().teamID = team;
        Network.SetPlayer(Network.Clients[0], tank);
        battle.Frames(3);
        client.Do(() =>
        {
            var rig = Scene.FindNamed("CameraRig")!;
            AssertJournal($"team {team}");
            Assert.That((BaseCampObject.localTeamID, BaseCampObject.localCampObject!.IsHeldObject), Is.EqualTo((team, true)));
            Assert.That(rig.Position, Is.EqualTo(new Vector3(30, 0, 7)));
            // The sign is dropped because half a turn may be read as 180 or as -180.
            Assert.That(Math.Abs(Space.Degrees(rig.Rotation).Y), Is.EqualTo(yaw).Within(0.01f));
        });
        // Out here it is the server's view: it holds no tank and has no local team, until the tank
        // has lost its local control.
        Assert.That((tank.Get<TestLife>().IsHeldObject, BaseCampObject.localTeamID), Is.EqualTo((false, 0)));
        tank.Get<TestLife>().lostLocalControl = true;
        Assert.That(tank.Get<TestLife>().IsHeldObject);
    }

    [GameTest]
    public void A_new_scene_has_no_team_of_the_last_battle()
    {
        BaseCampObject.localTeamID = 2;
        Assert.That(BaseCampObject.localTeamID, Is.EqualTo(2));
        // The team is static and would outlive the scene unless loading another one clears it.
        Scene.Load("Tests/OtherScene");
        Frames(2);
        Assert.That(BaseCampObject.localTeamID, Is.Zero);
    }
}

/*
 * Checks what a kill does to time, badge and camera, depending on who deals it and who falls. The
 * test sets up a hosted battle with a camera rig and three tanks, makes one the local player, and
 * applies first a plain hit, then a fatal one. Between these it steps frames and reads the state,
 * until everything is back at rest.
 */
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Damages;
using Game.Presentation.Cameras;
using Tests.Net;

namespace Tests.Battle.Hud;

public sealed class KillMomentTests
{
    /// <summary>Who dies, and by whom: the player (p), an enemy (e) or another (o). Time goes on as fast as usual if others play too.</summary>
    [GameTest]
    [TestCase("pe", false, 0.2f, 1)]
    [TestCase("ep", false, 0.2f, 0)]
    [TestCase("oe", false, 1, 0)]
    [TestCase("pe", true, 1, 1)]
    public void Only_what_the_player_does_or_suffers_is_an_event(string who, bool isShared, float speed, int lean)
    {
        using var battle = new TestBattle(isHost: true);
        if (isShared)
            battle.Join();
        var rig = Template.Make("System/CameraRig");
        Place(new("scene") { new TimeSpeedController(), KillMoment.Build() });
        // Tanks p and o are on team 1 at x = 0, e on team 2 at x = 5, so a camera that moves
        // towards positive x is following the enemy's fall.
        var tanks = "peo".ToDictionary(name => name, name => Put(name == 'e' ? 2 : 1, new(name == 'e' ? 5 : 0, 0, 0)));
        BaseCampObject.localCampObject = tanks['p'];
        battle.Frames(3);

        new Damage { damage = 1000 }.Apply(tanks[who[1]], tanks[who[0]].Object);
        battle.Frames();
        Assert.That(Time.Scale, Is.EqualTo(1), "a hit is no event");
        // The first letter names the source, the second the one who is hit: with "pe" the enemy
        // falls at x = 5.
        new Damage { isFatalDamage = true }.Apply(tanks[who[1]], tanks[who[0]].Object);
        battle.Frames();
        Assert.That(Time.Scale, Is.EqualTo(speed));
        battle.Frames(5);
        Assert.That(Scene.Find<KillMoment>()!.Mark.Object.IsActive, Is.EqualTo(lean > 0), "only a victim of his own gives him a badge");
        Assert.That(rig.FindBelow<CameraController>()!.Object.LocalPosition.X, lean > 0 ? Is.GreaterThan(0.3f) : Is.EqualTo(0).Within(1e-3f), "it leans to where it happens");
        battle.Frames(90);
        Assert.That(Scene.Find<KillMoment>()!.Mark.Object.IsActive, Is.False);
        Assert.That((Time.Scale, rig.FindBelow<CameraController>()!.Object.LocalPosition), Is.EqualTo((1f, Vector3.Zero)));
    }

    static NetTankBody Put(int team, Vector3 at)
    {
        var tank = Template.Make("Tests/PlainTank", at: at).Get<NetTankBody>();
        (tank.invincible, tank.teamID) = (false, team);
        Network.Spawn(tank.Object);
        return tank;
    }
}

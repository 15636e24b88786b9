/*
 * Checks boxes that change how a tank is steered or which skills it may use. The steering effects
 * are plain functions and are tested alone, while the boxes need a running battle with a tank
 * inside their trigger. TestBattle drives the frames and is disposed at the end of each test.
 */
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Devices.Controls;
using Game.Devices.Pickups;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Devices;

/// <summary>What boxes do to the hands of a player.</summary>
public sealed class ControlTests
{
    [Test]
    public void Mirrored_steering_goes_the_other_way()
    {
        var way = new Vector2(0.3f, -1);
        Assert.That((new NormalControlEffect().ApplyControlEffect(way), new MirrorControlEffect().ApplyControlEffect(way)), Is.EqualTo((way, new Vector2(-0.3f, 1))));
    }

    [GameTest]
    public void A_mirror_box_is_used_up_and_returns_like_any_pickup()
    {
        using var battle = new TestBattle("Tests/Range");
        var box = Place(new("box") { new NetObject(), new BoxCollider { Size = new(3), IsTrigger = true }, new NetMirrorControlBox { timeDuration = 1 } }).Get<NetMirrorControlBox>();
        // The tank starts at the origin, inside the box, so it triggers without being moved.
        var tank = Tank(default, team: 1);
        battle.Until(() => box.Triggered);
        // The tank has to leave, or it could trigger the box again as soon as that returns. Full
        // life at the end shows that the box does no harm.
        tank.Object.Position = new(9, 0, 0);
        battle.Frames(60);
        Assert.That((box.Triggered, tank.hp), Is.EqualTo((false, tank.maxHp)));
    }

    /// <summary>A tank whose first skill cools down, and whose gun is forbidden, drives into a cube.</summary>
    [GameTest]
    [TestCase(SkillType.Skill1, false, true, 0, false, true, false, TestName = "A cube ends the pause of a skill")]
    [TestCase(SkillType.Fire, true, false, 0, false, false, true, TestName = "A cube allows a gun again")]
    [TestCase(SkillType.Skill1, false, false, 0, true, false, false, TestName = "A cube forbids a skill")]
    [TestCase(SkillType.Skill2, false, true, 0, false, false, false, TestName = "A cube does nothing for a skill that the tank has not")]
    [TestCase(SkillType.Skill1, false, true, 1, false, false, false, TestName = "A cube does nothing for teams")]
    public void Skill_cubes(SkillType type, bool activate, bool finish, int team, bool isSkillForbidden, bool isSkillReady, bool isGunAllowed)
    {
        using var battle = new TestBattle("Tests/Range");
        Scene.Active.Add(new SceneObject("clocks") { new TimeCDController() });
        Place(new("cube") { new NetObject(), new BoxCollider { Size = new(3), IsTrigger = true }, new NetTankSkillControlCube { type = type, activate = activate, finishCD = finish } });
        // x = 12 is outside the cube, which is 3 wide, so the skill and the gun can be prepared
        // before contact.
        var tank = Template.Make(ResourcePath.TankRoot + TankType.T1, at: new(12, 0, 0)).Get<NetTankBody>();
        // The team is set before spawning. The cubes work for team 0 only: with team 1 the first
        // case leaves the skill unready.
        tank.teamID = team;
        Network.Spawn(tank.Object);
        battle.Frames(2);
        tank.Skills[0].Cooldown.StartCoolDown();
        // This buffer forbids the gun, so it stays forbidden unless a cube for Fire allows it
        // again.
        tank.turret!.fireCD.AddBuffer(new NegativeCDBuffer());
        tank.Object.Position = default;
        battle.Frames(5);
        // The values are read as skill forbidden, skill ready, gun allowed. With activate false, a
        // cube forbids the skill only if finishCD is false too; otherwise it ends the pause and
        // leaves the skill usable.
        Assert.That((!tank.Skills[0].Cooldown.Enable, tank.Skills[0].Cooldown.FinishedCD, tank.turret.fireCD.Enable), Is.EqualTo((isSkillForbidden, isSkillReady, isGunAllowed)));
    }
}

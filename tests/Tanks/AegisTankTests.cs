/*
 * Plays short battles around the AegisTank to test its two skills: the shield in slot 0 and the
 * six mortar bombs in slot 1. TankField.Begin sets up the battle with a guest and the tank, a test
 * asks for a skill, and battle.Frames moves time on before results are checked. Bombs are followed
 * through static events, which must be subscribed to before the skill is asked for. What the guest
 * sees is read inside Do, which runs against the guest's own scene.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.AegisTank;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What the Hoplite does with his shield and his mortars. <see cref="Combat.Shields.ShieldTests"/> know more of how shells are turned.</summary>
public sealed class AegisTankTests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. Shells, missiles and beams alike.</summary>
    [GameTest]
    public void What_is_fired_at_him_hits_who_has_fired_it([Values("E1", "E7", "E4")] string type)
    {
        using var battle = TankField.Begin("AegisTank", out var guest, out var tank);
        // The enemy stands 12 ahead and is turned by 180 degrees, so that it faces the tank.
        var enemy = TankField.Put(type, new(0, 0, 12), team: 2, isPlayer: false, before: static tree => tree.LocalRotation = Space.Turn(0, 180));
        battle.Frames(50);
        // The shield has to be up before the shot leaves, and Raise waits for that.
        Raise(battle, tank, new(0, 0, 12));
        enemy.turret!.RequestFireAt(tank.Center);
        battle.Frames(260);
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
        // The guest must arrive at the same hit points for both tanks, in spite of delay and loss.
        Assert.That(guest.Do(() => Scene.Active.FindAllBelow<NetTankBody>().ConvertAll(static one => one.hp)), Is.EqualTo(new[] { tank.hp, enemy.hp }));
    }

    /// <summary>Where his player points, in metres ahead, and how steeply the shield looks up then.</summary>
    [GameTest, TestCase(0.3f, 87), TestCase(1.5f, 63), TestCase(8, 0), TestCase(-8, 0)]
    public void Who_points_at_himself_is_safe_from_above(float ahead, float steepness)
    {
        using var battle = TankField.Begin("AegisTank", out _, out var tank);
        // The camera hangs 12 above the ground and looks straight down, so the middle of the
        // screen points at the spot that lies ahead by the given distance.
        Place(new("camera", at: new(0, 12, ahead), turn: new(90, 0, 0)) { new Camera() });
        tank.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(30);
        var way = Shield().Object.Forward;
        // The height of a unit direction is the sine of its angle above the ground.
        Assert.That(float.RadiansToDegrees(MathF.Asin(way.Y)), Is.EqualTo(steepness).Within(1));
        Assert.That(MathF.Sign(way.Z), Is.EqualTo(MathF.Sign(ahead)));
    }

    /// <param name="dies">Whether its tank dies in between: then it is the last thing that stands.</param>
    [GameTest]
    public void His_shield_stays_up_for_its_time([Values] bool dies)
    {
        using var battle = TankField.Begin("AegisTank", out _, out var tank);
        Raise(battle, tank, new(0, 0, 12));
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        // With the 20 frames inside Raise, the shield must still be open 200 frames after the
        // request and closed after 240.
        battle.Frames(180);
        Assert.That(Shield().open);
        battle.Frames(40);
        // Once closed, the shield must be below the tank's object again, even if the tank has
        // died.
        Assert.That((Shield().open, Shield().Object.IsIn(tank.Object)), Is.EqualTo((false, true)));
        battle.Frames(100);
        Assert.That(tank.Object.IsActive, Is.EqualTo(!dies));
    }

    /// <summary>How far away his player points, and how far the bombs fly.</summary>
    [GameTest, TestCase(30, 15.3f), TestCase(7, 7), TestCase(1, 4)]
    public void Six_bombs_fly_equally_far_right_first_and_his_gun_is_silent(float pointed, float way)
    {
        using var battle = TankField.Begin("AegisTank", out var driver, out var tank);
        // Makes the first client the driver of this tank, since the mark is to be shown to the
        // driver and hidden here.
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(20);
        var (starts, ends, times) = (new List<float>(), new List<Vector3>(), new List<double>());
        FlyerExplosionObject.onFlyerObjectInit += bomb =>
        {
            starts.Add(bomb.Object.Position.X);
            times.Add(Time.Now);
            Assert.That((bomb.MyExplosionObjectType, bomb.damage.isRealDamage), Is.EqualTo((ExplosionObjectType.AegisMortar, true)));
        };
        CommandAbleExplosionObject.onCommandableObjectExplod += bomb => ends.Add(bomb.Object.Position);
        var start = Time.Now;
        // The distance is held between 4 and 15.3: pointing at 30 gives 15.3, pointing at 1 gives
        // 4, and 7 stays 7.
        tank.Skills[1].Ask(Payload.Of(new Place(new(0, 0, pointed))), NetFrame.CurrentFrame);
        battle.Frames(60);
        Assert.That(tank.turret!.fireCD.Enable, Is.False);
        var mark = driver.Do(static () => Scene.Find<MarkController>()!.Object.Position);
        Assert.That(Scene.Find<MarkController>()!.render.IsActive, Is.False, "for its driver alone");
        battle.Frames(250);
        // The first bomb leaves after 0.7 s and the others follow every 0.5 s.
        Assert.That(times.Select(time => time - start), Is.EqualTo(new[] { 0.7, 1.2, 1.7, 2.2, 2.7, 3.2 }).Within(0.09));
        Assert.That(starts.Select(MathF.Sign), Is.EqualTo(new[] { -1, 1, -1, 1, -1, 1 }), "his back is turned: his right is their left");
        Assert.That(ends, Has.Count.EqualTo(6).And.All.Matches<Vector3>(place => Math.Abs(place.Z - way) < 0.3f && Vector3.Distance(place, mark) < 0.6f));
        // When the salvo is over, the gun may fire again and the turret looks forward once more.
        Assert.That((tank.turret.fireCD.Enable, tank.turret.Object.Forward.Z), Is.EqualTo((true, 1f)).Within(0.01f));
        Assert.That(driver.Do(static () => Scene.Find<MarkController>()!.render.IsActive), Is.False);
    }

    /// <summary>He dies, or loses his turret, between two bombs.</summary>
    [GameTest]
    public void No_bomb_follows_when_it_is_over([Values] bool dies)
    {
        using var battle = TankField.Begin("AegisTank", out _, out var tank);
        // The turret is kept in a local, because it is examined after it may have left the tank.
        var (bombs, turret) = (0, tank.turret!);
        FlyerExplosionObject.onFlyerObjectInit += _ => bombs++;
        tank.Skills[1].Ask(Payload.Of(new Place(new(0, 0, 30))), NetFrame.CurrentFrame);
        // This stops between the second and the third bomb, so the count has to stay at 2 from
        // here on.
        battle.Frames(70);
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        else
            turret.OnRemoveFromTankBody();
        battle.Frames(150);
        Assert.That((bombs, turret.fireCD.Enable), Is.EqualTo((2, true)));
    }

    /// <summary>
    /// Asks for the shield in the given direction and waits 20 frames for it to open. Callers that
    /// count frames have to add these.
    /// </summary>
    static void Raise(TestBattle battle, NetTankBody tank, Vector3 way)
    {
        tank.SkillAt(0)!.Ask(Payload.Of(new Aimed(default, way)), NetFrame.CurrentFrame);
        battle.Frames(20);
    }

    static AegisShieldCollider Shield() => Scene.Find<AegisShieldCollider>()!;
}

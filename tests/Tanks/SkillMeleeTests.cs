/*
 * Lets the tanks with skills fight for 3000 frames, a minute, on a host with one guest, then
 * checks that the survivors can still act and that both scenes are as before. Place sets a tank on
 * a ring, Fight gives it its orders for a frame, and Things lists what stands in the scene. The
 * first lists are taken before any tank is there, so all tanks must be gone before the second.
 */
using Game.Combat;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>All tanks with skills fight each other at once, and use them: what one does meets what another is just doing.</summary>
public sealed class SkillMeleeTests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. Who dies comes back.</summary>
    [GameTest, TestCase(1), TestCase(2)]
    public void After_a_wild_minute_nobody_is_stuck_and_nothing_is_left_over(int seed)
    {
        // The seed also feeds the game's own chance, not just the test.
        Chance.Source = new Random(seed).NextDouble;
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var guest = battle.Join();
        Scene.Active.Add(new SceneObject("camera", at: new(0, 40, 0), turn: new(90, 0, 0)) { new Camera() });
        Scene.Active.Add(new SceneObject("orders") { new RCMissileTriggerManager() });
        guest.Do(static () => Scene.Active.Add(new SceneObject("orders") { new RCMissileTriggerManager() }));
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(10);
        var (things, seen) = (Things(), guest.Do(Things));
        var tanks = TankField.Skilled.Select(static (_, i) => Place(i)).ToArray();
        var (deaths, uses) = (0, 0);
        for (var frame = 0; frame < 3000; frame++, battle.Frames())
            for (var i = 0; i < tanks.Length; i++)
            {
                // A destroyed tank is replaced at once, a dead one only at the next multiple of
                // 150: who dies at frame 301 lies there until 450.
                if (tanks[i].IsDestroyed || tanks[i].hp <= 0 && frame % 150 == 0)
                {
                    deaths++;
                    if (!tanks[i].IsDestroyed)
                        tanks[i].Object.Destroy();
                    tanks[i] = Place(i);
                }
                // 13 frames apart, so that they do not all use skills in the same frame: the first
                // does at frame 40, the second at 27.
                Fight(tanks[i], tanks, frame + 13 * i, ref uses);
            }
        Assert.That((deaths, uses), Is.GreaterThan((3, 40)));
        battle.Frames(500);
        foreach (var tank in tanks)
            if (tank is { IsDestroyed: false, hp: > 0 })
            {
                // A gun that is still locked counts as stuck, but not if the tank has no gun in
                // this form, or its installable turret has none left.
                Assert.That((tank.canMove, tank.Form.HasGun && tank.turret is not BaseInstallableTurret { turrets.Count: 0 }
                    && tank.turret?.fireCD.Enable == false), Is.EqualTo((true, false)), $"{tank.tankType}");
                Assert.That(tank.Object.Position.Y, Is.InRange(-0.5f, 2), $"{tank.tankType}");
            }
        foreach (var tank in tanks)
            if (!tank.IsDestroyed)
                tank.Object.Destroy();
        battle.Frames(700);
        Assert.That((Things().Except(things), guest.Do(() => Things().Except(seen).ToArray())), Is.EqualTo((Array.Empty<string>(), Array.Empty<string>())));
    }

    /// <summary>Drives in curves, fires at somebody, and uses each skill where he is, or on a friend.</summary>
    static void Fight(NetTankBody tank, NetTankBody[] tanks, int time, ref int uses)
    {
        if (tank.hp <= 0)
            return;
        // The target changes every 200 frames. Whose turn is his own rests, since he would aim at
        // himself.
        var other = tanks[time / 200 % tanks.Length];
        if (other == tank || other.IsDestroyed)
            return;
        var (sin, cos) = MathF.SinCos(time * 0.011f);
        // The pull to the middle grows with distance, and at 14 m it is as strong as the curve,
        // which keeps them on the field.
        var home = -tank.Object.Position.XZ_To_Vector2() / 14;
        tank.ApplyMoveTowards((new Vector2(sin, cos) + home).Normalised(), 1);
        if (tank.turret is { } turret && turret.CanFireAndFinishedCD())
            turret.RequestFireAt(other.Center);
        if (time % 40 != 0)
            return;
        var touch = Camera.Main!.ToScreen(other.Object.Position);
        foreach (var skill in tank.Skills)
            if (skill.Cooldown is { Enable: true, FinishedCD: true })
            {
                skill.Use(new(touch.X, touch.Y));
                uses++;
            }
    }

    /// <summary>
    /// Neighbours on the ring are of different teams. A tank that comes back gets its old type,
    /// place and team.
    /// </summary>
    static NetTankBody Place(int i)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * i / TankField.Skilled.Length);
        return TankField.Put(TankField.Skilled[i], new(sin * 12, 0, cos * 12), team: 1 + i % 2);
    }

    /// <summary>
    /// Shells are left out, because they stay to be used again.
    /// </summary>
    static string[] Things() => [.. from thing in Scene.Active.Children.ToArray() where thing.Find<CommandAbleExplosionObject>() == null select thing.Name];
}

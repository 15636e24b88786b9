/*
 * Follows what happens after a tank or a part of it dies: the effect, the rest, the sinking and
 * the removal, and also the debris and the shaking camera. Effects come by name from a pool that
 * FillPool has to set up before anything dies with one. Waiting goes by game time, not by a number
 * of frames.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Presentation.Cameras;
using Game.Presentation.Effects;
using Game.Tanks.E1;
using Tests.Net;

namespace Tests.Combat;

public class DeathTests
{
    [GameTest]
    [TestCase(DeadType.DamageDead, "DeadFX", 4)]
    [TestCase(DeadType.FallDead, "DeadFX_Fall", 4)]
    [TestCase(DeadType.DrownDead, null, 0)]
    public void A_wreck_rests_and_sinks_and_is_gone(DeadType how, string? effect, float rest)
    {
        using var battle = new TestBattle();
        FillPool();
        var tank = Template.Make("Tests/PlainTank");
        Network.Spawn(tank);
        battle.Frames();
        tank.Get<NetTankBody>().SerApplyDead(how);
        Assert.That((tank.Get<NetTankBody>().IsEnabled, tank.FindBelow<Driver>()!.IsEnabled), Is.EqualTo((false, false)));
        Assert.That(Scene.Find<DeadFX>()?.Object.Name, Is.EqualTo(effect));
        // A drowned tank has no effect, so the fallback makes the comparison hold for it too.
        Assert.That(Scene.Find<DeadFX>()?.Object.Position.Y ?? 0.8f, Is.EqualTo(0.8f));
        // For a drowned tank this is a negative time and no frame runs, because it begins to sink
        // at once.
        Wait(rest - 0.1f);
        Assert.That(tank.Position.Y, Is.Zero);
        // Runs out the rest and then one second of sinking, at about one unit a second. With no
        // rest, the minimum is 0 and the second remains.
        Wait(Math.Min(rest, 0.1f) + 1);
        Assert.That((tank.IsActive, tank.Position.Y, tank.Get<Body>().IsSolid), Is.EqualTo((true, -1f, false)).Within(0.1f));
        Wait(0.4f);
        // The wreck is only switched off, unlike a part with MarkAsDestroyOnDead, which is
        // destroyed.
        Assert.That((tank.IsActive, tank.IsDestroyed), Is.EqualTo((false, false)));

        void Wait(float seconds)
        {
            for (var end = Time.Now + seconds; Time.Now < end;)
                battle.Frames();
        }
    }

    [GameTest]
    public void A_part_that_came_off_can_die_by_itself_and_for_good()
    {
        var part = Place(new("turret") { new DeadController { MarkAsDestroyOnDead = true }.As(out var death) });
        // Drowning is used because it needs neither an effect nor a rest, so 1.4 seconds cover the
        // whole end.
        death.StartDeadFX(DeadType.DrownDead);
        for (var end = Time.Now + 1.4f; Time.Now < end;)
            Frames();
        Assert.That(part.IsDestroyed);
    }

    [GameTest]
    public void The_parts_that_fly_about_are_those_of_the_tank()
    {
        FillPool();
        var blue = Color.Hex(0x2E7FE0);
        var tank = Place(new("tank") { Model.Of<E1Model>().Stand(blue), new DeadController().As(out var death) });
        death.PlayDeadFX("DeadFX");
        // The debris takes the colour of the tank it came from, and the tank's own key is hidden
        // so that it is not seen twice.
        Assert.That((Scene.Find<DeadFX>()!.Object.FindBelow<Debris>()!.TeamColor, tank.Part("key").IsActive), Is.EqualTo((blue, false)));
    }

    [GameTest]
    public void The_camera_trembles_and_comes_to_rest()
    {
        // The shaking moves the child in relation to the rig, so its LocalPosition shows the
        // shaking alone and should end at zero.
        Place(new("rig", at: new(5, 5, 5)) { new("kicks", out var kicks) { new CameraController() } });
        FillPool();
        Place(new("tank") { new DeadController().As(out var death) });
        death.PlayDeadFX("DeadFX");
        var most = 0f;
        // The largest offset is taken after each frame, since by the end of the second nothing of
        // it is left.
        for (var end = Time.Now + 1; Time.Now < end; most = Math.Max(most, kicks.LocalPosition.Length()))
            Frames();
        Assert.That((most, kicks.LocalPosition), Is.EqualTo((0.08f, Vector3.Zero)).Within(0.03f));
    }

    static void FillPool()
    {
        foreach (var name in new[] { "DeadFX", "DeadFX_Fall" })
            SourcesLoader.dicFX[name] = Template.Draft(ResourcePath.OtherFXRoot + name);
        // The templates and this flag are set before the controller enters the scene, and the
        // frame afterwards lets it start with them in place.
        SourcesLoader.AllFXesLoaded = true;
        Place(new("pool") { new FXPoolController() });
        Frames();
    }
}

/*
 * Checks how a tank's look follows its state: soot and embers from damage, a pulse under
 * protection, hiding in bushes, dissolving as a wreck, and paint. Put spawns a tank with a hull, a
 * track and a badge marked to be left alone; the tests then change the tank and read materials and
 * visibility. Some changes need frames to show, so Frames stands between the act and the check,
 * while soot from damage and fresh paint are there at once.
 */
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.Paints;
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Combat;

public sealed class HealthColorTests
{
    ModelView hull = null!, track = null!, badge = null!;
    PlainTank tank = null!;

    /// <summary>
    /// Soot grows towards 0.3 with the share of life lost, so half of 3000 gives 0.15, and jumps to
    /// 1 at death.
    /// </summary>
    [GameTest, TestCase(3000, 0), TestCase(1500, 0.15f), TestCase(0, 1)]
    public void It_blackens_with_what_it_suffers(int left, float soot)
    {
        using var battle = Put();
        new Damage { isRealDamage = true, damage = 3000 - left, isFatalDamage = left == 0 }.Apply(tank, null);
        Frames();
        Assert.That(tank.hp, Is.EqualTo(left));
        Assert.That(new[] { hull.Material.Soot, track.Material.Soot, badge.Material.Soot }, Is.EqualTo(new[] { soot, soot, 0 }));
        Assert.That(hull.Material.Embers, left == 0 ? Is.GreaterThan(0.9f) : Is.Zero);
        Frames(250);
        Assert.That((hull.Material.Embers, Material.Plain.Soot), Is.EqualTo((0f, 0f)), "it has burnt out, and others stay clean");
    }

    /// <summary>
    /// For a tank shot dead, dissolving begins after about 4 seconds and is half done 0.6 seconds
    /// later; a drowned one stays whole.
    /// </summary>
    [GameTest, TestCase(DeadType.DamageDead, 4, 0.5f), TestCase(DeadType.DrownDead, 0, 0)]
    public void A_burnt_wreck_goes_to_pieces_while_it_sinks(DeadType how, float rest, float gone)
    {
        using var battle = Put();
        tank.Object.Add(new DeadController());
        tank.SerApplyDead(how);
        Frames((int)(rest / Time.Step));
        Assert.That(hull.Material.Dissolved, Is.Zero);
        Frames((int)(0.6f / Time.Step));
        Assert.That(hull.Material.Dissolved, Is.EqualTo(gone).Within(0.05f));
    }

    [GameTest]
    public void It_pulses_once_a_second_while_nothing_can_hurt_it()
    {
        using var battle = Put();
        tank.SerSetInvincible = true;
        Frames(12);
        tank.SerSetInvincible = true; // protected again before the first protection is over
        var lights = new List<float>();
        // Fifty frames are one second, a full swing of the red between 0.4 and 1; at the darkest,
        // the glow is 1.5 times 0.6, or 0.9.
        for (var i = 0; i < 50; i++)
        {
            Frames();
            Assert.That(hull.Material.Color.R, Is.EqualTo(0.7f + 0.3f * Math.Sin(Math.Tau * Time.Now)).Within(1e-3));
            Assert.That(hull.Material.Glow.B, Is.EqualTo(1.5 * (1 - hull.Material.Color.R)).Within(1e-3), "it shimmers instead of going dark");
            lights.Add(hull.Material.Color.R);
        }
        Assert.That((lights.Min(), lights.Max(), hull.Material.Color.A), Is.EqualTo((0.4f, 1f, 1f)).Using<(float, float, float)>((one, other) =>
            Math.Abs(one.Item1 - other.Item1) + Math.Abs(one.Item2 - other.Item2) < 0.01f && one.Item3 == other.Item3));
        // One false ends the protection, though it was set twice.
        tank.SerSetInvincible = false;
        Frames();
        Assert.That((hull.Material.Color, hull.Material.Glow), Is.EqualTo((Color.White, Color.Black)));
    }

    [GameTest]
    public void Bushes_hide_it_until_it_dies()
    {
        using var battle = Put();
        var news = new List<bool>();
        tank.Object.Get<HealthColor>().onGetInBush += news.Add;
        Place(new("bushes") { new BushReginController(), new("bush", at: new(10, 0, 0), scale: new(4, 2, 4)) });
        // The bush spans 8 to 12, but hiding starts 0.3 to 0.5 inside its edges, so 8.3 is still
        // in view and 8.5 is not. The last step jumps straight from 11.7 back to the middle.
        foreach (var (x, isHidden) in new[] { (7f, false), (8.3f, false), (8.5f, true), (11.5f, true), (11.7f, false), (10, true) })
        {
            tank.Object.Position = new(x, 0, 0);
            Frames(20);
            Assert.That((x, hull.IsEnabled, track.IsEnabled, badge.IsEnabled), Is.EqualTo((x, !isHidden, !isHidden, true)));
        }
        new Damage { isFatalDamage = true }.Apply(tank, null);
        Frames(20);
        Assert.That((hull.IsEnabled, track.IsEnabled), Is.EqualTo((true, true)));
        // In at 8.5, out at 11.7, in again at 10; showing up through death is not reported.
        Assert.That(news, Is.EqualTo(new[] { true, false, true }));
    }

    [GameTest]
    public void At_the_edge_of_a_bush_it_does_not_flicker()
    {
        using var battle = Put();
        var changes = 0;
        tank.Object.Get<HealthColor>().onGetInBush += _ => changes++;
        Place(new("bushes") { new BushReginController(), new("bush", at: new(10, 0, 0), scale: new(4, 2, 4)) });
        for (var i = 0; i < 100; i++)
        {
            // Jumps in each frame between a place that shows and one that hides; following at once
            // would make about 100 changes.
            tank.Object.Position = new(i % 2 == 0 ? 8.3f : 8.5f, 0, 0);
            Frames();
        }
        Assert.That(changes, Is.InRange(1, 10), "in two seconds");
    }

    [GameTest]
    public void Parts_that_come_later_are_coloured_too_and_lost_ones_forgotten()
    {
        using var battle = Put();
        var gift = new ModelView { Shape = new Mesh() };
        tank.Object.Add(new SceneObject("gift") { gift });
        tank.Object.Get<HealthColor>().AddMeshRenderers([gift]);
        // A lost part must not stop the colouring of the others.
        track.Object.DestroyNow();
        new Damage { isRealDamage = true, damage = 1500 }.Apply(tank, null);
        Assert.That(gift.Material.Soot, Is.EqualTo(0.15f));
    }

    [GameTest, TestCase(1002, 1002, Pattern.Stripes), TestCase(0, 1000, null), TestCase(77, 1000, null), TestCase(1001, 1000, null)]
    public void A_hull_wears_the_paint_that_is_asked_for_if_this_version_has_it(int asked, int worn, Pattern? pattern)
    {
        // Paint 1001 gets a version limit out of reach, so asking for it ends in 1000.
        LocalDBCtrl.SetString("TABLE_TankPaint", """{"1001": {"id": 1001, "version_limit": 999999999, "icon": "meadow"}}""");
        var model = VTool_Tank.InstantiateTankModel(TankType.E1);
        Frames();
        var color = model.Get<HealthColor>();
        Assert.That(color.PaintID, Is.EqualTo(1000));
        // Another paint comes first, so that ending at 1000 proves a real fallback and not a call
        // that did nothing.
        color.LoadPaint(1004);
        color.LoadPaint(asked);
        Assert.That((color.PaintID, model.Part("hull").Get<ModelView>().Material.Coat?.Pattern), Is.EqualTo((worn, pattern)));
        Assert.That(model.Part("turret").Get<ModelView>().Material.Coat, Is.Null);
    }

    [GameTest]
    public void Fresh_paint_goes_below_the_soot()
    {
        using var battle = Put();
        new Damage { isRealDamage = true, damage = 1500 }.Apply(tank, null);
        tank.Object.Get<HealthColor>().LoadPaint(1004);
        Assert.That((hull.Material.Coat?.Pattern, hull.Material.Soot), Is.EqualTo((Pattern.Plain, 0.15f)));
        new Damage { isRealDamage = true, damage = 750 }.Apply(tank, null);
        // Now 2250 of 3000 are lost: 0.3 times three quarters.
        Assert.That(hull.Material.Soot, Is.EqualTo(0.225f).Within(1e-6f));
    }

    /// <summary>
    /// The caller owns the battle and must dispose of it. The fields for the tank and its parts are
    /// filled here, so Put comes before their use in a test.
    /// </summary>
    TestBattle Put()
    {
        var battle = new TestBattle();
        tank = new PlainTank { invincible = false };
        Place(new("tank")
        {
            new NetObject(), tank, new HealthColor(),
            new("hull") { new ModelView { Shape = new Mesh() }.As(out hull) },
            new("left track") { new ModelView { Shape = new Mesh() }.As(out track) },
            new("badge") { new ModelView { Shape = new Mesh() }.As(out badge), new HealthColor_Ignore() },
        });
        Network.Spawn(tank.Object);
        Frames(2);
        return battle;
    }
}

using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Net;

namespace Tests.Combat;

public sealed class HealthColorTests
{
    ModelView hull = null!, track = null!, badge = null!;
    PlainTank tank = null!;

    [GameTest, TestCase(3000, 1), TestCase(1500, 0.55f), TestCase(1, 0.1003f), TestCase(0, 0.1f)]
    public void It_blackens_with_what_it_suffers(int left, float light)
    {
        using var battle = Put();
        new Damage { isRealDamage = true, damage = 3000 - left, isFatalDamage = left == 0 }.Apply(tank, null);
        Frames();
        Assert.That(tank.hp, Is.EqualTo(left));
        Assert.That(new[] { hull.Color, track.Color }, Is.All.EqualTo(Color.White * light).Using<Color>(IsNear));
        Assert.That(badge.Color, Is.EqualTo(Color.White));
    }

    [GameTest]
    public void It_pulses_once_a_second_while_nothing_can_hurt_it()
    {
        using var battle = Put();
        tank.hp = 1500;
        tank.SerSetInvincible = true;
        Frames(12);
        tank.SerSetInvincible = true; // protected again before the first protection is over
        var lights = new List<float>();
        for (var i = 0; i < 50; i++)
        {
            Frames();
            Assert.That(hull.Color.R, Is.EqualTo(0.7f + 0.3f * Math.Sin(Math.Tau * Time.Now)).Within(1e-3));
            lights.Add(hull.Color.R);
        }
        Assert.That((lights.Min(), lights.Max(), hull.Color.A), Is.EqualTo((0.4f, 1f, 1f)).Using<(float, float, float)>((one, other) => Math.Abs(one.Item1 - other.Item1) + Math.Abs(one.Item2 - other.Item2) < 0.01f && one.Item3 == other.Item3));
        tank.SerSetInvincible = false;
        Frames();
        Assert.That(hull.Color, Is.EqualTo(Color.White * 0.55f).Using<Color>(IsNear), "it is as black as before");
    }

    [GameTest]
    public void Bushes_hide_it_until_it_dies()
    {
        using var battle = Put();
        var news = new List<bool>();
        tank.Object.Get<HealthColor>().onGetInBush += news.Add;
        Place(new("bushes") { new BushReginController(), new("bush", at: new(10, 0, 0), scale: new(4, 2, 4)) });
        foreach (var (x, isHidden) in new[] { (7f, false), (8.3f, false), (8.5f, true), (11.5f, true), (11.7f, false), (10, true) })
        {
            tank.Object.Position = new(x, 0, 0);
            Frames(20);
            Assert.That((x, hull.IsEnabled, track.IsEnabled, badge.IsEnabled), Is.EqualTo((x, !isHidden, !isHidden, true)));
        }
        new Damage { isFatalDamage = true }.Apply(tank, null);
        Frames(20);
        Assert.That((hull.IsEnabled, track.IsEnabled), Is.EqualTo((true, true)));
        Assert.That(news, Is.EqualTo(new[] { true, false, true }));
    }

    [GameTest]
    public void Parts_that_come_later_are_coloured_too_and_lost_ones_forgotten()
    {
        using var battle = Put();
        var gift = new ModelView { Shape = new Mesh() };
        tank.Object.Add(new SceneObject("gift") { gift });
        tank.Object.Get<HealthColor>().AddMeshRenderers([gift]);
        track.Object.DestroyNow();
        new Damage { isRealDamage = true, damage = 1500 }.Apply(tank, null);
        Assert.That(gift.Color, Is.EqualTo(Color.White * 0.55f).Using<Color>(IsNear));
    }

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

    static bool IsNear(Color one, Color other) => Vector4.Distance(one, other) < 1e-3f;
}

/*
 * Checks whole battle effects over their lives: that they show something at once, end by
 * themselves and leave no lights or models behind. Onlooker.Watch runs the frames and gathers what
 * would be drawn, while bare Frames runs the game as if there were no window.
 */
using Game.Presentation.Effects;

namespace Tests.Effects;

public class BattleEffectsTests
{
    readonly Onlooker onlooker = new();

    [GameTest]
    [TestCase("Effects/Explosion", 4)]
    [TestCase("Effects/ShellHit", 2)]
    [TestCase("Effects/Strike", 3)]
    [TestCase("Effects/Dust", 2)]
    [TestCase("Effects/Splash", 2)]
    [TestCase("Effects/TankDeath", 9)]
    [TestCase("Effects/TankFall", 4)]
    public void Each_plays_at_once_and_destroys_itself(string path, float longest)
    {
        // Must come before Make, because effects make nothing while there is no window, and Watch
        // would open it too late.
        Onlooker.Arrive();
        var effect = Template.Make(path, at: new(3, 0, 3));
        Assert.That(onlooker.Watch(0.04f).Vertices.IsEmpty, Is.False);
        onlooker.Watch(longest);
        Assert.That((effect.IsDestroyed, PointLight.All.Count, ModelView.All.Count), Is.EqualTo((true, 0, 0)));
    }

    [GameTest]
    public void Smoke_goes_on_until_it_is_stopped()
    {
        var column = Scene.Active.Add(new SceneObject("column") { new EndsItself(), new Particles { Recipe = new() { Rate = 11, Life = 2 } }.As(out var smoke) });
        onlooker.Watch(20);
        Assert.That(onlooker.Places, Is.Not.Empty);
        smoke.Stop();
        // Longer than the 2 s that a particle lives, so the last one is gone and EndsItself has
        // removed the column.
        onlooker.Watch(3);
        Assert.That((column.IsDestroyed, onlooker.Places.Length), Is.EqualTo((true, 0)));
    }

    [GameTest]
    public void Without_a_window_effects_end_in_time_and_make_nothing()
    {
        var effect = Template.Make("Effects/TankDeath");
        // Frames and not Watch, which would open a window.
        Frames(10);
        Assert.That((ModelView.All.Count, effect.FindAllBelow<Particles>().Sum(particles => particles.Count)), Is.EqualTo((0, 0)));
        Frames(500);
        Assert.That(effect.IsDestroyed);
    }

    [GameTest]
    public void A_shell_leaves_no_streak_where_it_was_put_elsewhere()
    {
        var shell = Scene.Active.Add(new SceneObject("shell") { new ShellTrail().As(out var trail) });
        Fly(5);
        shell.Position = new(0, 0, 500);
        trail.Jump();
        Fly(5);
        // The shell was seen at 0 to 4 and then from 500 on. A streak joining the two would have
        // its middle near 252.
        Assert.That(onlooker.Places.Where(place => place.Z is > 8 and < 499), Is.Empty);
        Assert.That(onlooker.Places.Where(place => place.Z > 499), Is.Not.Empty);

        void Fly(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                onlooker.Watch(0.02f);
                shell.Position += Vector3.UnitZ;
            }
        }
    }
}

/*
 * Tests the pool that lends out effects, the effects themselves and the limits on sounds. Fill
 * puts drafts of two effects into the static tables of SourcesLoader, says that all are loaded,
 * and only then places a pool. An effect is fetched by name, played, and given back by Recycle, by
 * its own end or by the end of its holder. Tests about early use place a pool without Fill and end
 * the loading later with LastLoader.
 */
using Game.Presentation.Effects;
using Tests.Effects;

namespace Tests.Presentation.Effects;

public class PooledFXTests
{
    [GameTest]
    public void Copies_are_lent_out_and_only_a_fourth_at_once_is_made()
    {
        var pool = Fill();
        PooledFX[] first = [Play(), Play(), Play(), Play()];
        Assert.That(first, Is.Unique);
        // Inactive copies count too: three were ready, and the fourth was made because all of them
        // were out.
        Assert.That(pool.Object.FindAllBelow<PooledFX>(inactive: true).Count(fx => fx.Object.Name == Name), Is.EqualTo(4));
        first[1].Recycle();
        Assert.That(Play(), Is.SameAs(first[1]));
        Assert.That(pool.TryFetchFX("nothing", out _), Is.False);

        PooledFX Play()
        {
            var fx = pool.FetchFX(Name)!;
            // Without automatic recycling the copy stays out until the test gives it back.
            fx.PlayPooledFX(ifAutoRecycle: false);
            return fx;
        }
    }

    [GameTest]
    public void Before_all_effects_are_loaded_those_are_made_that_are_wanted()
    {
        var pool = Place(new("pool") { new FXPoolController() }).Get<FXPoolController>();
        Frames();
        // The table has no draft yet, so the pool makes this copy by its name. A name that does
        // not exist gives null.
        var early = pool.FetchFX(Name)!;
        early.PlayPooledFX(ifAutoRecycle: false);
        Assert.That(pool.FetchFX("nothing"), Is.Null);
        SourcesLoader.dicFX[Name] = Template.Draft(ResourcePath.FXRoot + Name);
        Scene.Active.Add(new LastLoader());
        Frames();
        // The early copy still plays, so the filled pool must lend another. Once recycled, the
        // early one is lent like the rest.
        Assert.That(pool.FetchFX(Name), Is.Not.Null.And.Not.SameAs(early));
        early.Recycle();
        Assert.That(pool.FetchFX(Name), Is.SameAs(early));
    }

    [GameTest]
    public void What_plays_while_the_last_effects_are_loaded_does_not_begin_anew()
    {
        var pool = Place(new("pool") { new FXPoolController() }).Get<FXPoolController>();
        Frames();
        var early = pool.FetchFX(Name)!;
        early.PlayPooledFX(ifAutoRecycle: true);
        Frames(20);
        var part = early.Object.FindAllBelow<Particles>().First();
        SourcesLoader.dicFX[Name] = Template.Draft(ResourcePath.FXRoot + Name);
        Scene.Active.Add(new LastLoader());
        Frames();
        // The effect had played for 20 frames. Had the end of loading started it anew, its age
        // would be that of a single frame.
        Assert.That(part.Age, Is.GreaterThan(0.3f));
    }

    [GameTest]
    public void An_explosion_goes_back_when_all_of_it_is_over()
    {
        var fx = Fill().FetchFX(Name)!;
        fx.PlayPooledFX(ifAutoRecycle: true);
        Frames(60);
        Assert.That(fx.Object.IsActive);
        Frames(180);
        Assert.That(fx.Object.IsActive, Is.False);
    }

    [GameTest]
    public void An_effect_follows_its_holder_and_goes_back_after_it()
    {
        var fx = Fill().FetchFX(ResourcePath.TankShellTrailFXName)!;
        var shell = Place(new("shell", at: new(1, 2, 3)) { new Tail { FXTrans = new("tail") } });
        // The tail has to hang below the shell, or it would not move with it.
        shell.Add(shell.Get<Tail>().FXTrans);
        shell.Get<Tail>().FXTrans.LocalPosition = new(0, 0, -1);
        fx.PlayPooledFX(ifAutoRecycle: false, shell.Get<Tail>());
        // One behind the shell at z = 3 gives z = 2, right after the start and without a frame.
        Assert.That(fx.Object.Position, Is.EqualTo(new Vector3(1, 2, 2)));
        shell.Position = default;
        Frames();
        Assert.That(fx.Object.Position, Is.EqualTo(new Vector3(0, 0, -1)));
        shell.DestroyNow();
        Frames();
        // The end of the holder gives the effect back even though automatic recycling is off.
        Assert.That(fx.Object.IsActive, Is.False);
    }

    [GameTest]
    public void No_streak_leads_from_where_a_trail_was_used_last()
    {
        var onlooker = new Onlooker();
        Onlooker.Arrive();
        var fx = (TrailFX)Fill().FetchFX(ResourcePath.TankShellTrailFXName)!;
        var shell = Place(new("shell") { new Tail { FXTrans = new("tail") } });
        shell.Add(shell.Get<Tail>().FXTrans);
        Fly();
        shell.Position = new(0, 0, 500);
        // The trail goes on playing over the first jump; before the second it is recycled and
        // played again. Both ways must forget the old places.
        fx.ResetTrail();
        Fly();
        fx.Recycle();
        shell.Position = new(0, 0, 1000);
        Fly();
        // The shell flies from 0 to 5, from 500 to 505 and from 1000 to 1005. Anything drawn well
        // between these stretches would be a streak across a jump.
        Assert.That(onlooker.Places.Where(place => place.Z is > 20 and < 499 or > 520 and < 999), Is.Empty);
        // Guards the check above, which would also pass if nothing had been drawn.
        Assert.That(onlooker.Places.Where(place => place.Z > 1000), Is.Not.Empty);

        void Fly()
        {
            // Plays only what is switched off, so after ResetTrail the same run goes on, and after
            // Recycle a new one begins.
            if (!fx.Object.IsSwitchedOn)
                fx.PlayPooledFX(ifAutoRecycle: false, shell.Get<Tail>());
            for (var i = 0; i < 5; i++)
            {
                onlooker.Watch(0.02f);
                shell.Position += Vector3.UnitZ;
            }
        }
    }

    [GameTest]
    public void A_new_scene_begins_without_the_effects_of_the_last()
    {
        var pool = Fill();
        // The pool survives the change of scene, so its copies must be returned and not destroyed.
        Scene.Keep(pool.Object);
        var fx = pool.FetchFX(Name)!;
        fx.PlayPooledFX(ifAutoRecycle: false);
        Scene.Load("Tests/Yard");
        Frames(2);
        Assert.That((fx.Object.IsActive, fx.IsDestroyed), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void Only_two_of_the_same_sounds_start_in_a_frame()
    {
        Assert.That(Starts(3), Is.EqualTo(new[] { true, true, false }));
        // Each name is counted by itself: "other" may start though "bang" has used up its two. The
        // next frame counts from zero.
        Assert.That(BaseFX.SoundLimitControl("other"));
        Frames();
        Assert.That(Starts(3), Is.EqualTo(new[] { true, true, false }));

        static bool[] Starts(int count) => [.. Enumerable.Range(0, count).Select(_ => BaseFX.SoundLimitControl("bang"))];
    }

    [GameTest]
    public void The_longest_part_says_how_long_an_effect_is()
    {
        Assert.That(new BaseFX().FXLength, Is.Zero);
        // A life between 1 and 2 seconds counts with its longer end.
        Assert.That(new BaseFX { particleSystemCpnt = new() { Recipe = new() { Burst = 1, Life = new(1, 2) } } }.FXLength, Is.EqualTo(2));
        Assert.That(new BaseFX { audioSource = new() { Sound = Game.Combat.Sounds.ImpactSounds.LargeExplosion } }.FXLength, Is.EqualTo(2.6f));
    }

    [GameTest]
    public void A_group_of_sounds_keeps_its_times()
    {
        var source = new SoundSource { Sound = Game.Combat.Sounds.ImpactSounds.Steel };
        var group = Place(new("leg") { source, new FXSoundGroup { sound = source, settings = [new(0.2f, 0.5f)] } }).Get<FXSoundGroup>();
        // There is only one setting, at index 0, so index 1 starts nothing. Index 0 starts the
        // sound with a delay, between the tenth and the fifteenth frame.
        group.StartPlay(1);
        Frames(15);
        Assert.That(source.IsPlaying, Is.False);
        group.StartPlay(0);
        Frames(10);
        Assert.That(source.IsPlaying, Is.False);
        Frames(5);
        Assert.That(source.IsPlaying);
        group.Stop();
        Frames(40);
        Assert.That(source.IsPlaying, Is.False);
    }

    static string Name => ResourcePath.TankShellExplosionFXName;

    /// <summary>
    /// The drafts and the flag must be there before the pool's first frame. They are static, so
    /// they do not belong to the pool that is returned.
    /// </summary>
    static FXPoolController Fill()
    {
        foreach (var name in new[] { Name, ResourcePath.TankShellTrailFXName })
            SourcesLoader.dicFX[name] = Template.Draft(ResourcePath.FXRoot + name);
        SourcesLoader.AllFXesLoaded = true;
        var pool = Place(new("pool") { new FXPoolController() }).Get<FXPoolController>();
        Frames();
        return pool;
    }

    /// <summary>
    /// Loads nothing and only reports the end of loading, so a test can choose the frame in which
    /// that happens.
    /// </summary>
    sealed class LastLoader : SourcesLoader
    {
        public override void LoadOnClient() => EndEffects();
    }

    sealed class Tail : Component, IFXTrans
    {
        public required SceneObject FXTrans { get; init; }
    }
}

using Game.Battle.Lessons;
using Game.Battle.Levels;

namespace Game.Battle.Chapters;

// Levels that want more than that everybody goes: to get somewhere, or to hold out there. Whoever has destroyed all enemies before has won, too.
public abstract partial class LevelScene
{
    /// <summary>Something to do on the way to victory.</summary>
    /// <param name="Key">The key of the line that says what.</param>
    /// <param name="IsFight">Whether it is done when there are no enemies left.</param>
    /// <param name="Build">Makes what stands there; it gets the banner with the line.</param>
    protected sealed record Step(string Key, string Icon, bool IsFight, Func<UiObject, SceneObject> Build);

    /// <summary>In their order; the last is a <see cref="Fight"/>. There are none if all that counts is that everybody goes.</summary>
    protected virtual Step[] Steps => [];

    /// <summary>The player drives to the cells that the map marks so.</summary>
    /// <param name="entrance">Where the arrow leads him first, if not there.</param>
    protected Step Reach(char sign, [TextKey] string key, Vector3? entrance = null) => new(key, "flag", IsFight: false, banner =>
    {
        banner.Add(new GoesOnceRead());
        var mark = Draft("Lessons/LocateMark");
        return new("reach", at: Middle(sign), layer: Layer.IgnoreRays)
        {
            new BoxCollider { Size = new(3, 2, 3), Center = new(0, 1, 0), IsTrigger = true },
            new TeachStep { finishWay = FinishWay.OnTankEnter, gestureType = GestureType.None, introText = banner, locateImage = mark, Entrance = entrance },
            mark,
        };
    });

    /// <summary>The player stays alive for a while. As long as he is destroyed, no time goes by.</summary>
    protected Step Hold(char sign, float seconds, [TextKey] string key) => new(key, "clock", IsFight: false, banner =>
    {
        banner.Add(StepCount.Build(out var count));
        return new("hold", at: Middle(sign))
        {
            new TeachStep { finishWay = FinishWay.OnTimeDelay, gestureType = GestureType.None, introText = banner },
            new HoldOut { Seconds = seconds, Banner = count },
        };
    });

    /// <summary>All that are left have to go.</summary>
    protected static Step Fight() => new("Step_Last", "target", IsFight: true, static banner =>
    {
        banner.Add(new GoesOnceRead());
        return new("fight")
        {
            new TeachStep { finishWay = FinishWay.OnTimeDelay, gestureType = GestureType.None, introText = banner }, // the referee ends it
            new BesideEnemy(),
        };
    });

    void AddSteps(SceneObject scene)
    {
        if (Steps is not { Length: > 0 } steps)
            return;
        if (!steps[^1].IsFight)
            throw new InvalidOperationException($"{GetType().Name}: after its last step nobody would have won. It has to be a fight.");
        var banners = Array.ConvertAll(steps, static step => StepBanner.Build(step.Key, step.Icon));
        scene.Add(LessonScreen.Build("steps", banners));
        scene.Add(Draft("Lessons/LeadArrow"));
        scene.Add(new SceneObject("way") { new TeachStepRoot(), new EndsWithVictory(), steps.Zip(banners, static (step, banner) => step.Build(banner)) });
    }
}

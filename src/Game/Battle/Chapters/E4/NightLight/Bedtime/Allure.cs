using Game.Ai;
using Game.Battle.Levels;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>
/// A light that stands all alone draws one enemy after the other: time for whoever waits for them in the dark. And who looks into it is dazzled: he does not
/// see what comes from elsewhere, and each hit counts double.
/// </summary>
sealed class Allure : VComponent
{
    /// <summary>Seconds from one to the next.</summary>
    const float Pause = 5;

    /// <summary>How many times the usual damage somebody takes who is dazzled, and for how many seconds he still is.</summary>
    const float Harm = 2, Dazzled = 0.3f;

    readonly List<IDisposable> drawn = [];
    float alone;
    bool hasSetOut;

    protected override void OnFixedUpdate()
    {
        if (GameOverDetector.Instance is not { Enemies: var enemies })
            return;
        var lamp = Object.Get<NightLamp>();
        foreach (var enemy in enemies)
            if (enemy.Object.Find<BTTankController>()?.target == lamp)
                enemy.Injure(Harm, Dazzled, cause: this);
        hasSetOut |= lamp.Mood == LampMood.Rolling; // before that, whoever has just come may look at it in peace
        if (lamp.Mood == LampMood.Waiting)
        {
            if (hasSetOut && (alone += Time.Step) > Pause)
                DrawNext();
            return;
        }
        foreach (var alarm in drawn)
            alarm.Dispose();
        drawn.Clear();
        alone = Pause / 2;
    }

    void DrawNext()
    {
        alone = 0;
        var idle = from enemy in GameOverDetector.Instance!.Enemies
                   let driver = enemy.Object.Find<BTTankController>()
                   where driver is { IsAwake: true, IsRestless: false, target: null }
                   orderby Vector3.DistanceSquared(enemy.Object.Position, Object.Position)
                   select driver;
        if (idle.FirstOrDefault() is { } next)
            drawn.Add(next.Rouse());
    }
}

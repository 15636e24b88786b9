using Game.Battle.Lessons;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>Ends its <see cref="TeachStep"/> when the night light is in bed. Until then it lies where the player should be: just behind it, or at it if it needs a nudge.</summary>
sealed class Escort : VComponent
{
    /// <summary>Metres.</summary>
    const float Behind = 2.6f;

    protected override void OnUpdate()
    {
        if (Scene.Find<NightLamp>() is not { } lamp)
            return;
        Object.Position = lamp.Object.Position - (lamp.Mood == LampMood.RunDown ? default : lamp.Heading * Behind);
        if (lamp.Mood == LampMood.Asleep && TeachStep.currentTeachStep?.Object == Object)
            Object.Get<TeachStep>().FinishStep();
    }
}

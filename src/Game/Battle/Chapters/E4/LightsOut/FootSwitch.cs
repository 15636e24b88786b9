using Game.Ai;
using Game.Ai.Guards;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// A switch on the floor, for feet. The player reaches it in a step of his level: then it clicks, the bulb takes its time, and all of a sudden it is light.
/// Who slept there blinks, and guards become enemies like all others.
/// </summary>
sealed class FootSwitch : VComponent
{
    /// <summary>Seconds until the bulb begins to flicker, and in which the light spreads.</summary>
    const float Silence = 0.5f, Spreading = 0.7f;

    /// <summary>How far the flash of the bulb reaches in the end, in metres.</summary>
    const float Reach = 60;

    /// <summary>Seconds for which the nearest guard blinks, and how much longer each other one. Then they come to see who that was, one after the other.</summary>
    const float GuardsBlink = 3;

    /// <summary>How fast everybody jumps for fright, in metres per second.</summary>
    const float Fright = 4.5f;

    /// <summary>Seconds for which the bulb is on and off by turns.</summary>
    static readonly float[] Flicker = [0.05f, 0.16f, 0.04f, 0.1f, 0.08f, 0.3f];

    public bool IsOn { get; private set; }

    public static SceneObject Build() => new("switch") { Model.Of<FootSwitchModel>().Stand(), new FootSwitch() };

    protected override void OnCreate() => TeachStep.onFinished += OnStepDone;
    protected override void OnDestroy() => TeachStep.onFinished -= OnStepDone;

    void OnStepDone(TeachStep step)
    {
        if (!IsOn && step.finishWay == FinishWay.OnTankEnter)
            Run(Press());
    }

    IEnumerator<Wait> Press()
    {
        IsOn = true;
        HouseSounds.Switch.PlayAt(Object.Position);
        Object.Part("button").LocalPosition -= new Vector3(0, FootSwitchModel.Travel, 0);
        Object.Part("neon").SetActive(false);
        yield return Wait.Seconds(Silence);
        var bulbs = Scene.FindAll<LampBulb>();
        foreach (var seconds in Flicker)
        {
            foreach (var bulb in bulbs)
                bulb.IsLit = !bulb.IsLit;
            yield return Wait.Seconds(seconds);
        }
        foreach (var bulb in bulbs)
            bulb.IsLit = true;
        Scene.FindNamed("moonlight")?.SetActive(false);
        Scene.Find<OwnLamp>()!.Object.SetActive(false);
        Startle();
        var (light, night, day, flash) = (Daylight.Current, Weather.Night(), Weather.Lamplight(), new PointLight { Color = Color.Hex(0xFFE2B0) });
        var source = Object.Add(new SceneObject("flash", at: new(0, 3, 0)) { flash });
        for (var age = 0f; age < Spreading; age += Time.Delta)
        {
            var share = age / Spreading;
            (flash.Radius, flash.Strength) = (Reach * share, 5 * (1 - share));
            light.Mix(night, day, share * share);
            yield return Wait.Frame;
        }
        light.Mix(night, day, 1);
        source.Destroy();
    }

    void Startle()
    {
        foreach (var enemy in GameOverDetector.Instance!.Enemies)
            enemy.Object.Get<Body>().Velocity += new Vector3(0, Fright, 0);
        var blinking = 0f;
        foreach (var lamp in GuardLamp.All.OrderBy(lamp => Vector3.Distance(lamp.Object.Position, Object.Position)).ToArray())
        {
            lamp.PutOut();
            lamp.Object.Remove(lamp.Object.Get<AITankController>());
            lamp.Object.Add(new BTTankController()).Rouse();
            lamp.Object.Add(new Telltale());
            lamp.Object.Add(new Dazzled { Seconds = blinking += GuardsBlink });
        }
        foreach (var sleeper in Scene.FindAll<Sleeper>())
            sleeper.Wake();
        foreach (var torch in Scene.FindAll<BunkerTurret>())
            torch.IsEnabled = false;
    }
}

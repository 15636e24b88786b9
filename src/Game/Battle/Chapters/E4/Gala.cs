using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4;

/// <summary>How the ball ends. Without its king no beam burns any more; and when all his knights are gone too, the guests dance, and it is light.</summary>
sealed class Gala : VComponent
{
    /// <summary>Seconds: between two bursts of paper, and in which it grows light.</summary>
    const float Pause = 0.35f, Dawn = 2;

    const int Bursts = 9;

    /// <summary>Metres from the ball.</summary>
    const float Around = 5;

    float light;

    public required Daylight Sky { get; init; }

    protected override void OnEnable() => BaseLifeObject.onDeadGlobal += OnDead;
    protected override void OnDisable() => BaseLifeObject.onDeadGlobal -= OnDead;

    protected override void OnUpdate()
    {
        if (light == 0 || light >= 1)
            return;
        light = Math.Min(1, light + Time.Delta / Dawn);
        (Sky.SunStrength, Sky.SkyStrength) = (float.Lerp(1.25f, 2.4f, light), float.Lerp(0.62f, 1.1f, light));
        Sky.Sun = Color.Lerp(Color.Hex(0xC8D6FF), Color.Hex(0xFFDDB0), light);
    }

    void OnDead(BaseLifeObject life)
    {
        if (life is NetTankBody { tankType: TankType.E101 } king && king != BaseCampObject.localCampObject)
            Scene.Find<Turntable>()?.PutOut();
        After(0, () =>
        {
            if (light == 0 && GameOverDetector.Instance is { IsWon: true })
                Run(Celebrate());
        });
    }

    IEnumerator<Wait> Celebrate()
    {
        light = 0.001f;
        HouseSounds.Switch.Play();
        foreach (var guest in Scene.FindAll<Guest>())
            guest.IsCheering = true;
        var ball = Scene.Find<Turntable>()!.Object.Position;
        for (var burst = 0; burst < Bursts; burst++)
        {
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(ball + Vector3.Transform(new(0, 0, Around), Space.Turn(0, burst * 160))));
            yield return Wait.Seconds(Pause);
        }
    }
}

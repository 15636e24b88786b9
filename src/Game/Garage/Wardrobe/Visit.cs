using Game.Garage.Upgrades;
using Game.Showcase;

namespace Game.Garage.Wardrobe;

/// <summary>Something comes to the tank on the stand, works on it unseen, and goes.</summary>
sealed class Visit : VComponent
{
    /// <summary>Seconds until it is there, for which it stays, and until it is gone.</summary>
    const float Coming = 0.2f, Staying = 0.16f, Going = 0.24f;

    /// <summary>Seconds: a picture that comes later shows no more of the way.</summary>
    const float Slowest = 0.05f;

    /// <summary>Metres a second at which the tank leaves the ground afterwards.</summary>
    const float Hop = 2.2f;

    [ThreadStatic] static Visit? last;

    float time;
    bool isDone;

    public required Action Work { get; init; }

    /// <summary>Where it comes from, and how tall it is there.</summary>
    public Vector3 From { get; init; }

    public float Height { get; init; } = 1;

    /// <summary>A tin of paint rises round the tank and sinks again.</summary>
    public static void Dip(Color paint, Action work) => Begin(Model.Of<PaintTinModel>().Stand(paint), new() { Work = work, Height = 0.02f });

    /// <summary>A magnet comes down on the tank.</summary>
    public static void SetDown(Action work) => Begin(Model.Of<MagnetModel>().Stand(), new() { Work = work, From = new(0, 3.2f, 0) });

    /// <summary>Has both drawn before the first visit.</summary>
    public static void Prepare() => Bakery.Prepare(new("visitors") { Model.Of<PaintTinModel>().Stand(), Model.Of<MagnetModel>().Stand() });

    /// <summary>Whoever clicks on, or leaves, is not kept waiting: what was begun is done at once.</summary>
    public static void Hurry() => last.Alive()?.End();

    static void Begin(SceneObject visitor, Visit visit)
    {
        Hurry();
        if (ShowSingleTankController.instance is not { Plate: var plate })
        {
            visit.Work();
            return;
        }
        last = visit;
        visitor.Add(visit);
        plate.Add(visitor);
        visit.Place(0);
    }

    protected override void OnUpdate()
    {
        time += MathF.Min(Time.RealDelta, Slowest);
        Place(time < Coming ? Ease.Out(time / Coming) : 1 - Ease.In(Math.Clamp((time - Coming - Staying) / Going, 0, 1)));
        if (time >= Coming + Staying / 2)
            Finish();
        if (time >= Coming + Staying + Going)
            Object.Destroy();
    }

    protected override void OnDestroy() => Finish();

    void End()
    {
        Finish();
        Object.Destroy();
    }

    void Finish()
    {
        if (isDone)
            return;
        isDone = true;
        Work();
        UpgradeSounds.Ratchet.Play();
        ShowSingleTankController.instance?.Object.Find<TankSprings>()?.Hop(Hop);
    }

    /// <param name="share">How much of its way it has come.</param>
    void Place(float share) => (Object.LocalPosition, Object.LocalScale) = (From * (1 - share), new(1, float.Lerp(Height, 1, share), 1));
}

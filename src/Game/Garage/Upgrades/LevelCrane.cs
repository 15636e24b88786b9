using Game.Showcase;
using Game.Tanks.Kit;

namespace Game.Garage.Upgrades;

/// <summary>
/// A tank has reached a new level: a toy crane lifts it and turns its key to the player, a star is riveted on, and it is let down again. If another tank comes
/// onto the stand, the crane is gone.
/// </summary>
sealed class LevelCrane : VComponent
{
    /// <summary>When, in seconds, the crane is there, has hooked on, holds the tank up, rivets, lets go, and is gone.</summary>
    const float Here = 0.5f, Hooked = 0.75f, Up = 1.35f, Riveting = 1.45f, Turning = 2.15f, Down = 2.6f, Gone = 3.1f;

    /// <summary>Metres: how high the tank is lifted, how high the hook is above the stand while it holds one, and how far the crane comes.</summary>
    const float Lift = 0.42f, HookHeight = 1.12f, Way = 3;

    /// <summary>Degrees: of the jib while it waits, and between the key and the player's eye, so that he sees all of it.</summary>
    const float Aside = -105, View = 24;

    /// <summary>Seconds: a picture that comes later shows no more of the way.</summary>
    const float Slowest = 0.05f;

    static readonly Vector3 Place = new(-1.3f, 0, 1.93f);

    [ThreadStatic] static LevelCrane? last;

    float time, turn;
    bool hasHooked, hasRiveted, hasLetGo;

    /// <summary>Whether a star is still on its way.</summary>
    public static bool IsBringingStar => last.Alive() is { hasRiveted: false };

    public required SceneObject Tank { get; init; }
    public required TankSprings Springs { get; init; }
    public required int Stars { get; init; }

    /// <summary>The star sits.</summary>
    public required Action Riveted { get; init; }

    /// <summary>Works on the tank on the stand.</summary>
    /// <param name="stars">Those that its key has in the end.</param>
    public static void Begin(int stars, Action riveted)
    {
        last.Alive()?.Object.DestroyNow();
        if (ShowSingleTankController.instance is not { Plate.Parent: { } stand } controller || ShowSingleTankController.CurrentTank is not { } tank)
        {
            riveted();
            return;
        }
        var crane = Model.Of<CraneModel>().Stand();
        crane.Add(last = new() { Tank = tank, Springs = controller.Object.Get<TankSprings>(), Stars = stars, Riveted = riveted });
        stand.Add(crane);
    }

    protected override void OnCreate()
    {
        var (ahead, wanted) = (Tank.Forward, Vector3.Transform(Camera.Main?.Object.Forward ?? Vector3.UnitZ, Space.Turn(0, View)));
        turn = float.RadiansToDegrees(MathF.Atan2(wanted.X, wanted.Z) - MathF.Atan2(ahead.X, ahead.Z));
        turn -= 360 * MathF.Round(turn / 360);
        Move();
        ShowSingleTankController.onTankChanged += Object.Destroy;
    }

    protected override void OnUpdate()
    {
        time += MathF.Min(Time.RealDelta, Slowest);
        Move();
        if (time >= Hooked && !hasHooked)
        {
            hasHooked = true;
            UpgradeSounds.Winch.Play();
        }
        if (time >= Riveting)
            Rivet();
        if (time >= Down && !hasLetGo)
        {
            hasLetGo = true;
            Springs.Hop(-1.6f);
            UpgradeSounds.Landing.Play();
        }
        if (time >= Gone)
            Object.Destroy();
    }

    protected override void OnDestroy()
    {
        ShowSingleTankController.onTankChanged -= Object.Destroy;
        Rivet();
        Springs.Held = default;
    }

    void Rivet()
    {
        if (hasRiveted)
            return;
        hasRiveted = true;
        if (Tank.Alive() is { } tank)
            tank.Find<KeyStars>()?.Show(Stars, isNew: true);
        UpgradeSounds.Rivet.Play();
        Riveted();
    }

    void Move()
    {
        var there = Part(0, Here) - Part(Down + 0.1f, Gone);
        var held = Part(Hooked, Up) - Part(Turning, Down);
        Springs.Held = (held * Lift, held * turn);

        Object.LocalPosition = Place - new Vector3((1 - there) * Way, 0, 0);
        var jib = Object.Part("jib");
        jib.LocalRotation = Space.Turn(0, float.Lerp(Aside, 0, there) + float.RadiansToDegrees(MathF.Atan2(-Place.X, -Place.Z)));
        var low = Part(Here - 0.1f, Hooked) - Part(Down, Down + 0.2f);
        var drop = CraneModel.Height - float.Lerp(CraneModel.Height - 0.45f, HookHeight + 0.34f + held * Lift, low);
        jib.Part("rope").LocalScale = new(1, drop, 1);
        var hook = jib.Part("hook");
        hook.LocalPosition = hook.LocalPosition with { Y = -drop };
        hook.LocalRotation = Space.Turn(0, held * turn);
    }

    /// <summary>How much of a part of the work is done, from 0 to 1: it begins and ends gently.</summary>
    float Part(float from, float to)
    {
        var part = Math.Clamp((time - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }
}

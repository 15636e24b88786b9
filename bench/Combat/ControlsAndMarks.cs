/*
 * Builds a small scene with six simple tanks, pools for prints and effects, a camera and a
 * joystick, and measures whole frames of it. Tank makes objects with only the parts that leave
 * prints, and Frame moves them by hand, so no battle and no network take part. The second
 * measurement adds an explosion from the pool every 20 frames.
 */
using Game.Battle.Proving;
using Game.Combat.Driving;
using Game.Combat.Marks;
using Game.Combat.RunningGear;
using Game.Combat.Turrets;
using Game.Data.Loading;
using Game.Presentation.Effects;

namespace Bench.Combat;

/// <summary>What a frame costs while six tanks leave prints, effects come and go, and the player drives, aims and fires.</summary>
sealed class ControlsAndMarks : Benchmark
{
    readonly List<SceneObject> tanks = [];

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly);
        Screen.Size = Screen.UsualSize;
        var effect = ResourcePath.TankShellExplosionFXName;
        // The one effect that is played is registered before the pools enter the scene, and the
        // flag says that loading is over.
        SourcesLoader.dicFX[effect] = Template.Draft(ResourcePath.FXRoot + effect);
        SourcesLoader.AllFXesLoaded = true;
        Scene.Active.Add(ProvingGround.Map.Build());
        Scene.Active.Add(new("pools") { new SkidMarkPool(), new("effects") { new FXPoolController() } });
        Scene.Active.Add(Template.Draft("System/CameraRig"));
        Scene.Active.Add(new UiObject("hud") { new Canvas { ReferenceSize = new(2560, 1440) }, JoyStick.Build() });
        for (var i = 0; i < 6; i++)
            tanks.Add(Scene.Active.Add(Tank(i)));
        InputDevices.Press(Key.W);
        InputDevices.Press(Key.Space);
        Measure("a frame with all of it", () => Frame(application));
        var explosions = 0;
        Measure("the same with an explosion every 20 frames", () =>
        {
            // Counts frames, not explosions: each of Measure's three rounds of 1000 frames has 50
            // explosions.
            if (++explosions % 20 == 0)
                FXPoolController.instance!.FetchFX(effect)!.PlayPooledFX(ifAutoRecycle: true);
            Frame(application);
        });
    }

    void Frame(Application application)
    {
        // The pointer goes from 640 to 703 and starts again every 64 frames, so aiming has
        // something to do in each frame.
        InputDevices.PointAt(new(640 + (Time.Frame & 63), 360));
        // All drive from X = -15 to almost 15 at 3 units a second, and jump back after 10 s.
        foreach (var tank in tanks)
            tank.Position = tank.Position with { X = -15 + (float)(Time.Now * 3 % 30) };
        application.Frame();
    }

    /// <summary>
    /// The tanks stand side by side at Z = -10, -7 and so on to 5. Two points serve as all four
    /// corners, front and back being the same. Only the first tank has a turret that the player
    /// controls.
    /// </summary>
    static SceneObject Tank(int index) => new("tank", at: new(0, 0, index * 3 - 10))
    {
        new("fl", out var fl, at: new(0, 0, 0.5f)), new("fr", out var fr, at: new(0, 0, -0.5f)),
        new("hull") { new DamperBody { targetFl = fl, targetBl = fl, targetFr = fr, targetBr = fr }, new SkidMarkSetter() },
        index == 0 ? new("turret") { new Gun(), new TapTurretController() } : new("turret"),
    };

    /// <summary>
    /// Is always ready but fires nothing, so the controls are measured without the cost of shells.
    /// </summary>
    sealed class Gun : BaseTurret
    {
        public override bool CanFireAndFinishedCD() => true;
        public override void RequestFireAt(Vector3 targetPos) { }
        public override Vector3 GetPropertyFirePosition(Hit hit) => hit.Point;
    }
}

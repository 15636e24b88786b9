/*
 * Steps a small battle scene frame by frame and measures it empty, then with six lasers, then with
 * twelve missiles. One scene serves the whole run and is built up as it goes, so a measurement
 * stands on what the earlier ones left and their order matters. The beams are closed before the
 * first missile is made.
 */
using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Combat.Missiles;

namespace Bench.Combat;

/// <summary>What beams and missiles cost a battle server.</summary>
sealed class SpecialWeapons : Benchmark
{
    static readonly string[] Kinds = ["3BallisticMissileType/SBM", "4GuidedMissileType/SGM", "4GuidedMissileType/RC_S_GM"];

    readonly List<LaserShell> beams = [];
    readonly List<BaseMissile> missiles = [];

    public override void Run()
    {
        using var application = new Application(typeof(BaseMissile).Assembly) { IsQuiet = true };
        Network.StartServer();
        Scene.Active.Add(new SceneObject("battle") { new NetObject(), new NetFrame() });
        Scene.Active.Add(new SceneObject("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(90, 1, 90) } });
        foreach (var z in new[] { -20, 20 })
            Scene.Active.Add(new SceneObject("mirror", at: new(0, 1, z), tag: "Reflector") { new BoxCollider { Size = new(90, 3, 1) } });
        // A frame passes before the first measurement, so the first step of the new objects is not
        // counted.
        application.Frame();
        Measure("one frame with nothing in the air", () => application.Frame());

        for (var i = 0; i < 6; i++)
            beams.Add(Template.Make("1ExplosionObjects/5LaserType/SL", at: new(5 * i - 12, 1, 0), turn: new(0, 5, 0)).Get<LaserShell>());
        foreach (var beam in beams)
            beam.OpenLaser(1e6f);
        Measure("the same with 6 beams of 8 parts; aim: 0 B", () => application.Frame());
        foreach (var beam in beams)
            beam.CloseLaser();

        // The index wraps around Kinds, which gives four missiles of each of the three kinds.
        for (var i = 0; i < 12; i++)
            missiles.Add(Template.Make($"1ExplosionObjects/{Kinds[i % Kinds.Length]}").Get<BaseMissile>());
        Measure("the same with 12 missiles that are fired again and again; aim: 0 B", () =>
        {
            // Missiles still in flight are left alone. An exploded one starts again in its own
            // lane: missile 0 at x = -18, missile 11 at x = 15.
            for (var i = 0; i < missiles.Count; i++)
                if (missiles[i].Exploded)
                    missiles[i].InitMissile(new(3 * i - 18, 1, -15), new(0, 0, 3), new(3 * i - 18, 0.5f, 12));
            application.Frame();
        });
    }
}

/*
 * Measures effects in one growing scene: first six driving tanks with their dust, then muzzles and
 * explosions added to it. Drive advances the world and Look gathers its quads into the shared
 * batch, so simulation and picture can be measured together or apart.
 */
using Game.Combat.Effects;

namespace Bench.Effects;

/// <summary>What the effects of a heavy moment cost: 6 muzzles, 4 explosions and the dust of 12 tracks.</summary>
sealed class BattleEffects : Benchmark
{
    /// <summary>
    /// Takes every point to x = y = z = 0 with w = 1000, the middle of the view, so that no place
    /// is out of sight.
    /// </summary>
    static readonly Matrix4x4 AllInView = new() { M44 = 1000 };

    readonly EffectBatch batch = new();

    public override void Run()
    {
        using var application = new Application(typeof(Explosion).Assembly);
        Screen.Size = Screen.UsualSize; // as if there were a window
        Scene.Active.Add(new SceneObject("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200) } });
        for (var i = 0; i < 6; i++)
            Scene.Active.Add(new SceneObject("tank", at: new(i * 5, 0, 0)) { new Particles { Recipe = Dust.OfTrack }, new Particles { Recipe = Dust.OfTrack } });
        // Drives 500 frames, 40 units at 0.08 each, so that the dust has built up before it is
        // measured.
        for (var frame = 0; frame < 500; frame++)
            Drive();
        Measure("a frame in which 6 tanks drive, and its picture", () =>
        {
            Drive();
            Look();
        }, runs: 500);
        for (var i = 0; i < 6; i++)
            Scene.Active.Add(Muzzle(at: new(i * 5, 1, 0)));
        for (var i = 0; i < 4; i++)
            Template.Make("Effects/Explosion", at: new(i * 5, 0, 5));
        for (var frame = 0; frame < 10; frame++)
            application.Frame();
        // Fills the batch first, because the next title reads its vertices, four to a quad, before
        // the measurement runs.
        Look();
        Measure($"{batch.Vertices.Length / 4} quads of 6 muzzles, 4 explosions and the dust of 12 tracks, for one view", Look, runs: 300);
        // Destroyed at once, so that 300 runs do not pile up explosions.
        Measure("to make an explosion", () => Template.Make("Effects/Explosion").DestroyNow(), runs: 300);
    }

    static SceneObject Muzzle(Vector3 at)
    {
        var muzzle = new SceneObject("muzzle", at);
        foreach (var part in new MuzzleFire().Parts())
            muzzle.Add(part);
        return muzzle;
    }

    void Look() => batch.Gather(new(new(0, 20, 0), Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY, AllInView, Screen.Size, 0, Quality.High, Layers.All, null));

    static void Drive()
    {
        // The frame comes before the move, so the particles see the new places in the next frame.
        Application.Current.Frame();
        foreach (var tank in Scene.Active.Children)
            if (tank.Find<Particles>() != null)
                tank.Position += new Vector3(0, 0, 0.08f);
    }
}

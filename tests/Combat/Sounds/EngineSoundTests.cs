/*
 * Checks the pitch of the engine sound while a tank drives and rests, and who gets to hear it.
 * Begin loads an empty scene, starts a server and spawns a tank with an EngineSound; the scene's
 * name and the player flag decide whether the sound survives.
 */
using Game.Combat.Damages;
using Game.Combat.Sounds;
using Tests.Combat.Driving;
using Tests.Net;

namespace Tests.Combat.Sounds;

public class EngineSoundTests
{
    /// <summary>
    /// The scenes are empty, since only their names matter to these tests.
    /// </summary>
    [Resource("Tests/Game_SA_E1_3")] sealed class Level : EmptyScene;
    [Resource("Tests/Game_OL_3")] sealed class Online : EmptyScene;

    abstract class EmptyScene : Template
    {
        protected override SceneObject Build(string name) => new(name);
    }

    [GameTest]
    [TestCase(3.5f, 1.2f)]
    [TestCase(4.75f, 1.3f)]
    [TestCase(9, 1.4f)]
    public void The_engine_climbs_while_its_tank_drives(float speed, float highest)
    {
        var (tank, sound) = Begin("Tests/Game_SA_E1_3");
        tank.BuffSpeed.BaseV = speed;
        // After 24 steps the pitch is 0.9 at all three speeds; only the top it reaches later
        // depends on speed.
        Drive(24);
        Assert.That(sound.Pitch, Is.EqualTo(0.9f).Within(0.02f));
        Drive(60);
        Assert.That(sound.Pitch, Is.EqualTo(highest).Within(0.001f));
        // Without driving it falls back to 0.6 but keeps playing; only death silences it.
        Frames(70);
        Assert.That((sound.Pitch, sound.IsPlaying), Is.EqualTo((0.6f, true)));
        tank.ApplyDeadAction(DeadType.FallDead);
        Assert.That(sound.IsPlaying, Is.False);

        void Drive(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                tank.Drive();
                Frames();
            }
        }
    }

    [GameTest, TestCase("Tests/Game_SA_E1_3", true, true), TestCase("Tests/Game_SA_E1_3", false, false), TestCase("Tests/Game_OL_3", true, false)]
    public void Only_the_own_engine_is_heard(string scene, bool isPlayer, bool isHeard)
    {
        var (_, sound) = Begin(scene, isPlayer);
        // An engine that is not to be heard has its source destroyed, not just stopped.
        Assert.That((sound.IsDestroyed, sound.IsPlaying), Is.EqualTo((!isHeard, isHeard)));
    }

    static (ControlledTank Tank, SoundSource Sound) Begin(string scene, bool isPlayer = true)
    {
        Scene.Load(scene);
        Frames();
        new MemoryNet().Join();
        Network.StartServer();
        var tank = ControlledTank.Put();
        // Set before the spawn and the first frames, so that the engine sound finds the right
        // player flag when it starts.
        tank.controledByPlayer = isPlayer;
        tank.Object.Add(new SceneObject("engine") { new SoundSource().As(out var sound), new EngineSound { engineSound = sound } });
        Network.Spawn(tank.Object);
        Frames(2);
        return (tank, sound);
    }
}

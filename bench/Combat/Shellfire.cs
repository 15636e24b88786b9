/*
 * Keeps 40 shells in flight between four walls and six tanks. Step fires as many as are missing
 * and runs a frame; Watch does the same and then gathers the effects as for a picture. Run
 * measures Step as a battle server, then loads the effects, turns the application type to client
 * and measures Watch. The scene from Build serves both, so the difference is what trails and
 * explosions cost.
 */
using Game.Account;
using Game.Battle;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Data.Identifiers;
using Game.Data.Loading;
using Game.Framework;
using Game.Presentation.Effects;

namespace Bench.Combat;

/// <summary>What shells cost: 40 of them fly between walls and 6 tanks, and each that bursts is fired again.</summary>
sealed class Shellfire : Benchmark
{
    const int Shells = 40;
    const float Half = 15;

    /// <summary>
    /// A shell's kind is drawn from these with equal chance.
    /// </summary>
    static readonly ExplosionObjectType[] Kinds = [ExplosionObjectType.SS, ExplosionObjectType.HE, ExplosionObjectType.AP, ExplosionObjectType.HERA, ExplosionObjectType.SAS, ExplosionObjectType.HSS];

    /// <summary>
    /// The fixed seed gives the same series of shooters, directions and kinds in each run.
    /// </summary>
    readonly Random random = new(5);
    readonly List<NetTankBody> tanks = [];
    /// <summary>
    /// Does no damage, so that the tanks last through thousands of hits.
    /// </summary>
    readonly DamageInfo damage = new() { damage = 0 };
    readonly EffectBatch seen = new();
    int hits;

    public override void Run()
    {
        using var application = new Application(typeof(NetTankBody).Assembly) { IsQuiet = true };
        AppController.Type = ApplicationType.FightServer;
        Build();
        CommandAbleExplosionObject.onCommandableObjectExplod += _ => hits++;
        // Lets the pools fill and the shells spread before anything is measured.
        for (var i = 0; i < 1000; i++)
            Step();
        Measure("one frame of a battle server; aim: 0 B", Step);

        // The name is the path without its first four characters, so "2FX/Smoke" would be stored
        // as "Smoke".
        foreach (var path in Template.PathsFrom("2FX/"))
            SourcesLoader.dicFX[path[4..]] = Template.Draft(path);
        SourcesLoader.AllFXesLoaded = true;
        Scene.Active.Add(new SceneObject("effects") { new FXPoolController() });
        Screen.Size = Screen.UsualSize; // as if there were a window
        AppController.Type = ApplicationType.Client;
        for (var i = 0; i < 3000; i++)
            Watch();
        // Forgets the bursts of the warm-up, so that only those within Measure count.
        hits = 0;
        Measure("the same with all trails and explosions, made ready to be drawn; aim: 0 B", Watch);
        // Measure calls Watch in three rounds of 1000, which makes the 3000 here; it has to change
        // with the number of runs. 4500 bursts would print as 1.50.
        Console.WriteLine($"  {hits / 3000f:F2} shells burst in each frame");
    }

    void Build()
    {
        Network.StartServer();
        Scene.Active.Add(new SceneObject("battle") { new NetObject(), new NetFrame(), new NetGameController(), new NetTankShellManager() });
        // One unit high and centred half a unit below zero, so its top lies at height 0.
        Scene.Active.Add(new SceneObject("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(2 * Half, 1, 2 * Half) } });
        // Walls 30 wide, each 15 from the middle and a quarter turn from the last, close the
        // square.
        for (var i = 0; i < 4; i++)
            Scene.Active.Add(new SceneObject("wall", at: Ahead(90 * i) * Half, turn: new(0, 90 * i, 0)) { new BoxCollider { Size = new(2 * Half, 8, 1) } });
        for (var i = 0; i < 6; i++)
        {
            var tank = new NetTankBody { invincible = false, controledByPlayer = false, teamID = i % 2 + 1 };
            // The tanks stand on a circle of radius 7, 60 degrees apart. Their bodies are
            // kinematic, so hits don't push them away.
            Scene.Active.Add(new SceneObject("tank", at: Ahead(60 * i) * 7, layer: Layer.Tank)
                { new NetObject(), new Body { IsKinematic = true }, new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2, 1, 2) }, tank });
            Network.Spawn(tank.Object);
            tanks.Add(tank);
        }
    }

    void Step()
    {
        var flying = 0;
        // The pool also holds idle shells, which wait to be used again and must not count as
        // flying.
        foreach (var shell in FlyerExplosionObject.IShellPool)
            flying += shell.IsIdle ? 0 : 1;
        // Tops up to 40: if 37 fly, three are fired. Each starts 0.6 above its shooter's position
        // and flies level, in a whole number of degrees, at a speed of 12.
        for (; flying < Shells; flying++)
        {
            var shooter = tanks[random.Next(tanks.Count)].Object;
            var velocity = Ahead(random.Next(360)) * 12;
            NetTankShellManager.instance!.CreateExplosionObject(Kinds[random.Next(Kinds.Length)],
                Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, shooter.Position + new Vector3(0, 0.6f, 0), velocity)), shooter, damage);
        }
        Application.Current.Frame();
    }

    /// <summary>What is not looked at never fades.</summary>
    void Watch()
    {
        Step();
        // Comes after the step, so it gathers the effects as this frame left them, for a view from
        // 20 above the middle straight down.
        seen.Gather(new(new(0, 20, 0), Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY, new() { M44 = 1000 }, Screen.Size, 0, Quality.High, Layers.All, null));
    }

    /// <summary>
    /// A level vector of length 1 for an angle in degrees, so callers multiply it by a distance or
    /// a speed; 0 gives the Z axis.
    /// </summary>
    static Vector3 Ahead(float yaw) => Vector3.Transform(Vector3.UnitZ, Space.Turn(0, yaw));
}

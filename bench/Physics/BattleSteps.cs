/*
 * Builds a walled town with tanks, props, triggers and shells, lets the battle run for 500 steps,
 * and then times single steps, a ray and the merging of the blocks. Within a step the tanks move
 * first, spent shells are launched again, and then the application's frame runs the physics.
 * Contacts in that frame mark shells through Hits, which the next step reads. The town must stand
 * before anything is placed, and the tanks must exist before the first launch.
 */
using Cell = Engine.Physics.BlockTerrain.Cell;

namespace Bench.Physics;

/// <summary>The physics of one step of a battle: 6 driving tanks, 40 shells, 300 props and 5 triggers in a town of 4000 blocks.</summary>
sealed class BattleSteps : Benchmark
{
    const int Size = 56;

    /// <summary>
    /// A fixed seed gives the same town, places and random choices in each run, so that figures can
    /// be compared.
    /// </summary>
    readonly Random random = new(4);
    readonly HashSet<Cell> town = [];
    readonly List<Body> tanks = [], shells = [];

    public override void Run()
    {
        using var application = new Application();
        BuildTown();
        for (var i = 0; i < 6; i++)
            tanks.Add(Place(0.5f, Layer.Tank, new Body { Mass = 10 }, new BoxCollider { Size = new(2, 1, 2) }));
        // The props start at three heights in turn: 0.3, 0.8 and 1.3.
        for (var i = 0; i < 300; i++)
            Place(0.3f + i % 3 * 0.5f, Layer.Default, new Body(), new BoxCollider { Size = new(0.5f) });
        for (var i = 0; i < 5; i++)
            Scene.Active.Add(new SceneObject("pond", at: FreePlace(1)) { new BoxCollider { Size = new(4, 2, 4), IsTrigger = true } });
        for (var i = 0; i < 40; i++)
        {
            var shell = Place(1.2f, Layer.TankShell, new Body { IsProjectile = true }, new SphereCollider { Radius = 0.1f });
            // Must come before Launch, which resets IsSpent on it.
            shell.Object.Add(new Hits());
            shells.Add(shell);
            Launch(shell);
        }
        for (var i = 0; i < 500; i++)
            Step();

        Measure("one step of the battle; aim: 200 to 300 us, 0 B", Step, runs: 2000);
        var (from, way) = (tanks[0].Object.Position + Vector3.UnitY, new Vector3(1, -0.05f, 0.4f));
        Measure("a ray through the town", () => World.Ray(from, way, out _), times: 1000, runs: 200);
        Measure("merging 4000 blocks", () => CellBox.Merge([.. town]), runs: 50);

        void Step()
        {
            foreach (var tank in tanks)
            {
                // Each tank turns to a new heading about once in 60 steps.
                if (random.Next(60) == 0)
                    tank.Object.Rotation = Space.Turn(0, random.Next(360));
                tank.Move(tank.Object.Forward * 0.08f - Vector3.UnitY * 0.001f);
            }
            // A shell flies again once it has touched something or fallen well below the floor at
            // -1, so the number in play stays at 40.
            foreach (var shell in shells)
                if (shell.Object.Get<Hits>().IsSpent || shell.Object.Position.Y < -5)
                    Launch(shell);
            application.Frame();
        }
    }

    void BuildTown()
    {
        // The floor takes 56 * 56 = 3136 cells, and the rim, two blocks high, 2 * 220 = 440 more.
        // That makes 3576.
        for (var x = 0; x < Size; x++)
            for (var z = 0; z < Size; z++)
            {
                town.Add(new(x, -1, z));
                if (x == 0 || z == 0 || x == Size - 1 || z == Size - 1)
                    town.UnionWith([new(x, 0, z), new(x, 1, z)]);
            }
        // Random walls fill up the rest. The set ignores cells that are taken already, hence a
        // loop on its count. A wall adds at most 5 * 2 = 10 cells, so the town ends with 4000 to
        // 4009.
        while (town.Count < 4000)
        {
            var (x, z, length, isAcross) = (random.Next(3, Size - 8), random.Next(3, Size - 8), random.Next(1, 6), random.Next(2) == 0);
            for (var i = 0; i < length; i++)
                for (var y = 0; y < 2; y++)
                    town.Add(isAcross ? new(x + i, y, z) : new(x, y, z + i));
        }
        var terrain = new BlockTerrain();
        Scene.Active.Add(new SceneObject("town") { terrain });
        terrain.Add(town);
    }

    Body Place(float height, Layer layer, Body body, Collider collider)
    {
        Scene.Active.Add(new SceneObject("thing", at: FreePlace(height), layer: layer) { body, collider });
        return body;
    }

    /// <summary>
    /// Tries random cells until the 5 by 5 cells around one hold no block at height 0. The rim thus
    /// keeps things at 3 to 52 on both axes. Other bodies are not looked at, so two things may
    /// start in the same place.
    /// </summary>
    Vector3 FreePlace(float height)
    {
        while (true)
        {
            var (x, z) = (random.Next(2, Size - 2), random.Next(2, Size - 2));
            if (!(from dx in Enumerable.Range(-2, 5) from dz in Enumerable.Range(-2, 5) select new Cell(x + dx, 0, z + dz)).Any(town.Contains))
                return new(x + 0.5f, height, z + 0.5f);
        }
    }

    /// <summary>
    /// Puts the shell 1.5 above a random tank and sends it in any direction, slightly upwards, at
    /// about 30 a second. Clearing IsSpent keeps the next step from launching it again.
    /// </summary>
    void Launch(Body shell)
    {
        var tank = tanks[random.Next(tanks.Count)].Object.Position;
        var angle = random.NextSingle() * MathF.Tau;
        shell.Object.Position = tank + new Vector3(0, 1.5f, 0);
        shell.Velocity = new Vector3(MathF.Sin(angle), 0.1f, MathF.Cos(angle)) * 30;
        shell.Object.Get<Hits>().IsSpent = false;
    }

    sealed class Hits : Component, IContactListener
    {
        public bool IsSpent { get; set; }

        public void OnContactBegin(in Contact contact) => IsSpent = true;
    }
}

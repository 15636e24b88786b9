/*
 * Measures frames, lookups and memory of the scene tree, one group after the other in a single
 * application. MeasureFrames fills the scene with 5,000 objects and switches their work off bit by
 * bit, so each figure can be compared with the one before. MeasureTanks works on one deep tree
 * from BigTank, and MeasureInput on held keys and fingers. The first two destroy what they built,
 * so that it does not weigh on the next group.
 */
namespace Bench.Objects;

/// <summary>What scene objects, their updates and routines cost.</summary>
sealed class CoreBenchmark : Benchmark
{
    public override void Run()
    {
        // Disposed within each run, and measured before the lasting application below exists.
        Measure("an application comes and goes, as in each test", () => new Application(typeof(BigTank).Assembly).Dispose());
        using var application = new Application(typeof(BigTank).Assembly);
        MeasureFrames(application);
        MeasureTanks(application);
        MeasureInput(application);
    }

    static void MeasureFrames(Application application)
    {
        // Passing true collects garbage first, so the difference further down counts what the
        // objects keep, not what was dropped while building them. The frame in between lets the
        // first step's lasting allocations count too.
        var before = GC.GetTotalMemory(true);
        var world = new SceneObject("world");
        for (var i = 0; i < 5000; i++)
            world.Add(new SceneObject("thing", at: new(i, 0, 0)) { new Mover(), new Counter() });
        Scene.Active.Add(world);
        application.Frame();
        Console.WriteLine($"  one of 5,000 objects with its two components: {(GC.GetTotalMemory(true) - before) / 5000} B");
        Measure("frame: 10,000 components with a step and an update, half of them move", () => application.Frame());
        // The order matters from here on: with the movers off only the counters work, and with
        // those off as well nothing is left but the objects.
        world.FindAllBelow<Mover>().ForEach(mover => mover.IsEnabled = false);
        Measure("frame: 5,000 components that only count", () => application.Frame());
        world.FindAllBelow<Counter>().ForEach(counter => counter.IsEnabled = false);
        Measure("frame: 5,000 objects with nothing to do", () => application.Frame(), 100);
        // The counters stay disabled, so what this adds to the frame before is the cost of waiting
        // routines.
        world.FindAllBelow<Counter>().ForEach(counter => counter.Run(Counter.Blink()));
        Measure("frame: the same, and 5,000 routines wait for a second each", () => application.Frame());
        world.DestroyNow();
    }

    static void MeasureTanks(Application application)
    {
        Measure("frame: a tank of 60 objects and 120 components comes and goes", () =>
        {
            Template.Make("Bench/BigTank").Destroy();
            application.Frame();
        });
        Measure("its recipe alone", () => Template.Draft("Bench/BigTank"));
        var tank = Template.Make("Bench/BigTank");
        // The muzzle lies at the end of the longest branch: tank, turret, gun, muzzle. It is the
        // last object in the recipe, so a search from the top has the others before it, and its
        // Muzzle component comes after an Idle.
        var last = tank.FindBelow<Muzzle>()!.Object;
        var wheels = new List<Wheel>();
        Measure("switch the tank off and on", () =>
        {
            tank.SetActive(false);
            tank.SetActive(true);
            application.Frame();
        });
        Measure("Find, second of 2 components", () => last.Find<Muzzle>(), 1000);
        Measure("FindAbove, 4 levels", () => last.FindAbove<Hull>(), 1000);
        Measure("FindBelow, last of 60 objects", () => tank.FindBelow<Muzzle>(), 1000);
        // One list is cleared and filled again, so that its growth does not show in the figure.
        Measure("FindAllBelow, 20 of 60 objects, into a list", () =>
        {
            wheels.Clear();
            tank.FindAllBelow(into: wheels);
        }, 1000);
        Measure("Position 4 levels down, the tank has moved", () =>
        {
            // Moving the root changes the muzzle's place in the world, so each run asks for a
            // position that differs from the last. The next measurement asks again without a move.
            tank.LocalPosition += Vector3.UnitX;
            _ = last.Position;
        }, 1000);
        Measure("Position 4 levels down, nothing has moved", () => _ = last.Position, 1000);
        tank.DestroyNow();
    }

    static void MeasureInput(Application application)
    {
        Gestures.TouchHeld += _ => { };
        Gestures.PinchHeld += _ => { };
        // Pressed once and never let go here, so key and fingers are held in all measured frames.
        InputDevices.Press(Key.W);
        InputDevices.TouchDown(1, default);
        InputDevices.TouchDown(2, new(100, 0));
        Measure("frame: two fingers pinch and a key steers", () => application.Frame(), 100);
    }

    /// <summary>60 objects with 120 components.</summary>
    [Resource("Bench/BigTank")]
    sealed class BigTank : Template
    {
        /// <summary>
        /// Objects: 1 tank, 20 wheels, 36 plates, turret, gun and muzzle make 60. Each holds two
        /// components, which makes 120. The names of the measurements state these numbers, so
        /// change both together.
        /// </summary>
        protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
        {
            new Hull(),
            new Idle(),
            from i in Enumerable.Range(0, 20) select new SceneObject("wheel", at: new(i % 2, 0, i / 2)) { new Wheel(), new Idle() },
            from i in Enumerable.Range(0, 36) select new SceneObject("plate", at: new(i, 1, 0), turn: new(0, i * 10, 0)) { new Idle(), new Idle() },
            new("turret", at: new(0, 0.5f, 0))
            {
                new("gun")
                {
                    new("muzzle", at: new(0, 0, 1.2f)) { new Idle(), new Muzzle() },
                    new Idle(),
                    new Idle(),
                },
                new Idle(),
                new Idle(),
            },
        };
    }

    sealed class Hull : Component;

    sealed class Wheel : Component;

    sealed class Muzzle : Component;

    sealed class Idle : Component;

    sealed class Counter : Component
    {
        int count;

        /// <summary>
        /// Never ends; it wakes once a second and waits again.
        /// </summary>
        public static IEnumerator<Wait> Blink()
        {
            while (true)
                yield return Wait.Seconds(1);
        }

        protected override void OnFixedUpdate() => count++;
        protected override void OnUpdate() => count++;
    }

    /// <summary>
    /// Writes its position in the step and reads the world position in the update, so both sides of
    /// a move are paid for.
    /// </summary>
    sealed class Mover : Component
    {
        protected override void OnFixedUpdate() => Object.LocalPosition += Vector3.UnitZ * Time.Delta;
        protected override void OnUpdate() => _ = Object.Position;
    }
}

/*
 * Measures the steps of the proving ground with the keys for driving held, then with the one for
 * firing as well. Step hits the computer's tanks now and then so that they keep fighting the
 * player. After that the scenery is drafted, welded and baked at each detail from 1 up, with
 * separate times for drafting and baking.
 */
using Game.Battle.Proving;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;

namespace Bench.Battlefield;

/// <summary>What the proving ground costs: its steps while all tanks drive and fire, and the first bake of its scenery.</summary>
sealed class ProvingGroundSteps : Benchmark
{
    public override void Run()
    {
        const int Peace = 250; // steps
        var (steps, nudge) = (0, new Damage { damage = 1, isRealDamage = true });
        using var application = new Application(typeof(ProvingGround).Assembly);
        Scene.Load("ProvingGround");
        Chance.Source = new Random(5).NextDouble;
        InputDevices.Press(Key.W);
        MeasureSteps("a step with all game code (budget 500)", Step);
        // W stays pressed from before, so now the player drives and fires.
        InputDevices.Press(Key.Space);
        MeasureSteps("the same, and somebody fires all the time", Step);

        for (var detail = 1; detail < Model.Details; detail++)
        {
            var model = new GroundModel(ProvingGround.Map);
            var start = System.Diagnostics.Stopwatch.StartNew();
            var sheets = model.Draft(detail);
            // The time is read before the triangles are counted, so counting isn't part of it.
            // Three indices make a triangle.
            var (drawn, triangles) = (start.Elapsed, sheets.Sum(sheet => sheet.Indices.Count / 3));
            foreach (var sheet in sheets)
                sheet.Weld();
            // Welding lies between the two times and belongs to neither.
            start.Restart();
            new Baker(sheets).Bake();
            Console.WriteLine($"  scenery at detail {detail}: {triangles:N0} triangles drawn in {drawn.TotalSeconds:F2} s, baked in {start.Elapsed.TotalSeconds:F2} s. Left:");
            // Counted again from the same sheets, so these numbers show what welding and baking
            // have left.
            foreach (var sheet in sheets)
                Console.WriteLine($"    {sheet.Name}: {sheet.Indices.Count / 3:N0} triangles, {sheet.Vertices.Count:N0} corners");
        }

        // The computer fights only whoever has hit it.
        void Step()
        {
            // Hits at steps 0, 250, 500 and so on. MeasureSteps takes 12,000 steps, 2000 of them
            // to warm up, so each measurement has 48 such rounds, and the second begins with one
            // too.
            if (steps++ % Peace == 0)
                foreach (var life in NetGameControllerBase.aiObjectPool)
                    life.SerAPI_ApplyDamage(nudge, BaseCampObject.localCampObject?.Object);
            application.Frame();
        }
    }
}

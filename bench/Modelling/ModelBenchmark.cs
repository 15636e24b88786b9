/*
 * Times how two tank models are made, at each level of detail: drafting alone, welding and baking,
 * and the way through Bakery. Run bakes each model once by hand before it measures, and takes the
 * triangle count in the printed name from those sheets. Last come the model's pieces and the
 * standing of its parts.
 */
using Game.Tanks.E10;
using Game.Tanks.T101;

namespace Bench.Modelling;

/// <summary>How long players wait for tanks: each is drawn and baked once, then read from disk, and its parts are put into many trees.</summary>
sealed class ModelBenchmark : Benchmark
{
    public override void Run()
    {
        foreach (var model in new Model[] { new E10Model(), new T101Model() })
            for (var detail = 0; detail < Model.Details; detail++)
            {
                var sheets = Welded(model, detail);
                new Baker(sheets).Bake();
                var name = $"{model.GetType().Name}, detail {detail}, {sheets.Sum(sheet => sheet.Indices.Count) / 3} triangles:";
                Measure($"{name} drawn", () => model.Draft(detail), runs: 5);
                // Welded drafts anew in each run, so this time holds the draft and the weld as
                // well as the bake.
                Measure($"{name} baked", () => new Baker(Welded(model, detail)).Bake(), runs: 2);
                Measure($"{name} drawn and read from disk", () => Bakery.Bake(model.Draft(detail)), runs: 5);
            }
        Measure("The pieces of a tank, known for the first time", () => _ = new E10Model().Pieces.Count);
        Measure("A tank's parts in a new tree (aim: under 20 us)", () => Model.Of<E10Model>().Stand());
    }

    static Sheet[] Welded(Model model, int detail)
    {
        var sheets = model.Draft(detail);
        foreach (var sheet in sheets)
            sheet.Weld();
        return sheets;
    }
}

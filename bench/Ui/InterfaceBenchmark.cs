/*
 * Times a user interface of 500 elements in a real window. Run puts the canvas from Fill into the
 * active scene, and only then calls Measure. While the cells are built, Remember gathers their
 * labels in the list whose texts Measure later changes. Draw does the work without the graphics
 * card, and DrawScreen the work with it.
 */
using Engine.Desktop;
using Engine.Desktop.Ui;

namespace Bench.Ui;

/// <summary>A screen of five hundred elements: what it costs to arrange, to touch and to draw.</summary>
sealed class InterfaceBenchmark : Benchmark
{
    /// <summary>
    /// Each cell counts as five elements, which makes 500. The bars' number / 100f and the caption
    /// "100 new texts" rest on 100 cells too, and don't follow this constant.
    /// </summary>
    const int Cells = 100;

    readonly List<Label> labels = [];
    int round;

    public override void Run()
    {
        using var application = new Application(typeof(InterfaceBenchmark).Assembly);
        try
        {
            using var window = new Window(application, "Interface benchmark", 1280, 720);
            using var painter = new UiPainter();
            Scene.Active.Add(Fill());
            Measure(application, painter);
        }
        catch (WindowException error)
        {
            Console.WriteLine($"  not measured: {error.Message}");
        }
    }

    void Measure(Application application, UiPainter painter)
    {
        // One frame and one drawing go untimed, so that what only the first costs stays out of the
        // figures.
        application.Frame();
        painter.DrawScreen();
        painter.Compose();
        Console.WriteLine($"  {Cells * 5} elements are {painter.Quads.Count} quads");
        painter.Quads.Forget();
        Measure("a frame of the application: pointer, focus, controls, rows", () => application.Frame());
        Measure("the quads of all (budget 200 us)", () => Draw(painter));
        Measure("the same with 100 new texts", () =>
        {
            // The number depends on the round and on the length of the old text: a name of nine
            // characters gives (1 + 9) % 1000 = 10 in the first round.
            round++;
            foreach (var label in labels)
                label.Text = Numerals.Of((round + label.Text.Length) % 1000);
            Draw(painter);
        });
        var draws = painter.Quads.DrawCount;
        Measure("the same with handing them to the graphics card", painter.DrawScreen, runs: 100);
        // This is the count for one frame as long as Measure calls DrawScreen 300 times in all, so
        // whoever changes runs has to look at the divisor too.
        Console.WriteLine($"  draw calls in a frame: {(painter.Quads.DrawCount - draws) / 300}");
    }

    static void Draw(UiPainter painter)
    {
        painter.Compose();
        painter.Quads.Forget();
    }

    /// <summary>A hundred cells of a panel, an icon, a name, a bar and a key.</summary>
    UiObject Fill() => new("canvas")
    {
        new Canvas(),
        new("cells", Anchor.Fill)
        {
            new Grid { Cell = new(118, 62), Gap = new(8) },
            Enumerable.Range(0, Cells).Select(number => new UiObject("cell")
            {
                new Panel(),
                new("icon", Anchor.Left, at: new(4, 6), size: new(40, 40)) { new Icon("tank") },
                new("name", Anchor.TopRight, at: new(-6, -6), size: new(66, 22)) { Remember(new($"坦克 Tank {number % 10}", TextStyles.Caption) { Size = 13 }) },
                new("bar", Anchor.Bottom, at: new(0, 5), size: new(104, 9)) { new ProgressBar { Value = number / 100f } },
                new("key", Anchor.Right, at: new(-6, -4), size: new(22, 20)) { new Button(Tone.Green) { Icon = "plus" } },
            }),
        },
    };

    Label Remember(Label label)
    {
        labels.Add(label);
        return label;
    }
}

/*
 * Times a map of the largest size while it arrives, leaves, is rebuilt in its parts, drawn, hit
 * and stepped on. Run builds the same content three times and lets it leave after the first two,
 * so that the third stays for the measurements that follow. The Draw without arguments makes up
 * the map's data; the Draw that takes a window shows one frame and waits for the graphics card.
 * Longest calls the latter to find the worst frame of a stretch.
 */
using System.Diagnostics;
using Engine.Desktop;
using Game.Ai.Navigation;
using Game.Data.Identifiers;
using Game.Data.Workshop;
using Game.Framework.Containers;
using Game.Workshop;
using Game.Workshop.Blocks;
using Raylib_cs;
using Mesh = Engine.Modelling.Mesh;

namespace Bench.Workshop;

/// <summary>A map as large as players may build one: 2000 cubes, and 700 bricks. It should come, stand there and be shot at without anybody noticing.</summary>
sealed class FullMap : MapBenchmark
{
    const int Cubes = 2000, Clay = 400, Tins = 300;

    /// <summary>Frames in which a map has come or gone.</summary>
    const int Slide = 140;

    protected override void Run(Application application, Window window, CMapGameSceneModule module, SceneObject player)
    {
        var content = new CMapContent { data = Draw() };
        CodeAhead.Compile([typeof(Window).Assembly, .. application.Content]).Join(); // as it has been when somebody plays
        for (var round = 1; round <= 3; round++)
        {
            // The worst frame before the map comes is the yardstick for those after it: what the
            // machine and the old scene cost anyway shows here.
            var usual = Longest(window, 20);
            var (start, work) = (Stopwatch.GetTimestamp(), OwnTime());
            module.BuildScene(content);
            var (built, worked) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, (OwnTime() - work).TotalMilliseconds);
            Console.WriteLine($"  it arrives, time {round}: {built:F1} ms ({worked:F1} if nobody else works on the machine), "
                + $"then a frame of {Longest(window, 20):F1} ms at most (together 50 ms); before, {usual:F1} ms");
            Console.WriteLine($"    while it docks and all stands up, {Longest(window, Slide):F1} ms at most (50)");
            // The third map must not leave, since all that is measured below works on its root.
            if (round == 3)
                break;
            module.targetRoot.AnimateOut();
            Console.WriteLine($"    while it leaves, {Longest(window, Slide):F1} ms at most (50)");
        }

        var root = module.targetRoot;
        player.Position = root.TopOf(new(Size / 2, 0, Size / 2));
        var (stamp, mesh) = (new BlockStamp(root.Blocks!, BlockDress.Usual), new Mesh());
        var triangles = 0;
        for (var x = 0; x * BlockViews.Side < Size; x++)
            for (var z = 0; z * BlockViews.Side < Size; z++)
            {
                stamp.Square(x, z, mesh);
                // Three indices make a triangle. The mesh is used again for the next square, so it
                // is counted before that.
                triangles += mesh.Indices.Length / 3;
            }
        Console.WriteLine($"  {triangles} triangles");
        Measure("its looks", () => root.Views.Show(root.Blocks), runs: 30);
        Measure("its colliders", () => root.Solid!.Stand(root.Blocks), runs: 30);
        Measure("a square of it is stamped again", () => stamp.Square(3, 3, mesh), runs: 200);
        // The question after Renew is timed with it, so the figure lasts until there is an answer.
        Measure("the ways are looked for again", () =>
        {
            NavGround.instance!.Renew();
            NavGround.instance.Nearest(default);
        }, runs: 50);
        Measure("a frame of it, low quality", () => Draw(window), runs: 100);
        PrintWork(() => Draw(window));
        var bricks = root.Blocks!.All.Where(static block => block.Block.IsBreakable).ToArray();
        var next = 0;
        Measure("the same while five bricks a second are hit", () =>
        {
            // Every tenth frame hits the next brick: frame 0 the first, frame 10 the second, frame
            // 20 the third. Once all have had their turn, the wear goes from 1 to 2, and a round
            // later back to 1, so that each hit changes its block and none repeats what is already
            // there.
            if (next++ % 10 == 0)
                root.Blocks[bricks[next / 10 % bricks.Length].Cell] = bricks[next / 10 % bricks.Length].Block with { Wear = new() { l0 = 1 + next / 10 / bricks.Length % 2 } };
            Draw(window);
        }, runs: 100);
        MeasureSteps("a step on it", () => application.Frame(Time.Step), steps: 2000);
    }

    /// <summary>A floor, houses of bricks with doors, and hills.</summary>
    static CMapData Draw()
    {
        // The seed is fixed, so that each run measures the same map.
        var (cells, random) = (new Dictionary<XYZPos, int>(), new Random(5));
        for (var x = 0; x < Size; x++)
            for (var z = 0; z < Size; z++)
                cells[new(x, 0, z)] = Block.Cube;
        foreach (var (kind, count) in new[] { (Block.Brick, Clay), (Block.Tin, Tins) })
            for (var left = count; left > 0;)
            {
                // A corner is at most Size - 5, so a house of four by four cells ends inside the
                // map.
                var (cornerX, cornerZ) = (random.Next(Size - 4), random.Next(Size - 4));
                // Each i is a place in two layers of 4 x 4, of which only the edge is built: 12
                // cells a layer. Without i = 1, the door in the lower layer, a house takes 23
                // bricks. A cell that is already taken costs no brick, so the loop around this
                // goes on with further houses until all are laid.
                for (var i = 0; i < 32 && left > 0; i++)
                    if (i % 16 is var x && (x % 4 is 0 or 3 || x / 4 is 0 or 3) && i != 1 && cells.TryAdd(new(cornerX + x % 4, 1 + i / 16, cornerZ + x / 4), kind))
                        left--;
            }
        // Each pass drops one cube on the lowest free place of a random column, in layers 1 to 5.
        // A full column adds nothing, and another one is drawn.
        while (cells.Count < Cubes + Clay + Tins)
        {
            var (x, z) = (random.Next(Size), random.Next(Size));
            for (var y = 1; y < 6; y++)
                if (cells.TryAdd(new(x, y, z), Block.Cube))
                    break;
        }
        // Entrance and exit take the place of two floor cubes, so the number of things stays the
        // same.
        cells[new(0, 0, 0)] = int.Parse(CMapCommon.ENTRANCE_ID, null);
        cells[new(Size - 1, 0, 0)] = int.Parse(CMapCommon.EXIT_ID, null);
        return CMapData.Of(cells.Select(static cell => new MapThing($"{cell.Value}", cell.Key)), new(Size, Size), CMapGameMode.SinglePlay);
    }

    static double Longest(Window window, int frames)
    {
        var longest = 0.0;
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Draw(window);
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return longest;
    }

    /// <summary>Waits until the last pixel is there.</summary>
    static unsafe void Draw(Window window)
    {
        // Reading one pixel back makes the processor wait for the graphics card; without it, only
        // the handing over of the commands would be timed. The pixel lies in native memory, which
        // has to be freed after each frame.
        window.Frame(Time.Step);
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
    }
}

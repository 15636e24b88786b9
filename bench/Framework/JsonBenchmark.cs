/*
 * Measures JSON work at two sizes: a short message, and a map of 5000 blocks that is turned from
 * records into text and back. The text of the map is made once and serves both reading
 * measurements.
 */
using Game.Framework.Json;

namespace Bench.Framework;

/// <summary>What it costs to read and write messages and built maps.</summary>
sealed class JsonBenchmark : Benchmark
{
    public override void Run()
    {
        var message = """{"0":7,"1":"{\"coin\":120,\"nickname\":\"坦克手\"}","2":true}""";
        Measure("a short message, read token by token", () =>
        {
            var reader = new JsonReader(message);
            // The body is empty because Read itself does the work that is measured.
            while (reader.Read())
            {
            }
        }, times: 100);
        Measure("a short message, written", () => new JsonValue { ["0"] = 7, ["1"] = "{\"coin\":120}", ["2"] = true }.ToJson(), times: 100);

        // Two layers of 50 by 50 blocks with seven different ids: block 2600 lies at x 0, y 1, z
        // 2.
        var blocks = Enumerable.Range(0, 5000).Select(i => new Block { id = $"brick_{i % 7}", x = i % 50, y = i / 2500, z = i / 50 % 50 });
        var map = new Map { blocks = [.. blocks] };
        var text = JsonValue.From(map).ToJson();
        var what = $"a map of 5000 blocks, {text.Length / 1000} kB";
        Measure($"{what}, written from records", () => JsonValue.From(map).ToJson(), runs: 50);
        Measure($"{what}, read into values", () => JsonValue.Parse(text), runs: 50);
        // Includes the parsing, so the records alone cost the difference from the measurement
        // above.
        Measure($"{what}, read into records", () => JsonValue.Parse(text).To<Map>(), runs: 50);
    }

    sealed class Map
    {
        public List<Block> blocks = [];
    }

    sealed class Block
    {
        public string id = "";
        public int x, y, z;
    }
}

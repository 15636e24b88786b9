/*
 * Checks the text format of workshop maps and the rules a map must meet before it is accepted.
 * Cells are numbers packed into short strings, which CMapCommon writes and reads, and CMapData
 * wraps them in JSON. Most maps here are drawn as text and turned into data by Draw, then written,
 * read or searched for faults. Texts that cannot be a map end in a JsonException from
 * CMapData.Read, whereas CheckMapIfLegal reports its findings in a result.
 */
using System.Text.Json;
using Game.Data.Workshop;

namespace Tests.Data.Workshop;

public sealed class CMapCommonTests
{
    [GameTest]
    [TestCase("", "")]
    [TestCase("7", "7")]
    [TestCase("5 6", "56")]
    [TestCase("5 7", "57")]
    [TestCase("5 6 7", "5-7")]
    [TestCase("5 6 8", "568")]
    [TestCase("5 6 7 9", "5-79")]
    [TestCase("61 62", "z;01")]
    [TestCase("60 61 62", "y-;01")]
    [TestCase("3843 3844", ";zz;001")]
    [TestCase("3 4 5 9 61 62 63 200", "3-59z-;11E3")]
    public void Cells_are_written_shortly_and_read_again(string cells, string text)
    {
        var positions = cells.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToList();
        // Digits are 0-9, A-Z, a-z with the lowest first, and each semicolon makes the following
        // numbers one digit longer. So 61 is "z", 62 is "01" after one semicolon, and 200 is "E3",
        // as 14 + 3 * 62. Three or more cells in a row become a range, which may cross such a
        // change: 60 to 62 is "y-;01".
        Assert.That(CMapCommon.IntPoses_To_PosString(positions), Is.EqualTo(text));
        Assert.That(CMapCommon.PosString_To_IntPoses(text, CMapCommon.DEFAULT_ENCODE_VER), Is.EqualTo(positions));
    }

    [GameTest]
    public void Any_cells_come_back_as_they_were()
    {
        // The fixed seed makes a failure repeatable. Cells reach up to 9198, so numbers of one,
        // two and three digits occur, and the random share gives sparse, dense and empty lists.
        var random = new Random(3);
        for (var i = 0; i < 25_000; i++)
        {
            var share = random.NextDouble();
            var cells = Enumerable.Range(random.Next(9000), 1 + random.Next(200)).Where(_ => random.NextDouble() < share).ToList();
            Assert.That(CMapCommon.PosString_To_IntPoses(CMapCommon.IntPoses_To_PosString(cells), CMapCommon.DEFAULT_ENCODE_VER).SequenceEqual(cells), $"{string.Join(' ', cells)}");
        }
    }

    /// <summary>
    /// Version 0 is hexadecimal with the highest digit first, so "3D" is 61 and "C8" is 200, and
    /// small letters are read too. In version 1 a range that runs backwards keeps just its start,
    /// and a number cut short at the end is dropped.
    /// </summary>
    [GameTest]
    [TestCase("3-59;3D-3FC8", 0, "3 4 5 9 61 62 63 200")]
    [TestCase(";1a", 0, "26")]
    [TestCase("5-3", 1, "5")]
    [TestCase("5;0", 1, "5")]
    public void Other_writers_are_understood(string text, int version, string cells) =>
        Assert.That(string.Join(' ', CMapCommon.PosString_To_IntPoses(text, version)), Is.EqualTo(cells));

    [GameTest]
    public void Codes_of_maps_are_short_and_tolerant()
    {
        // Codes use base 30 with the lowest digit first: 12345 is 15 + 21 * 30 + 13 * 900, written
        // J, Q, G. Zero has the empty code.
        Assert.That(new[] { 0, 10, 29, 30, 12345, 1000000 }.Select(CMapCommon.MapCode_IntToCode), Is.EqualTo(new[] { "", "C", "Z", "01", "JQG", "C3171" }));
        // Small letters are accepted. "A" is not among the digits, and ten Z exceed an int, so
        // both give -1.
        Assert.That(new[] { "", "c3171", "JQG", "A", "ZZZZZZZZZZ" }.Select(CMapCommon.MapCode_CodeToInt), Is.EqualTo(new[] { 0, 1000000, 12345, -1, -1 }));
    }

    [GameTest]
    public void A_large_thing_fills_its_cells_whichever_way_it_is_turned()
    {
        TableReader.ReloadTable("ConstructItems", """{"20": {"id": 20, "corners": "0,0,0;1,1,0"}}""");
        // The corners span two cells in x and two in y. One turn moves the x extent to negative z,
        // so x = 1 becomes z = -1.
        Assert.That(CMapCommon.GetFootprintLocal(20, 1), Is.EquivalentTo(new XYZPos[] { new(0, 0, 0), new(0, 0, -1), new(0, 1, 0), new(0, 1, -1) }));
        // An id without a row in the table takes up a single cell.
        Assert.That(CMapCommon.GetFootprintLocal(21, 1), Is.EqualTo(new XYZPos[] { default }));
    }

    /// <summary>
    /// The slash stands for a line break, so a drawing fits into one line of a test case.
    /// </summary>
    static CMapContent Draw(string drawing) => MapDrawing.Read(drawing.Replace('/', '\n'));

    [GameTest]
    public void A_map_is_written_as_all_its_readers_know_it()
    {
        // A line holds one row of the map, with the layers side by side, and the last line is z =
        // 0. A cell's number is x + 3 * (z + 2 * y) here, so the X at x = 2, z = 1, y = 1 is 11,
        // written "B".
        var map = Draw("SinglePlay/###  ..X/###  E..").data with { mapID = 12 };
        const string Text = """{"mapID":12,"encodeVer":1,"mode":0,"boundXY":{"x":3,"z":2},"data":{"1":"6","2":"B","51":"0-5"},"data_config":{}}""";
        Assert.That(map.ToJson(), Is.EqualTo(Text));
        Assert.That(CMapData.Read(Text).ToJson(), Is.EqualTo(Text));
    }

    [GameTest]
    public void Platforms_and_wormholes_know_their_other_end()
    {
        // The row of p is z = 1 and has cells 4 and 7; the row of w has 0 and 3. Each entry of
        // data_config follows the order of the cells and ends with the cell of the partner, so the
        // wormhole at 0 names 3.
        var map = Draw("SinglePlay; p = platform; w = wormhole/p..p/w..w").data;
        Assert.That(map.data_config["8"], Is.EqualTo(new[] { "17", "04" }));
        Assert.That(map.data_config["7"], Is.EqualTo(new[] { "3", "0" }));
    }

    /// <summary>What is wrong with each map, by its number, with the cells that the maker is shown.</summary>
    [GameTest]
    [TestCase("SinglePlay/E#X", "")]
    [TestCase("SinglePlay/###", "1")]
    [TestCase("SinglePlay/E#X  .~.", "41:1,1")]
    [TestCase("SinglePlay/###  .~.", "1")]
    [TestCase("SinglePlay/E#X  .o.", "")]
    [TestCase("SinglePlay/E#X  ...  .o.", "61:1,2")]
    [TestCase("SinglePlay; 1 = E1/E#X  .o.  .1.", "62:1,2")]
    [TestCase("SinglePlay; 1 = T1/E#X  .1.", "32:1,1")]
    [TestCase("SinglePlay; a = start_a1/E#X  .a.", "30:1,1")]
    [TestCase("SinglePlay/EEX", "31:1,0")]
    [TestCase("PVP/####  AAA.", "20")]
    [TestCase("PVP/####  AAAP", "25")]
    [TestCase("PVP/######  AAABBB", "")]
    [TestCase("PVP/..", "63")]
    [TestCase("PVP/##.###  AAABBB", "63")]
    [TestCase("PVP/##  .~", "41:1,1")]
    [TestCase("PVP/#######  AAABBB~", "41:6,1")]
    [TestCase("PVP/######~  AAABBB.", "")]
    [TestCase("PVP/######.  ......~  AAABBB.", "41:6,1")]
    [TestCase("PVE/####  AAA.", "23")]
    [TestCase("PVE; 1 = E1/####  AA.1", "22")]
    public void Everything_that_is_wrong_with_a_map_is_found(string drawing, string faults)
    {
        var found = CMapCommon.FindFaults(PlayerData.Singleton, Draw(drawing).data);
        // Each fault is printed as its number, followed by x and y of its cells. z is left out
        // because these maps are one row deep.
        Assert.That(string.Join(' ', found.Select(static fault => $"{(int)fault.Error}{string.Concat(fault.Cells.Select(static cell => $":{cell.x},{cell.y}"))}")), Is.EqualTo(faults));
    }

    [GameTest]
    public void Two_things_in_one_cell_are_one_fault()
    {
        var map = Draw("SinglePlay/E#X").data;
        // The second thing covers all three cells of the map, so three cells conflict but only one
        // fault may come out.
        map.data["53"] = "0-2";
        var result = CMapCommon.CheckMapIfLegal(PlayerData.Singleton, map.ToJson());
        Assert.That(result.errs, Is.EqualTo(new[] { CMapCheckErr.OBJECT_POS_CONFLICT }));
        Assert.That(CMapCommon.GetCheckProblemsContentString(result).Trim().Split('\n'), Has.Length.EqualTo(2));
    }

    /// <summary>Whoever sends such a text gets a refusal, neither a long wait nor all the memory.</summary>
    [GameTest]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":0,"z":2},"data":{},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":99999,"z":99999},"data":{"51":"0-;;;;;zzzzz"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":24,"z":24},"data":{"51":"0-;;;zzzz"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":24,"z":24},"data":{"51":"0-;;ZZ1","52":"0-;;ZZ1","53":"0-;;ZZ1"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":0,"boundXY":{"x":3,"z":3},"data":{"51":"g"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"09":"0"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"9_4":"0"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"9_01":"0"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"9":"0","9_0":"1"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"spring":"0"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"1":"0","2":""},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"1":"0","2":"-;"},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"51":null},"data_config":{}}""")]
    [TestCase("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"4":"0"},"data_config":{"4":[null]}}""")]
    [TestCase("[]")]
    [TestCase("null")]
    [TestCase("")]
    public void A_map_that_nobody_can_have_built_is_refused(string text) => Assert.Catch<JsonException>(() => CMapData.Read(text));

    /// <summary>
    /// A missing suffix and "_0" both mean unturned, so "55" reads as rotation 0. The suffix is one
    /// digit from 0 to 3; "9_4" and "9_01" are refused by the test above.
    /// </summary>
    [GameTest]
    public void Each_thing_may_say_how_it_is_turned_in_four_ways() =>
        Assert.That(
            CMapData.Read("""{"encodeVer":1,"boundXY":{"x":3,"z":3},"data":{"9_0":"0","55":"1","55_1":"2","55_3":"3"},"data_config":{}}""")
                .Things().Select(static thing => (thing.RawID, thing.Rotation)),
            Is.EqualTo(new[] { (9, 0), (55, 0), (55, 1), (55, 3) }));

    /// <summary>The game server reads such a text while all others wait: a number without an end, and one floor laid again and again.</summary>
    [GameTest]
    public void A_list_of_cells_is_refused_before_it_costs_more_than_all_cells([Values] bool isNumber)
    {
        // The first text announces a number of 29,701 digits. The second repeats the range 0 to
        // 9215 8,000 times, which would be 73,728,000 cells.
        var text = isNumber ? new string(';', 29_700) + new string('0', 29_700) : $";;{string.Concat(Enumerable.Repeat("000-dO2", 8_000))}";
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<FormatException>(() => CMapCommon.PosString_To_IntPoses(text, CMapCommon.DEFAULT_ENCODE_VER));
        // Allocated bytes are counted even if they are collected again, so building the long list
        // and dropping it would also fail. As ints those cells alone would take about 295 MB.
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.LessThan(5_000_000));
    }

    [GameTest]
    public void Damaged_maps_are_refused_or_read_but_never_more()
    {
        var random = new Random(5);
        var text = Draw("SinglePlay, difficulty 0; 1 = E100; p = platform/########  ...#.p..  ......../E######X  ...b..1.  p.......").data.ToJson();
        for (var i = 0; i < 1000; i++)
        {
            var damaged = text.ToCharArray();
            // One to five characters are replaced, mostly by signs that mean something to JSON or
            // to the cell format. The result may still be a valid map, so the test asks only that
            // nothing is thrown.
            for (var changes = random.Next(1, 6); changes > 0; changes--)
                damaged[random.Next(damaged.Length)] = "0z;-\"{}[],:9"[random.Next(12)];
            Assert.DoesNotThrow(() => CMapCommon.CheckMapIfLegal(PlayerData.Singleton, new(damaged)), new(damaged));
        }
    }
}

namespace Game.Data.Checks;

/// <summary>Whether the maps that come with the game keep to what players may build, and whether a run can be made of them.</summary>
public sealed class OwnMapCheck : ContentCheck
{
    /// <summary>Those of a run, from the easy map to the hard one.</summary>
    const int Difficulties = 3;

    /// <summary>After the tables, which say what a map may hold.</summary>
    public override bool ComesLast => true;

    public override IEnumerable<string> Faults()
    {
        TableReader.UseAuthoredTables();
        return OwnMaps.ByName.SelectMany(static map => FaultsOf(map.Key, map.Value))
            .Concat(from difficulty in Enumerable.Range(0, Difficulties)
                    where OwnMaps.All.Values.All(map => map.difficulty != difficulty)
                    select $"{OwnMaps.Folder}: no map has the difficulty {difficulty}, and every run needs one.");
    }

    /// <param name="name">That of its file.</param>
    public static IEnumerable<string> FaultsOf(string name, CMapContent map)
    {
        var faults = CMapCommon.FindFaults(new Owner(), map.data).Select(fault =>
            $"{CMapCommon.LineFor(fault.Error, map.data.mode, 0)} {(fault.Thing > 0 ? CMapCommon.NameOf(fault.Thing) : "")} {string.Join("; ", fault.Cells.Select(Name))}".TrimEnd());
        if (map.map_id > 0)
            faults = [.. faults, .. FaultsOfRun(map)];
        return faults.Select(fault => $"{OwnMaps.Folder}/{name}.txt: {fault}");
    }

    /// <summary>One comes in on the left, goes out on the right, and sees his way all the time.</summary>
    static IEnumerable<string> FaultsOfRun(CMapContent map)
    {
        if (!Localization.HasKey(map.mapTitle))
            yield return $"there is no text \"{map.mapTitle}\".";
        var things = map.data.Things().ToArray();
        foreach (var board in things.Where(static thing => thing.RawID == CMapCommon.BILL_BOARD && !Localization.HasKey(thing.Info)))
            yield return $"there is no text \"{board.Info}\" for the billboard at {Name(board.Cell)}.";
        foreach (var exit in things.Where(thing => thing.TypeID == CMapCommon.EXIT_ID && thing.Cell.x != map.data.boundXY.x - 1))
            yield return $"the exit at {Name(exit.Cell)} is not on the right edge.";
        var solid = things.Where(static thing => thing.RawID is > CMapCommon.SLOPE or CMapCommon.CUBE
            && TableReader.ConstructItemsTable.GetValueOrDefault(thing.RawID) is { gound: 1 }).Select(static thing => thing.Cell).ToHashSet();
        foreach (var floor in solid.Where(cell => !solid.Contains(cell with { y = cell.y + 1 }) && solid.Contains(new(cell.x, cell.y + 2, cell.z - 1))))
            yield return $"what stands below {Name(floor)} hides it: it may be one level higher, not two.";
    }

    /// <summary>Across from the left, up, and away from the lower edge.</summary>
    static string Name(XYZPos cell) => $"{cell.x},{cell.y},{cell.z}";

    /// <summary>Somebody who has bought all there is.</summary>
    sealed class Owner : IPlayerData
    {
        PlayerDataClass? IPlayerData.MainData => null;
        IReadOnlyDictionary<int, T> IPlayerData.GetAll<T>() => TableReader.StoreItemsTable.Keys.ToDictionary(static id => id, static _ => new T());
    }
}

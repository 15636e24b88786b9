namespace Game.Workshop.Guards;

/// <summary>All tanks that a map can hold, by their numbers in the table of things.</summary>
[Resource("Construct")]
sealed class TankThings : TemplateTable<TankType>
{
    protected override IReadOnlyDictionary<string, TankType> Rows => new Dictionary<string, TankType>(
        from id in TableReader.ConstructItemsTable.Keys
        where CMapCommon.TankOf(id) is { } tank && CommonTool.IsInGame(tank)
        select KeyValuePair.Create($"{id}", CMapCommon.TankOf(id)!.Value));

    protected override SceneObject Build(string name, TankType tank) => new(name) { new Construct_Tank { Type = tank, canRotate = true, NetPath = ResourcePath.TankRoot + tank } };
}

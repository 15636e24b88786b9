using Game.Workshop.Blocks;

namespace Game.Workshop;

/// <summary>Builds maps: in battles to play on them, and in the editor to change them.</summary>
public abstract class BaseConstructModule : VComponent
{
    protected const string Templates = "Construct/";

    public required CMapRoot targetRoot { get; init; }

    /// <summary>The map that was built last.</summary>
    public CMapData? MapData { get; private set; }

    /// <summary>In the place of the one that stands there.</summary>
    public void BuildMapToRoot(CMapData map)
    {
        DeleteAllSceneObj();
        MapData = map;
        targetRoot.Lay(new(map.boundXY));
        MakeAll(map.Things());
        targetRoot.FinishBuildInGameScene();
        foreach (var thing in targetRoot.Things.ToArray()) // where a battle goes on, some have gone by now
            PutInScene(thing);
    }

    public void DeleteObjectOutRoot(ConstructObject thing)
    {
        targetRoot.RemoveObjectOutRoot(thing);
        if (thing.HasBlock)
            targetRoot.Blocks![thing.pos] = default;
        thing.OnGetOutScene();
        thing.Object.Destroy();
    }

    public virtual void DeleteAllSceneObj()
    {
        foreach (var thing in targetRoot.Things.ToArray())
            DeleteObjectOutRoot(thing);
        targetRoot.Lay(null);
    }

    /// <summary>The map as it stands now.</summary>
    public string GetMapJson(int id, CMapGameMode mode) => CMapData.Of(Standing, targetRoot.boundXZ, mode, id).ToJson();

    /// <summary>All that stands there now: blocks first.</summary>
    protected IEnumerable<MapThing> Standing =>
        (from block in targetRoot.Blocks?.All ?? [] where Block.Has(block.Block.RawID) select new MapThing(block.Block.TypeID, block.Cell))
        .Concat(from thing in targetRoot.Things select new MapThing(thing.TypeID, thing.pos, thing.NeedSaveData ? thing.SaveData() : ""));

    /// <summary>Puts things onto the map that come together: each may look for another one that it belongs to.</summary>
    /// <returns>Those that are more than blocks. They are yet to be put into the scene.</returns>
    protected List<ConstructObject> MakeAll(IEnumerable<MapThing> things)
    {
        var made = new List<(ConstructObject Thing, string Info)>();
        foreach (var thing in things)
            if (Block.Has(thing.RawID))
                targetRoot.Blocks![thing.Cell] = Block.Of(thing);
            else if (Make(thing) is { } part)
                made.Add((part, thing.Info));
        foreach (var (thing, info) in made)
            if (info != "")
                thing.ReadData(info);
        return made.ConvertAll(static made => made.Thing);
    }

    /// <summary>Sets up what has just been made for this kind of scene.</summary>
    protected virtual void PrepareForNewInstance(ConstructObject thing) { }

    /// <summary>One plays here now, or builds.</summary>
    protected virtual void PutInScene(ConstructObject thing) => thing.OnPutInScene();

    ConstructObject? Make(MapThing thing)
    {
        var path = Templates + thing.RawID;
        if (!Template.Has(path))
        {
            DLogWarning.L(() => $"地图中有未知物体{thing.TypeID}");
            return null;
        }
        var part = Template.Draft(path);
        part.LocalPosition = MapBlocks.PlaceOf(thing.Cell);
        part.LocalRotation = Space.Turn(0, thing.Rotation * 90) * part.LocalRotation;
        var made = part.Get<ConstructObject>();
        (made.TypeID, made.pos, made.MyRoot) = (thing.TypeID, thing.Cell, targetRoot);
        made.Poses = [.. CMapCommon.GetFootprintLocal(thing.RawID, thing.Rotation).Select(cell => thing.Cell + cell)];
        PrepareForNewInstance(made);
        targetRoot.Object.Add(part);
        targetRoot.PutObjectInRoot(made);
        if (made.HasBlock)
            targetRoot.Blocks![thing.Cell] = new(thing.RawID, thing.Rotation);
        return made;
    }
}

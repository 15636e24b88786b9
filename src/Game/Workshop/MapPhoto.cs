using Game.Showcase;
using Game.Workshop.Blocks;
using Game.Workshop.Things;

namespace Game.Workshop;

/// <summary>Pictures of whole maps, on a table, as they look before anybody has been there.</summary>
public static class MapPhoto
{
    /// <summary>Pixels.</summary>
    const int Width = 480, Height = 300;

    /// <summary>How one looks down on them, in degrees.</summary>
    static readonly Vector3 Look = new(46, 18, 0);

    /// <summary>How much of a map's box the picture shows: its corners are empty.</summary>
    const float Part = 0.84f;

    /// <summary>It also hides the posts on which a map stands.</summary>
    [field: ThreadStatic] static Mesh Table => field ??= DrawTable();

    [field: ThreadStatic] static Dictionary<int, (string Map, Picture? Photo)> Album => field ??= [];

    /// <summary>Some frames later it shows the map, if the scene has a <see cref="Photographer"/>. Null if the text is none.</summary>
    /// <param name="id">The number of the map. Of each, only the last picture is kept.</param>
    public static Picture? Of(int id, string mapJson)
    {
        if (!Album.TryGetValue(id, out var known) || known.Map != mapJson)
            Album[id] = known = (mapJson, Read(mapJson) is { } map ? Photographer.OfTree(() => Build(map), new(Width, Height), (camera, tree) => Aim(camera, tree, map), isLarge: true) : null);
        return known.Photo;
    }

    static CMapData? Read(string mapJson) => JsonValue.ReadOrNull(() => CMapData.Read(mapJson) is var map && map.Things().Any() ? map : null);

    static SceneObject Build(CMapData map)
    {
        var (blocks, whole) = (MapBlocks.Of(map), new SceneObject("map") { new("blocks") { new BlockViews().As(out var views) }, new("table") { new ModelView { Shape = Table } } });
        foreach (var thing in map.Things())
            if (!Block.Has(thing.RawID) && Template.Has($"Construct/{thing.RawID}"))
                whole.Add(Stand(thing, blocks, map.boundXY));
        views.Show(blocks);
        return whole;
    }

    static SceneObject Stand(MapThing thing, MapBlocks blocks, XZPos bound)
    {
        var part = Photographer.DraftThing($"Construct/{thing.RawID}");
        var construct = part.Get<ConstructObject>();
        if (construct.HasBlock)
            blocks[thing.Cell] = new(thing.RawID, thing.Rotation);
        construct.pos = thing.Cell;
        (construct as Construct_Water)?.Spread(bound);
        part.LocalPosition = MapBlocks.PlaceOf(thing.Cell);
        part.LocalRotation = Space.Turn(0, thing.Rotation * 90) * part.LocalRotation;
        ThingLook.Paint(part, thing.RawID);
        return part;
    }

    static Mesh DrawTable()
    {
        const float Size = 400;
        var pen = new Pen();
        pen.In(0xB98A5E, 0.05f).Box(0, -0.6f, 0, Size, 0.2f, Size, 0);
        return pen.ToMesh();
    }

    static void Aim(Camera camera, SceneObject tree, CMapData map)
    {
        var (half, top) = (CMapCommon.RECT_WIDTH / 2f, map.Things().Max(static thing => thing.Cell.y) + 1);
        var room = new Bounds(new(-half, 0, -half), new(map.boundXY.x * CMapCommon.RECT_WIDTH - half, top * CMapCommon.RECT_HEIGHT, map.boundXY.z * CMapCommon.RECT_WIDTH - half));
        camera.Object.LocalDegrees = Look;
        camera.Frame(new Bounds(room.Center - room.Size * Part / 2, room.Center + room.Size * Part / 2).In(tree.ToWorld));
    }
}

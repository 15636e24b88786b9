using Game.Showcase;

namespace Game.Workshop;

/// <summary>
/// Pictures of all that one builds maps of, for the drawer of the editor. Each is a square with nothing behind the thing, which stands there as on a map that one
/// sees with its x to the right. Blocks and tanks are in one scale, small things in up to twice that.
/// </summary>
public static class ThingPhoto
{
    const string Root = "Construct/";
    const int Pixels = 192;

    /// <summary>Metres from the lower to the upper edge for what is in scale, and what others have left around them.</summary>
    const float Height = 4, Rim = 0.4f;

    /// <summary>Nothing that is in scale is larger, but for tanks.</summary>
    static readonly Vector3 Most = new(CMapCommon.RECT_WIDTH + 0.1f, CMapCommon.RECT_HEIGHT + 0.1f, CMapCommon.RECT_WIDTH + 0.1f);

    /// <summary>All that the editor knows: what can be turned has four types.</summary>
    public static IEnumerable<string> Types =>
        from id in TableReader.ConstructItemsTable.Keys
        where Template.Has(Root + id)
        from turn in Template.Draft(Root + id).Get<ConstructObject>().canRotate ? ["_0", "_1", "_2", "_3"] : new[] { "" }
        select id + turn;

    [field: ThreadStatic] static Dictionary<string, Picture> Album => field ??= [];

    /// <summary>Some frames later it shows a thing, if the scene has a <see cref="Photographer"/>.</summary>
    /// <param name="typeID">Its number and turn, such as "51" or "52_3".</param>
    public static Picture Of(string typeID) => Album.TryGetValue(typeID, out var known) ? known : Album[typeID] = Take(typeID, new(Pixels, Pixels));

    /// <summary>A picture of a thing in any size.</summary>
    public static Picture Take(string typeID, Picture picture)
    {
        var thing = new MapThing(typeID, new(0, 1, 0)); // on the ground it would stand on a shelf
        return Photographer.OfTree(() => ThingLook.Draft(thing), picture, (camera, tree) => Aim(camera, tree, isInScale: CMapCommon.TankOf(thing.RawID) != null));
    }

    static void Aim(Camera camera, SceneObject thing, bool isInScale)
    {
        camera.Object.LocalDegrees = new(42, 15, 0); // so one sees more than the edge of a slope, however it is turned
        camera.FlatHeight = Height;
        var room = ModelView.RoomOf(thing);
        camera.Frame(room);
        if (!isInScale && Vector3.Min(room.Size, Most) != room.Size)
        {
            camera.FlatHeight += Rim;
            return;
        }
        var height = isInScale || camera.FlatHeight > Height * 3 / 4 ? Height : MathF.Max(Height / 2, camera.FlatHeight.Value); // a plaster would be a dot
        // All stand on the same ground, unless they would not be whole.
        var toGround = camera.Object.DirectionToLocal(thing.Position + Vector3.UnitY - room.Center) with { Z = 0 };
        var free = new Vector3(MathF.Max(0, height - camera.FlatHeight.Value) / 2);
        camera.Object.Position += camera.Object.DirectionToWorld(Vector3.Clamp(toGround, -free, free));
        camera.FlatHeight = height;
    }
}

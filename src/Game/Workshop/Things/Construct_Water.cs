using Game.Ai.Navigation;
using Game.Combat.Surroundings;
using Game.Showcase;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Things;

/// <summary>Floods the whole map up to the middle of its own level. Who falls in drowns.</summary>
public sealed class Construct_Water : ConstructObject
{
    /// <summary>Metres: how high it stands over the floor of its level, and how far it stays away from the edge of the map.</summary>
    const float Level = 1.5f, Gap = 0.2f;

    const float Cell = CMapCommon.RECT_WIDTH;

    /// <summary>The large one needs so many cells of open water.</summary>
    const int Ducks = 3, RoomForLarge = 12;

    /// <summary>Metres that a duck keeps away from a landmark: one sees both.</summary>
    const float Shyness = 7;

    readonly List<SceneObject> ducks = [];
    SceneObject? volume;
    XZPos fitted;

    /// <summary>About how long the sides of its triangles are, in metres.</summary>
    public float trangleL { get; init; } = 1;

    /// <summary>How far it reaches below the floor of the map, in metres.</summary>
    public float underWaterDepth { get; init; } = 1;

    /// <summary>How far below its ground somebody who has fallen through still drowns, in metres.</summary>
    public float waterExtraDepth { get; init; } = 15;

    /// <summary>What is seen of it.</summary>
    public required Water Surface { get; init; }

    public required SceneObject Glass { get; init; }

    /// <summary>Cells across and rows along, and how large they are, in metres.</summary>
    public int w_count { get; private set; } = 8;

    /// <inheritdoc cref="w_count"/>
    public int h_count { get; private set; } = 4;

    /// <inheritdoc cref="w_count"/>
    public float uWidth { get; private set; } = 1;

    /// <inheritdoc cref="w_count"/>
    public float uHeight { get; private set; } = 1;

    /// <summary>From its surface to its ground, in metres.</summary>
    public float depth { get; private set; }

    /// <summary>What the whole sheet is moved by, seen from its own cell.</summary>
    public Vector3 offset { get; private set; }

    /// <summary>Below its surface there is no way.</summary>
    public override IEnumerable<NavSolid> Solids
    {
        get
        {
            var (width, length) = (MyRoot.boundXZ.x * Cell, MyRoot.boundXZ.z * Cell);
            yield return NavSolid.Box(new((width - Cell) / 2, -underWaterDepth, (length - Cell) / 2), new(width, depth, length), isDrivable: false);
        }
    }

    public void Build() => OnUpdateObjectBound();

    public override void OnPutInScene()
    {
        base.OnPutInScene();
        Build();
        Surface.Shape = WithoutBuried((Mesh)Surface.Shape);
        Surface.Deep = MyRoot.Views.Dress.Water ?? Surface.Deep;
        if (Network.IsServer)
            LaunchDucks();
    }

    /// <summary>A duck shows in which cell it stands.</summary>
    public override void OnPutInDesign()
    {
        var duck = Photographer.DraftThing("Props/Duck/Small");
        Photographer.Strip(duck);
        duck.LocalPosition = new(0, Level, 0);
        Object.Add(duck);
    }

    /// <summary>In the editor, it grows with the map.</summary>
    public override void OnMapChanged()
    {
        if (fitted != MyRoot.boundXZ)
            Build();
    }

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        foreach (var duck in ducks)
            duck.Destroy();
        ducks.Clear();
    }

    protected override void OnCreate() => depth = CMapCommon.RECT_HEIGHT * pos.y + Level + underWaterDepth;

    /// <summary>Fits it to the map, whichever cell it stands in.</summary>
    public void OnUpdateObjectBound()
    {
        fitted = MyRoot.boundXZ;
        var (middle, size) = Spread(fitted);
        volume?.DestroyNow();
        volume = Object.Add(new SceneObject("volume", layer: Layer.Water, tag: "Water")
        {
            new BoxCollider { Center = middle - new Vector3(0, waterExtraDepth / 2, 0), Size = size + new Vector3(0, waterExtraDepth, 0), IsTrigger = true },
            new BaseWaterSurface { YOffset = Level },
            new("surface", at: middle with { Y = Level }) { new Lid { Covers = box => Vector3.Max(-box.Min, box.Max) is var reach && reach.X < size.X / 2 && reach.Z < size.Z / 2 } },
        });
    }

    /// <summary>Shows it as it lies on a map of that size.</summary>
    /// <returns>The room that it fills, seen from its own cell.</returns>
    public (Vector3 Middle, Vector3 Size) Spread(XZPos bound)
    {
        offset = new(-((pos.x + 0.5f) * Cell - Gap), Level, -((pos.z + 0.5f) * Cell - Gap));
        depth = CMapCommon.RECT_HEIGHT * pos.y + Level + underWaterDepth;
        var size = new Vector3(Cell * bound.x - 2 * Gap, depth, Cell * bound.z - 2 * Gap);
        var middle = offset + size with { Y = -depth } / 2;
        SetBound(size.X, size.Z);
        (Surface.Shape, Surface.Object.LocalPosition) = (GenerateMesh(), default);
        foreach (var old in Glass.Children.ToArray())
            old.DestroyNow();
        Glass.Add(GlassBasin.Build(middle - new Vector3(0, depth / 2, 0), size + new Vector3(2 * Gap, 0, 2 * Gap)));
        return (middle, size);
    }

    public void SetBound(float width, float length)
    {
        const float RowShare = 0.5f * 1.732f; // of triangles with equal sides
        (w_count, h_count) = ((int)(width / trangleL + 1), (int)(length / (trangleL * RowShare) + 0.5f));
        (uWidth, uHeight) = (width / (w_count - 0.5f), length / h_count);
    }

    /// <summary>The surface, row by row, and the four sides below it.</summary>
    public Mesh GenerateMesh()
    {
        var (vertices, indices) = (new List<Vertex>(), new List<int>());
        var right = (w_count - 0.5f) * uWidth;
        float Across(int row, int column) => row % 2 == 0 ? Math.Max(0, column - 0.5f) * uWidth : column < w_count ? column * uWidth : right;
        int Corner(float x, float y, float z, Vector3 normal)
        {
            vertices.Add(new() { Position = new Vector3(x, y, z) + offset, Normal = normal, Albedo = new(1f, 0, 0, 1) }); // as deep as can be: it has no shore
            return vertices.Count - 1;
        }
        for (var row = 0; row <= h_count; row++)
            for (var column = 0; column <= w_count; column++)
                Corner(Across(row, column), 0, row * uHeight, Vector3.UnitY);
        for (var row = 0; row < h_count; row++)
            for (var column = 0; column < w_count; column++)
            {
                var (a, b) = (row * (w_count + 1) + column, (row + 1) * (w_count + 1) + column);
                indices.AddRange(row % 2 == 0 ? [a, a + 1, b, a + 1, b + 1, b] : [a, b + 1, b, a, a + 1, b + 1]);
            }
        Side(w_count, i => new(Across(0, i), 0), -Vector3.UnitZ, isTurned: false);
        Side(w_count, i => new(Across(h_count, i), h_count * uHeight), Vector3.UnitZ, isTurned: true);
        Side(h_count, i => new(0, i * uHeight), -Vector3.UnitX, isTurned: true);
        Side(h_count, i => new(right, i * uHeight), Vector3.UnitX, isTurned: false);
        return new Mesh().Set([.. vertices], [.. indices]);

        void Side(int count, Func<int, Vector2> place, Vector3 normal, bool isTurned)
        {
            var low = vertices.Count;
            foreach (var height in new[] { -depth, 0 })
                for (var i = 0; i <= count; i++)
                    Corner(place(i).X, height, place(i).Y, normal);
            var top = low + count + 1;
            for (var i = 0; i < count; i++)
                indices.AddRange(isTurned ? [low + i, top + i, top + i + 1, low + i, top + i + 1, low + i + 1] : [low + i, top + i + 1, top + i, low + i, low + i + 1, top + i + 1]);
        }
    }

    /// <summary>Leaves out what lies in the blocks of the ground: whatever happens there, nobody sees it, but it would be drawn below them.</summary>
    Mesh WithoutBuried(Mesh sheet)
    {
        return pos.y > 0 ? sheet : new Mesh().Set(sheet.Vertices, [.. sheet.Indices.Chunk(3).Where(triangle => !IsBuried(triangle)).SelectMany(static triangle => triangle)]);

        bool IsBuried(int[] triangle)
        {
            var room = triangle.Aggregate(Bounds.None, (all, corner) => all.With(MapBlocks.PlaceOf(pos) + sheet.Vertices[corner].Position));
            var (low, high) = (MapBlocks.CellAt(room.Min), MapBlocks.CellAt(room.Max));
            return room.Size.Y == 0 && Enumerable.Range(low.x, high.x - low.x + 1).All(x => Enumerable.Range(low.z, high.z - low.z + 1).All(z =>
                MyRoot.Blocks![new(x, 0, z)] is { IsFull: true, IsBreakable: false }));
        }
    }

    /// <summary>Server: where nothing is built there is room for a duck.</summary>
    void LaunchDucks()
    {
        var landmarks = Scene.FindAll<Landmark>().Select(static landmark => landmark.Object.Position.XZ_To_Vector2()).ToArray();
        var (blocks, taken) = (MyRoot.Blocks!, MyRoot.Things.Where(thing => thing != this).Select(static thing => new XZPos(thing.pos.x, thing.pos.z)).ToHashSet());
        var free = (from x in Enumerable.Range(0, blocks.Bound.x)
                    from z in Enumerable.Range(0, blocks.Bound.z)
                    where !taken.Contains(new(x, z)) && Enumerable.Range(0, CMapCommon.MAX_Y_COUNT).All(y => blocks[new(x, y, z)].IsAir)
                    let place = MyRoot.Object.PointToWorld(MapBlocks.PlaceOf(new(x, pos.y, z))).XZ_To_Vector2()
                    where Array.TrueForAll(landmarks, landmark => Vector2.Distance(landmark, place) > Shyness)
                    select new XYZPos(x, pos.y, z)).ToList();
        for (var i = 0; i < Ducks && free.Count > 0; i++)
        {
            var cell = Chance.Of(free);
            free.Remove(cell);
            var duck = Template.Draft(i == 0 && free.Count >= RoomForLarge ? "Props/Duck/Large" : "Props/Duck/Small");
            duck.LocalPosition = Scene.Active.PointToLocal(MyRoot.Object.PointToWorld(MapBlocks.PlaceOf(cell) + new Vector3(0, Level, 0)));
            Scene.Active.Add(duck);
            Network.Spawn(duck);
            ducks.Add(duck);
        }
    }
}

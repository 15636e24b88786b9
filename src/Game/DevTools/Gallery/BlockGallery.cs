/*
 * Reads a drawn map, wears some of its blocks and shows them from one of several cameras. The
 * row's name picks the camera's place and pitch; "breaking" also makes Exhibit damage six blocks
 * shortly after the start. Exhibit turns the drawing into one MapBlocks, which it gives to the
 * views and the solids on its own object and changes later.
 */
using Game.Workshop;
using Game.Workshop.Blocks;

namespace Game.DevTools.Gallery;

/// <summary>The blocks of built maps, from whole to hardly there: from the usual height, from near, and as they break.</summary>
[Resource("Gallery/Blocks")]
sealed class BlockGallery : TemplateTable<(Vector3 Place, float Pitch)>
{
    /// <summary>What is not worn by its place in the row is whole.</summary>
    const string Drawing = """
        PVP
        ##############   ####......#...   .#.......#....   ..............
        ##############   #..bbbb..tttt#   .......>##....   .........>#...
        ##############   #>............   ..............   ..............
        ##############   ...bbbb..tttt.   .b...........t   ..............
        ##############   .#............   ..............   ..............
        #####.########   ##..b.b..t.t..   ..............   ..............
        ##.###########   .....b....t...   ..............   ..............
        """;

    /// <summary>
    /// Each row is a camera place and its downward pitch in degrees. Only the name "breaking" means
    /// more, as Build compares it.
    /// </summary>
    protected override IReadOnlyDictionary<string, (Vector3, float)> Rows { get; } = new Dictionary<string, (Vector3, float)>
    {
        ["far"] = (new(19.5f, 24, -9), 56), ["clay"] = (new(15, 8.5f, -1.5f), 48), ["tin"] = (new(31, 8.5f, -1.5f), 48), ["wood"] = (new(5, 9, -3), 45),
        ["gap"] = (new(16.5f, 14, 1), 60), ["breaking"] = (new(22.5f, 12, -1), 50),
    };

    protected override SceneObject Build(string name, (Vector3 Place, float Pitch) view) => new(name)
    {
        new("camera", at: view.Place, turn: new(view.Pitch, 0, 0)) { new Camera { FieldOfView = 50 } },
        new("room", at: new(0, -ShelfRoom.Depth, 0)) { Model.Of<ShelfRoom>().Stand() },
        new("map") { new BlockViews(), new BlockSolids(), new Exhibit { Breaks = name == "breaking" } },
    };

    /// <summary>
    /// Needs BlockViews and BlockSolids on the same object, since it gets both from there.
    /// </summary>
    sealed class Exhibit : Component
    {
        public bool Breaks { get; init; }

        protected override void OnStart()
        {
            var map = MapDrawing.Read(Drawing).data;
            var blocks = new MapBlocks(map.boundXY);
            // Side by side, the drawing's four parts are the layers from y = 0 up; the bottom line
            // is z = 0 and the left column x = 0. The second part's lowest line thus has its b at
            // (5, 1, 0).
            foreach (var thing in map.Things())
                blocks[thing.Cell] = new(thing.RawID, thing.Rotation) { Wear = WearOf(thing) };
            Object.Get<BlockViews>().Show(blocks);
            Object.Get<BlockSolids>().Stand(blocks);
            // These cells are the b and t of the two lowest lines in layer 1. They must match the
            // drawing: moving a letter there means changing its x and z here.
            if (Breaks)
                foreach (var (x, z, wear) in new[] { (4, 1, new QuadLife { l1 = 3 }), (6, 1, QuadLife.AllGone), (5, 0, new QuadLife { l0 = 1 }),
                    (9, 1, new QuadLife { l2 = 3 }), (11, 1, new QuadLife { l2 = 1 }), (10, 0, QuadLife.AllGone) })
                    After(0.2f, () =>
                    {
                        var cell = new XYZPos(x, 1, z);
                        // Taken before the change, because the effect needs the block as it was as
                        // well as its new wear. These blocks are whole until then, as WearOf
                        // leaves their lines alone.
                        var before = blocks[cell];
                        blocks[cell] = before with { Wear = wear };
                        BlockEffects.Play(Object, BlockDress.Usual, cell, before, wear);
                    });
        }

        /// <summary>In the row before the last one each is more worn than the one to its left.</summary>
        static QuadLife WearOf(MapThing thing) => thing is { RawID: Block.Brick or Block.Tin, Cell: { y: 1, z: 3 } } ? ((thing.Cell.x - 3) % 6) switch
        {
            0 => new() { l1 = 1, l2 = 1 },
            1 => new() { l0 = 1, l1 = 2, l2 = 2, l3 = 1 },
            2 => new() { l1 = 3, l2 = 1 },
            _ => new() { l0 = 3, l1 = 3, l2 = 2 },
        } : default;
    }
}

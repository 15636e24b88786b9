/*
 * Shows how blocks are chipped, broken or dropped. Play compares a block with its new wear and
 * asks Template for effects by name, one for the whole block or one for each quarter that got
 * worse. Such a name is a kind and an event, as in "parcel gone", and must be a key of Rows. Build
 * calls the row's function and wraps the result in an object with EndsItself. The meshes that the
 * rows share are drawn at first use and kept for each thread.
 */
namespace Game.Workshop.Blocks;

/// <summary>What one sees and hears when a block is worn, or goes.</summary>
[Resource("Effects/Block")]
sealed class BlockEffects : TemplateTable<Func<SceneObject>>
{
    static readonly ParticleRecipe Dust = new()
    {
        Burst = 17, Life = new(0.5f, 1.2f), Room = new(0.7f, 0.9f, 0.7f), Spread = new(20, 90), Speed = new(2, 5.5f), Drag = 4, Rise = 0.4f,
        Colors = [Color.Hex(0xE0A488), Color.Hex(0xC98468), Color.Hex(0xEBC7AE)],
        Size = new(0.3f, 0.55f), Growth = new(0.5f, 1.5f), Opacity = 0.85f, FadeOut = 0.4f, Wear = new(0.15f, 1),
    };

    static readonly ParticleRecipe Flash = new()
    {
        Burst = 22, Life = new(0.2f, 0.5f), Room = new(1, 0.6f, 1), Spread = new(0, 90), Speed = new(4, 11), Drag = 5, Look = ParticleLook.Glow,
        Colors = [Color.Hex(0xFFF3B0), Color.Hex(0xFFC04A), Color.Hex(0xFFFFFF)], Size = new(0.15f, 0.45f), Growth = new(1, 0.2f), Shine = 0.9f,
    };

    /// <summary>
    /// Static fields are set in the order in which they are written, so Dust must stay above these
    /// two, which copy it. What is changed in Dust changes here too, unless it is overridden.
    /// </summary>
    static readonly ParticleRecipe Puff = Dust with { Burst = 6, Room = new(0.75f, 0.4f, 0.75f), Speed = new(1, 3), Size = new(0.16f, 0.3f) };
    static readonly ParticleRecipe Crumbs = Dust with { Burst = 9, Colors = [Color.Hex(0xF2DDB0), Color.Hex(0xD9B478)] };

    /// <summary>
    /// An initialiser would fill a thread's field on one thread only; drawing on demand gives every
    /// thread its own set. The first brick is also the one that rolls on in Tumbling, whose
    /// thickness of 0.36 lies midway between its sides of 0.34 and 0.38, so keep it first.
    /// </summary>
    [field: ThreadStatic]
    static Shape[] Bricks => field ??=
    [
        Piece(0xC4644A, new(0.62f, 0.34f, 0.38f)), Piece(0xD98463, new(0.4f, 0.34f, 0.38f)),
        Piece(0xAD5540, new(0.62f, 0.34f, 0.38f)), Piece(0xE0A084, new(0.26f, 0.2f, 0.3f)),
    ];
    [field: ThreadStatic] static Shape[] Chips => field ??= [Piece(0xC4644A, new(0.2f, 0.14f, 0.16f)), Piece(0xE0A084, new(0.14f, 0.12f, 0.2f))];
    [field: ThreadStatic]
    static Shape[] Scraps => field ??=
    [
        Piece(0xFFB02E, new(0.6f, 0.04f, 0.42f)), Piece(0xFFD27A, new(0.42f, 0.04f, 0.5f)),
        Piece(0xFFF4DC, new(0.75f, 0.04f, 0.16f)), Piece(0xDDAE74, new(0.5f, 0.08f, 0.34f)),
    ];
    [field: ThreadStatic] static Shape[] Biscuits => field ??= [Biscuit(0xD9A05A), Biscuit(0x8A5A3A), Piece(0x9FB4BE, new(0.5f, 0.04f, 0.36f)), Biscuit(0xEFCB86)];
    [field: ThreadStatic] static Shape[] Flakes => field ??= [Piece(0xC9473C, new(0.14f, 0.03f, 0.1f)), Piece(0xD8DEE2, new(0.1f, 0.03f, 0.12f))];
    /// <summary>
    /// Its half width of 0.71 goes with the radius of 0.7 in Torn and Burst. Burst places four by i
    /// % 2 and the whole-number i / 2: the third, i = 2, starts at (-0.5, 1, 0.5) with a height of
    /// 4.4.
    /// </summary>
    [field: ThreadStatic]
    static Shape Lid => field ??= Drawn(static pen =>
    {
        pen.In(0xAFC0CA, 0.45f).Box(0, 0.06f, 0, 1.42f, 0.14f, 1.42f, 0.05f);
        // Its top is at 0.15 and that of the lid at 0.13, so the label stands out by 0.02 and is
        // not swallowed.
        pen.In(0xC4473F, 0.35f).Box(0, 0.13f, 0, 0.86f, 0.04f, 0.86f, 0.02f);
    });

    /// <summary>
    /// Slopes fall as this cube, too, since both rows call Dropped. Its colour is fixed and does
    /// not follow the map's dress.
    /// </summary>
    [field: ThreadStatic] static Shape Cube => field ??= Drawn(static pen => pen.In(new Paint(WoodLook.Wood, 0.08f)).Box(0, 0, 0, 2.9f, 1.9f, 2.9f, 0.1f));

    /// <summary>Stands for the number of bricks that are parcels.</summary>
    const string Parcel = "parcel";

    /// <summary>
    /// Each row is a function, so filling the table draws no mesh yet. Wood has only "falls",
    /// because Play asks nothing else of what is not breakable. In Tattered the count also picks
    /// the sound: 4 gives chips, 11 and 20 give the break, so a count moved across 10 sounds
    /// different.
    /// </summary>
    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows { get; } = new Dictionary<string, Func<SceneObject>>
    {
        [$"{Block.Brick} worn"] = static () => new("chips", at: new(0, 0.5f, 0))
        {
            new Particles { Recipe = Puff },
            new Debris { Shapes = Chips, Count = 6, Speed = new(3, 6), Life = new(0.7f, 1.2f) },
            Heard(BlockSounds.ClayChips),
        },
        [$"{Block.Brick} gone"] = static () => Tumbling(count: 11),
        [$"{Block.Brick} falls"] = static () => Tumbling(count: 20),
        [$"{Parcel} worn"] = static () => Tattered(count: 4),
        [$"{Parcel} gone"] = static () => Tattered(count: 11),
        [$"{Parcel} falls"] = static () => Tattered(count: 20),
        [$"{Block.Tin} worn"] = static () => new("flakes", at: new(0, 0.5f, 0)) { new Debris { Shapes = Flakes, Count = 7, Speed = new(3, 7), Life = new(0.6f, 1) }, Heard(BlockSounds.TinDented) },
        [$"{Block.Tin} gone"] = static () => Torn(),
        [$"{Block.Tin} falls"] = static () => Burst(),
        [$"{Block.Cube} falls"] = static () => Dropped(),
        [$"{Block.Slope} falls"] = static () => Dropped(),
    };

    /// <summary>Shows what has just happened.</summary>
    /// <param name="map">On which it stands.</param>
    /// <param name="dress">How it was painted.</param>
    /// <param name="before">As it was.</param>
    public static void Play(SceneObject map, BlockDress dress, XYZPos cell, Block before, QuadLife now)
    {
        // Parcels are bricks by number, and only the dress tells them apart. The block must be one
        // that Block.Has accepts, since other numbers have no rows.
        var kind = before.RawID == Block.Brick && dress.HasParcels ? Parcel : $"{before.RawID}";
        var middle = MapBlocks.PlaceOf(cell) + new Vector3(0, CMapCommon.RECT_HEIGHT / 2f, 0);
        // A brick without a hole that goes at once gets a single "falls" with 20 pieces in its
        // middle, not a "gone" with 11 for each quarter. If it had a hole before, the loop runs
        // instead, and only quarters that got worse show something: one that was gone already
        // stays quiet. For wood, the new wear does not matter.
        if (!before.IsBreakable || now.IsGone && !before.Wear.HasHole)
            Make("falls", default);
        else
            for (var quarter = 0; quarter < QuadLife.Length; quarter++)
                if (now[quarter] > before.Wear[quarter])
                    Make(now[quarter] < QuadLife.Gone ? "worn" : "gone", QuadLife.MiddleOf(quarter));

        // Quarters lie flat, so the Y of their offset becomes Z here. The sum is in the map's own
        // space and has to be converted, or effects would miss a map that is moved or turned.
        void Make(string what, Vector2 aside) => Template.Make($"Effects/Block/{kind} {what}", at: map.PointToWorld(middle + new Vector3(aside.X, 0, aside.Y)));
    }

    protected override SceneObject Build(string name, Func<SceneObject> row) => new(name) { new EndsItself(), row() };

    /// <summary>Clay bricks fall over each other, and one rolls on.</summary>
    static SceneObject Tumbling(int count) => new("bricks")
    {
        new Particles { Recipe = Dust },
        new Debris { Shapes = Bricks, Count = count, Speed = new(2, 5.5f), Spread = new(15, 80), Life = new(1.6f, 2.8f) },
        new SceneObject("last") { new ModelView { Shape = Bricks[0] }, new RollsOn { Thickness = 0.36f } },
        Heard(BlockSounds.ClayBreaks),
    };

    /// <summary>Scraps of paper, cardboard and ribbon.</summary>
    static SceneObject Tattered(int count) => new("scraps")
    {
        new Particles { Recipe = Crumbs },
        new Debris { Shapes = Scraps, Count = count, Speed = new(3, 7), Spread = new(10, 70), Life = new(1.2f, 2.2f) },
        Heard(count > 10 ? BlockSounds.ClayBreaks : BlockSounds.ClayChips),
    };

    /// <summary>Biscuits all over the place, and the lid takes its time.</summary>
    static SceneObject Torn() => new("tin")
    {
        new Particles { Recipe = Crumbs },
        new Debris { Shapes = Biscuits, Count = 15, Speed = new(3, 7), Spread = new(10, 70), Life = new(1.4f, 2.4f) },
        new SceneObject("lid", at: new(0, 1, 0)) { new ModelView { Shape = Lid }, new SpinsDown { Radius = 0.7f } },
        Heard(BlockSounds.TinBreaks),
    };

    /// <summary>All four at once: a flash, biscuits up to the ceiling, and a lid for each corner of the room.</summary>
    static SceneObject Burst() => new("tins")
    {
        new Particles { Recipe = Crumbs with { Burst = 26, Speed = new(3, 9) } },
        new SceneObject("flash") { new Particles { Recipe = Flash } },
        new Debris { Shapes = Biscuits, Count = 34, Speed = new(5, 12), Spread = new(5, 55), Life = new(1.6f, 2.8f) },
        Enumerable.Range(0, 4).Select(static i => new SceneObject("lid", at: new(i % 2 - 0.5f, 1, i / 2 - 0.5f))
        {
            new ModelView { Shape = Lid },
            new SpinsDown { Radius = 0.7f, Height = 2.4f + i, Aside = 2 + 0.5f * i },
        }).ToArray(),
        Heard(BlockSounds.TinBreaks),
    };

    static SceneObject Dropped() => new("wood") { new ModelView { Shape = Cube }, new Drops { Height = 1 }, Heard(BlockSounds.WoodSlips) };

    /// <summary>
    /// Each effect brings its own sound, so a blast that wears three quarters of a brick starts
    /// three of them.
    /// </summary>
    static SceneObject Heard(Sound sound) => new("sound") { new SoundSource { Sound = sound, PlaysAtOnce = true } };

    static Mesh Piece(uint color, Vector3 size) => Drawn(pen => pen.In(color, 0.08f).Box(default, size, 0.03f));

    static Mesh Biscuit(uint color) => Drawn(pen => pen.In(color, 0.05f).Rod(new(0, -0.05f, 0), new(0, 0.05f, 0), 0.3f, segments: 12));

    /// <summary>
    /// Draws anew at each call and keeps nothing. Rows should therefore take shapes from the
    /// properties above, which hold on to them, and not call this themselves.
    /// </summary>
    static Mesh Drawn(Action<Pen> draw)
    {
        var pen = new Pen(detail: 1);
        draw(pen);
        return pen.ToMesh();
    }
}

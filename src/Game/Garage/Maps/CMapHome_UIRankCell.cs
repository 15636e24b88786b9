/*
 * Builds and fills one row of the ranks: a toy, a place number on a rosette, and a card with the
 * map's texts. Build makes the parts once and hands those that change to the cell. OnChangeIndex
 * looks up the data at DataIndex in the controller's current ranks and passes it to InitRankCell,
 * which writes the texts and picks ribbon and toy. OnUpdate only changes the card's look.
 */
using Game.Garage.Store;
using Game.Showcase;
using Game.Workshop;

namespace Game.Garage.Maps;

/// <summary>A map in the <see cref="ShopWindow"/>: a toy that tells what kind it is, and a paper beside it. The first three wear ribbons.</summary>
sealed class CMapHome_UIRankCell : BaseCMapFavoRankCell
{
    /// <summary>
    /// Board and paper take 8 + 78 of the 94, so 8 stay free above the paper.
    /// </summary>
    const float Height = 94, Board = 8, PaperHeight = 78, PaperLeft = 158, CodeWidth = 116;

    static readonly TextStyle Ink = new() { Size = 15, Color = Color.Hex(0x6A4A2A) }, Title = new() { Size = 20, Color = Palette.Ink }, Place = new() { Size = 19, Color = Color.Hex(0x5A3416) };

    static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFFAEA), Bottom = Color.Hex(0xF6E6C4), BorderWidth = 1.5f, Border = Color.White,
        BorderBottom = Color.Hex(0xB98A4E, 0.6f), Shadow = 8, ShadowDrop = 3,
    };
    static readonly BoxLook PaperLit = Paper with { Top = Color.White, Bottom = Color.Hex(0xFFF3D2), BorderWidth = 3, Border = Palette.Gold, BorderBottom = Color.Hex(0xFFB02E) };

    /// <summary>Gold, silver and bronze.</summary>
    static readonly Color[] Ribbons = [Color.Hex(0xFFC636), Color.Hex(0xC6D3EA), Color.Hex(0xE69A5E)];

    /// <summary>For each kind of map the numbers of some things that one builds with, and how large their pictures are. That of the map chooses among them.</summary>
    static readonly (int[] Things, float Size)[] Toys = [([.. Enumerable.Range(CMapCommon.FIRST_TANK, 28)], 106), ([6, 7, 53, 19], 88), ([9, 8, 55], 100), ([21, 59, 5], 92)];

    public required Label rankID { get; init; }
    public required Label player_like_passRateInfo { get; init; }
    public required Icon Ribbon { get; init; }
    /// <summary>
    /// Its centre lies 110 from the left edge: Build takes width / 2 from 110, as the offset counts
    /// from the middle. InitRankCell sets picture and size anew for each map.
    /// </summary>
    public required PictureView Toy { get; init; }
    public required Button Key { get; init; }
    public required Box Card { get; init; }

    public static UiObject Build(float width)
    {
        var cell = new CMapHome_UIRankCell
        {
            mapTitle = Text(Title, isPlain: true), mapAuthor = Text(Ink, isPlain: true), player_like_passRateInfo = Text(Ink), mapSubMode = Text(Ink),
            mapCode = new("", TextStyles.Caption), rankID = new("", Place) { Align = Anchor.Centre, Shrinks = true },
            Ribbon = new("rosette"), Toy = new(), Key = new(null), Card = new(Paper, 8),
        };
        (cell.Key.Clicked, cell.mapSubMode.Align) = (cell.OnPointerClick, Anchor.Centre);
        // The width for words is that of the paper less 142: 14 at the left, 116 for the code, 10
        // at the right and 2 between.
        var (paper, words) = (width - PaperLeft - 8, width - PaperLeft - CodeWidth - 34);
        return new("map", size: new(width, Height))
        {
            cell, cell.Key,
            new("board", Anchor.AlongBottom, size: new(0, Board)) { new Box(Shelf.Front, 4) },
            new("toy", Anchor.Centre, at: new(110 - width / 2, 3)) { cell.Toy },
            new("place", Anchor.BottomLeft, at: new(4, Board + 8), size: new(62)) { cell.Ribbon, new("number", at: new(0, 7), size: new(32, 30)) { cell.rankID } },
            new("paper", Anchor.BottomLeft, at: new(PaperLeft, Board), size: new(paper, PaperHeight))
            {
                cell.Card,
                new("title", Anchor.TopLeft, at: new(14, -4), size: new(words, 26)) { cell.mapTitle },
                new("author", Anchor.TopLeft, at: new(14, -29), size: new(words, 20)) { cell.mapAuthor },
                new("runs", Anchor.TopLeft, at: new(14, -53), size: new(words, 20)) { cell.player_like_passRateInfo },
                new("code", Anchor.TopRight, at: new(-10, -9), size: new(CodeWidth, 32)) { new Box(Tone.Blue.Chip, 8), new("letters", size: new(CodeWidth - 12, 26)) { cell.mapCode } },
                new("kind", Anchor.TopRight, at: new(-10, -48), size: new(CodeWidth, 20)) { cell.mapSubMode },
            },
        };
    }

    /// <summary>Whole percent of all runs that have reached the exit.</summary>
    public static int PassRateOf(CmapRankAndFavoData map) => map.play_count <= 0 ? 100 : (int)((float)map.finish_count / map.play_count * 100);

    /// <summary>How it has fared with those who have tried it.</summary>
    public static string FateOf(CmapRankAndFavoData map) =>
        map.play_count > 0 ? Localization.Get("challenge_stats_line", map.play_count, PassRateOf(map), map.like_count) : Localization.Get("challenge_untried");

    public void InitRankCell(int index, CmapRankAndFavoData data)
    {
        Show(data.map_id, data);
        // 7 finished of 9 runs give 77, as the cast cuts off the fraction. Without runs FateOf
        // takes the other text, so the 100 of PassRateOf is not shown here.
        player_like_passRateInfo.Text = FateOf(data);
        rankID.Text = $"#{index + 1}";
        Ribbon.IsEnabled = index < Ribbons.Length;
        // Past the third place ElementAtOrDefault gives the default colour instead of throwing;
        // the ribbon is off then.
        Ribbon.Color = Ribbons.ElementAtOrDefault(index);
        // A kind below 0 takes the first entry and one above 3 the last, so a number that the
        // table does not know still gets a toy.
        var (things, size) = Toys[Math.Clamp(data.map_subMode, 0, Toys.Length - 1)];
        // The remainder gives a map the same toy wherever it ranks: kind 1 has four things, so map
        // 10 takes index 2, which is 53.
        var thing = things[data.map_id % things.Length];
        (Toy.Picture, Toy.Rect.Size) = (CMapCommon.TankOf(thing) is { } tank ? Photographer.Of(tank) : ThingPhoto.Of($"{thing}"), new(size));
    }

    /// <summary>
    /// The index must lie within the current ranks; OnUpdateCmapRank gives the list its count from
    /// the same data.
    /// </summary>
    protected override void OnChangeIndex() => InitRankCell(DataIndex, CMapHome_UIRankFavoController.currentRankTypeData[DataIndex]);

    protected override void OnUpdate() => Card.Look = Key.IsHovered || Key.IsFocused ? PaperLit : Paper;

    /// <summary>
    /// Labels made here start out aligned left; Build then centres mapSubMode.
    /// </summary>
    static Label Text(TextStyle style, bool isPlain = false) => new("", style) { Align = Anchor.Left, Shrinks = true, IsPlain = isPlain };
}

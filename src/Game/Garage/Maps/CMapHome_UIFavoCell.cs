/*
 * Builds and fills one row of the favourites list, with a key for the whole map and a bin at the
 * right. Build makes the objects and ties both clicks to the cell. OnChangeIndex turns DataIndex
 * into a map number from favoMapIDList, and InitRankCell shows that map and notes when it came,
 * which OnRemoveButtonClick checks before it asks for removal.
 */
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>A map that the player likes to come back to.</summary>
sealed class CMapHome_UIFavoCell : BaseCMapFavoRankCell
{
    const float Height = 66, CodeWidth = 84, Bin = 42;

    /// <summary>Seconds in which one more click on the bin belongs to the one before: the next map has just come there.</summary>
    const float Hasty = 0.5f;

    double cameAt;

    public static UiObject Build(float width)
    {
        // The 38 is 14 left of the title, 8 between the texts and 16 before the bin: a width of
        // 304 leaves 140.
        var words = width - CodeWidth - Bin - 38;
        var cell = new CMapHome_UIFavoCell
        {
            mapTitle = new("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true, IsPlain = true },
            mapAuthor = new("", TextStyles.Detail) { Align = Anchor.Left, Shrinks = true, IsPlain = true },
            mapCode = new("", TextStyles.Name) { Color = Palette.Gold, Align = Anchor.Right, Shrinks = true },
            mapSubMode = new("", TextStyles.Detail) { Align = Anchor.Right, Shrinks = true },
        };
        return new("favourite", size: new(width, Height))
        {
            cell,
            new("key", Anchor.Fill, at: new(0, 2), size: new(0, -4)) { new Button(Tone.Slate) { Height = 4, Radius = 12, Clicked = cell.OnPointerClick } },
            new("title", Anchor.TopLeft, at: new(14, -8), size: new(words, 26)) { cell.mapTitle },
            new("author", Anchor.BottomLeft, at: new(14, 11), size: new(words, 20)) { cell.mapAuthor },
            new("code", Anchor.TopRight, at: new(-Bin - 16, -8), size: new(CodeWidth, 26)) { cell.mapCode },
            new("kind", Anchor.BottomRight, at: new(-Bin - 16, 11), size: new(CodeWidth, 20)) { cell.mapSubMode },
            new("remove", Anchor.Right, at: new(-8, 2), size: new(Bin, 42)) { new Button(Tone.Slate) { Icon = "bin", Clicked = cell.OnRemoveButtonClick } },
        };
    }

    public void InitRankCell(int map_id)
    {
        // Compared before Show gets the new number. A refresh with the same map keeps the old time
        // and so does not hold back the bin again.
        cameAt = map_id != mapID ? Time.RealNow : cameAt;
        Show(map_id, NetCMapModule.dicFavosMapInfo.GetValueOrDefault(map_id));
        mapCode.Object.SetActive(mapTitle.Text != mapCode.Text); // once is enough
    }

    public void OnRemoveButtonClick()
    {
        // A map that came at 10.0 can be removed from 10.5 on; earlier clicks do nothing.
        if (Time.RealNow >= cameAt + Hasty)
            NetCMapModule.Singleton?.RequestRemoveFavo(mapID);
    }

    protected override void OnChangeIndex() => InitRankCell(CMapHome_UIRankFavoController.favoMapIDList[DataIndex]);
}

/*
 * Shows one group of things as a card and opens that group in the drawer when clicked. Build makes
 * the card's objects and hands the key its box, picture and drawer. A click only asks the drawer
 * to change groups; the card keeps no open state of its own but compares its number with the
 * drawer's in each update, so it also follows a change made by keyboard.
 */
namespace Game.Workshop.Design;

/// <summary>A card behind the drawer: it opens the one with another group of things.</summary>
sealed class CMapDesign_Group2DButton : VButton
{
    static readonly BoxLook
        Card = new() { Top = Color.Hex(0xEADFC4), Bottom = Color.Hex(0xBFAE8A), BorderWidth = 1.5f, Border = Color.Hex(0xFFF8E6), BorderBottom = Color.Hex(0x8E7C58), Shadow = 6, ShadowDrop = 2 },
        Open = Card with { Top = Color.Hex(0xFFE27A), Bottom = Color.Hex(0xF3B13C), Border = Color.White };

    const float Pulled = 10, Hop = 9;

    Spring pull = new(420, 22);

    public required int groupID { get; init; }
    public required bool group_unlocked { get; init; }
    public required Box image { get; init; }
    public required UiObject Picture { get; init; }
    public required CMapDesign_UIController Drawer { get; init; }

    /// <summary>Whether something is in it without which the map can't be played.</summary>
    public bool IsMissing { get; set; }

    public static UiObject Build(CMapDesign_UIController drawer, int groupID, bool unlocked)
    {
        var key = new CMapDesign_Group2DButton
        {
            Drawer = drawer, groupID = groupID, group_unlocked = unlocked, image = new(Card, 10),
            Picture = new("picture", Anchor.Top, at: new(0, -5), size: new(34)) { new Icon(SpritePoolController.GetSprite($"cmap_group_icon_{groupID}")) },
        };
        // The key sits on the outer object and the box on the inner one, so the shift in OnUpdate
        // moves the box with its picture and lock, while the outer object keeps its place in the
        // row.
        return new($"group {groupID}", size: new(62, 44))
        {
            key,
            new("card", Anchor.Fill, size: new(0, 12)) { key.image, key.Picture, unlocked ? [] : [new UiObject("lock", Anchor.TopRight, at: new(2, 2), size: new(24)) { new Icon("lock") }] },
        };
    }

    /// <summary>What is locked can be looked at all the same.</summary>
    public override void OnClick()
    {
        // The drawer ignores a group that is already open, so a second click on a locked card only
        // repeats the message.
        Drawer.ButtonAPI_OnSelectGroupButtonClick(groupID);
        if (!group_unlocked)
            Toast.Show(Localization.Get("need_unlock_in_store"));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isOpen = Drawer.groupID == groupID;
        image.Look = isOpen ? Open : Card;
        // Open pulls the card by 10, hovering by 0.5 * 10 = 5.
        pull.Follow(isOpen ? 1 : IsHovered ? 0.5f : 0, Time.RealDelta);
        image.Rect.Shift = new(0, pull.Value * Pulled);
        // An open group's card rests, since its compartments hop themselves.
        Picture.Shift = new(0, IsMissing && !isOpen ? Hopping.Height * Hop : 0);
    }
}

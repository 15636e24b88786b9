using Game.Battle.Screens;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

// The drawer, with one group of things at a time.
sealed partial class CMapDesign_UIController
{
    /// <summary>So many compartments are seen at once, each with a digit.</summary>
    public const int Shown = 10;

    /// <summary>The numbers of all that such a map may hold, by their groups.</summary>
    readonly SortedDictionary<int, List<int>> dic_grpid_tbdata = [];
    readonly List<CMapDesign_Obj2DButton> uibuttons = [];
    readonly List<CMapDesign_Group2DButton> uiGroupButtons = [];

    /// <summary>How far the things still have to come up, in compartments.</summary>
    Spring rise = new(300, 22);

    MapThing inHand;

    public UiObject GroupRow { get; } = new("groups", Anchor.TopLeft, at: new(14, 34), size: new(500, 44)) { new Row { Gap = 6 } };
    public UiObject Compartments { get; } = new("compartments", Anchor.Left, size: new(0, CMapDesign_Obj2DButton.Side)) { new Row { Gap = DesignScreen.Gap, Hugs = true } };
    public ScrollView Scroll { get; } = new() { IsVertical = false, IsHorizontal = true };

    /// <summary>At the left end of the drawer, if there is more than one sees.</summary>
    public UiObject Before { get; } = new("before", Anchor.Left with { Pivot = new(0.5f) }, size: new(34, 54), turn: 180);

    /// <summary>At the right end of the drawer, if there is more than one sees.</summary>
    public UiObject Beyond { get; } = new("beyond", Anchor.Right with { Pivot = new(0.5f) }, size: new(34, 54));

    /// <summary>What the thing in hand is called, or that below the pointer.</summary>
    public Label ThingText { get; } = new("", new() { Size = 19, Color = Palette.Ink }) { Shrinks = true };

    public Button TurnKey { get; } = new() { Icon = "again" };

    /// <summary>Whether he has heard that his map holds too many of something. Once is enough.</summary>
    public bool AboveLimitAlertShowed { get; private set; }

    /// <summary>That in the drawer.</summary>
    public int groupID { get; private set; } = -1;

    public void ButtonAPI_OnSelectGroupButtonClick(int grpID) => SelectGroup(grpID);

    /// <summary>Opens the drawer with another group of things, and takes the first one in hand that he may use.</summary>
    public void SelectGroup(int grpID)
    {
        if (grpID == groupID || !dic_grpid_tbdata.TryGetValue(grpID, out var things))
            return;
        groupID = grpID;
        foreach (var old in Compartments.Children.ToArray())
            old.DestroyNow();
        uibuttons.Clear();
        foreach (var (place, thing) in things.Index())
        {
            var compartment = CMapDesign_Obj2DButton.Build(thing, place < Shown ? $"{(place + 1) % 10}" : "");
            uibuttons.Add(compartment.Get<CMapDesign_Obj2DButton>());
            Compartments.Add(compartment);
        }
        for (var place = things.Count; place < Shown; place++)
            Compartments.Add(DesignScreen.EmptyCompartment());
        Scroll.Part = default;
        rise.Jump(1);
        if (uibuttons.Find(static key => key.Unlocked()) is { } first)
            Map.Current_IDWithRot = first.IDWithRot;
        ShowCounts();
        ShowMissing();
    }

    /// <summary>Takes a thing, turned as it shall stand, from wherever it lies.</summary>
    public void TakeInHand(string typeID)
    {
        if (TableReader.ConstructItemsTable.GetValueOrDefault(new MapThing(typeID, default).RawID) is not { } row)
            return;
        SelectGroup(row.group);
        Map.Current_IDWithRot = typeID;
    }

    /// <summary>A quarter to the right.</summary>
    public void TurnInHand() => Map.Current_IDWithRot = new Block(inHand.RawID, (inHand.Rotation + 1) % 4).TypeID;

    /// <summary>Shows what lies further along in the drawer.</summary>
    /// <param name="way">Compartments.</param>
    public void Slide(int way) => Scroll.Part = new(Math.Clamp(Scroll.Part.X + way * (CMapDesign_Obj2DButton.Side + DesignScreen.Gap) / Hidden, 0, 1), 0);

    float Hidden => Compartments.Width - Scroll.Rect.Width;

    /// <summary>Finds what there is, and puts a card for each group behind the drawer.</summary>
    void InitButtons()
    {
        // First in a group is what everybody has: it tells whether the group is open.
        foreach (var (id, row) in TableReader.ConstructItemsTable.OrderBy(static entry => entry.Value.need_unlock))
            if (Template.Has($"Construct/{id}") && CMapCommon.GetObjLimitCount(id, CMapCenter.CurrentDesignMapGameMode) >= 0)
            {
                if (!dic_grpid_tbdata.TryGetValue(row.group, out var group))
                    dic_grpid_tbdata.Add(row.group, group = []);
                group.Add(id);
            }
        foreach (var (group, things) in dic_grpid_tbdata)
        {
            var card = CMapDesign_Group2DButton.Build(this, group, CMapDesign_Obj2DButton.IsUnlocked(things[0]));
            uiGroupButtons.Add(card.Get<CMapDesign_Group2DButton>());
            GroupRow.Add(card);
        }
        GroupRow.Add(new UiObject("next", size: new(30, 27)) { new KeyMark(Keyboard.LabelOf(Key.F)) });
        SelectGroup(0);
        foreach (var thing in dic_grpid_tbdata.Values.SelectMany(static things => things).Where(CMapDesign_Obj2DButton.IsUnlocked))
            ThingPhoto.Of($"{thing}"); // by the time he opens the next drawer, its pictures are there
    }

    void MoveDrawer()
    {
        if (!GameKeys.IsHeld(Key.Control) && GameKeys.Pressed.Length > 0 && Focus.IsOnTop(Scroll.Rect))
            foreach (var key in GameKeys.Pressed)
                Hear(key);
        ThingText.Text = uiGroupButtons.Find(static key => key.IsHovered) is { } group ? Localization.Get($"cmap_group_title_{group.groupID}")
            : CMapCommon.NameOf(uibuttons.Find(static key => key.IsHovered)?.rawTypeID ?? inHand.RawID);
        Before.SetActive(Hidden > 0 && Scroll.Part.X > 0.02f);
        Beyond.SetActive(Hidden > 0 && Scroll.Part.X < 0.98f);
        rise.Follow(0, Time.RealDelta);
        Compartments.Shift = new(0, -rise.Value * CMapDesign_Obj2DButton.Side);
    }

    void Hear(Key key)
    {
        if (key is >= Key.Digit0 and <= Key.Digit9 && (key - Key.Digit0 + 9) % 10 is var place && place < uibuttons.Count)
        {
            Scroll.Reveal(uibuttons[place].Rect);
            uibuttons[place].Click();
        }
        else if (key == Key.F)
            SelectNextGroup(GameKeys.IsHeld(Key.Shift) ? -1 : 1);
    }

    /// <summary>Passes over the drawers that are locked.</summary>
    void SelectNextGroup(int way)
    {
        var (count, next) = (uiGroupButtons.Count, uiGroupButtons.FindIndex(group => group.groupID == groupID));
        do
            next = (next + way + count) % count;
        while (!uiGroupButtons[next].group_unlocked);
        SelectGroup(uiGroupButtons[next].groupID);
    }

    void OnCurrentTypeIDChanged(string typeID)
    {
        inHand = new(typeID, default);
        TurnKey.IsUsable = CMapDesignSceneModule.CanRotate(typeID);
    }

    void ShowCounts()
    {
        var hasTooMany = false;
        foreach (var key in uibuttons)
            hasTooMany |= key.CheckIfAboveCount();
        if (!hasTooMany || AboveLimitAlertShowed)
            return;
        AboveLimitAlertShowed = true;
        Toast.Show(Localization.Get("object_exceeds_limit_local_only"));
    }
}

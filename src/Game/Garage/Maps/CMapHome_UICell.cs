using Game.Workshop;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>A map of the player's, or the place for a new one: the box on the shelf is its <see cref="MapBox"/>, and below hangs a label with what there is to know.</summary>
sealed class CMapHome_UICell : VButton
{
    /// <summary>Units: its size, how far below its middle the box stands, and its label.</summary>
    public const float Width = 200, Tall = 240, Foot = -54;

    const float LabelHeight = 50;

    static readonly TextStyle Ink = new() { Size = 17, Color = Color.Hex(0x3A2A1C) }, Pencil = Ink with { Size = 14, Color = Color.Hex(0x7A6248) };

    static readonly BoxLook Paper = new() { Top = Color.Hex(0xFFF8E6), Bottom = Color.Hex(0xF0E2C4), Shadow = 6, ShadowDrop = 2 },
        ChosenPaper = Paper with { Top = Color.Hex(0xFFE27A), Bottom = Color.Hex(0xFFC23A), Shadow = 12 },
        Note = Paper with { Top = Color.Hex(0xFFF3A0), Bottom = Color.Hex(0xFBE070) };

    static readonly Color Red = Color.Hex(0xC93A2E), Green = Color.Hex(0x2C8A48), Blue = Color.Hex(0x2F62B8);

    readonly Box bg = new(Paper, 6);
    readonly Label txtMapTitle = new() { Style = Ink, Shrinks = true, IsPlain = true, Align = Anchor.Centre }, txtDetails = new() { Style = Pencil, Shrinks = true, Align = Anchor.Centre };
    readonly Dot likes = new();
    UiObject btn_rejectReason = null!, newLikes = null!;
    MapBox? box;

    /// <summary>Whom a click tells.</summary>
    public required CMapHome_UIController Home { get; init; }

    /// <summary>The part of the screen over which its board reaches.</summary>
    public required UiObject Board { get; init; }

    public int mapId { get; private set; } = -1;
    public CMapGameMode gameMode { get; private set; }

    /// <summary>Null where there is place for a new map.</summary>
    public Cmap_infoDataClass? myDataClass { get; private set; }

    public bool isAddBtn => myDataClass == null;
    public bool IsForPractice => mapId == CMapCenter.PracticeMap;
    public bool IsChosen => Home.CurrentSelectedCell == this;

    /// <summary>Whether he is grown enough to begin a map here, and has only to buy that.</summary>
    public bool NeedsPass => isAddBtn && !MayBegin && CMapCommon.CMap_HasPermissionBuildMapType(PlayerData.Singleton, CMapGameMode.SinglePlay, out _);

    /// <summary>Whether he may build one more map of this kind.</summary>
    public bool MayBegin => CMapCommon.CMap_HasPermissionBuildMapType(PlayerData.Singleton, gameMode, out _);

    /// <summary>Whether there is anything in the box.</summary>
    public bool HasMap => myDataClass is { } map && (IsForPractice || CMapCenter.GetMapModifyState(map) != MapModifyState.Empty);

    /// <summary>The code by which others find the map.</summary>
    string Code => CMapCommon.MapCode_IntToCode(mapId);

    public string MapTitle => myDataClass is { map_title: { Length: > 0 } title } ? title : Localization.Get("untitled");

    /// <summary>Null if the map is not on this device.</summary>
    public Picture? Photo => box?.Face.Photo;

    /// <summary>How far he is with it.</summary>
    public string OpenState => myDataClass is not { } map || IsForPractice ? "" : Localization.Get(map.open_state switch
    {
        CMapCommon.MAP_STATE_IN_REVIEW_1 => "under_review",
        CMapCommon.MAP_STATE_REVIEW_REJECT_2 => "review_rejected",
        CMapCommon.MAP_STATE_REVIEW_PASSED_3 => "published",
        CMapCommon.MAP_STATE_PUBLICED_LOCKED_4 => "published_and_locked",
        _ => CMapCenter.GetMapModifyState(map) switch { MapModifyState.Synced => "synced", MapModifyState.Modified => "modified", _ => "empty" },
    });

    /// <summary>How much others like it. Nobody can before it is public, nor where several fight.</summary>
    public string LikeCountFeatured => myDataClass is not { open_state: >= CMapCommon.MAP_STATE_REVIEW_PASSED_3 } map ? ""
        : (gameMode == CMapGameMode.SinglePlay ? Localization.Get("likes_count", map.like_count) : "") + (map.featured > 0 ? $" {Localization.Get("featured")}" : map.featured < 0 ? " !" : "");

    /// <summary>What has become of it among others; empty as long as nobody has tried it, and where several fight.</summary>
    public string Fate => gameMode != CMapGameMode.SinglePlay || myDataClass is not { } map ? ""
        : map.play_count > 0 ? CMapHome_UIRankCell.FateOf(new(0, map, "")) : map.like_count > 0 ? Localization.Get("likes_count", map.like_count) : "";

    /// <summary>With which tank it is played; empty for a map on which several fight.</summary>
    public string LimitType => gameMode != CMapGameMode.SinglePlay || myDataClass == null ? ""
        : myDataClass.limit_type > 0 ? Localization.Get("limit_tank_type", Localization.Get($"{(TankType)myDataClass.limit_type}")) : Localization.Get("no_tank_restrictions");

    public static UiObject Build(CMapHome_UIController home, UiObject board)
    {
        var cell = new CMapHome_UICell { Home = home, Board = board };
        return new("map", size: new(Width, Tall))
        {
            cell,
            new("label", Anchor.Bottom, at: new(0, 4), size: new(Width - 28, LabelHeight))
            {
                cell.bg,
                new("title", Anchor.AlongTop, at: new(0, -3), size: new(-12, 25)) { cell.txtMapTitle },
                new("details", Anchor.AlongBottom, at: new(0, 5), size: new(-12, 20)) { cell.txtDetails },
            },
            new("likes", out cell.newLikes, Anchor.TopRight, at: new(-6, -34), size: new(34, 28)) { cell.likes },
            new("reason", out cell.btn_rejectReason, Anchor.TopRight, at: new(-16, -44), size: new(54, 50), turn: -7)
            {
                new Button(null) { Clicked = cell.Btn_ShowRejectReason },
                new Box(Note, 3),
                new("mark", at: new(0, -4), size: new(30)) { new Icon("question") },
                new("pin", Anchor.Top, at: new(0, 6), size: new(14)) { new Box(new() { Top = Color.Hex(0xFF7A6A), Bottom = Color.Hex(0xC9302A), Shadow = 4, ShadowDrop = 2 }, 7) },
            },
        };
    }

    public void InitByData(CMapGameMode mode, Cmap_infoDataClass map)
    {
        (gameMode, myDataClass, mapId) = (mode, map, map.map_id);
        var hasLikes = SeenMap.Of(map).NewLikesOf(map);
        likes.Text = $"+{hasLikes}";
        newLikes.SetActive(hasLikes > 0);
        btn_rejectReason.SetActive(map.review_score >= CMapCommon.FIRST_REASON);
        txtMapTitle.Text = MapTitle;
        txtDetails.Text = IsForPractice ? Localization.Get("practice_table_words")
            : $"{Code}  {(LikeCountFeatured.Length > 0 ? LikeCountFeatured : map.open_state == CMapCommon.MAP_STATE_IN_DESIGN_0 ? OpenState : LimitType)}";
        Refresh();
        box!.Face.Photo = CMapCenter.LoadLocalMap(mapId, out var text) || CMapCenter.LoadNetMap(mapId, out text) ? MapPhoto.Of(mapId, text) : null;
        Stamp(box.Face);
    }

    /// <summary>Stamps the state of the map onto a front, unless he still builds.</summary>
    public void Stamp(MapFace face) => face.Stamp(myDataClass is { open_state: > CMapCommon.MAP_STATE_IN_DESIGN_0 } ? OpenState : "", myDataClass?.open_state switch
    {
        CMapCommon.MAP_STATE_IN_REVIEW_1 => Blue,
        CMapCommon.MAP_STATE_REVIEW_REJECT_2 => Red,
        _ => Green,
    });

    public void InitAsAddButton(CMapGameMode mode)
    {
        (gameMode, myDataClass, mapId) = (mode, null, -1);
        newLikes.SetActive(false);
        btn_rejectReason.SetActive(false);
        txtMapTitle.Key = "new_map";
        txtDetails.Text = MayBegin ? ""
            : NeedsPass ? Localization.Get("map_kind_in_shop")
                : Localization.Get("level_needed", CMapCommon.CMAP_BASE_BUILD_LEVEL);
        Refresh();
    }

    public void SetAsFocusBtn(bool focus) => bg.Look = focus ? ChosenPaper : Paper;

    public override void OnClick() => Home.OnButtonClick_MapCell(this);

    /// <summary>Says why the map was refused, and what a reviewer has written about it.</summary>
    public void Btn_ShowRejectReason()
    {
        if (myDataClass is not { review_score: >= CMapCommon.FIRST_REASON and var score })
            return;
        var reason = CMapCommon.RejectReasonOf(score);
        NetCMapReviewModule.Instance?.RequestGetMapRejectInfo(mapId, words =>
            AlertView.ShowAlertView(words.Length == 0 ? reason : Localization.Get("problem_type_info", reason, words), null, icon: "mail", isPlain: true));
    }

    protected override void OnDestroy()
    {
        box.Alive()?.Object.Destroy();
        base.OnDestroy();
    }

    void Refresh()
    {
        SetAsFocusBtn(IsChosen);
        (box ??= MapBox.Build(this)).Show();
    }
}

using Game.Garage.Store;
using Game.Net;
using Game.Presentation.Views;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>
/// The maps that the player builds, as boxes on a shelf. The first one is a table to practise on, which everybody has. What can be done with the chosen one are the two
/// keys below, and a second click on it opens what is said about it.
/// </summary>
[TabOf(typeof(WorkshopView), 1)]
sealed partial class CMapHome_UIController() : ScreenView("workshop_build", "wrench")
{
    /// <summary>Units from the middle of the screen: where the boards begin and end, and how high they are.</summary>
    const float Left = -400, Right = Left + 5 * CMapHome_UICell.Width, Upper = 54, Lower = -214, KeyY = -312;

    static readonly Vector2 KeySize = new(250, 64);

    readonly Dictionary<CMapGameMode, MapRow> rows = [];
    readonly Label title = new("", TextStyles.Caption) { Size = 22, Shrinks = true, IsPlain = true, Align = Anchor.Left },
        words = new("", TextStyles.Caption) { Size = 16, Shrinks = true, Align = Anchor.Left };
    readonly Button editButton = new(Tone.Yellow), uploadButton = new(Tone.Blue);
    readonly UiGroup all = new();
    UiObject uploadKey = null!;

    [field: ThreadStatic] public static CMapHome_UIController? Singleton { get => field.Alive(); private set; }

    public override UiObject? MainKey => editButton.IsUsable ? editButton.Rect : null;

    public override UiObject? FirstKey => currentSelectedCell?.Rect ?? rows[CMapGameMode.SinglePlay].Cells.FirstOrDefault()?.Rect;

    /// <summary>The map that he has chosen last: the game may have ended since.</summary>
    static string LastChosen => $"CMap_{LocalDBCtrl.Owner}_Last";

    /// <summary>The table to practise on. The game server knows nothing of it.</summary>
    static Cmap_infoDataClass Practice => new() { map_id = CMapCenter.PracticeMap, map_title = Localization.Get("practice_table") };

    public CMapHome_UICell? CurrentSelectedCell
    {
        get => currentSelectedCell.Alive();
        set
        {
            currentSelectedCell.Alive()?.SetAsFocusBtn(false);
            currentSelectedCell = value;
            value?.SetAsFocusBtn(true);
            CMapCenter.CurrentDesignMapID = value?.mapId ?? CMapCenter.PracticeMap;
            LocalDBCtrl.SetInt(LastChosen, CMapCenter.CurrentDesignMapID);
        }
    }

    CMapHome_UICell? currentSelectedCell;

    /// <summary>The numbers of his maps when he asked for a new one. Null unless he has.</summary>
    HashSet<int>? known;

    public override UiObject[] Build()
    {
        foreach (var mode in new[] { CMapGameMode.SinglePlay, CMapGameMode.PVE, CMapGameMode.PVP })
            rows[mode] = new(mode, this);
        (editButton.Clicked, uploadButton.Clicked) = (OnButtonClick_Edit, OnButtonClick_Upload);
        const float Three = 3 * CMapHome_UICell.Width, Two = 2 * CMapHome_UICell.Width;
        return
        [
            new("maps", Anchor.Fill)
            {
                all,
                rows[CMapGameMode.SinglePlay].Build(PlaceOf((Left + Right) / 2, Upper), Right - Left),
                rows[CMapGameMode.PVE].Build(PlaceOf(Left + Three / 2, Lower), Three),
                rows[CMapGameMode.PVP].Build(PlaceOf(Right - Two / 2, Lower), Two),
                new("keys", at: new((Left + Right) / 2, KeyY), size: new(Right - Left, KeySize.Y))
                {
                    new("what", Anchor.Left, size: new(Right - Left - 2 * KeySize.X - 36, KeySize.Y))
                    {
                        new("title", Anchor.AlongTop, at: new(0, -4), size: new(0, 30)) { title },
                        new("words", Anchor.AlongBottom, at: new(0, 4), size: new(0, 24)) { words },
                    },
                    new("upload", out uploadKey, Anchor.Right, at: new(-KeySize.X - 16, 0), size: KeySize) { uploadButton },
                    new("edit", Anchor.Right, size: KeySize) { editButton },
                },
            },
        ];

        static Vector2 PlaceOf(float x, float board) => new(x, board - CMapHome_UICell.Foot + MapRow.SignHeight / 2);
    }

    public override void PresentView(bool present)
    {
        MapShelf.instance?.Show(present);
        base.PresentView(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        MapShelf.instance?.Show(present);
        base.PresentViewImmediatly(present);
    }

    /// <summary>Shows all maps as the game server knows them now.</summary>
    public void OnDataChanged(JsonValue value)
    {
        var own = PlayerData.Singleton.GetAllCmap_infoData().Values;
        var maps = own.ToLookup(static map => (CMapGameMode)map.map_mode);
        currentSelectedCell = null;
        if (own.FirstOrDefault(map => known?.Contains(map.map_id) == false) is { } added)
        {
            (CMapCenter.CurrentDesignMapID, known) = (added.map_id, null); // there he wants to build now
            Run(RevealChosen());
        }
        else if (CMapCenter.CurrentDesignMapID == CMapCenter.PracticeMap)
            CMapCenter.CurrentDesignMapID = LocalDBCtrl.GetInt(LastChosen);
        foreach (var (mode, row) in rows)
            row.Show([.. mode == CMapGameMode.SinglePlay ? [Practice] : Array.Empty<Cmap_infoDataClass>(), .. maps[mode]]);
        CurrentSelectedCell = CellOf(CMapCenter.CurrentDesignMapID) ?? rows[CMapGameMode.SinglePlay].Cells[0];
        UpdateBarBtns();
        MapShelf.instance?.ShowPlans(maps.Count == 0);
        SendOff([.. own]);
    }

    CMapHome_UICell? CellOf(int map) => rows.Values.SelectMany(static row => row.Cells).FirstOrDefault(cell => !cell.isAddBtn && cell.mapId == map);

    /// <summary>Leads him into the shop, to what lets him build such maps.</summary>
    static void OfferPass(CMapGameMode mode) => AlertView.ShowQueryView(Localization.Get("cmap_build_not_bought"), AlertView.IfYes(() =>
        StoreView.ShowOffer(mode == CMapGameMode.PVE ? "p_cmap_build_pve_permission" : "p_cmap_build_pvp_permission")), yes: "promotion_to_shop", no: "not_now");

    public void OnButtonClick_MapCell(CMapHome_UICell cell)
    {
        if (cell.NeedsPass)
            OfferPass(cell.gameMode);
        else if (cell.myDataClass is not { } map)
        {
            known = [.. PlayerData.Singleton.GetAllCmap_infoData().Keys];
            NetCMapModule.Singleton?.RequestCreateNewMap(cell.gameMode, created: () =>
            {
                if (IsActive) // else he has gone on to something else
                    OnButtonClick_Edit();
            });
        }
        else
        {
            (SeenMap.Of(map) with { Likes = map.like_count }).Keep(map);
            cell.InitByData(cell.gameMode, map);
            if (cell == CurrentSelectedCell && map.open_state == CMapCommon.MAP_STATE_IN_DESIGN_0 && !cell.IsForPractice)
                OpenSettings(cell, map);
            else
            {
                CurrentSelectedCell = cell;
                rows[cell.gameMode].Reveal(cell);
            }
        }
        UpdateBarBtns();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Singleton = this;
    }

    protected override void OnEnable()
    {
        MapCopies.TakePracticeAlong();
        PlayerData.AddListener(S.cmap_info, OnDataChanged);
        PlayerData.AddListener(S.player_extra, OnDataChanged);
        VNetworkManager.onLogin += FetchPhotos;
        OnDataChanged(new());
        Run(RevealChosen());
        FetchPhotos();
    }

    protected override void OnDisable()
    {
        PlayerData.RemoveListener(S.cmap_info, OnDataChanged);
        PlayerData.RemoveListener(S.player_extra, OnDataChanged);
        VNetworkManager.onLogin -= FetchPhotos;
        IsSending = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        all.IsInteractive = !IsSending;
        all.Alpha = Math.Clamp(all.Alpha + (IsSending ? -5 : 4) * Time.RealDelta, 0, 1);
    }

    /// <summary>However many boxes there are, he sees that of which the keys speak.</summary>
    IEnumerator<Wait> RevealChosen()
    {
        yield return Wait.Frame; // new boxes find their places first
        if (CurrentSelectedCell is { } cell)
            rows[cell.gameMode].Reveal(cell);
    }

    /// <summary>Says what the two keys do with the chosen map.</summary>
    void UpdateBarBtns()
    {
        if (CurrentSelectedCell is not { myDataClass: { } map } cell)
        {
            editButton.IsUsable = uploadButton.IsUsable = false;
            return;
        }
        var keys = KeysFor(cell, map);
        (editButton.Key, uploadButton.Key) = (keys.EditKey, keys.UploadKey);
        editButton.Icon = map.open_state >= CMapCommon.MAP_STATE_REVIEW_PASSED_3 ? "tank" : "wrench";
        (editButton.IsUsable, uploadButton.IsUsable) = (true, keys.Upload != null);
        uploadKey.SetActive(!cell.IsForPractice);
        title.Text = cell.MapTitle;
        words.Text = cell.IsForPractice ? Localization.Get("practice_table_more")
            : string.Join(" · ", (map.open_state == CMapCommon.MAP_STATE_IN_DESIGN_0
                ? new[] { cell.Fate.Length > 0 ? cell.Fate : cell.OpenState, map.limit_type > 0 ? cell.LimitType : "", Localization.Get("map_settings_hint") }
                : [cell.OpenState, cell.LimitType, cell.Fate.Length > 0 ? cell.Fate : cell.LikeCountFeatured]).Where(static word => word.Length > 0));
    }
}

namespace Game.Garage.Maps;

/// <summary>The player's maps of one kind, on their part of a board, and behind them the place for a new one.</summary>
sealed class MapRow(CMapGameMode mode, CMapHome_UIController home)
{
    public const float SignHeight = 28;

    readonly List<CMapHome_UICell> cells = [];
    readonly Label countText = new("", TextStyles.Caption) { Size = 17, Shrinks = true, Align = Anchor.Centre };
    UiObject window = null!, content = null!, before = null!, after = null!;
    ScrollView scroll = null!;

    public IReadOnlyList<CMapHome_UICell> Cells => cells;

    /// <param name="at">Its middle, from that of the screen.</param>
    public UiObject Build(Vector2 at, float width) => new($"{mode}", at: at, size: new(width, CMapHome_UICell.Tall + SignHeight))
    {
        new("window", out window, Anchor.Bottom, size: new(width, CMapHome_UICell.Tall))
        {
            new ScrollView { IsHorizontal = true, IsVertical = false, Step = CMapHome_UICell.Width, Scrolled = _ => ShowWays() }.As(out scroll),
            new("maps", out content, Anchor.Left, size: new(0, CMapHome_UICell.Tall)) { new Row { Hugs = true, Gap = 0 } },
        },
        Way(-1, Anchor.Left, out before),
        Way(1, Anchor.Right, out after),
        new("sign", Anchor.TopLeft, at: new(10, 0), size: new(236, SignHeight))
        {
            new Box(Looks.Pill, SignHeight / 2),
            new("icon", Anchor.Left, at: new(8, 0), size: new(24)) { new Icon(mode switch { CMapGameMode.PVE => "team", CMapGameMode.PVP => "flag", _ => "tank" }) },
            new("words", Anchor.Right, at: new(-14, 0), size: new(188, SignHeight - 6)) { countText },
        },
    };

    public void Show(IReadOnlyList<Cmap_infoDataClass> maps)
    {
        while (cells.Count <= maps.Count)
            cells.Add(content.Add(CMapHome_UICell.Build(home, window)).Get<CMapHome_UICell>());
        while (cells.Count > maps.Count + 1)
        {
            cells[^1].Object.Destroy();
            cells.RemoveAt(cells.Count - 1);
        }
        for (var i = 0; i < maps.Count; i++)
            cells[i].InitByData(mode, maps[i]);
        cells[^1].InitAsAddButton(mode);
        ShowWays();
        var player = PlayerData.Singleton;
        countText.Text = $"{Localization.Get($"map_kind_{(int)mode}")} {CMapCommon.CMap_MapCount(player, mode)}/{CMapCommon.CMap_ModeMapMaxCount(player, mode)}";
    }

    /// <summary>How many boxes do not fit onto the board.</summary>
    int Hidden => Math.Max(0, cells.Count - (int)MathF.Round(window.Width / CMapHome_UICell.Width));

    /// <summary>How many are hidden on the left. A new box makes the row longer only in the next frame: what counts is how far it is moved, and no part of its length.</summary>
    int First => (int)MathF.Round(scroll.Part.X * (content.Width - window.Width) / CMapHome_UICell.Width);

    /// <summary>An arrow at an end of the board, for the boxes that lie beyond it.</summary>
    UiObject Way(int step, Anchor end, out UiObject key) => new(step < 0 ? "before" : "after", out key, end, at: new(step * 24, 24), size: new(34, 54), active: false)
    {
        new Button(Tone.Blue) { Clicked = () => scroll.Part = new((float)Math.Clamp(First + step, 0, Hidden) / Hidden, 0) },
        new("arrow", size: new(24), turn: step * 90) { new Icon("down") },
    };

    void ShowWays()
    {
        before.SetActive(First > 0);
        after.SetActive(First < Hidden);
    }

    public void Reveal(CMapHome_UICell cell) => scroll.Reveal(cell.Rect);
}

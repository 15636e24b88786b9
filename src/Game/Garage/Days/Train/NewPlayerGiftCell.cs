/*
 * Builds one wagon and keeps its tag and parcel in step with the count of gifts in the player's
 * data. Build makes the tree, Init fills it from a table row, and NewPlayerGiftController calls
 * UpdateHasGot when it is enabled and when the date or the data change. A click only sends a
 * request through NetNewPlayerGiftModule; the parcel opens once changed data arrive by way of
 * UpdateHasGot, and Parcel calls Burst when its trembling ends. Init belongs before UpdateHasGot,
 * which compares the index set there.
 */
using Game.Net;
using Game.Showcase;
using Game.Social;

namespace Game.Garage.Days.Train;

/// <summary>A wagon with the gift of one day. Its tag says what is in the parcel, and whether the player has it.</summary>
sealed class NewPlayerGiftCell : VComponent
{
    /// <summary>Units from wagon to wagon.</summary>
    public const float Width = 107;

    /// <summary>Seconds in which he sees what is in the parcel.</summary>
    const float Ceremony = 2;

    /// <summary>Of the pictures: in them a metre is as wide as a wagon.</summary>
    static readonly Vector2 Photo = new(170, 127.5f);

    static readonly BoxLook Tag = new()
    {
        Top = Color.Hex(0xFFF8E6), Bottom = Color.Hex(0xF3DFB6), BorderWidth = 1.5f, Border = Color.White, BorderBottom = Color.Hex(0xB98F57), Shadow = 5, ShadowDrop = 2,
    };

    static readonly TextStyle Ink = new() { Size = 17, Color = Color.Hex(0x4A2A12) };

    /// <summary>
    /// isKnown turns true with the first UpdateHasGot, so that gifts from earlier days are not
    /// unwrapped again; isNewShell is settled at the click and read when the paper bursts.
    /// </summary>
    bool isKnown, isNewShell;
    SignInNewPlayerRewardTableData? gift;

    public required Icon image { get; init; }
    public required Label content { get; init; }

    /// <summary>Says whether the player has it, or may have it now.</summary>
    public required Label gotLocalize { get; init; }

    /// <summary>Lies over what he has.</summary>
    public required SceneObject gotBG { get; init; }

    public required PictureView Tank { get; init; }
    public required Parcel Parcel { get; init; }

    /// <summary>Their pictures are taken when somebody comes to look, and not before.</summary>
    public required (PictureView Wagon, PictureView Parcel) Toys { get; init; }

    public bool got { get; private set; }

    /// <summary>Its day, from 0.</summary>
    public int index { get; private set; }

    public static UiObject Build(int index, Vector2 at)
    {
        // The handlers below capture this variable, not its value, so they may be made before the
        // cell exists; it must be set before one of them runs.
        NewPlayerGiftCell cell = null!;
        void Click() => cell.OnClick();
        var look = new UiObject($"wagon {index + 1}", Anchor.BottomLeft, at, new(Width, 270))
        {
            new Button(null) { Clicked = Click },
            new("wagon", Anchor.Bottom, at: new(0, 108), size: Photo) { new Bobbing(index), new PictureView().As(out var wagon) },
            new("parcel", Anchor.Bottom, at: new(0, 132), size: Photo)
            {
                new PictureView().As(out var paper),
                new Parcel { Burst = () => cell.Burst() }.As(out var parcel),
            },
            new("tag", Anchor.Bottom, at: new(0, 44), size: new(Width - 8, 76))
            {
                new Box(Tag, 8),
                new("icon", Anchor.Top, at: new(0, -5), size: new(40, 40)) { new Icon().As(out var icon) },
                new("tank", Anchor.Top, at: new(0, -1), size: new(66, 50)) { new PictureView().As(out var tank) },
                new("what", Anchor.Bottom, at: new(0, 4), size: new(Width - 18, 26)) { new Label("", Ink) { Shrinks = true, Align = Anchor.Centre }.As(out var what) },
                new("got", out var mark, Anchor.TopRight, at: new(6, 8), size: new(32, 32), active: false) { new Box(Tone.Green.Chip, 16), new("check", size: new(20, 20)) { new Icon("check") } },
            },
            new("state", Anchor.Bottom, at: new(0, 6), size: new(Width - 4, 34)) { new Label("", TextStyles.Caption) { Shrinks = true, Align = Anchor.Centre }.As(out var state) },
        };
        // The cell comes last because it needs the parts that the tree has just handed out.
        look.Add(cell = new() { image = icon, content = what, gotLocalize = state, gotBG = mark, Tank = tank, Parcel = parcel, Toys = (wagon, paper) });
        return look;
    }

    public void Init(SignInNewPlayerRewardTableData row, int i)
    {
        (gift, index) = (row, i);
        (Toys.Wagon.Picture, Toys.Parcel.Picture) = (Photographer.OfThing($"{TrainToys.Root}wagon{i}"), Photographer.OfThing($"{TrainToys.Root}parcel{i}"));
        // A row of another kind keeps its wagon and parcel, but its tag stays as it was built.
        if (row.get_type is not (S.currency or S.tank or S.shell or S.gift_box))
            return;
        // Only currency shows its amount, as in "x500" for a count of 500; the others show their
        // name.
        content.Text = row.get_type == S.currency ? $"x{row.count}" : Localization.Get(row.content!);
        Tank.Picture = row.get_type == S.tank && Enum.TryParse<TankType>(row.content, out var tank) && CommonTool.IsInGame(tank) ? Photographer.Of(tank) : null;
        image.Name = Tank.Picture != null ? "" : row.get_type == S.tank ? "gift" : SpritePoolController.GetGIFTImg(row.content!); // a tank that is not built yet stays wrapped
    }

    /// <param name="hasGot">Whether the player has had his gift of today.</param>
    public void UpdateHasGot(bool hasGot)
    {
        // The count of gifts had is also the index of the next one. With 2 had and none today,
        // wagons 0 and 1 say "Obtained", wagon 2 beckons, and the rest say nothing; once today's
        // is fetched, no wagon beckons.
        var had = PlayerData.Singleton.playerData!.np_gift_num;
        var isNext = index == had && !hasGot;
        gotLocalize.Object.SetActive(index < had || isNext);
        gotLocalize.Key = index < had ? "Obtained" : "ClickToGet";
        gotLocalize.Color = index < had ? Palette.Soft : Palette.Gold;
        Parcel.Beckons = isNext;
        if (index < had && !got)
        {
            // Set once and not taken back, so later refreshes do not open the parcel again.
            got = true;
            gotBG.SetActive(true);
            if (isKnown)
            {
                // Trembling takes 0.7 of these 2 seconds, which leaves about 1.3 to look at what
                // flies out.
                AlertView.HoldBack(Ceremony);
                Parcel.Open();
            }
            else
                Parcel.Object.SetActive(false);
        }
        isKnown = true;
    }

    public void OnClick()
    {
        // After today's gift, tomorrow's wagon also has the index that equals the count and gets
        // as far as the request; there the module's check of the date turns it down.
        if (got)
            DLog.L(static () => "已获得");
        else if (PlayerData.Singleton.playerData!.np_gift_num == index)
        {
            // Asked before the request, because by the time the parcel bursts the shell may
            // already be his.
            isNewShell = gift is { get_type: S.shell } && Enum.TryParse<ExplosionObjectType>(gift.content, out var shell) && !PlayerData.Singleton.IfHasShell(shell);
            NetNewPlayerGiftModule.Singleton?.RequestGetTodayItem();
        }
        else
            DLog.L(static () => "请等待明天");
    }

    void Burst()
    {
        // Parcel switches its object off only after this call, so its place on the screen can
        // still be read here.
        PaperBurst.From((UiObject)Parcel.Object, 48);
        if (gift is { content: { } what })
            Windfall.Fly(ScreenPlace.Of(Parcel.Object) ?? Screen.Size / 2, [(what, gift.count)]);
        if (isNewShell)
            Toast.Show(Localization.Get("new_shell_in_box", Localization.Get(gift!.content!)));
    }
}

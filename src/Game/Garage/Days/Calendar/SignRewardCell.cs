/*
 * Makes one calendar day: the niche, its gift and count, the mark and the door, wired together in
 * Build. Init fills in the day's gift and puts the door in place without a show, and it must run
 * before the door springs, because Burst sends off the gift stored there. SetGot then passes on
 * later changes, and OnUpdate ties mark and icon to the door's swing.
 */
using Game.Social;

namespace Game.Garage.Days.Calendar;

/// <summary>A day of the calendar: what it brings, behind its door.</summary>
sealed class SignRewardCell : VComponent
{
    public static readonly Vector2 Size = new(112, 98);

    static readonly BoxLook Niche = new()
    {
        Top = Color.Hex(0x5B3216), Bottom = Color.Hex(0xA8652C), BorderWidth = 2, Border = Color.Hex(0x3A1E0C), BorderBottom = Color.Hex(0xF4CE8C), Glow = 22, GlowColor = Color.Hex(0xFFC861, 0.4f),
    };

    (string Currency, int Count) gift;

    public required Icon image { get; init; }
    public required Label countText { get; init; }

    /// <summary>Says that the player has been here on that day.</summary>
    public required SceneObject checkMark { get; init; }

    public required LittleDoor Door { get; init; }

    /// <param name="number">From 1.</param>
    /// <param name="clicked">Called whenever somebody tries the door.</param>
    public static UiObject Build(int number, Vector2 at, Action clicked)
    {
        // Declared before the tree because the door's Sprung refers to it; it is assigned below,
        // before any door can spring.
        SignRewardCell cell = null!;
        var look = new UiObject($"{number}", Anchor.TopLeft, at, Size)
        {
            new Box(Niche, 9),
            new Button(null) { Clicked = clicked },
            new("door", Anchor.Fill, size: new(-6, -6)) { new LittleDoor(number) { Sprung = () => cell.Burst() }.As(out var door) },
            new("gift", at: new(6, 7), size: new(48, 48)) { new Icon().As(out var icon) },
            new("count", Anchor.Bottom, at: new(0, 5), size: new(Size.X - 16, 26)) { new Label("", TextStyles.Caption) { Size = 20, Shrinks = true, Align = Anchor.Centre }.As(out var count) },
            new("been here", out var mark, Anchor.TopRight, at: new(3, 3), size: new(34, 34))
            {
                new Box(Tone.Green.Chip, 17),
                new("check", size: new(22, 22)) { new Icon("check") },
            },
        };
        look.Add(cell = new() { image = icon, countText = count, checkMark = mark, Door = door });
        return look;
    }

    public void Init(SignInRewardTableData data, bool got)
    {
        gift = (data.content!, data.count);
        image.Name = SpritePoolController.GetGIFTImg(data.content!);
        countText.Text = Numerals.Of(data.count);
        checkMark.SetActive(got);
        Door.Set(got, isWatched: false);
    }

    /// <summary>
    /// May be called on each refresh: the door ignores a state it already has, so only the change
    /// from shut to open starts the knocking.
    /// </summary>
    public void SetGot(bool got)
    {
        checkMark.SetActive(got);
        Door.Set(got, isWatched: true);
    }

    /// <summary>The mark comes with the door, and what was taken is only a memory.</summary>
    protected override void OnUpdate()
    {
        // The spring may swing below 0, which would mirror the mark; above 1 it may overshoot.
        checkMark.LocalScale = new(Math.Max(0, Door.Openness));
        // A half open door gives an alpha of 0.75, a fully open one 0.5.
        image.Color = new(1, 1, 1, 1 - 0.5f * Math.Clamp(Door.Openness, 0, 1));
    }

    /// <summary>
    /// Reached only through a watched opening, when the knocks end.
    /// </summary>
    void Burst()
    {
        PaperBurst.From(Door.Rect, 48);
        Windfall.Fly(ScreenPlace.Of(Door.Object) ?? Screen.Size / 2, [gift]);
    }
}

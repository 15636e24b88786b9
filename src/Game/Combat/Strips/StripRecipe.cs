/*
 * Assembles the object tree of a strip. Each helper returns one branch and hands out its working
 * components through out parameters; Build gathers them in a StripParts and gives that to the
 * caller's function, which makes the HealthStrip. That call stands last, because all parts must
 * exist by then. The name and the gauges lie at nearly the same height, 123 and 124, which works
 * because HealthStrip.ShowOwner shows the gauges only on the player's own tank and the name only
 * on others. Further cells passed to Build come after the two skills in the row of gauges.
 */
namespace Game.Combat.Strips;

/// <summary>Builds strips. Their origin is the middle of the tank on the screen; y runs up.</summary>
static class StripRecipe
{
    /// <summary>
    /// Also the ground of the armour plates, and the base of OwnFrame. It has to stand above
    /// OwnFrame, since static fields are set in the order in which they are written and the copy
    /// would otherwise be taken too early.
    /// </summary>
    static readonly BoxLook Frame = new() { Top = Color.Hex(0x0A0E22, 0.88f), Shadow = 4, ShadowDrop = 1 };

    /// <summary>Around the player's own.</summary>
    static readonly BoxLook OwnFrame = Frame with { BorderWidth = 2.5f, Border = Color.Hex(0xFFF0B0), BorderBottom = Palette.Gold };

    /// <summary>White with light and shade, to be coloured.</summary>
    static readonly BoxLook Fill = new() { Top = Color.White, Bottom = Color.Hex(0xBDBDBD) };

    static readonly BoxLook Steel = new() { Top = Color.Hex(0xE6EEFF), Bottom = Color.Hex(0x8FA3DC) };

    /// <summary>The ground of a round cell.</summary>
    public static readonly BoxLook Disc = new()
    {
        Top = Color.Hex(0x0A0E22, 0.85f),
        BorderWidth = 1.5f,
        Border = Color.Hex(0x7C90D8, 0.6f),
        Shadow = 3,
        ShadowDrop = 1,
    };
    /// <summary>
    /// The pale shadow has no drop, so it lies evenly around the lamp and looks like a glow.
    /// </summary>
    static readonly BoxLook Lamp = new() { Top = Color.Hex(0xFFFBE0), Shadow = 9, ShadowDrop = 0, ShadowColor = Color.Hex(0xFFF3B0, 0.95f) };

    static readonly TextStyle Name = TextStyles.Caption with { Size = 20, Outline = 0.11f };
    static readonly TextStyle Points = TextStyles.Caption with { Size = 18, Outline = 0.13f };

    /// <param name="strip">Makes the component out of the parts.</param>
    /// <param name="more">Further cells for the player's own tank.</param>
    public static UiObject Build(string name, Func<StripParts, HealthStrip> strip, params UiObject[] more) => new(name)
    {
        new UiGroup { IsInteractive = false }.As(out var group),
        Bar(out var bar, out var flicker, out var ownFrame),
        new("head")
        {
            new UiGroup().As(out var head),
            new("name", at: new(0, 123), size: new(HealthStrip.LongestName, 24)) { new Label("", Name) { IsPlain = true, Shrinks = true }.As(out var nickName) },
            new("titles", out var titles, at: new(0, 123), size: new(0, 16))
            {
                new Row { Gap = -5 },
                Title(out var first), Title(out var second), Title(out var third),
            },
            new("level", at: new(0, -27)) { new("badge", size: new(26, 26)) { new Icon().As(out var level) } },
        },
        new("gauges", out var gauges, at: new(0, 124), size: new(0, 24))
        {
            new Row { Gap = 5, Align = 0.5f },
            Shots(out var magazine),
            Cell("first skill", "bolt", out var firstSkill),
            Cell("second skill", "star", out var secondSkill),
            more,
        },
        new("buffs", size: new(0, 24)) { new Row { Gap = 3, Align = 0.5f }, new BuffRow().As(out var buffs) },
        Light(-58, out var left), Light(58, out var right),
        new("hits", out var hits) { Number(0, out var middle), Number(44, out var besides), Number(-44, out var beyond) },
        strip(new()
        {
            Group = group, Bar = bar, Flicker = flicker, OwnFrame = ownFrame, Hits = hits, Numbers = [middle, besides, beyond], Buffs = buffs,
            Head = head, NickName = nickName, TitleRow = titles, Titles = [first, second, third], HighLevelTankIcon = level,
            Gauges = gauges, Magazine = magazine, FirstSkill = firstSkill, SecondSkill = secondSkill, ReversingLights = [left, right],
        }),
    };

    /// <summary>A round cell for what the player's own tank can do now and then.</summary>
    public static UiObject Cell(string name, string icon, out CooldownCell cell, Func<float, Color>? colorAt = null) => new(name, size: new(24, 24))
    {
        new Box(Disc, 12),
        new("icon", size: new(20, 20)) { new Icon(icon) { FillFrom = FillFrom.Bottom }.As(out var image) },
        ForbidMark(out var mark),
        new CooldownCell { Image = image, ForbidMark = mark, ColorAt = colorAt ?? CooldownCell.Light }.As(out cell),
    };

    /// <summary>
    /// Later children lie above earlier ones, so the order matters: what was lost is at the bottom,
    /// the flash above it, and what is left on top, covering both as far as it reaches. The frame
    /// is 6 units larger than the bar, which leaves 3 on each side; hence the pieces begin at x =
    /// 3. The player's own frame is 5 larger again, 2.5 on each side, as wide as its border, and
    /// stays off until ShowOwner switches it on. The flicker gets only the piece that is left, so
    /// it returns to that piece's own colour.
    /// </summary>
    static UiObject Bar(out HealthBar bar, out SpriteFlicker flicker, out UiObject own) =>
        new("health", at: new(0, 100), size: new(HealthBar.stripWidth + 6, HealthBar.stripHeight + 6))
        {
            new Box(Frame, 8),
            new("own", out own, Anchor.Fill, size: new(5, 5), active: false) { new Box(OwnFrame, 10) },
            Piece("lost", out var lost),
            new("effect", out var effect, Anchor.Left, at: new(3, 0), size: new(HealthBar.stripWidth, HealthBar.stripHeight))
            {
                new Box(Looks.Plain, 5),
                new VController { StartsHidden = true, resetOnPlay = true, disableAfterFowardFinish = true }.As(out var flash),
                new VCanvasGroup { from = 1, to = 0, duration = 0.35f },
            },
            Piece("left", out var left),
            new("armour", out var armour, Anchor.BottomLeft, at: new(3, -6), size: new(0, HealthBar.armorStripHeight))
            {
                new("ground", Anchor.Fill, size: new(4, 4)) { new Box(Frame, 4) },
                new("plates", Anchor.Fill) { new Box(Steel, 2) },
            },
            new("points", size: new(0, 0))
            {
                new Label("", Points).As(out var points),
                new VScale { from = new(1.5f), duration = 0.25f, animationCurve = Ease.Out }.As(out var scale),
                new VColor { duration = 0.3f, playStyle = VStyle.PingPongConce }.As(out var color),
            },
            new HealthBar
            {
                healthSprite = left, healthSpriteRed = lost, effectRectTransform = effect, effectImageCtrl = flash, armorRectTransform = armour,
                hpText = points, hpScale = scale, hpColor = color,
            }.As(out bar),
            new SpriteFlicker { sps = [left] }.As(out flicker),
        };

    /// <summary>
    /// Both pieces have the same place and full size, so they cover each other exactly until
    /// HealthBar changes them. The fill is white, so the colour set on the box decides what is
    /// seen.
    /// </summary>
    static UiObject Piece(string name, out Box box) => new(name, Anchor.Left, at: new(3, 0), size: new(HealthBar.stripWidth, HealthBar.stripHeight))
    {
        new Box(Fill, 5).As(out box),
    };

    /// <summary>
    /// The row of titles has a gap of -5, so neighbours overlap: three of them take 3 * 16 - 2 * 5
    /// = 38 units.
    /// </summary>
    static UiObject Title(out UiObject title) => new("title", out title, size: new(16, 16)) { new Icon("tank_rank") };

    /// <summary>
    /// The corner radius of 3.5 is half the height of 7, which makes the ends round. It starts
    /// switched off; HealthStrip lights it in OnFixedUpdate, on the player's own tank only.
    /// </summary>
    static UiObject Light(float x, out UiObject light) =>
        new("reversing light", out light, at: new(x, 79), size: new(17, 7), active: false) { new Box(Lamp, 3.5f) };

    /// <summary>
    /// The Magazine has to sit on the object with the row, because it adds its cells to its own
    /// Rect. It switches the loading gauge on and off through the parent of the image, so the part
    /// must stay directly below the object that is to vanish with it.
    /// </summary>
    static UiObject Shots(out Magazine magazine) => new("magazine", size: new(0, 18))
    {
        new Row { Gap = 2, Hugs = true }.As(out var row),
        new("loading", size: new(44, 18), active: false)
        {
            new Box(Disc, 5),
            new("part", Anchor.Fill, size: new(-4, -4)) { new Box(Looks.Loss, 3).As(out var loading) },
        },
        ForbidMark(out var mark),
        new Magazine { Row = row, ForbidMark = mark, magCDImage = loading }.As(out magazine),
    };

    /// <summary>Lies over its cell.</summary>
    static UiObject ForbidMark(out UiObject mark) => new("forbidden", out mark, Anchor.Fill, active: false)
    {
        new("cross", size: new(22, 22)) { new Icon("close") { Color = HitNumber.Hurt } },
    };

    /// <summary>
    /// The start values of the spring and the rise are missing here because HitNumber sets them
    /// before each play: a new number begins at (x, 12), one that grows goes on from where it is.
    /// It rises for 0.9 seconds, and the fade ends at the same moment, 0.6 + 0.3. Further hits are
    /// added only within 0.4 seconds, before the fade begins. The controller then switches the
    /// object off, by which ShownAt knows that the number is free again.
    /// </summary>
    static UiObject Number(float x, out HitNumber number) => new("number")
    {
        new VController { StartsHidden = true, resetOnPlay = true, disableAfterFowardFinish = true }.As(out var jump),
        new VScale { duration = 0.22f, animationCurve = Ease.Spring }.As(out var spring),
        new VUIPosition { to = new(x, 52), duration = 0.9f, animationCurve = Ease.Out }.As(out var rise),
        new VCanvasGroup { from = 1, to = 0, delay = 0.6f, duration = 0.3f },
        new("text") { new Label("", TextStyles.Call).As(out var text) },
        new("mark") { new Icon().As(out var mark) },
        new HitNumber { jumpNumText = text, jumpNumCtrl = jump, jumpImage = mark, Spring = spring, Rise = rise, Start = new(x, 12) }.As(out number),
    };
}

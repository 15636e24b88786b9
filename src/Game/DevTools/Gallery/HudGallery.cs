/*
 * Sets up a still battle scene with three tanks and lays the HUD over it, filled with literal
 * names, scores and times. Build puts the tree together, and each static method below gives back
 * one branch of it. The branches with something that has to move later hand that widget back
 * through an out parameter: health bars, reload ring and cooldowns. Build passes these to a
 * HudRehearsal, the last child of the scene.
 */
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.E1;
using Game.Tanks.E5;
using Game.Tanks.Kit;
using Game.Tanks.T1;

namespace Game.DevTools.Gallery;

/// <summary>The parts that a battle lays over its scene: clock and score, own state, map, news, sight, stick and keys.</summary>
[Resource("Gallery/Hud")]
public sealed class HudGallery : Template
{
    /// <summary>
    /// The initializer runs from top to bottom, so HudRehearsal has to stay below the calls that
    /// fill its out variables. Each NameOver repeats the x and z of its tank, 1.9 above the ground;
    /// nothing ties the two together, so move both.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 3.6f, -5.9f), turn: new(15, 0, 0)) { new Camera { FieldOfView = 50 } },
        Model.Of<HudStage>().Stand(),
        Tank<E1Model>(new(0, 0, 0), 6, Color.Hex(0x2E7FE0)),
        Tank<T1Model>(new(-2.8f, 0, 5), 140, Color.Hex(0xE5482F)),
        Tank<E5Model>(new(2.9f, 0, 7), 215, Color.Hex(0xE5482F)),
        NameOver("Otto_88", new(-2.8f, 1.9f, 5), 0.34f, out var foe),
        NameOver("小虎队长", new(2.9f, 1.9f, 7), 0.82f, out var otherFoe),
        new UiObject("canvas")
        {
            new Canvas(),
            Own(out var health),
            Map(),
            Score(),
            News(),
            Sight(out var reload),
            new("stick", Anchor.BottomLeft, at: new(44, 40), size: new(190, 190)) { new ThumbStick { Moved = way => Steering.Thumb = way } },
            Skill("fire", Tone.Yellow, "shell", 148, new(-110, 112), out var fire),
            Skill("repair", Tone.Blue, "wrench", 90, new(-248, 118), out var repair),
            Skill("smoke", Tone.Green, "smoke", 90, new(-207, 210), out var smoke),
            Skill("blast", Tone.Red, "blast-shell", 90, new(-116, 250), out var blast),
            new("shells", Anchor.BottomRight, at: new(-86, 22), size: new(48, 25))
            {
                new Box(Looks.Pill, 12),
                new("left") { new Label("18", TextStyles.Name) { Size = 16, Color = Palette.Gold } },
            },
        },
        new HudRehearsal { Health = health, Reload = reload, Skills = [fire, repair, smoke, blast], Foes = [foe, otherFoe] },
    };

    static SceneObject Tank<T>(Vector3 at, float yaw, Color team) where T : TankModel, new() =>
        new("tank", at, turn: new(0, yaw, 0)) { Model.Of<T>().Stand(team) };

    /// <summary>
    /// Text and bar are set apart from each other: 1 840 / 2 400 is about 0.767, which the bar
    /// shows as 0.77. Whoever changes one has to change the other.
    /// </summary>
    static UiObject Own(out ProgressBar health) => new("own", Anchor.TopLeft, at: new(16, -12), size: new(262, 66))
    {
        new Panel(),
        new("tank", Anchor.Left, at: new(8, 0), size: new(50, 50)) { new Icon("tank") },
        new("name", Anchor.TopLeft, at: new(66, -9), size: new(100, 22)) { new Label("Badger", TextStyles.Name) { Size = 16 } },
        new("points", Anchor.TopRight, at: new(-14, -10), size: new(100, 20)) { new Label("1 840 / 2 400", TextStyles.Detail) { Size = 13 } },
        new("health", Anchor.BottomLeft, at: new(66, 11), size: new(182, 20)) { new ProgressBar { Value = 0.77f, Segments = 8 }.As(out health) },
    };

    /// <summary>
    /// The children of the ground lie in drawing order: earth, houses, then marks on top. Mask is
    /// needed because a house may stick out: the one at x -58 is 30 wide and reaches -73, while the
    /// ground is drawn in from a panel that ends at -75.
    /// </summary>
    static UiObject Map() => new("map", Anchor.TopLeft, at: new(16, -90), size: new(150, 150))
    {
        new Panel(),
        new("ground", Anchor.Fill, size: new(-12, -12))
        {
            new Box(new() { Top = Color.Hex(0x3E6B45), Bottom = Color.Hex(0x2F5538) }, 11),
            new Mask(),
            new("houses", Anchor.Fill) { new Sketch(DrawHouses) },
            Mark(new(0, -20), Color.White, 15), Mark(new(-22, -34), Color.Hex(0x6FB1FF), 13), Mark(new(26, -30), Color.Hex(0x6FB1FF), 13),
            Mark(new(-16, 14), Color.Hex(0xFF6A66), 13), Mark(new(18, 66), Color.Hex(0xFF6A66), 13),
        },
    };

    static readonly BoxLook House = new() { Top = Color.Hex(0xC9D6A0, 0.63f) };

    static void DrawHouses(Brush brush, Area area)
    {
        // X and Y are the way from the middle of the map to the middle of the house, Z and W its
        // width and height. The first is 34 by 26, 40 to the left of the middle.
        ReadOnlySpan<Vector4> houses = [new(-40, 30, 34, 26), new(44, 20, 30, 40), new(0, 58, 44, 22), new(-58, -30, 30, 20), new(40, -52, 40, 24)];
        foreach (var house in houses)
            brush.Box(Area.Around(area.Centre + new Vector2(house.X, house.Y), new(house.Z, house.W)), House, 4);
    }

    /// <summary>
    /// A corner radius of half the size turns the square into a disc: size 15 gets radius 7.5.
    /// </summary>
    static UiObject Mark(Vector2 at, Color color, float size) => new("mark", at: at, size: new(size))
    {
        new Box(new() { Top = color, BorderWidth = 2, Border = Palette.Ink }, size / 2),
    };

    /// <summary>
    /// The order of the children is the order in the row, and mirrors blue and red about the clock.
    /// Widths are 2 x 126 + 2 x 50 + 150 = 502, and four gaps of 8 make 534, which fits into 560.
    /// </summary>
    static UiObject Score() => new("score", Anchor.Top, at: new(0, -12), size: new(560, 56))
    {
        new Row { Align = 0.5f, Gap = 8 },
        Team(Tone.Blue, alive: 4, isRight: false),
        Points(Tone.Blue, "3"),
        new("clock", size: new(150, 56)) { new Panel(), new("time") { new Label("04:37", TextStyles.Title) } },
        Points(Tone.Red, "2"),
        Team(Tone.Red, alive: 3, isRight: true),
    };

    static UiObject Points(Tone tone, string points) => new("points", size: new(50, 50))
    {
        new Box(tone.Chip, 14),
        new("number") { new Label(points, TextStyles.Title) { Size = 28 } },
    };

    /// <summary>
    /// Five places of 22 and four gaps of 4 fill the width of 126. Places count from the left, and
    /// the lit ones gather on the side of the clock: with 4 alive on the left only place 0 is dark,
    /// with 3 alive on the right places 3 and 4 are.
    /// </summary>
    static UiObject Team(Tone tone, int alive, bool isRight) => new("team", size: new(126, 22))
    {
        new Row { Gap = 4 },
        Enumerable.Range(0, 5).Select(place => new UiObject("player", size: new(22, 22))
        {
            new Box((isRight ? place : 4 - place) < alive ? tone.Chip : Looks.Well, 6),
        }),
    };

    static readonly BoxLook OwnNews = new() { Top = Color.Hex(0x2F63C8, 0.85f), BorderWidth = 1.5f, Border = Color.Hex(0x9CCBFF) };

    static readonly TextStyle Damage = TextStyles.Call with { ColorBelow = Palette.Gold, OutlineColor = Color.Hex(0x4A1022) };

    /// <summary>
    /// Three lines of 32 and two gaps of 5 take 106 of the height of 110, so a fourth line needs a
    /// taller box.
    /// </summary>
    static UiObject News() => new("news", Anchor.TopRight, at: new(-16, -14), size: new(232, 110))
    {
        new Column { Gap = 5 },
        Line("Nova", "shell", "Brick", Looks.Pill, 1),
        Line("You", "blast-shell", "Otto_88", OwnNews, 0.9f),
        Line("민준", "skull", "小虎队长", Looks.Pill, 0.7f),
    };

    /// <summary>
    /// Both names are aligned towards the icon in the middle. With 10 of margin and 86 of name on
    /// each side, 40 of the 232 remain for the icon of 26. The group's alpha fades the line as a
    /// whole.
    /// </summary>
    static UiObject Line(string who, string how, string whom, BoxLook look, float alpha) => new("line", size: new(232, 32))
    {
        new UiGroup { Alpha = alpha },
        new Box(look, 10),
        new("who", Anchor.Left, at: new(10, 0), size: new(86, 24))
        {
            new Label(who, TextStyles.Name) { Size = 15, Color = Color.Hex(0x9CCBFF), Align = Anchor.Right, Shrinks = true },
        },
        new("how", size: new(26, 26)) { new Icon(how) },
        new("whom", Anchor.Right, at: new(-10, 0), size: new(86, 24))
        {
            new Label(whom, TextStyles.Name) { Size = 15, Color = Color.Hex(0xFF9A90), Align = Anchor.Left, Shrinks = true },
        },
    };

    /// <summary>
    /// Radius 40 on a size of 80 and radius 38 on 76 make circles of the boxes. Only the gold one
    /// is handed out, as its round fill is what shows the reloading; the dark ring behind it stays
    /// whole.
    /// </summary>
    static UiObject Sight(out Box reload) => new("sight", at: new(0, 60), size: new(80, 80))
    {
        new Box(new() { BorderWidth = 7, Border = Color.Hex(0x0A0E22, 0.5f) }, 40),
        new("reload", size: new(76, 76)) { new Box(new() { BorderWidth = 3, Border = Palette.Gold }, 38) { FillFrom = FillFrom.Round }.As(out reload) },
        new("hairs", Anchor.Fill) { new Sketch(DrawHairs) },
    };

    static void DrawHairs(Brush brush, Area area)
    {
        ReadOnlySpan<Vector2> ways = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1)];
        foreach (var way in ways)
        {
            // The wide dark stroke goes first and the white one over it, which leaves a rim of (6
            // - 3.5) / 2 = 1.25 on each side. The hairs start 12 from the middle to keep the
            // target in view.
            brush.Line(area.Centre + way * 12, area.Centre + way * 22, 6, Color.Hex(0x0A0E22, 0.7f));
            brush.Line(area.Centre + way * 12, area.Centre + way * 22, 3.5f, Color.White);
        }
        // Both ends are the same point, so the dot in the middle gets its size from the stroke
        // width alone.
        brush.Line(area.Centre, area.Centre, 5, Color.White);
    }

    /// <summary>
    /// The anchor is the lower right corner but the pivot is the middle of the button, so the place
    /// given is its centre. The fire button of 148 at (-110, 112) spans x from -184 to -36 and y
    /// from 38 to 186. Cooldown comes after Button to lie on top of it.
    /// </summary>
    static UiObject Skill(string name, Tone tone, string icon, float size, Vector2 centre, out Cooldown cooldown) =>
        new(name, new Anchor(new(1, 0), new(1, 0), new(0.5f)), at: centre, size: new(size, size))
        {
            new Button(tone) { Icon = icon, Radius = size / 2 },
            new("rest", Anchor.Fill) { new Cooldown().As(out cooldown) },
        };

    /// <summary>A canvas that stands in the scene.</summary>
    static SceneObject NameOver(string name, Vector3 place, float health, out ProgressBar bar) => new("name", at: place)
    {
        new UiObject("canvas", size: new(200, 60), scale: 0.011f)
        {
            // At the scale of 0.011 the canvas of 200 by 60 is 2.2 by 0.66 units large in the
            // scene.
            new Canvas { IsInScene = true },
            new("text", Anchor.Top, size: new(200, 28)) { new Label(name, TextStyles.Caption) { Size = 22 } },
            new("health", Anchor.Bottom, size: new(190, 22)) { new ProgressBar { Value = health, Tone = Tone.Red, Segments = 6 }.As(out bar) },
            new("damage", Anchor.Top, at: new(70, 44), size: new(200, 50)) { new Label("-248", Damage) { Size = 34 } },
        },
    };
}

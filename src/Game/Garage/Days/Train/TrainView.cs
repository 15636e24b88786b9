/*
 * Lays out the landscape with the engine and a row of wagons, and hands the wagons' cells to a
 * NewPlayerGiftController, which keeps them up to date. Build creates the cells and the
 * controller, so it has to run before Prepare, which loads pictures and table rows into them.
 * PresentView calls Prepare before it shows anything.
 */
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Days.Train;

/// <summary>A toy train brings a new player seven gifts, one on each day that he comes.</summary>
sealed class TrainView() : PopUpView("newcomer_title")
{
    /// <summary>
    /// Side is the margin at the left and right, and Engine is where the first wagon begins.
    /// </summary>
    const float Side = 20, Engine = 134;

    static readonly BoxLook Sky = new() { Top = Color.Hex(0x8FD0F5), Bottom = Color.Hex(0xE6F6D8), BorderWidth = 2, Border = Color.Hex(0xDCEFFF, 0.8f), BorderBottom = Color.Hex(0x2F7A3A) },
        Hill = new() { Top = Color.Hex(0xBFE39A), Bottom = Color.Hex(0x8CCB6A) }, Grass = new() { Top = Color.Hex(0x86C95A), Bottom = Color.Hex(0x4E9A42) },
        Rail = new() { Top = Color.Hex(0xD5DEEE), Bottom = Color.Hex(0x77839E) }, Sleeper = new() { Top = Color.Hex(0x9A6A34), Bottom = Color.Hex(0x6E4620) };

    readonly PictureView engine = new();
    /// <summary>
    /// Empty until Build, so MainKey finds nothing before then instead of failing.
    /// </summary>
    NewPlayerGiftCell[] cells = [];
    NewPlayerGiftController gifts = null!;

    /// <summary>
    /// With seven wagons the width is 2 * 20 + 134 + 7 * 107 = 923.
    /// </summary>
    public override Vector2 Size => new(2 * Side + Engine + NetNewPlayerGiftModule.Gifts * NewPlayerGiftCell.Width, 364);

    /// <summary>
    /// The wagon that may be opened now, as UpdateHasGot last marked it; null if none beckons.
    /// </summary>
    public override UiObject? MainKey => Array.Find(cells, static cell => cell.Parcel.Beckons)?.Object as UiObject;

    public override void PresentView(bool present)
    {
        // The cells need their rows and indexes before the controller compares them with the
        // player's count. Doing this again after an earlier Prepare only assigns the same things
        // anew and leaves what is already opened.
        if (present)
            Prepare();
        base.PresentView(present);
    }

    /// <summary>Its pictures are taken while the player reads what comes before it.</summary>
    public override void Prepare()
    {
        engine.Picture = Photographer.OfThing($"{TrainToys.Root}engine");
        gifts.Load();
    }

    protected override UiObject[] Build()
    {
        // Wagon 0 starts at 134 and wagon 6 at 134 + 6 * 107 = 776, so the row ends at 883, the
        // full width less both margins.
        UiObject[] wagons = [.. Enumerable.Range(0, NetNewPlayerGiftModule.Gifts).Select(static i => NewPlayerGiftCell.Build(i, new(Engine + i * NewPlayerGiftCell.Width, 0)))];
        cells = [.. wagons.Select(static wagon => wagon.Get<NewPlayerGiftCell>())];
        return
        [
            new("land", Anchor.Fill, at: new(0, -8), size: new(-2 * Side + 4, -52))
            {
                new Mask(),
                new Box(Sky, 14),
                new("hill", Anchor.BottomLeft, at: new(60, 60), size: new(420, 170)) { new Box(Hill, 85) },
                new("far hill", Anchor.BottomRight, at: new(40, 40), size: new(520, 210)) { new Box(Hill, 105) },
                new("grass", Anchor.AlongBottom, size: new(-4, 170)) { new Box(Grass) },
                new("rails", Anchor.AlongBottom, at: new(0, 122), size: new(0, 22)) { new Sketch(DrawRails) },
                new("train", Anchor.Fill)
                {
                    new Arrival(),
                    new("engine", Anchor.BottomLeft, at: new(-12, 108), size: new(170, 127.5f))
                    {
                        new Bobbing(-1), engine, new("steam", at: new(-42, 52)) { new Steam() },
                    },
                    wagons,
                    (gifts = new() { cells = cells }),
                },
            },
        ];
    }

    static void DrawRails(Brush brush, Area area)
    {
        // Sleepers are 14 wide and begin every 34 units, which leaves gaps of 20.
        for (var x = area.Min.X + 10; x < area.Max.X; x += 34)
            brush.Box(new(new(x, area.Min.Y), new(x + 14, area.Max.Y - 4)), Sleeper, 3);
        // Drawn after the sleepers to lie on them: in the 22 units of height they fill 0 to 18,
        // and the rail 10 to 17.
        brush.Box(new(new(area.Min.X, area.Max.Y - 12), new(area.Max.X, area.Max.Y - 5)), Rail, 2);
    }
}

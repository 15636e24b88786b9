namespace Game.Garage.Home.House;

/// <summary>A doll's house, cut open: a room for each chapter, and in each one sees how far the player is there.</summary>
sealed class DollsHouse : VComponent
{
    public const int Rooms = 8;

    /// <summary>Metres from the eye to its front.</summary>
    public const float Away = 16;

    /// <summary>Metres above the floor of the rooms, and degrees: so the house stands in the upper half of the picture.</summary>
    const float EyeHeight = 2.69f, LooksDown = 14;

    /// <summary>Seconds that it stays when the player leaves: so long he still sees it.</summary>
    const float Leaving = 0.6f;

    /// <summary>So high and so far aside that nothing of the lawn is in its way.</summary>
    static readonly Vector3 Place = new(44, 24, -30);

    static readonly Func<float, RoomModel>[] Plans =
    [
        static middle => new GardenRoom(middle), static middle => new NurseryRoom(middle), static middle => new KitchenRoom(middle), static middle => new AtticRoom(middle),
        static middle => new WorkshopRoom(middle), static middle => new BathRoom(middle), static middle => new MoonRoom(middle), static middle => new PartyRoom(middle),
    ];

    /// <summary>What is not lit by a lamp lies in the evening.</summary>
    static readonly Color Evening = Color.Hex(0x8288B4);

    float leaving;
    Spring spotlight = new(120, 17);

    /// <summary>In the order of the chapters.</summary>
    public required DollsRoom[] All { get; init; }

    /// <summary>All that is to be seen.</summary>
    public required SceneObject Whole { get; init; }

    /// <summary>The light of the chosen room on the table.</summary>
    public required SceneObject Spot { get; init; }

    /// <summary>Where the camera goes, and the house before it.</summary>
    public static (SceneObject Eye, SceneObject House) Build()
    {
        var around = new HouseModel().Stand();
        foreach (var view in around.FindAllBelow<ModelView>())
            (view.Color, view.CastsShadow) = (Evening, false); // or the roof would keep the light out of the rooms
        DollsRoom[] rooms = [.. Enumerable.Range(0, Rooms).Select(static i => DollsRoom.Build(TankType.E1 + i, Plans[i], ((float)i - (Rooms - 1) / 2f) * RoomModel.Width))];
        var spot = new SceneObject("spot", at: new(0, HouseModel.Table, 0)) { Model.Of<SpotModel>().Stand() };
        foreach (var view in spot.FindAllBelow<ModelView>())
            view.Color = Color.White.Fade(0.035f);
        var whole = new SceneObject("whole", active: false) { around, spot, rooms.Select(static room => room.Front) };
        return (new("doll's house eye", at: Place + new Vector3(0, EyeHeight, -Away), turn: new(LooksDown, 0, 0)),
            new("doll's house", at: Place) { whole, new DollsHouse { All = rooms, Whole = whole, Spot = spot } });
    }

    /// <summary>The player comes to look at it, or goes.</summary>
    public void Open(bool isOpen)
    {
        leaving = isOpen ? float.PositiveInfinity : Leaving;
        if (!isOpen)
            return;
        Whole.SetActive(true);
        var next = Array.Find(All, static room => !room.IsOpen);
        foreach (var room in All)
            room.Show(isNext: room == next);
    }

    public void Choose(TankType chapter)
    {
        foreach (var room in All)
            room.IsChosen = room.Chapter == chapter;
    }

    protected override void OnUpdate()
    {
        var chosen = Array.Find(All, static room => room.IsChosen)?.Front.LocalPosition.X ?? 0;
        spotlight.Follow(chosen, Time.RealDelta);
        Spot.LocalPosition = Spot.LocalPosition with { X = spotlight.Value };
        if (Whole.IsSwitchedOn && (leaving -= Time.RealDelta) <= 0)
            Whole.SetActive(false);
    }
}

namespace Game.Garage.Home.House;

/// <summary>A doll's house, cut open: a room for each chapter, and in each one sees how far the player is there.</summary>
sealed class DollsHouse : VComponent
{
    /// <summary>Metres from the eye to its front.</summary>
    public const float Away = 16;

    /// <summary>Metres above the floor of the rooms, and degrees: so the house stands in the upper half of the picture.</summary>
    const float EyeHeight = 2.69f, LooksDown = 14;

    /// <summary>Seconds that it stays when the player leaves: so long he still sees it.</summary>
    const float Leaving = 0.6f;

    /// <summary>So high and so far aside that nothing of the lawn is in its way.</summary>
    static readonly Vector3 Place = new(44, 24, -30);

    /// <summary>In the order of the chapters, each with its place in the house.</summary>
    static readonly RoomModel[] Plans =
        [new GardenRoom(-7), new NurseryRoom(-5), new KitchenRoom(-3), new AtticRoom(-1), new WorkshopRoom(1), new BathRoom(3), new MoonRoom(5), new PartyRoom(7)];

    /// <summary>What is not lit by a lamp lies in the evening.</summary>
    static readonly Color Evening = Color.Hex(0x8288B4);

    float leaving;

    /// <summary>In the order of the chapters.</summary>
    public required DollsRoom[] All { get; init; }

    /// <summary>All that is to be seen.</summary>
    public required SceneObject Whole { get; init; }

    /// <summary>Where the camera goes, and the house before it.</summary>
    public static (SceneObject Eye, SceneObject House) Build()
    {
        var around = Model.Of<HouseModel>().Stand();
        foreach (var view in around.FindAllBelow<ModelView>())
            (view.Color, view.CastsShadow) = (Evening, false); // or the roof would keep the light out of the rooms
        DollsRoom[] rooms = [.. Plans.Select(static (plan, i) => DollsRoom.Build(TankType.E1 + i, plan))];
        var whole = new SceneObject("whole", active: false) { around, rooms.Select(static room => room.Front) };
        return (new("doll's house eye", at: Place + new Vector3(0, EyeHeight, -Away), turn: new(LooksDown, 0, 0)),
            new("doll's house", at: Place) { whole, new DollsHouse { All = rooms, Whole = whole } });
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

    /// <summary>Somebody pulls at a room that can't come out yet.</summary>
    public void Rattle(TankType chapter) => Array.Find(All, room => room.Chapter == chapter)?.Rattle();

    protected override void OnStart()
    {
        if (Screen.IsWatched)
            Run(Prepare());
    }

    protected override void OnUpdate()
    {
        if (Whole.IsSwitchedOn && (leaving -= Time.RealDelta) <= 0)
            Whole.SetActive(false);
    }

    /// <summary>Home comes first. As soon as the player sees that, the house is made ready for him.</summary>
    IEnumerator<Wait> Prepare()
    {
        while (BlackImageController.IsDark || !Screen.IsWhole)
            yield return Wait.Frame;
        Bakery.Prepare(Whole);
    }
}

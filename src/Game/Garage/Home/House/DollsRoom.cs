using Game.Garage.Store.Goods;

namespace Game.Garage.Home.House;

/// <summary>
/// The room of a chapter. If that is open, there is light in it, and its tank drives about. The next one is still dark, but light falls through its door.
/// </summary>
sealed class DollsRoom : VComponent
{
    /// <summary>Metres that it comes out like a drawer: chosen, and under the pointer.</summary>
    const float Chosen = 0.42f, Peeking = 0.16f;

    /// <summary>Degrees that the door of the next room is open, and the length of a cube's edge in metres.</summary>
    const float Ajar = 62, CubeSize = 0.17f;

    /// <summary>Seconds until a lamp is bright.</summary>
    const float Lighting = 0.5f;

    static readonly Color Dark = Color.Hex(0x5C6694), Lamplight = new(1.12f, 1.07f, 1);

    static readonly Model Cube = new CubesModel(1);

    Spring drawer = new(170, 15);
    float light;
    TinyTank? tank;

    public required TankType Chapter { get; init; }
    public required RoomModel Plan { get; init; }

    /// <summary>Where it is in the house, whether it has come out or not.</summary>
    public required SceneObject Front { get; init; }

    /// <summary>What is dark without a lamp.</summary>
    public required ModelView[] Surfaces { get; init; }

    /// <summary>Whether there is anything to play in it.</summary>
    public bool HasLevels => Campaign.Chapters.Contains(Chapter);

    public bool IsOpen => HasLevels && Campaign.StateOf(Chapter, 0) > LevelSign.Locked;

    /// <summary>Whether its levels are those that the player sees.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            if (value && !field)
                tank?.Greet();
            field = value;
        }
    }

    /// <summary>Whether the pointer or the keyboard is at it.</summary>
    public bool IsWatched { get; set; }

    public static DollsRoom Build(TankType chapter, Func<float, RoomModel> plan, float middle)
    {
        var model = plan(middle);
        var thing = model.Stand();
        foreach (var view in thing.FindAllBelow<ModelView>())
            view.CastsShadow = false;
        string[] lights = ["light", "beam", "bulb"];
        var room = new DollsRoom
        {
            Chapter = chapter,
            Plan = model,
            Front = new($"{chapter}", at: new(middle, 0, 0)) { thing },
            Surfaces = [.. thing.FindAllBelow<ModelView>().Where(view => !lights.Contains(view.Object.Name))],
        };
        thing.Add(room);
        return room;
    }

    /// <summary>Shows how far the player is.</summary>
    /// <param name="isNext">Whether it is the first that is still closed.</param>
    public void Show(bool isNext)
    {
        foreach (var part in Object.Children.ToArray().Where(static part => part.Name is "light" or "beam"))
        {
            part.SetActive(isNext);
            if (part.Name == "beam")
                part.Get<ModelView>().Color = Color.White.Fade(0.26f);
        }
        Object.Part("door").LocalRotation = Space.Turn(0, isNext ? Ajar : 0);
        ShowCubes();
        if (IsOpen)
            tank ??= TinyTank.Place(Chapter, Object, Plan);
    }

    protected override void OnStart()
    {
        Object.Add(new SceneObject("lamp", at: Plan.At(new(0, 1.55f, 0.4f))) { new PointLight { Color = Color.Hex(0xFFD08A), Radius = 1.9f, Strength = 0 } });
        Shine(0);
    }

    protected override void OnUpdate()
    {
        drawer.Follow(IsChosen ? Chosen : IsWatched ? Peeking : 0, Time.RealDelta);
        Object.LocalPosition = Plan.At(new(0, 0, -drawer.Value));
        if (light != (IsOpen ? 1 : 0))
            Shine(Math.Clamp(light + Time.RealDelta / (IsOpen ? Lighting : -Lighting), 0, 1));
    }

    void Shine(float share)
    {
        light = share;
        var color = Color.Lerp(Dark, Lamplight, share);
        foreach (var surface in Surfaces)
            surface.Color = color;
        Object.Part("bulb").Get<ModelView>().Color = Color.Lerp(Color.Hex(0x3A4068), Color.White, share);
        Object.Part("lamp").Get<PointLight>().Strength = share * 1.9f;
    }

    /// <summary>Each that was found stands in the window, at the place of its level.</summary>
    void ShowCubes()
    {
        for (var level = 0; HasLevels && level < Campaign.LevelsIn(Chapter); level++)
        {
            if (Campaign.StateOf(Chapter, level) < LevelSign.WonWithCube || Object.FindPart($"cube {level}") != null)
                continue;
            var cube = Cube.Stand();
            (cube.Name, cube.LocalScale) = ($"cube {level}", new(CubeSize / 0.52f));
            cube.LocalPosition = Plan.At(RoomModel.Sill + new Vector3((level - 2) * RoomModel.SillStep, 0, 0));
            cube.Get<ModelView>().CastsShadow = false;
            cube.Get<ModelView>().OwnMaterial.Glow = Color.Hex(0x7A3CE0);
            var halo = Model.Of<HaloModel>().Stand();
            foreach (var view in halo.FindAllBelow<ModelView>())
                view.Color = Color.White.Fade(0.13f);
            cube.Add(halo);
            Object.Add(cube);
        }
    }
}

using Game.Garage.Store.Goods;

namespace Game.Garage.Home.House;

/// <summary>
/// The room of a chapter. If that is open, there is light in it, and its tank drives about. The next one is still dark, but light falls through its door.
/// </summary>
sealed class DollsRoom : VComponent
{
    /// <summary>Metres that it comes out like a drawer: chosen, and under the pointer.</summary>
    const float Chosen = 0.55f, Peeking = 0.16f;

    /// <summary>Degrees in a second; seconds of a breath, and the share of its height by which a sleeper grows.</summary>
    const float Spin = 40, Breathing = 3.4f, Breath = 0.07f;

    /// <summary>Of its lamp.</summary>
    const float Brightness = 2.2f;

    /// <summary>Metres in a second with which it jerks if it can't come out.</summary>
    const float Pull = 4;

    /// <summary>Degrees that the door of the next room is open, and the length of a cube's edge in metres.</summary>
    const float Ajar = 62, CubeSize = 0.17f;

    /// <summary>Seconds until the first lamp goes on, from one to the next, and until one is bright.</summary>
    const float FirstLamp = 0.45f, NextLamp = 0.16f, Lighting = 0.3f;

    static readonly Color Dark = Color.Hex(0x5C6694), Unlit = Color.Hex(0x3A4068), Lamplight = new(1.12f, 1.07f, 1);

    static readonly Model Cube = new CubesModel(1);

    Spring drawer = new(170, 15);
    float light, dark;
    bool hasLight;
    SceneObject? spinner, sleeper;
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
            {
                HouseSounds.Drawer.Play();
                tank?.Greet();
            }
            field = value;
        }
    }

    /// <summary>Whether the pointer or the keyboard is at it.</summary>
    public bool IsWatched { get; set; }

    PointLight Lamp => field ??= Object.Part("lamp").Get<PointLight>();
    ModelView Bulb => field ??= Object.Part("bulb").Get<ModelView>();

    public static DollsRoom Build(TankType chapter, RoomModel plan)
    {
        var thing = plan.Stand();
        foreach (var view in thing.FindAllBelow<ModelView>())
            view.CastsShadow = false;
        string[] lights = ["light", "beam", "bulb"];
        var room = new DollsRoom
        {
            Chapter = chapter,
            Plan = plan,
            Front = new($"{chapter}", at: new(plan.Middle, 0, 0)) { thing },
            Surfaces = [.. thing.FindAllBelow<ModelView>().Where(view => !lights.Contains(view.Object.Name))],
        };
        thing.Add(new SceneObject("lamp", at: plan.At(new(0, 1.55f, 0.4f))) { new PointLight { Color = Color.Hex(0xFFD08A), Radius = 1.9f, Strength = 0 } });
        thing.Add(room);
        return room;
    }

    /// <summary>Shows how far the player is.</summary>
    /// <param name="isNext">Whether it is the first that is still closed.</param>
    public void Show(bool isNext)
    {
        Object.Part("light").SetActive(isNext);
        Object.Part("beam").SetActive(isNext);
        Object.Part("beam").Get<ModelView>().Color = Color.White.Fade(0.26f);
        Object.Part("door").LocalRotation = Space.Turn(0, isNext ? Ajar : 0);
        ShowCubes();
        hasLight = IsOpen;
        if (hasLight)
            tank ??= TinyTank.Place(Chapter, Object, Plan);
        Shine(0);
        dark = FirstLamp + NextLamp * (Chapter - TankType.E1);
    }

    public void Rattle()
    {
        HouseSounds.Drawer.Play();
        drawer.Push(Pull);
    }

    protected override void OnCreate() => (spinner, sleeper) = (Object.FindPart("spinner"), Object.FindPart("sleeper"));

    protected override void OnUpdate()
    {
        drawer.Follow(IsChosen ? Chosen : IsWatched ? Peeking : 0, Time.RealDelta);
        Object.LocalPosition = Plan.At(new(0, 0, -drawer.Value));
        if (light > 0)
            Live();
        if (light >= 1 || !hasLight || (dark -= Time.RealDelta) > 0)
            return;
        if (light == 0)
            HouseSounds.Lamp.Play();
        Shine(Math.Min(light + Time.RealDelta / Lighting, 1));
    }

    void Live()
    {
        spinner?.LocalRotation *= Space.Turn(0, Spin * Time.RealDelta);
        sleeper?.LocalScale = new(1, 1 + Breath * MathF.Sin((float)(Time.RealNow / Breathing % 1) * MathF.Tau), 1);
    }

    /// <param name="share">Of the way from the evening to lamplight. A lamp flickers before it burns.</param>
    void Shine(float share)
    {
        light = share;
        var bright = share is > 0.3f and < 0.55f ? 0.25f : share;
        foreach (var surface in Surfaces)
            surface.Color = Color.Lerp(Dark, Lamplight, bright);
        Bulb.Color = Color.Lerp(Unlit, Color.White, bright);
        Lamp.Strength = bright * Brightness;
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
            halo.Get<ModelView>().Color = Color.White.Fade(0.14f);
            cube.Add(halo);
            Object.Add(cube);
        }
    }
}

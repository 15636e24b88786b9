using Game.Tanks.Kit;

using Game.Ai.Navigation;

namespace Game.Garage.Showcase;

/// <summary>
/// Takes the pictures that cards show: of tanks, and of whole battlefields. He works while the player looks at something else, takes a few at a time,
/// and each only once in a run of the game. Every scene with such cards has one.
/// </summary>
public sealed class Photographer : VComponent
{
    /// <summary>Pictures that are taken in the same frame.</summary>
    const int AtOnce = 3;

    const int TankWidth = 224, TankHeight = 168, PlaceWidth = 512, PlaceHeight = 320;

    /// <summary>Where nobody else looks.</summary>
    static readonly Vector3 Studio = new(0, -400, 0);

    static readonly Color Table = Color.Hex(0xB98A5E);

    [field: ThreadStatic] static Dictionary<string, Picture> Album => field ??= [];

    /// <summary>What is still to be done. The camera is set up with the things that it looks at.</summary>
    [field: ThreadStatic] static List<(Picture Picture, Func<SceneObject> SetUp)> Orders => field ??= [];

    /// <summary>A tank from ahead, with nothing around it.</summary>
    public static Picture Of(TankType tank) => Get($"{tank}", new(TankWidth, TankHeight), () => SetUpTank(ResourcePath.TankRoot + tank));

    /// <summary>The same in the colour of the player's enemies.</summary>
    public static Picture OfEnemy(TankType tank) => Get($"{tank}, enemy", new(TankWidth, TankHeight), () =>
    {
        var studio = SetUpTank(ResourcePath.TankRoot + tank);
        foreach (var part in studio.FindAllBelow<ModelView>())
            part.TeamColor = TeamColors.Enemy;
        return studio;
    });

    /// <summary>A battlefield as it is at the start, from above.</summary>
    /// <param name="scene">The name of a battle scene that stands.</param>
    public static Picture OfPlace(string scene) => Get(scene, new(PlaceWidth, PlaceHeight), () => SetUpPlace(scene));

    protected override void OnStart()
    {
        if (Screen.IsWatched)
            Run(Work());
    }

    /// <summary>Whether a picture is taken.</summary>
    public static bool Has(Picture picture) => !Orders.Exists(order => order.Picture == picture);

    /// <summary>The player waits for this one.</summary>
    public static void Hurry(Picture picture)
    {
        var place = Orders.FindIndex(order => order.Picture == picture);
        if (place <= 0)
            return;
        var order = Orders[place];
        Orders.RemoveAt(place);
        Orders.Insert(0, order);
    }

    static Picture Get(string name, Picture blank, Func<SceneObject> setUp)
    {
        if (Album.TryGetValue(name, out var known))
            return known;
        Orders.Add((blank, setUp));
        return Album[name] = blank;
    }

    IEnumerator<Wait> Work()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (Orders.Count == 0 || BlackImageController.IsDark)
                continue;
            var batch = Orders.Take(AtOnce).ToArray();
            SceneObject[] studios = [.. batch.Select(Open)];
            do
                yield return Wait.Frame;
            while (!Screen.IsWhole);
            foreach (var studio in studios)
                studio.Destroy();
            Orders.RemoveAll(order => batch.Contains(order)); // not before: who leaves the scene meanwhile finds them undone
        }
    }

    SceneObject Open((Picture Picture, Func<SceneObject> SetUp) order)
    {
        var studio = order.SetUp();
        studio.LocalPosition = Studio;
        var camera = studio.FindBelow<Camera>()!;
        (camera.Target, camera.Only, camera.IsMain) = (order.Picture, studio, false);
        return Object.Add(studio);
    }

    static SceneObject SetUpTank(string template)
    {
        var tank = Template.Draft(template);
        Strip(tank);
        (tank.LocalPosition, tank.LocalRotation) = (default, Space.Turn(0, 214));
        var size = SizeOf(tank);
        return new("studio")
        {
            tank,
            new("camera", at: new Vector3(0, 0.31f + 0.66f, -1.55f) * size, turn: new(21, 0, 0)) { new Camera { FieldOfView = 34, Backdrop = Color.Clear } },
        };
    }

    static SceneObject SetUpPlace(string scene)
    {
        var whole = Template.Draft(scene);
        var size = whole.FindBelow<NavGround>(inactive: true)!.Map.Size;
        var away = MathF.Min(size.X * 0.96f, size.Y * 1.18f); // the picture is filled by the middle of it
        var studio = new SceneObject("studio") { new("camera", at: new Vector3(0, 0.766f, -0.643f) * away, turn: new(50, 0, 0)) { new Camera { FieldOfView = 36, Backdrop = Table } } };
        foreach (var part in whole.Children.ToArray().Where(static part => part.FindBelow<ModelView>(inactive: true) != null))
        {
            Strip(part);
            part.SetParent(studio, keepPlace: false);
        }
        return studio;
    }

    /// <summary>Leaves only what is to be seen: nothing of it shall come to life.</summary>
    static void Strip(SceneObject thing)
    {
        foreach (var component in thing.FindAllBelow<Component>(inactive: true))
            if (component is not (ModelView or Decal or Water))
                component.Object.Remove(component);
    }

    /// <summary>How long the hull of a tank's model is, in metres.</summary>
    public static float SizeOf(SceneObject tank) => tank.FindBelow<ModelView>()?.Shape is ModelPiece { Model: Tanks.Kit.TankModel model } ? model.Hull.Length : 2;
}

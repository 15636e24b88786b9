using Game.Ai;
using Game.Ai.Navigation;
using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Presentation.Cameras;
using Game.Tanks.Kit;

namespace Game.Showcase;

/// <summary>
/// Takes the pictures that cards show: of tanks, and of whole battlefields. He works while the player looks at something else, and takes each
/// picture only once in a run of the game. Every scene with such cards has one.
/// </summary>
public sealed class Photographer : VComponent
{
    /// <summary>Pictures that are taken in the same frame, and those whose models are made at the same time: a later wish has to wait for these alone.</summary>
    const int AtOnce = 3, UnderWay = 8;

    /// <summary>Pixels: on higher pictures one looks closely.</summary>
    const int Usual = 256;

    static readonly Color Table = Color.Hex(0xB98A5E);

    [field: ThreadStatic] static Dictionary<string, Picture> Album => field ??= [];
    [field: ThreadStatic] static List<Shot> Orders => field ??= [];

    /// <summary>Whether he takes pictures of places too. They are much work: not during a battle.</summary>
    public bool TakesPlaces { get; init; }

    /// <summary>Whether there are pictures for him to take.</summary>
    public bool IsBusy => Orders.Exists(order => TakesPlaces || !order.IsOfPlace);

    /// <summary>A tank from ahead, with nothing around it.</summary>
    public static Picture Of(TankType tank) => Get($"{tank}", new(new(224, 168), () => SetUpTank(ResourcePath.TankRoot + tank), 0));

    /// <summary>Anything else to take into one's hands, such as the goods of the store.</summary>
    /// <param name="template">It should be a metre wide, and stand on the ground with its front ahead.</param>
    /// <param name="sharpness">How many times as wide as the picture of a card it is.</param>
    public static Picture OfThing(string template, int sharpness = 1) =>
        Get(template, new(new(224 * sharpness, 168 * sharpness), () => SetUp(DraftThing(template), size: 1.05f, yaw: 192), 0));

    /// <summary>Anything at all, such as a map that somebody has built. Each call takes a picture of its own: keep it.</summary>
    /// <param name="build">Makes what is to be seen. It loses all that would come to life.</param>
    /// <param name="picture">A new one of any size.</param>
    /// <param name="aim">Puts the camera where it sees the tree; unless given, it looks down on all of it from as near as it can.</param>
    /// <param name="isLarge">Whether it is as much work as a place, and waits for a photographer who takes those.</param>
    public static Picture OfTree(Func<SceneObject> build, Picture picture, Action<Camera, SceneObject>? aim = null, bool isLarge = false)
    {
        Orders.Add(new(picture, () => SetUpTree(build()), isLarge ? 2 : picture.Height > Usual ? 0 : 1) { Aim = aim ?? LookDown });
        return picture;
    }

    /// <summary>A picture of a tank in the colour of the player's enemies.</summary>
    public static Picture OfEnemy(TankType tank) => Get($"{tank}, enemy", new(new(224, 168), () =>
    {
        var studio = SetUpTank(ResourcePath.TankRoot + tank);
        PaintAsEnemies(studio);
        return studio;
    }, 0));

    /// <summary>A battlefield as it is at the start: a level as its player first sees it, an arena from above.</summary>
    /// <param name="scene">The name of a battle scene that stands.</param>
    public static Picture OfPlace(string scene) => Get(scene, new(new(512, 320), () => SetUpPlace(scene), 2));

    /// <summary>Whether a picture is taken.</summary>
    public static bool Has(Picture picture) => !Orders.Exists(order => order.Picture == picture);

    /// <summary>How long the hull of a tank's model is, in metres.</summary>
    public static float SizeOf(SceneObject tank) => tank.FindBelow<ModelView>()?.Shape is ModelPiece { Model: TankModel model } ? model.Hull.Length : 2;

    protected override void OnStart()
    {
        if (!Screen.IsWatched)
            return;
        foreach (var order in Orders)
            order.Studio = null; // what the last scene has begun went with it
        Run(Work());
    }

    static Picture Get(string name, Shot shot)
    {
        if (Album.TryGetValue(name, out var known))
        {
            Orders.Find(order => order.Picture == known)?.Frame = Time.Frame; // somebody looks at it now
            return known;
        }
        Orders.Add(shot);
        return Album[name] = shot.Picture;
    }

    IEnumerator<Wait> Work()
    {
        Shot[] shots = [];
        while (true)
        {
            yield return Wait.Frame;
            if (shots.Length > 0 && !Screen.IsWhole)
                continue;
            foreach (var shot in shots)
            {
                shot.Studio!.DestroyNow();
                Orders.Remove(shot);
            }
            shots = Orders.Count == 0 || BlackImageController.IsDark ? [] : Choose();
            foreach (var shot in shots)
                Object.Add(shot.Studio!);
        }
    }

    /// <summary>What he takes now. He sets up only a few more in a frame: that is work, too. The player looks at what was ordered last.</summary>
    Shot[] Choose()
    {
        // What somebody has built is soon done.
        var places = Orders.Where(static order => order.IsOfPlace).OrderBy(static order => order.Aim == null).ThenByDescending(static order => order.Frame).Take(TakesPlaces ? 1 : 0);
        var begun = Math.Max(0, Orders.Count(static order => order.Studio != null) - (UnderWay - AtOnce));
        return [.. Orders.Where(static order => !order.IsOfPlace).Concat(places).OrderByDescending(static order => order.Frame)
            .Where(order => (order.Studio != null || begun++ < AtOnce) && order.IsReady).Take(AtOnce)];
    }

    /// <summary>What comes only later, with a battle, is on the picture too.</summary>
    public static SceneObject DraftThing(string template)
    {
        var thing = Template.Draft(template);
        if (thing.Find<IStandIn>()?.NetPath is { } path)
            thing.Add(Template.Draft(path));
        return thing;
    }

    static SceneObject SetUpTank(string template)
    {
        var tank = Template.Draft(template);
        tank.Find<TankCpntController>()?.WearUsual();
        return SetUp(tank, SizeOf(tank), yaw: 214);
    }

    /// <param name="size">Metres.</param>
    static SceneObject SetUp(SceneObject thing, float size, float yaw)
    {
        Strip(thing);
        (thing.LocalPosition, thing.LocalRotation) = (default, Space.Turn(0, yaw));
        return new("studio")
        {
            thing,
            new("camera", at: new Vector3(0, 0.97f, -1.55f) * size, turn: new(21, 0, 0)) { new Camera { FieldOfView = 34, Backdrop = Color.Clear } },
        };
    }

    static SceneObject SetUpTree(SceneObject tree)
    {
        Strip(tree);
        return new("studio") { tree, new("camera", turn: new(50, 0, 0)) { new Camera { FieldOfView = 34, Backdrop = Color.Clear } } };
    }

    static void LookDown(Camera camera, SceneObject tree) => camera.Frame(ModelView.RoomOf(tree));

    static SceneObject SetUpPlace(string scene)
    {
        var whole = Template.Draft(scene);
        foreach (var enemies in whole.FindAllBelow<EnemyTanksSetter>(inactive: true))
            PaintAsEnemies(enemies.Object);
        var size = whole.FindBelow<NavGround>(inactive: true)!.Shape.Size;
        var studio = new SceneObject("studio");
        if (whole.Find("player") is { Children: [var player, ..] })
            AtStart(whole, player.LocalPosition).SetParent(studio, keepPlace: false);
        else
            studio.Add(FromAbove(size));
        foreach (var part in whole.Children.ToArray().Where(static part => part.FindBelow<ModelView>(inactive: true) != null))
        {
            Strip(part);
            part.SetParent(studio, keepPlace: false);
        }
        return studio;
    }

    /// <summary>A camera that sees all of an arena.</summary>
    static SceneObject FromAbove(Vector2 size)
    {
        var away = MathF.Min(size.X * 0.96f, size.Y * 1.18f); // the picture is filled by the middle of it
        return new("camera", at: new Vector3(0, 0.766f, -0.643f) * away, turn: new(50, 0, 0)) { new Camera { FieldOfView = 36, Backdrop = Table } };
    }

    /// <summary>The camera of a level, as its player first sees through it.</summary>
    static SceneObject AtStart(SceneObject level, Vector3 player)
    {
        const float Lens = 65; // degrees: a card is narrower than a screen, and shows as much from side to side
        var (lean, zoom) = (level.FindBelow<CameraLean>()!, level.FindBelow<CameraZoom>()!);
        var rig = lean.Object.FindAbove<SmoothFollow>()!.Object;
        rig.LocalPosition = player;
        zoom.Distance = zoom.Width * CameraZoom.Usual;
        lean.Rest();
        var camera = rig.FindBelow<Camera>()!;
        (camera.FieldOfView, camera.Backdrop, camera.Miniature) = (Lens, Table, 0);
        Strip(rig, but: camera);
        return rig;
    }

    public static void PaintAsEnemies(SceneObject tanks)
    {
        foreach (var part in tanks.FindAllBelow<ModelView>(inactive: true))
            part.TeamColor = TeamColors.Enemy;
    }

    /// <summary>Leaves only what is to be seen: nothing of it shall come to life.</summary>
    /// <param name="but">Stays all the same.</param>
    public static void Strip(SceneObject thing, Component? but = null)
    {
        foreach (var component in thing.FindAllBelow<Component>(inactive: true))
            if (component is not (ModelView or Decal or Water) && component != but)
                component.Object.Remove(component);
    }

    /// <summary>A picture that is still to be taken.</summary>
    /// <param name="detail">The detail in which the camera sees the models.</param>
    sealed class Shot(Picture picture, Func<SceneObject> setUp, int detail)
    {
        /// <summary>Where nobody else looks.</summary>
        static readonly Vector3 Place = new(0, -400, 0);

        public Picture Picture => picture;
        public bool IsOfPlace => detail == 2;

        /// <summary>When it was ordered last.</summary>
        public int Frame { get; set; } = Time.Frame;

        /// <summary>If given, puts the camera where it sees the first part of the studio, as soon as one knows how large that is.</summary>
        public Action<Camera, SceneObject>? Aim { get; init; }

        /// <summary>What the camera sees, with the camera; null before somebody has asked whether all is ready.</summary>
        public SceneObject? Studio { get; set; }

        /// <summary>Whether all models are made. The first question begins with that.</summary>
        public bool IsReady
        {
            get
            {
                Studio ??= SetUp();
                var isReady = true;
                foreach (var view in Studio.FindAllBelow<ModelView>())
                    isReady &= view.Shape is not ModelPiece piece || Bakery.Get(piece, detail) != null & Bakery.Get(piece, 1) != null;
                if (isReady)
                    Aim?.Invoke(Studio.FindBelow<Camera>()!, Studio.Children[0]);
                return isReady;
            }
        }

        SceneObject SetUp()
        {
            var studio = setUp();
            studio.LocalPosition = Place;
            var camera = studio.FindBelow<Camera>(inactive: true)!;
            (camera.Target, camera.Only, camera.IsMain) = (picture, studio, false);
            return studio;
        }
    }
}

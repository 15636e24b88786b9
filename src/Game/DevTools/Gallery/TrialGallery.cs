using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.DevTools.Gallery.Exhibits;
using Game.DevTools.Trials;

namespace Game.DevTools.Gallery;

/// <summary>
/// A scene for each thing that developers try out by itself, by the name of its class: <c>clatterfield play Gallery/Trials/ChickenHeadTest</c>. What it finds out
/// stands in the log, or is drawn into the scene.
/// </summary>
[Resource("Gallery/Trials")]
sealed class TrialGallery : TemplateTable<Func<IEnumerable<SceneObject>>>
{
    static readonly BattleMap Field = new(string.Join('\n', Enumerable.Repeat("............", 9)));
    static readonly BattleMap Pond = new("............\n.~~~~~~~~~~.\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n.~~~~~~~~~~.\n............");

    protected override IReadOnlyDictionary<string, Func<IEnumerable<SceneObject>>> Rows { get; } = new Dictionary<string, Func<IEnumerable<SceneObject>>>
    {
        [nameof(Test3)] = static () =>
        {
            var test = new Test3 { textAsset = Resources.Read("TankLocalization/Account", static text => text) };
            return [new("texts") { test }, Keys(("Untranslated", test.CheckUnTranslatedFile), ("Placeholders", test.Replace))];
        },
        [nameof(TestGetUIMinMax)] = static () =>
        [
            InScene(new UiObject("sheet", size: new(300, 200))
            {
                new Box(Looks.Sheet, 20),
                new UiObject("flag", at: new(190, 120), size: new(80, 50)) { new Box { Color = TrialColors.Red } },
            }, new TestGetUIMinMax()),
        ],
        [nameof(TestImplementDamage)] = static () => Battle(Field, Tank(TankType.E8, static _ => new TestImplementDamage { dam = new Damage { damage = 100 } }), Hint("Q")),
        [nameof(TestKongFuAni)] = static () =>
        {
            var player = new ClipPlayer
            {
                Clips =
                [
                    new Clip("bow").Turn("arm", [(0, default), (0.5f, new(40, 0, 0)), (1, default)]),
                    new Clip("punch").Move("arm", [(0, default), (0.1f, new(0, 0, 0.9f)), (0.5f, default)]),
                ],
            };
            return [Block.Lawn(), new("fighter", at: new(0, 1, 0), turn: new(0, 60, 0), scale: new(2))
            {
                Block.Build("arm", 0xC98F58, new(0.3f, 0.3f, 1), default),
                player,
                new TestKongFuAni { animat = player, aniCtrl = new(player) },
            }];
        },
        [nameof(TestModePropertySetter)] = static () => Battle(Field, Tank(TankType.T1, static _ => new TestModePropertySetter { tankLevel = 2, extraHP = 500 }), Hint("H, J")),
        [nameof(TestMySql)] = static () => [new("plain") { new TestMySql { testString = "Captain Rhea" } }, new("sly") { new TestMySql { testString = "'; DROP TABLE" } }],
        [nameof(Test_BZMat)] = static () => [BentInterface()],
        [nameof(Tester)] = static () => [Keys(("Ask, and end the program", static () => Scene.Active.Add(new SceneObject("tester") { new Tester() })))],
        [nameof(TriggerTest)] = static () =>
        [
            Block.Lawn(), new("gate", at: new(0, 1, 0)) { new BoxCollider { Size = new(3, 2, 3), IsTrigger = true }, new TriggerTest() }, Falling("ball", at: new(0, 6, 0)),
        ],
        [nameof(UIBehaviourSizeWatcher)] = static () => [SizeWatcher()],
        [nameof(PhysicsTest)] = static () =>
        [
            Block.Lawn(friction: 0.1f), Block.Build("wall", 0xC98F58, size: new(6, 2, 1), at: new(0, 1, 4), yaw: 15),
            Falling("pusher", at: new(0, 0.6f, -2), size: 0.6f, new PhysicsTest { force = 18 }),
        ],
        [nameof(CalculateTurretHeight)] = static () =>
        {
            var test = new CalculateTurretHeight { another = new("top", at: new(0, 2.4f, 0)) };
            return [new("turret", at: new(0, 0.5f, 0)) { test }, test.another, Keys(("Height", test.GetHeight))];
        },
        [nameof(ChickenHeadTest)] = static () => HenAndHead(),
        [nameof(BZTest)] = static () =>
        {
            SceneObject[] corners = [new("c0", at: new(-3, 0, -2)), new("c1", at: new(3, 0, -2)), new("c2", at: new(-3, 1.5f, 3)), new("c3", at: new(3, 1.5f, 3))];
            return [.. corners, new("drain", out var drain, at: new(0, 1.5f, 4)), new("patch") { new BZTest { parr = corners, center = drain } }];
        },
        [nameof(CreateException)] = static () => [new("fault") { new CreateException() }, Hint("Space")],
        [nameof(MoveInWaterTest)] = static () => Battle(Pond, Tank(TankType.E1, static tank => new MoveInWaterTest { tank = tank }), Hint("Space")),
        [nameof(LoadExamples)] = static () =>
        {
            var loader = new LoadExamples();
            return [new("loader") { loader }, Keys([.. new[] { "Gallery/Props", "Gallery/Tanks", "Gallery/Controls" }.Select(scene => (scene, (Action)(() => loader.LoadExample(scene))))])];
        },
        [nameof(ValueTest)] = static () =>
        {
            var target = new ValueTest { hp = new(3000, 300), armor = new(20, 4), damage = new(700, 60) };
            return [new("target") { target }, new("gunner") { new ValueTest { hp = new(3000, 300), armor = new(20, 4), damage = new(700, 60), target = target } }];
        },
    };

    protected override SceneObject Build(string name, Func<IEnumerable<SceneObject>> parts) => new(name)
    {
        new("camera", at: new(0, 8, -9), turn: new(40, 0, 0)) { new Camera { FieldOfView = 50 } },
        new("lines") { new Lines() },
        new UiObject("journal")
        {
            new Canvas(),
            new("lines", Anchor.TopRight, at: new(-12, -12), size: new(620, 560))
            {
                new Label("", TextStyles.Caption) { Size = 15, Align = Anchor.TopRight }.As(out var text),
                new Journal { Text = text },
            },
        },
        parts(),
    };

    static UiObject Keys(params (string Text, Action Clicked)[] keys) => new("keys")
    {
        new Canvas(),
        new("row", Anchor.Bottom, at: new(0, 20), size: new(1000, 60))
        {
            new Row { Gap = 14, Align = 0.5f },
            from key in keys select new UiObject(key.Text, size: new(310, 56)) { new Button { Text = key.Text, Clicked = key.Clicked } },
        },
    };

    /// <summary>Says which keys of the keyboard do something.</summary>
    static UiObject Hint(string keys) => new("hint") { new Canvas(), new("keys", Anchor.Bottom, at: new(0, 20), size: new(400, 40)) { new Label(keys, TextStyles.Title) { Align = Anchor.Centre } } };

    static SceneObject InScene(UiObject sheet, Component test) =>
        new("board", at: new(0, 2, 0), scale: new(0.02f)) { new UiObject("canvas") { new Canvas { IsInScene = true }, sheet }, test };

    static SceneObject Falling(string name, Vector3 at, float size = 1, params Component[] more)
    {
        var thing = Block.Build(name, 0x3F7FD0, size: new(size), at);
        thing.Add(new Body());
        foreach (var component in more)
            thing.Add(component);
        return thing;
    }

    static SceneObject Tank(TankType type, Func<NetTankBody, Component> test)
    {
        var tank = Skirmish.Tank(type, team: 1);
        tank.Add(test(tank.Get<NetTankBody>()));
        return tank;
    }

    static IEnumerable<SceneObject> Battle(BattleMap map, params SceneObject[] parts) =>
    [
        .. Skirmish.On(map),
        Template.Draft("System/HealthStrips"),
        .. parts,
    ];

    /// <summary>A picture of small tiles: the finer they are, the smoother it bends.</summary>
    static UiObject BentInterface()
    {
        const int Columns = 24, Rows = 16;
        const float Tile = 24;
        var size = new Vector2(Columns, Rows) * Tile;
        UiObject[] corners = [.. Enumerable.Range(0, 4).Select(i => new UiObject($"corner{i}", at: (new Vector2(i % 2, i / 2) - new Vector2(0.5f)) * size, size: new(1)))];
        var test = new Test_BZMat { parr = corners };
        return new("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            corners,
            new("sheet", size: size)
            {
                test,
                from i in Enumerable.Range(0, Columns * Rows)
                let place = new Vector2(i % Columns + 0.5f, i / Columns + 0.5f)
                select new UiObject("tile", at: place * Tile - size / 2, size: new(Tile - 2)) { new Box { Color = (i % Columns / 3 + i / Columns / 3) % 2 == 0 ? Palette.Gold : Color.White } },
            },
            new Squeeze { Corners = corners },
            new("slide", Anchor.Bottom, at: new(0, 24), size: new(500, 40)) { new Slider { Moved = value => test.ay = value } },
        };
    }

    static UiObject SizeWatcher()
    {
        var frame = new UiObject("frame", at: new(0, 0), size: new(200, 90)) { new Box(Looks.Sheet, 20) };
        var inner = new UiObject("inner", size: new(160, 50)) { new Box { Color = Palette.Gold }, new UIBehaviourSizeWatcher { targetRect = frame, leftPedding = 20, rightPedding = 20 } };
        var keys = Keys(("Wider", () => inner.Width += 40), ("Narrower", () => inner.Width -= 40));
        keys.Add(frame);
        keys.Add(inner);
        return keys;
    }

    static IEnumerable<SceneObject> HenAndHead()
    {
        var (distance, state) = (new Label("", TextStyles.Name) { Align = Anchor.TopLeft }, new Label("", TextStyles.Name) { Align = Anchor.TopLeft });
        var hen = Block.Build("hen", 0xF2F0E6, size: new(1, 0.8f, 1.6f), at: new(0, 0.6f, 0));
        var head = Block.Build("head", 0xE04A3A, size: new(0.5f), at: new(0, 0.9f, 0.9f));
        head.Add(new ChickenHeadTest { bodyTransform = hen, Distance = distance, State = state });
        hen.Add(head);
        hen.Add(new Stroll());
        return
        [
            Block.Lawn(), hen,
            new UiObject("words")
            {
                new Canvas(),
                new("distance", Anchor.TopLeft, at: new(10, -10), size: new(420, 22)) { distance },
                new("state", Anchor.TopLeft, at: new(10, -32), size: new(420, 22)) { state },
            },
        ];
    }

    /// <summary>Shows the last lines of the log.</summary>
    sealed class Journal : Component
    {
        const int Most = 26;

        readonly Queue<string> lines = [];

        public required Label Text { get; init; }

        protected override void OnCreate() => Log.Written += Add;

        protected override void OnDestroy() => Log.Written -= Add;

        void Add(LogLine line)
        {
            lines.Enqueue(line.Text.TrimEnd());
            if (lines.Count > Most)
                lines.Dequeue();
            Text.Text = string.Join('\n', lines);
        }
    }

    /// <summary>Draws the upper corners together, and lets them go.</summary>
    sealed class Squeeze : Component
    {
        public required UiObject[] Corners { get; init; }

        protected override void OnUpdate()
        {
            var half = Corners[1].At.X * (0.55f + 0.45f * MathF.Cos((float)Time.Now * 1.5f));
            (Corners[2].At, Corners[3].At) = (Corners[2].At with { X = -half }, Corners[3].At with { X = half });
        }
    }

    /// <summary>There and back, as hens do.</summary>
    sealed class Stroll : Component
    {
        protected override void OnUpdate() => Object.LocalPosition = Object.LocalPosition with { Z = 3 * MathF.Sin((float)Time.Now * 0.7f) };
    }
}

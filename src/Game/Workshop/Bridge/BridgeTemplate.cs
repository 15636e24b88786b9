using Game.Battlefield.Scenery;
using Game.Devices.Detectors;

namespace Game.Workshop.Bridge;

/// <summary>A folding rule of eighteen metres, from the exit of a map to the way into the next. What is solid lies still; only what is seen of it folds.</summary>
[Resource("Workshop/Bridge")]
sealed class BridgeTemplate : Template
{
    /// <summary>The first of the boards that lead onto a map. Those before it come from an exit.</summary>
    public const int FirstOfEntrance = 2;

    /// <summary>Metres along the way: where the first board begins, and where the bar is.</summary>
    const float From = -19.5f, BarPlace = -3;

    /// <summary>Metres: how high that is which stops tanks, and how thick.</summary>
    const float High = 0.8f, Thick = 0.3f;

    /// <summary>Metres of the way on which a tank is led between the rails that comes off a map beside the middle, and how much wider it is there at first.</summary>
    const float Mouth = 1.3f, Wider = 1;

    /// <summary>It stops tanks. But one sees hardly more than a crayon there, and shoots over it.</summary>
    const Layer Rail = Layer.TankBigBound;

    const float Half = RuleModel.Width / 2, Wing = Half + RuleModel.Length;

    [field: ThreadStatic]
    static Mesh Drum => field ??= new Mesh().Set(
        [.. from i in Enumerable.Range(0, 24) from y in new[] { -0.5f, 0 } select new Vertex { Position = Vector3.Transform(new(DrumModel.Radius, y, 0), Space.Turn(0, i * 15)) }], []);

    /// <summary>Where a board begins, along the way.</summary>
    public static float HingeOf(int board) => From + board * RuleModel.Length;

    protected override SceneObject Build(string name)
    {
        var (onto, wings, end) = (HingeOf(FirstOfEntrance), HingeOf(RuleModel.WithBalconies), HingeOf(RuleModel.Boards));
        var rule = Model.Of<RuleModel>().Stand();
        rule.LocalPosition = new(From, Construct_Bridge.Deck, 0);
        var heartGlass = rule.Part(RuleModel.HeartGlass);
        heartGlass.Get<ModelView>().Color = new(0.86f, 0.96f, 1, 0.45f);
        return new(name)
        {
            new Body { IsKinematic = true },
            new("entrance", out var entrance) { Deck(onto, end, Half), Sides(onto, end, Half) },
            new("exit", out var exit) { Deck(From, onto, Half), Funnel(), Sides(From + Mouth, wings, Half), Deck(wings, onto, Wing), Sides(wings, onto, Wing), Ends(wings, onto) },
            new("end", out var stage, at: new(onto + DrumModel.Radius, Construct_Bridge.Deck, 0))
            {
                new MeshCollider { IsHull = true, Mesh = Drum },
                from turn in DrumModel.RimTurns select new SceneObject("rim", turn: new(0, turn, 0), layer: Rail) { Box(new(DrumModel.Radius, High / 2, 0), new(Thick, High, 1.4f)) },
                new("card stop", layer: Rail)
                {
                    Box(new(0, High / 2, (CardModel.Standing.Z + DrumModel.Radius) / 2),
                        new(CardModel.Width, High, DrumModel.Radius - CardModel.Standing.Z)).As(out var cardStop),
                },
            },
            new("flap stop") { Box(new(-Thick / 2, Construct_Bridge.Deck + High / 2, 0), new(Thick, High, RuleModel.Width)).As(out var flapStop) },
            new("bar stop") { Box(new(BarPlace, Construct_Bridge.Deck + High / 2, 0), new(Thick, High, RuleModel.Width)).As(out var barStop) },
            new("look")
            {
                new SmoothMotion().As(out var look),
                rule,
                new("folding") { new FoldingRule { Boards = [.. Enumerable.Range(0, RuleModel.Boards).Select(i => rule.Part($"board {i}"))] }.As(out var folding) },
                new("barriers")
                {
                    new Barrier { Look = rule.Part("flap"), Stop = flapStop, Turns = (default, new(0, 0, 84)) }.As(out var behind),
                    new Barrier { Look = rule.Part("bar"), Stop = barStop, Turns = (new(78, 0, 0), default) }.As(out var before),
                },
                BuildPodium(at: stage.LocalPosition, cardStop, out var podium),
            },
            new BridgeLift().As(out var lift),
            new Construct_Bridge
            {
                entrancePart = entrance, exitPart = exit, endPart = stage, Look = look, Podium = podium, Rule = folding, Lift = lift, Flap = behind, Bar = before,
                Pads = [AddPad(rule, "like", "map_liked", Construct_Bridge.SayLike), AddPad(rule, "favourite", "map_kept", Construct_Bridge.SayFavourite, RoomForFavourites, heartGlass)],
            },
        };
    }

    /// <summary>How many more maps the player can keep.</summary>
    public static int RoomForFavourites() => CMapCommon.GetMaxFavoCount(PlayerData.Singleton) - PlayerData.Singleton.GetAllCmap_favosData().Count;

    /// <summary>A large button on a balcony.</summary>
    static BridgePad AddPad(SceneObject rule, string piece, [TextKey] string thanks, Action pressed, Func<int>? room = null, SceneObject? glass = null)
    {
        var top = rule.Part(piece);
        return top.Add(new BridgePad
        {
            Detector = top.Add(new SimpleTankEnterDetector { simpleBound = new(2, 3, 2) }), Lamp = rule.Part(piece + " lamp").Get<ModelView>(), Thanks = thanks,
            Pressed = pressed, Room = room, Glass = glass, Full = "favourites_full",
        });
    }

    static SceneObject BuildPodium(Vector3 at, Collider cardStop, out Podium podium)
    {
        var card = Model.Of<CardModel>().Stand();
        card.LocalRotation = Space.Turn(CardModel.Lean, 0);
        var bunting = new BuntingModel(9.4f, 4.3f, "BRAVO").Stand();
        (bunting.LocalPosition, bunting.LocalRotation) = (new(0, 0, 3.3f), Space.Turn(CardModel.Lean, 0)); // else one would look down on the flags, and see none
        return new("podium", at)
        {
            Model.Of<DrumModel>().Stand(),
            new("honours", out var honours) { card, bunting },
            new Podium { Card = card, Honours = honours, Stop = cardStop }.As(out podium),
        };
    }

    static SceneObject Deck(float start, float end, float half) => new("deck") { Box(new((start + end) / 2, Construct_Bridge.Deck - Thick / 2, 0), new(end - start, Thick, 2 * half)) };

    /// <summary>What lies along both sides.</summary>
    static IEnumerable<SceneObject> Sides(float start, float end, float half) =>
        from side in new[] { -1, 1 }
        select new SceneObject("side", layer: Rail) { Box(new((start + end) / 2, Construct_Bridge.Deck + High / 2, side * (half + Thick / 2)), new(end - start, High, Thick)) };

    /// <summary>Nobody is caught at the beginning of a rail.</summary>
    static IEnumerable<SceneObject> Funnel() =>
        from side in new[] { -1, 1 }
        let turn = side * float.RadiansToDegrees(MathF.Atan2(Wider, Mouth))
        select new SceneObject("side", at: new(From + Mouth / 2, Construct_Bridge.Deck + High / 2, side * (Half + Wider / 2)), turn: new(0, turn, 0), layer: Rail)
        {
            Box(new(0, 0, side * Thick / 2), new(MathF.Sqrt(Wider * Wider + Mouth * Mouth), High, Thick)),
        };

    /// <summary>What lies across the ends of the balconies.</summary>
    static IEnumerable<SceneObject> Ends(float start, float end) =>
        from x in new[] { start - Thick / 2, end + Thick / 2 }
        from side in new[] { -1, 1 }
        select new SceneObject("side", layer: Rail) { Box(new(x, Construct_Bridge.Deck + High / 2, side * (Half + RuleModel.Length / 2)), new(Thick, High, RuleModel.Length)) };

    static BoxCollider Box(Vector3 center, Vector3 size) => new() { Center = center, Size = size };
}

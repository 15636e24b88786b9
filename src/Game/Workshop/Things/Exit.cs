using Game.Battlefield.Props;

namespace Game.Workshop.Things;

/// <summary>Where one goes on to the next map.</summary>
[Resource("Construct/" + CMapCommon.EXIT_ID)]
sealed class Exit : Template
{
    /// <summary>Metres of what stops tanks: how far it lies before the edge, and how far it reaches out there, behind the edge and to each side.</summary>
    const float Inside = 0.05f, Out = 1.2f, Aside = 1.6f;

    /// <summary>Its ends lead back onto the map: who comes along the edge, with a track over it, is not caught there.</summary>
    [field: ThreadStatic]
    static Mesh Stop => field ??= new Mesh().Set(
    [
        .. from y in new[] { 0, Obstacle.Sky }
           from side in new[] { -1, 1 }
           from far in new[] { 0, 1 }
           select new Vertex
           {
               Position = new(CMapCommon.RECT_WIDTH / 2f - Inside + far * Out, CMapCommon.RECT_HEIGHT + y, side * (CMapCommon.RECT_WIDTH / 2f + far * Aside)),
           },
    ], []);

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<ExitBarModel>().Stand();
        var counter = look.Part("counter");
        counter.Add(new SceneObject("face", at: new Vector3(0, 0.053f, -0.048f), turn: new(48, 0, 0), scale: new(0.0085f))
        {
            new UiObject("count", size: new(90, 66)) { new Canvas { IsInScene = true }, new("number", Anchor.Fill) { new Label("", ExitBar.Shut) { Align = Anchor.Centre }.As(out var number) } },
        });
        var way = new SceneObject("way")
        {
            Model.Of<DoormatModel.Out>().Stand(),
            look,
            new("stop", layer: Layer.TankBigBound) { new MeshCollider { IsHull = true, Mesh = Stop }.As(out var stop) },
            new ExitBar { Bar = look.Part("bar"), Counter = counter, Number = number, Stop = stop }.As(out var bar),
        };
        return new(name) { way, new Construct_Exit { isUnique = true, HasBlock = true, Bar = bar, Way = way } };
    }
}

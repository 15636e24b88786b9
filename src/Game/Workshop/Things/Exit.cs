namespace Game.Workshop.Things;

/// <summary>Where one goes on to the next map.</summary>
[Resource("Construct/" + CMapCommon.EXIT_ID)]
sealed class Exit : Template
{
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
            new("stop", layer: Layer.TankBigBound)
            {
                new BoxCollider
                {
                    Center = new(CMapCommon.RECT_WIDTH / 2f, CMapCommon.RECT_HEIGHT + 0.4f, 0), Size = new(0.1f, 0.8f, CMapCommon.RECT_WIDTH),
                }.As(out var stop),
            },
            new ExitBar { Bar = look.Part("bar"), Counter = counter, Number = number, Stop = stop }.As(out var bar),
        };
        return new(name) { way, new Construct_Exit { isUnique = true, HasBlock = true, Bar = bar, Way = way } };
    }
}

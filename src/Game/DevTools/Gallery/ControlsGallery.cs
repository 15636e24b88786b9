namespace Game.DevTools.Gallery;

/// <summary>Every control of the interface on one screen.</summary>
[Resource("Gallery/Controls")]
public sealed class ControlsGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Box(new() { Top = Color.Hex(0x3E5CB8), Bottom = Color.Hex(0x1C2A66) }) },
            new("panel", at: new(0, 0), size: new(880, 520))
            {
                new Panel(Looks.Panel, 26),
                new("title", Anchor.Top, at: new(0, 28), size: new(300, 62)) { new Button(Tone.Blue), new("text") { new Label("Settings 设置", TextStyles.Title) } },
                new("save", Anchor.BottomLeft, at: new(32, 28), size: new(360, 62)) { new Button(Tone.Yellow), new("text") { new Label("Save", TextStyles.MainKey) } },
                new("a", Anchor.TopLeft, at: new(32, -64), size: new(300, 62)) { new Label("Ready in <color=yellow>5 s</color>") },
                new("b", Anchor.TopLeft, at: new(32, -124), size: new(64, 64)) { new Icon("tank") },
                new("call", Anchor.BottomRight, at: new(-32, 28), size: new(330, 116)) { new Button(Tone.Yellow), new("text") { new Label("BATTLE", TextStyles.Call) } },
            },
        },
    };
}

/*
 * Builds the scene object of one talent node and hands its parts to a TankTalentNode, which
 * colours, fills and moves them later. The lines are laid beside the plate and not in it, since
 * the plate carries the VScale that a click plays.
 */
namespace Game.Garage.Talents;

/// <summary>A plate with the icon of the talent, and the lines that may lead on from it.</summary>
[Resource(ResourcePath.tankTalentNode)]
sealed class TankTalentNodeTemplate : Template
{
    /// <summary>
    /// Nodes stand 160 apart, so 160 - 96 = 64 units are left for the line between two.
    /// </summary>
    const float Size = 96;

    protected override SceneObject Build(string name)
    {
        // All four sides need an entry, because the node looks lines up without asking whether
        // they exist.
        var lines = new Dictionary<Direction, UiObject>();
        foreach (var side in new[] { Direction.Up, Direction.Down, Direction.Left, Direction.Right })
            lines[side] = new($"{side} line", active: false) { new Box(Looks.Plain) { Color = Palette.Soft.Fade(0.5f) } };
        var key = new Button(null);
        var node = new UiObject(name, size: new(Size))
        {
            lines.Values,
            new("plate", Anchor.Fill)
            {
                key,
                new VScale { from = new(0.8f), duration = 0.35f, animationCurve = Ease.Spring, percent = 1 }.As(out var press),
                new("frame", Anchor.Fill) { new Box(Looks.Pill, 24) },
                new("ground", Anchor.Fill) { new Box(Looks.Plain, 24) { Color = Color.Black.Fade(0.1f) }.As(out var ground) },
                new("icon", size: new(64)) { new Icon().As(out var icon) },
                new("words", Anchor.Fill, size: new(-8), active: false) { new Label("", TextStyles.Detail) { Wraps = true, Shrinks = true, Align = Anchor.Centre }.As(out var words) },
            },
            new TankTalentNode { bg = ground, image = icon, content = words, Press = press, Lines = lines }.As(out var talent),
        };
        // Only possible here, as the key is made before the talent that it calls.
        key.Clicked = talent.OnClick;
        return node;
    }
}

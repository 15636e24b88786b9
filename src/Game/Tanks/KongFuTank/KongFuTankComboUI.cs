using Game.Combat.Strips;

namespace Game.Tanks.KongFuTank;

/// <summary>
/// The moves of a Wooden Fighter as cards, for its driver: what a click plays glows, and what can't come now fades. The golden one lies above the others, in
/// place of the name. It is there as long as there are cards to play.
/// </summary>
public sealed class KongFuTankComboUI : UiComponent
{
    const int InRow = 6;

    /// <summary>A little to the left: on the right are other keys.</summary>
    static readonly Vector2 Size = new(640, 164), Place = new(-14, 8), CardStep = new(102, 62);

    /// <summary>Seconds in which it comes and goes.</summary>
    const float Coming = 0.15f;

    static readonly BoxLook Ground = Looks.Pill,
        Golden = Looks.Toast with { Top = Color.Hex(0xFFC23A, 0.96f), Bottom = Color.Hex(0xD9731A, 0.96f), Border = Color.Hex(0xFFF4C0) };

    ComboCard[] cards = [];
    Move? shown;

    public required ComboTyping Typing { get; init; }
    public required UiGroup Group { get; init; }
    public required Label Name { get; init; }
    public required Box Plate { get; init; }

    /// <summary>With a canvas of its own, ready for the scene.</summary>
    public static UiObject Build(ComboTyping typing)
    {
        var moves = typing.Tank.Fighter.Moves;
        var built = moves[..^1].Select(static (move, i) =>
            ComboCard.Build(move, new Vector2(i % InRow - (InRow - 1) / 2f, i < InRow ? 1.5f : 0.5f) * CardStep)).ToArray();
        return new("moves")
        {
            new Canvas(),
            new("panel", Anchor.Bottom, at: Place, size: Size)
            {
                new UiGroup { IsInteractive = false, Alpha = 0 }.As(out var group),
                new KeepsStripsOff(),
                built.Select(static card => card.Rect),
                new("name", Anchor.Top, size: new(360, 34))
                {
                    new Box(Ground, 17).As(out var plate),
                    new("mouse", Anchor.Left, at: new(10, 0), size: new(28, 28)) // so one learns what to do
                    {
                        new Icon("mouse").As(out var mouse),
                        new UIFrameAnimationPlayer { image = mouse, fps = 3, frameSprites = ["mouse", "mouse_click"] },
                    },
                    new("text", Anchor.Fill, at: new(14, 0), size: new(-56, -4)) { new Label("", TextStyles.Title) { Size = 22, Shrinks = true }.As(out var name) },
                },
                new KongFuTankComboUI { Typing = typing, Group = group, Name = name, Plate = plate, cards = built },
            },
        };
    }

    protected override void OnUpdate()
    {
        Group.Alpha = Math.Clamp(Group.Alpha + (Typing.IsOpen ? 1 : -1) * Time.Delta / Coming, 0, 1);
        if (Group.Alpha == 0)
            return;
        var (glowing, chosen) = (Typing.Glowing, Typing.Chosen);
        foreach (var card in cards)
            card.Show(Typing, isGlowing: card.Move == glowing && chosen == null, isChosen: card.Move == chosen);
        var named = chosen ?? glowing ?? shown;
        if (named == null || named == shown)
            return;
        shown = named;
        (Name.Key, Plate.Look) = (named.Name, named.IsGolden ? Golden : Ground);
    }
}

namespace Game.Garage.Wardrobe;

/// <summary>A paint or a component to click at. It wears a lock until the player owns it.</summary>
sealed class WardrobeCell : VComponent
{
    Button key = null!;
    Icon icon = null!;
    Label tokens = null!;
    UiObject locks = null!;

    public required Action<Garment> Picked { get; init; }

    public Garment Garment { get; private set; }

    /// <summary>Whether its garment is on the tank.</summary>
    public bool IsChosen { set => key.Tone = value ? Tone.Blue : Tone.Slate; }

    public UiObject Build() => new("cell", size: new(114, 124))
    {
        new Button { Radius = 16, Height = 6, Clicked = () => Picked(Garment) }.As(out key),
        new("icon", at: new(0, 4), size: new(78, 78)) { new Icon().As(out icon) },
        new("tokens", Anchor.Bottom, at: new(0, 8), size: new(90, 20)) { new Label("", TextStyles.Caption).As(out tokens) },
        new("lock", out locks, Anchor.TopRight, at: new(4, 6), size: new(34, 34)) { new Icon("lock") },
        this,
    };

    public void Show(Garment garment)
    {
        Garment = garment;
        icon.Name = garment.Icon;
        locks.SetActive(!garment.IsOwned);
        tokens.Text = garment.Tokens.Needed > 0 ? $"{garment.Tokens.Held}/{garment.Tokens.Needed}" : "";
    }
}

using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>A line of the ranking.</summary>
public sealed class InGameRankCell : VComponent
{
    Label nameText = null!, scoreText = null!;
    Box ground = null!;

    static readonly BoxLook Own = new() { Top = Color.Hex(0x2F63C8, 0.85f), BorderWidth = 1.5f, Border = Color.Hex(0x9CCBFF) };

    public UiObject Build() => new("line", size: new(210, 28))
    {
        this,
        new Box(Looks.Pill, 9).As(out ground),
        new("name", Anchor.Left, at: new(12, 0), size: new(150, 22)) { new Label("", TextStyles.Name) { Size = 15, Align = Anchor.Left, Shrinks = true }.As(out nameText) },
        new("score", Anchor.Right, at: new(-12, 0), size: new(40, 22)) { new Label("", TextStyles.Name) { Size = 16, Color = Palette.Gold, Align = Anchor.Right }.As(out scoreText) },
    };

    /// <param name="life">Nobody leaves the line out.</param>
    public void Show(int place, BaseLifeObject? life)
    {
        Object.SetActive(life != null);
        if (life == null)
            return;
        nameText.Text = $"{place}  {DestroyNotice.NameOf(life)}";
        scoreText.Text = Numerals.Of(life.score);
        ground.Look = life == BaseCampObject.localCampObject ? Own : Looks.Pill;
    }
}

/*
 * Lays out the bonus cell around the labels, bar and buttons that the class creates as properties.
 * Build also puts the component itself into the panel, so look and logic share one object.
 * UpdateInfo later switches between the two states prepared here: the line of text alone, or the
 * progress with its bonuses and claim key.
 */
using Game.Net;

namespace Game.Garage.Days.Tasks;

// What it looks like.
partial class BaseUIExtraTaskCell
{
    public const float Height = 126;

    readonly Label later = new("", TextStyles.Name) { Align = Anchor.Centre, Shrinks = true };

    /// <summary>
    /// Null until Build has run, so UpdateInfo has to ask before it hides or shows it.
    /// </summary>
    UiObject? sum;

    /// <summary>Puts the cell into its panel.</summary>
    public UiObject Build(float width, [TextKey] string title) => new("extra", Anchor.Top, size: new(width, Height))
    {
        new Panel { Key = title },
        new("later", Anchor.Bottom, at: new(0, 22), size: new(width - 32, 36)) { later },
        new("sum", out sum, Anchor.Fill)
        {
            new("done", Anchor.TopLeft, at: new(16, -54), size: new(width - 170, 24)) { progressImage, Over(percentText) },
            Bonus(0, S.coin, textExtraBonus1count), Bonus(1, S.diamond, textExtraBonus2count), Bonus(2, S.cube, textExtraBonus3count), Bonus(3, S.point, textExtraBonus4count),
            new("claim", Anchor.BottomRight, at: new(-14, 17), size: new(126, 52)) { getButton },
        },
        new("news", Anchor.TopRight, at: new(5, 5), size: new(28, 28)) { redDot },
        this,
    };

    protected override void OnStart() => getButton.Clicked = OnGetExtraBonusButtonClick;

    static Label Count(Anchor align) => new("", TextStyles.Caption) { Size = 16, Align = align, Shrinks = true };

    static UiObject Over(Label text) => new("count", Anchor.Fill) { text };

    /// <summary>
    /// A place is 72 units wide, so places 0 to 3 start at 16, 88, 160 and 232. The last ends at
    /// 302, just before the claim key, which starts at 312 in a cell 452 wide.
    /// </summary>
    static UiObject Bonus(int place, string icon, Label count) => new(icon, Anchor.BottomLeft, at: new(16 + place * 72, 10), size: new(70, 28))
    {
        new("icon", Anchor.Left, size: new(26, 26)) { new Icon(icon) },
        new("count", Anchor.Left, at: new(28, 0), size: new(42, 22)) { count },
    };
}

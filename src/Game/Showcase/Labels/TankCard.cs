/*
 * Builds the object tree of the card and connects its icons, labels and buttons to the components
 * that work with them. Build makes the panel and the upper rows, and Gears the two keys below. The
 * class keeps no state: the texts start empty or with a fixed key, and the components receive
 * references to what they are to fill.
 */
namespace Game.Showcase.Labels;

/// <summary>Who the tank on the stand is, in a few words: its level and role, its weapons, its character, and whether it backs away from a fight.</summary>
static class TankCard
{
    /// <summary>
    /// The card's width less the column's margin on both sides: 196 - 2 * 12 = 172.
    /// </summary>
    const float Inner = 172;

    /// <summary>
    /// As and out catch a part where it is made, so a component that takes it has to stand further
    /// down in the initializer. The role icon and the lock share one place on the left, and
    /// TankLevelLockTypeUI gets both.
    /// </summary>
    public static UiObject Build() => new("tank card", Anchor.BottomLeft, new(16, 16), new(196, 0))
    {
        new Panel(),
        new Column { Hugs = true, Margin = 12, Gap = 8 },
        new("head", size: new(Inner, 38))
        {
            new("role", Anchor.Left, size: new(36)) { new Icon("tc_fighter").As(out var role) },
            new("level", Anchor.Left, at: new(42, 0), size: new(66, 30)) { new Label("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true }.As(out var level) },
            new("lock", out var locked, Anchor.Left, size: new(36)) { new Icon("lock") },
            new("weapon", Anchor.Right, at: new(-32, 0), size: new(32)) { new Icon("wp_SS").As(out var weapon) },
            new("second weapon", Anchor.Right, size: new(32)) { new Icon("wp_SS").As(out var second) },
            new TankLevelLockTypeUI { levelText = level, tankClassTypeImage = role, lockImage = locked },
            new TankWeaponTypeUI { weaponImage = weapon },
            new TankWeaponTypeUI { weaponImage = second, isSecondWeapon = true },
        },
        new("character", size: new(Inner, 80))
        {
            new Label("", TextStyles.Detail) { Wraps = true, Shrinks = true, Align = Anchor.TopLeft },
            new UILocalize().As(out var words),
            new TankDescriptionText { localize = words },
        },
        Gears(),
    };

    /// <summary>Pale keys with dark letters, and a lamp that is lit while the gear is on.</summary>
    static UiObject Gears()
    {
        // Made ahead of the tree because their clicks can be set only once the component exists,
        // and that in turn needs parts from the tree.
        var (main, sub) = (new Button(null), new Button(null));
        var keys = new UiObject("reverse gear", size: new(Inner, 0))
        {
            new Column { Hugs = true, Gap = 8 },
            new("main", size: new(Inner, 38))
            {
                main,
                new Box(Looks.Knob, 12).As(out var ground),
                Lamp(out var lamp),
                new("word", Anchor.Fill, at: new(12, 0), size: new(-40, -6)) { new Label { Key = "reverse_gear", Style = TextStyles.Name, Align = Anchor.Centre, Shrinks = true }.As(out var word) },
            },
            new("second form", out var second, size: new(Inner, 38))
            {
                sub,
                new Box(Looks.Knob, 12),
                Lamp(out var subLamp),
                new("word", Anchor.Fill, at: new(12, 0), size: new(-40, -6))
                {
                    new Label { Key = "reverse_gear_second", Style = TextStyles.Name, Align = Anchor.Centre, Shrinks = true }.As(out var subWord),
                },
            },
        };
        // For the second key it takes the whole object, not just the button as its name suggests.
        var gears = new TankOpenReverseModeButton { bgImg = ground, reverseModeTxt = word, subReversButton = second, reverseModeTxt_sub = subWord, Lamps = (lamp, subLamp) };
        (main.Clicked, sub.Clicked) = (gears.OnClick, gears.OnClickSub);
        keys.Add(gears);
        return keys;
    }

    /// <summary>
    /// Hands out the box, not the object around it. The lamp covers 10 to 28 from the left; the
    /// word, 40 narrower than the key and moved by 12, starts at 32.
    /// </summary>
    static UiObject Lamp(out Box lamp) => new("lamp", Anchor.Left, at: new(10, 0), size: new(18, 18)) { new Box(Looks.Well, 9).As(out lamp) };
}

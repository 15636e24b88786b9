/*
 * Lays out the upgrade panel and ties it to its controller. Build makes the property rows first,
 * since both the panel and the controller need them, then the panel with the stars on top and the
 * parts below. The controller gets the labels and buttons that it changes later, and the clicks
 * and steps lead to its methods. The caller receives both, and has to put the panel under a
 * parent, across which OnStepped sends its screw.
 */
using Game.Showcase.Labels;

namespace Game.Garage.Upgrades;

// What it looks like.
sealed partial class TankPropertyCellsController
{
    const float Margin = 14;

    public static UiObject Build(Anchor anchor, Vector2 at, float width, out TankPropertyCellsController controller)
    {
        var row = width - 2 * Margin;
        // The order counts: the controller's Show hides the rows from Config.TankPropertyCount on,
        // so a count of 5 hides just the last. The slices below rely on it too, as the line of
        // explanation belongs right under InnerDefence, the fourth.
        UiObject[] cells =
        [
            TankPropertyCell.Build(TankProperty.Health, "heart", "stat_health", row),
            TankPropertyCell.Build(TankProperty.Armor, "shield", "stat_armor", row),
            TankPropertyCell.Build(TankProperty.Damage, "shell", "stat_damage", row),
            TankPropertyCell.Build(TankProperty.InnerDefence, "barrel", "stat_inner_defence", row),
            TankPropertyCell.Build(TankProperty.Skill1, "bolt", "stat_skill1", row),
            TankPropertyCell.Build(TankProperty.Skill2, "star", "stat_skill2", row),
        ];
        // The keys "raise" and "sell" lie on the same spot, and Show turns on one of them,
        // depending on whether the tank is at its highest level. Both leave 184 units free on the
        // left: "exchange" ends at 124 + 48 = 172, and 12 are the gap.
        var panel = new UiObject("upgrades", anchor, at, new(width, 0))
        {
            new Panel(),
            new Column { Hugs = true, Margin = Margin, Gap = 5 },
            new("level", size: new(row, 44)) { new LevelStars().As(out var stars) },
            cells[..4],
            new("what it guards", size: new(row, 28))
            {
                new("words", Anchor.TopRight, size: new(row - 46, 18)) { new Label { Key = "inner_defence_info", Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true } },
            },
            cells[4..],
            new("parts", size: new(row, 62))
            {
                new("icon", Anchor.Left, at: new(0, 2), size: new(36, 36)) { new Icon("part") },
                new("count", Anchor.Left, at: new(42, 2), size: new(78, 28)) { new Label("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true }.As(out var parts) },
                new("exchange", Anchor.Left, at: new(124, 3), size: new(48, 46))
                {
                    new Button(Tone.Slate) { Icon = "plus" }.As(out var exchange),
                    new("universal parts", Anchor.TopRight, at: new(9, 11), size: new(36, 26))
                    {
                        new Box(Looks.Toast, 13),
                        new("count", Anchor.Fill, size: new(-8, 0)) { new Label("", TextStyles.Detail) { Align = Anchor.Centre, Shrinks = true }.As(out var universal) },
                        new TankExchangeCommonComponentUI { countText = universal },
                    },
                },
                new("raise", Anchor.Right, at: new(0, 3), size: new(row - 184, 52)) { new Button(Tone.Yellow) { Key = "raise_tank_level" }.As(out var raise) },
                new("sell", out var sale, Anchor.Right, at: new(0, 3), size: new(row - 184, 52))
                {
                    new Button(Tone.Slate).As(out var sell),
                    new("coin", Anchor.Left, at: new(16, 0), size: new(30, 30)) { new Icon("coin") },
                    new("price", Anchor.Fill, at: new(20, 0), size: new(-60, 0)) { new Label("", TextStyles.Key).As(out var price) },
                },
            },
        };
        // The controller gets "sale", the whole object with coin and price, so that Show switches
        // them together; "sell" is needed just for its click.
        var made = controller = new()
        {
            tankProperties = [.. cells.Select(static cell => cell.Get<TankPropertyCell>())], Stars = stars, upgradeTankButtonText = parts, UpgradeKey = raise,
            sellTankComponentButton = sale, sellTankComponentButtonText = price,
        };
        (exchange.Clicked, raise.Clicked, sell.Clicked) = (made.RequestExchangeTargetTankComponent, made.UpgradeTankLevelByComponent, made.RequestSellTargetTankComponent);
        // Done before the controller joins the panel, so that no step it shows there goes unheard.
        foreach (var cell in made.tankProperties)
            cell.Stepped += made.OnStepped;
        panel.Add(made);
        return panel;
    }
}

namespace Game.Garage.Talents;

/// <summary>The talent screen: the tree, and beside it the talent that was clicked. Players have no way here, as long as nothing can be had.</summary>
static class TalentPanel
{
    public static UiObject Build(out TankTalentNodeController talents)
    {
        var (root, upgrade) = ((UiObject)Template.Draft(ResourcePath.tankTalentNode), new Button(Tone.Yellow));
        var panel = new UiObject("talents", Anchor.Fill)
        {
            new("tree", out var tree, at: new(-170, 0), size: new(900, 680)) { root },
            new("talent", Anchor.Right, at: new(-24, 0), size: new(340, 300))
            {
                new Panel { Key = "talents" },
                new("what", Anchor.Top, at: new(0, -56), size: new(300, 120)) { new Label("", TextStyles.Name) { Wraps = true, Shrinks = true, Align = Anchor.Centre }.As(out var content) },
                new("upgrade", Anchor.Bottom, at: new(0, 24), size: new(280, 68))
                {
                    upgrade,
                    new("currency", at: new(-44, 2), size: new(44)) { new Icon().As(out var currency) },
                    new("cost", at: new(40, 2), size: new(100, 40)) { new Label("", TextStyles.MainKey) { Size = 26, Align = Anchor.Left }.As(out var cost) },
                },
            },
        };
        talents = new() { rootNode = root.Get<TankTalentNode>(), costCountText = cost, costTypeImage = currency, upgradeButton = upgrade, content = content };
        tree.LocalScale = new(0.9f); // five nodes fit, one above the other
        upgrade.Clicked = talents.RequestUpGradeTankTalent;
        tree.Add(talents); // new nodes grow beside the first
        return panel;
    }
}

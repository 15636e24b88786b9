using Game.DevTools.Talents;
using Game.Garage.Talents;
using static Game.Garage.Talents.TalentNodeType;

namespace Game.DevTools.Gallery;

/// <summary>Where designers place the talents of tanks. The key writes them into the game's data folder, as TankTalent.txt.</summary>
[Resource("Gallery/TalentDesign")]
sealed class TalentDesign : Template
{
    protected override SceneObject Build(string name)
    {
        TankTalentDesignRoot[] roots =
        [
            Root(TankType.E1, Node(Health, 5, 10,
                (Direction.Up, Node(Armor, 2, 20, (Direction.Up, Node(TiltArmor, 1, 40)))),
                (Direction.Down, Node(InnerDefence, 2, 20)),
                (Direction.Right, Node(Damage, 4, 30, (Direction.Down, Node(Explosion, 5, 60)))))),
            Root(TankType.T1, Node(Health, 5, 10,
                (Direction.Up, Node(Skill1CD, 2, 20)),
                (Direction.Left, Node(Speed, 3, 30)),
                (Direction.Right, Node(CD, 2, 30, (Direction.Up, Node(Skill1Damage, 4, 60)))))),
        ];
        return new(name)
        {
            new UiObject("canvas")
            {
                new Canvas(),
                new("ground", Anchor.Fill) { new Backdrop() },
                roots.Select(static (root, i) => new UiObject($"{root.tankType}", at: new(610 * i - 380, -70), size: new(600, 680)) { root, NodesOf(root.rootNode) }),
                new TankTalentDesignController { designRoots = roots }.As(out var designer),
                new("write", Anchor.Bottom, at: new(0, 16), size: new(240, 60)) { new Button(Tone.Yellow) { Text = "Write", Clicked = designer.WriteToTankTalentText } },
            },
        };
    }

    static TankTalentDesignRoot Root(TankType tank, TankTalentNode root) => new() { tankType = tank, rootNode = root };

    static TankTalentNode Node(TalentNodeType type, int count, int diamonds, params (Direction Side, TankTalentNode Child)[] children)
    {
        var node = Template.Draft(ResourcePath.tankTalentNode).Get<TankTalentNode>();
        (node.nodeType, node.count, node.costType, node.costCount) = (type, count, CurrencyType.diamond, diamonds);
        foreach (var (side, child) in children)
            node.Grow(side, child);
        return node;
    }

    /// <summary>They lie beside each other, whichever grows from which.</summary>
    static IEnumerable<SceneObject> NodesOf(TankTalentNode node) =>
        [node.Object, .. Enum.GetValues<Direction>().Select(side => node[side]).OfType<TankTalentNode>().SelectMany(NodesOf)];
}

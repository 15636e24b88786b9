using Game.Showcase;

namespace Game.Garage.Talents;

/// <summary>Shows the talents of a tank as a tree, and what the one is about that was clicked. No talent can be had yet.</summary>
public sealed partial class TankTalentNodeController : StandListener
{
    [field: ThreadStatic] public static TankTalentNodeController? instance { get => field.Alive(); private set; }

    /// <summary>Nodes that no tree needs now.</summary>
    [field: ThreadStatic] public static List<TankTalentNode> nodePool => field ??= [];

    public required TankTalentNode rootNode { get; init; }
    public required Label costCountText { get; init; }
    public required Icon costTypeImage { get; init; }
    public required Button upgradeButton { get; init; }
    public required Label content { get; init; }

    public TankType tankType { get; private set; } = TankType.E1;
    public TankTalentNode? currentNode { get; private set; }

    public static TankTalentNode GetTalentNode()
    {
        if (nodePool.FirstOrDefault() is not { } node)
            return VTool_Tank.InstantiateResourceAndSetRoot<TankTalentNode>(ResourcePath.tankTalentNode, instance!.Object)!;
        nodePool.RemoveAt(0);
        node.Object.SetActive(true);
        return node;
    }

    public static void RecycleToPool(TankTalentNode node)
    {
        node.Object.SetActive(false);
        nodePool.Add(node);
    }

    public static void RemoveFromPool(TankTalentNode node) => nodePool.Remove(node);

    public static bool IfTalentNodeUnlocked(TankType tank, int id) => false;

    public void ShowNodeContent(TankTalentNode node)
    {
        currentNode = node;
        upgradeButton.Object.SetActive(!node.typeUnlocked);
        upgradeButton.IsUsable = node.canUpgrade;
        (costCountText.Text, costTypeImage.Name) = (Numerals.Of(node.costCount), SpritePoolController.GetSprite($"{node.costType}"));
        content.Text = Localization.Get($"Tal_{node.nodeType}", node.count);
    }

    /// <summary>Nothing yet: the game server sells no talents.</summary>
    public void RequestUpGradeTankTalent() { }

    protected override void OnCreate() => instance = this;

    /// <summary>Nothing yet: all tanks have the same samples.</summary>
    protected override void Show() { }
}

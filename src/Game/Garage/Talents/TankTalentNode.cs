namespace Game.Garage.Talents;

/// <summary>A talent of a tank, and the head of all that grow from it: up to four, one on each side.</summary>
public sealed partial class TankTalentNode : UiComponent
{
    /// <summary>Units from a node to the next, and across the line between them.</summary>
    const float OFFSET = 160, LINE_WIDTH = 10;

    static readonly Color unlockedBGColor = Color.White.Fade(0.238f), lockedBGColor = Color.Black.Fade(0.1f);

    /// <summary>In the order in which trees are written and read.</summary>
    static readonly (Direction Side, string Link)[] Sides =
        [(Direction.Up, "up_node"), (Direction.Down, "down_node"), (Direction.Left, "left_node"), (Direction.Right, "right_node")];

    readonly Dictionary<Direction, TankTalentNode> children = [];

    public required Graphic bg { get; init; }
    public required Icon image { get; init; }
    public required Label content { get; init; }
    public required VScale Press { get; init; }

    /// <summary>To each side, hidden until there is a node.</summary>
    public required IReadOnlyDictionary<Direction, UiObject> Lines { get; init; }

    public TalentNodeType nodeType { get; set; }
    public int count { get; set; } = 1;
    public CurrencyType costType { get; set; }
    public int costCount { get; set; } = 10;
    public TankType tankType { get; private set; } = TankType.E1;
    public int id { get; private set; }
    public int parentID { get; private set; }
    public bool typeUnlocked { get; private set; }
    public bool canUpgrade { get; private set; }

    /// <summary>The node that grows from this one to a side, if there is one.</summary>
    public TankTalentNode? this[Direction side] => children.GetValueOrDefault(side);

    /// <summary>Lets a node grow from this one.</summary>
    public void Grow(Direction side, TankTalentNode child) => children[side] = child;

    public void OnClick()
    {
        Press.SetPercent(0);
        Press.Play(true);
        TankTalentNodeController.instance?.ShowNodeContent(this);
    }

    /// <summary>Puts a child beside this node, and draws the line to it.</summary>
    public void PrepareNodePosAndLine(TankTalentNode child, Direction side)
    {
        var way = side switch { Direction.Up => Vector2.UnitY, Direction.Down => -Vector2.UnitY, Direction.Left => -Vector2.UnitX, _ => Vector2.UnitX };
        child.Rect.At = Rect.At + way * OFFSET;
        Lines[side].At = way * OFFSET / 2;
        Lines[side].Size = way.X == 0 ? new(LINE_WIDTH, OFFSET - Rect.Height) : new(OFFSET - Rect.Width, LINE_WIDTH);
        Lines[side].SetActive(true);
    }

    /// <summary>Gives this node back for others to use, with all that grow from it.</summary>
    public void RemoveAllSubNodes()
    {
        foreach (var (side, _) in Sides)
            Prune(side);
        TankTalentNodeController.RecycleToPool(this);
    }

    protected override void OnDestroy() => TankTalentNodeController.RemoveFromPool(this);

    void Prune(Direction side)
    {
        if (children.Remove(side, out var child))
            child.RemoveAllSubNodes();
        Lines[side].SetActive(false);
    }
}

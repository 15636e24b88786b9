using Game.Garage.Talents;

namespace Game.DevTools.Talents;

/// <summary>The talents of one tank, as a designer has placed them.</summary>
sealed class TankTalentDesignRoot : Component
{
    public required TankType tankType { get; init; }
    public required TankTalentNode rootNode { get; init; }

    /// <summary>Numbers the nodes, and puts them in their places.</summary>
    public void DesignNode() => rootNode.InitDesignNode(0, -1);

    public JsonValue CollectNodesData()
    {
        var nodes = JsonValue.Array();
        rootNode.WriteToJsonNode(nodes);
        DLog.L(nodes.ToJson);
        return nodes;
    }
}

/*
 * Fills the tree of the screen from one of two sample lists, then shows the root as if it had been
 * clicked. The lists must keep the order that InitByJson checks: each node at the index of its id,
 * and behind its parent.
 */
namespace Game.Garage.Talents;

// Trees to try the screen with.
public sealed partial class TankTalentNodeController
{
    const string testJson3 = """
        [
          [0, -1, "Health", 5, "diamond", 10, { "up_node": 1, "down_node": 3, "left_node": 5, "right_node": 7 }],
          [1, 0, "Armor", 2, "diamond", 20, { "up_node": 2 }],
          [2, 1, "TiltArmor", 1, "cube", 3],
          [3, 0, "InnerDefence", 2, "diamond", 20, { "down_node": 4 }],
          [4, 3, "RepairRobot", 1, "cube", 5],
          [5, 0, "Speed", 3, "diamond", 20, { "left_node": 6 }],
          [6, 5, "PartsRecycling", 10, "coin", 900],
          [7, 0, "Damage", 4, "diamond", 30, { "up_node": 8, "down_node": 9 }],
          [8, 7, "Explosion", 5, "cube", 4],
          [9, 7, "CD", 2, "cube", 4]
        ]
        """;

    const string testJson2 = """
        [
          [0, -1, "Health", 5, "diamond", 10, { "right_node": 1 }],
          [1, 0, "CompositeArmor", 2, "diamond", 20, { "right_node": 2 }],
          [2, 1, "EnergyAccumulation", 5, "coin", 600]
        ]
        """;

    public void InitByJson1() => Fill(testJson3);

    public void InitByJson2() => Fill(testJson2);

    /// <summary>
    /// May be called again for another tree: nodes on sides that the new one lacks go to the pool,
    /// and the others are reused.
    /// </summary>
    void Fill(string tree)
    {
        rootNode.InitByJson(JsonValue.Parse(tree), 0, tankType = TankType.E1);
        ShowNodeContent(rootNode);
    }
}

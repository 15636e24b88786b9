/*
 * Checks the talent tree: how its nodes are laid out, pooled, read from JSON and written back. The
 * gallery scene gives the controller, whose rootNode builds the rest of the tree from a list of
 * entries. Nodes counts those standing in the scene, while nodes not needed wait in the static
 * nodePool for the next tree.
 */
using Game.Garage.Talents;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>Talents can be designed and looked at, and not be had.</summary>
public sealed class TalentTests
{
    static TankTalentNodeController Talents => TankTalentNodeController.instance!;

    static TankTalentNode[] Nodes => [.. Scene.FindAll<TankTalentNode>()];

    static void Open(string scene)
    {
        Localization.language = "English";
        Scene.Load(scene);
        Frames(2);
    }

    [GameTest]
    public void A_tree_grows_beside_its_root_and_gives_back_what_a_smaller_one_does_not_need()
    {
        Open("Gallery/Talents");
        var (root, armor) = (Talents.rootNode, Talents.rootNode[Direction.Up]!);
        Assert.That((Nodes.Length, armor.nodeType, armor.id, armor.parentID, armor.Rect.At - root.Rect.At), Is.EqualTo((10, TalentNodeType.Armor, 1, 0, new Vector2(0, 160))));
        var line = root.Lines[Direction.Up];
        // The line spans the gap between two nodes 160 apart: its centre lies halfway, at 80, and
        // its length is 160 less one node's height.
        Assert.That((line.IsActive, line.At, line.Size), Is.EqualTo((true, new Vector2(0, 80), new Vector2(10, 160 - root.Rect.Height))));
        Talents.InitByJson2();
        // Of 10 nodes the smaller tree keeps 3, so 7 go to the pool; the root must also let go of
        // its upper child and hide the line to it.
        Assert.That((Nodes.Length, TankTalentNodeController.nodePool.Count, line.IsActive, root[Direction.Up]), Is.EqualTo((3, 7, false, (TankTalentNode?)null)));
        Talents.InitByJson1();
        Assert.That(Nodes, Has.Length.EqualTo(10));
    }

    [GameTest]
    public void A_click_tells_what_a_talent_does_and_costs_and_nobody_can_have_it()
    {
        Open("Gallery/Talents");
        UiPlay.Click(Talents.rootNode[Direction.Up]!);
        Assert.That((Talents.content.Text, Talents.costCountText.Text, Talents.costTypeImage.Name, Talents.upgradeButton.IsUsable), Is.EqualTo(("2 more armour", "20", "diamond", false)));
        Assert.That(Nodes.Select(static node => node.image.Color), Is.All.EqualTo(Color.Black));
    }

    /// <summary>
    /// In the first case 1 leads back to 0; in the second 1 names 2 on two sides; in the third both
    /// 0 and 1 name 2.
    /// </summary>
    [GameTest]
    [TestCase("""[0,-1,"Health",1,"coin",1,{"up_node":1}],[1,0,"Armor",1,"coin",1,{"up_node":0}]""", TestName = "A tree without end is refused")]
    [TestCase("""[0,-1,"Health",1,"coin",1,{"up_node":1}],[1,0,"Armor",1,"coin",1,{"up_node":2,"left_node":2}],[2,1,"CD",1,"coin",1]""", TestName = "A talent grows on one side of its parent")]
    [TestCase("""[0,-1,"Health",1,"coin",1,{"up_node":1,"left_node":2}],[1,0,"Armor",1,"coin",1,{"up_node":2}],[2,0,"CD",1,"coin",1]""", TestName = "A talent has one parent")]
    public void What_is_no_tree(string entries)
    {
        Open("Gallery/Talents");
        var tree = JsonValue.Parse($"[{entries}]");
        Assert.That(() => Talents.rootNode.InitByJson(tree, 0, TankType.E1), Throws.TypeOf<InvalidDataException>().With.Message.Contains("Talent 1 of E1"));
    }

    [GameTest]
    public void What_designers_write_is_read_as_the_same_tree()
    {
        Open("Gallery/TalentDesign");
        UiPlay.Click(Scene.FindNamed("write")!.Get<Button>());
        var written = JsonValue.Parse(STool.ReadTextFile("TankTalent.txt"));
        Assert.That(written.Members.Keys, Is.EqualTo(new[] { "E1", "T1" }));
        Open("Gallery/Talents");
        foreach (var (tank, tree) in written.Members)
        {
            // Read and written again, the tree must give the same text, so order and values of the
            // entries count too.
            Talents.rootNode.InitByJson(tree, 0, Enum.Parse<TankType>(tank));
            var again = JsonValue.Array();
            Talents.rootNode.WriteToJsonNode(again);
            Assert.That(again.ToJson(), Is.EqualTo(tree.ToJson()));
        }
    }
}

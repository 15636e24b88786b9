/*
 * Checks the trees of nodes that are built from JSON: the order in which nodes and components are
 * listed, the search for a component above, the start of a whole configuration and the lookup of
 * types by name. Two tests read the same tree, where A holds B and C, B holds D and E, E holds G,
 * and C holds F. Its badges are 1 on A, 2 on G, and 0 and 4 on C.
 */
using Game.Framework.Nodes;

namespace Tests.Framework;

public class NodeTests
{
    const string Config = """
        { "Name": "A", "Components": [{ "TypeName": "Badge", "TypeJson": "{ \"Number\": 1 }" }], "Children": [
            { "Name": "B", "Children": [{ "Name": "D" }, { "Name": "E", "Children": [{ "Name": "G", "Components": [{ "TypeName": "Badge", "TypeJson": "{ \"Number\": 2 }" }] }] }] },
            { "Name": "C", "Components": [{ "TypeName": "Badge", "TypeJson": "{}" }, { "TypeName": "Badge", "TypeJson": "{ \"Number\": 4 }" }], "Children": [{ "Name": "F" }] }] }
        """;

    [GameTest]
    public void Nodes_are_listed_by_kinship_and_components_by_branch()
    {
        var root = VNodeSturctCreator.CreatVNodeStructByJson(JsonValue.Parse(Config))!;
        // A node's children come together, then all that is below the first child, then what is
        // below the second. So F comes after G, where a listing level by level would give ABCDEFG.
        Assert.That(string.Concat(root.GetAllSubNodesIncludeSelf().Select(node => node.name)), Is.EqualTo("ABCDEGF"));
        // Components go branch by branch instead: G's 2 comes before C's 0 and 4. The 0 is the
        // badge whose JSON is empty.
        Assert.That(root.GetComponentsInChildren<Badge>().Select(badge => badge.Number), Is.EqualTo(new[] { 1, 2, 0, 4 }));
        Assert.That(root.childrenNodes[1].GetComponents<Badge>().Select(badge => badge.Number), Is.EqualTo(new[] { 0, 4 }));
        Assert.That(root.childrenNodes[0].GetComponentInChildren<Badge>()?.Number, Is.EqualTo(2));
    }

    [GameTest]
    public void The_nearest_component_above_is_found_or_missed_aloud()
    {
        var root = VNodeSturctCreator.CreatVNodeStructByJson(JsonValue.Parse(Config))!;
        var low = root.childrenNodes[1].childrenNodes[0].AddComponent<Other>();
        // The search starts from F. Its parent C has two badges, and the first, with 0, is the
        // answer, not the 1 on A further up. Is.Zero would fail on null.
        Assert.That(low.GetComponentInParent<Badge>()?.Number, Is.Zero);
        Assert.That(root.GetComponent<Badge>()!.GetComponentInParent<Other>(), Is.Null);
        AssertError("GetComponentInParent失败:Other");
    }

    [GameTest]
    public void A_tree_for_the_scene_starts_once_when_all_of_it_stands()
    {
        VNodeSturctCreator.Create("ActorConfig");
        var actor = VNodeSturctCreator.rootNode!.Get<Game.Framework.Actor>();
        Assert.That((actor.ActorName, DLoger.logLevel), Is.EqualTo(("Main", LogLevel.Module)), "the setter below the actor has run");
    }

    [GameTest]
    public void The_frame_s_own_classes_come_before_others_of_the_same_name()
    {
        // "Actor" is also the name of the class nested below, which must not be found. An unknown
        // name gives null here; it is the building of a tree that throws.
        var found = ((string[])["Actor", "SceneObject", "Badge", "NobodyKnowsIt"]).Select(VNodeSturctCreator.GetType);
        Assert.That(found, Is.EqualTo(new[] { typeof(Game.Framework.Actor), typeof(SceneObject), typeof(Badge), null }));
    }

    /// <summary>Not the one that is meant.</summary>
    sealed class Actor;

    [GameTest]
    public void A_wrong_name_says_where_it_stands() =>
        Assert.That(() => VNodeSturctCreator.CreatVNodeStructByJson(JsonValue.Parse("""{ "Name": "top", "Components": [{ "TypeName": "Tnak" }] }""")),
            Throws.TypeOf<InvalidDataException>().With.Message.Contains("\"top\": \"Tnak\""));
}

public sealed class Badge : VNodeComponent
{
    public int Number { get; set; }
}

public sealed class Other : VNodeComponent;

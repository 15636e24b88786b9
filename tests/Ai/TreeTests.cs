/*
 * Grows small trees of branches from Act leaves, steps them by hand and compares the journal that
 * the leaves write. Grow places a tree and hands its root the shared controller, so it has to come
 * before the first Step. Whether a leaf is busy or a condition holds comes from lambdas over local
 * variables, so a test changes them between two steps. The journal shows who began, who ran and
 * who ended, in order.
 */
using Game.Ai;
using Game.Ai.Trees;

namespace Tests.Ai;

/// <summary>How a tree decides, step by step, with conditions and behaviours that do as the test says.</summary>
public class TreeTests
{
    sealed class If(Func<bool> holds) : BTCondition
    {
        protected override bool ConditionCheck() => holds();
    }

    /// <summary>Writes down its name for each step, with ( where it begins and ) where it has ended.</summary>
    sealed class Act(string name, Func<bool>? isBusy = null) : BTBehaviour
    {
        protected override void OnStartBehaviour() => Probe.Write($"({name}");
        protected override void OnEndBehaviour() => Probe.Write($"{name})");
        protected override bool UpdateBehaviour()
        {
            Probe.Write(name);
            return isBusy?.Invoke() != true;
        }
    }

    /// <summary>
    /// Stands as the last behaviour of a branch that keeps the tank, and lets go of it by clearing
    /// the node from which the next step would go on.
    /// </summary>
    sealed class Forget(BTTankController mind) : BTBehaviour
    {
        protected override bool UpdateBehaviour()
        {
            mind.continueNode = null;
            return true;
        }
    }

    readonly BTTankController mind = new();
    SceneObject tree = null!;

    static SceneObject Do(params BTBehaviour[] behaviours)
    {
        var node = new SceneObject("do") { new BTBehaviourNode() };
        foreach (var behaviour in behaviours)
            node.Add(behaviour);
        return node;
    }

    void Grow(params SceneObject[] branches)
    {
        tree = new("tree") { new BTNode(), branches };
        Place(tree);
        tree.Get<BTNode>().Init(mind);
    }

    string Step()
    {
        // What ran before but was not reached in this step writes its end only in the last pass,
        // which is why "a)" comes after "(b b". A kept node takes the place of the root, so
        // nothing above it is asked.
        var parts = tree.FindAllBelow<BTObject>();
        parts.ForEach(static part => part.BeforeUpdateAction());
        (mind.continueNode ?? tree.Get<BTNode>()).UpdateAction();
        parts.ForEach(static part => part.AfterUpdateAction());
        return Probe.Read();
    }

    [GameTest]
    public void What_is_busy_lets_nobody_else_begin()
    {
        var isBusy = false;
        Grow(Do(new Act("a", () => isBusy), new Act("b")), Do(new Act("c")));
        Assert.That(Step(), Is.EqualTo("(a a (b b (c c"));
        // A busy "a" does not hold up "b" beside it in the same branch, but it does keep the step
        // from reaching "c", which therefore ends.
        isBusy = true;
        Assert.That(Step(), Is.EqualTo("a b c)"));
        isBusy = false;
        Assert.That(Step(), Is.EqualTo("a b (c c"));
    }

    [GameTest]
    public void Conditions_open_a_branch_which_then_has_the_step()
    {
        var (first, second) = (true, true);
        Grow(new SceneObject("if") { new BTConditionNode(), new If(() => first), new If(() => second), Do(new Act("a")) }, Do(new Act("b")));
        Assert.That(Step(), Is.EqualTo("(a a"));
        second = false;
        Assert.That(Step(), Is.EqualTo("(b b a)"));
        (first, second) = (false, true);
        Assert.That(Step(), Is.EqualTo("b"));
    }

    [GameTest]
    public void A_branch_may_keep_the_tank_until_it_lets_go()
    {
        var (holds, isBusy) = (true, true);
        Grow(new SceneObject("if") { new BTConditionNode { isContinueNode = true }, new If(() => holds), Do(new Act("a", () => isBusy)), Do(new Forget(mind)) }, Do(new Act("b")));
        Assert.That(Step(), Is.EqualTo("(a a"));
        holds = false;
        Assert.That(Step(), Is.EqualTo("a"), "nobody asks any more");
        isBusy = false;
        // The tuple is filled from left to right, so the node is read after the step in which
        // Forget has run.
        Assert.That((Step(), mind.continueNode), Is.EqualTo(("a", (BTNode?)null)));
        Assert.That(Step(), Is.EqualTo("(b b a)"));
    }
}

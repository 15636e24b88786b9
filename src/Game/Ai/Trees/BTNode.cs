namespace Game.Ai.Trees;

/// <summary>
/// A place in the tree by which the computer decides what a tank does. Each step, it asks the nodes below it in turn, until one has something to do.
/// </summary>
public class BTNode : VComponent
{
    protected BTNode[] subNodes { get; private set; } = [];
    protected BTTankController btTankController { get; private set; } = null!;

    /// <summary>The tree begins to decide for a tank.</summary>
    public virtual void Init(BTTankController controller)
    {
        btTankController = controller;
        subNodes = Array.ConvertAll(Object.Children.ToArray(), static child => child.Get<BTNode>());
        foreach (var node in subNodes)
            node.Init(controller);
    }

    /// <summary>Decides for this step. False if nobody here has anything to do.</summary>
    public virtual bool UpdateAction()
    {
        foreach (var node in subNodes)
            if (node.UpdateAction())
                return true;
        return subNodes.Length == 0;
    }
}

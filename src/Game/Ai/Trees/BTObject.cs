namespace Game.Ai.Trees;

/// <summary>A condition or a behaviour. It lies on the node that it belongs to, and is told of every step.</summary>
public abstract class BTObject : VComponent
{
    protected BTNode myNode { get; private set; } = null!;

    /// <summary>Whose tree it is: there is all that the computer knows.</summary>
    protected BTTankController btTankController { get; private set; } = null!;

    public void Init(BTTankController controller, BTNode node) => (btTankController, myNode) = (controller, node);

    /// <summary>A step begins.</summary>
    public abstract void BeforeUpdateAction();

    /// <summary>The tree has decided what to do in this step.</summary>
    public virtual void AfterUpdateAction() { }

    /// <summary>The tree goes on from above it from now on, as if nothing had been before.</summary>
    public virtual void ContinueNodeTreeReset() { }
}

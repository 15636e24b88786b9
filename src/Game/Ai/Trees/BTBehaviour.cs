namespace Game.Ai.Trees;

/// <summary>Something that a tank does while its node is reached.</summary>
public abstract class BTBehaviour : BTObject
{
    bool thisFrameActioned, lastFrameActioned;

    /// <summary>Does it for a step. False while it is busy.</summary>
    public bool Act()
    {
        thisFrameActioned = true;
        if (!lastFrameActioned)
            OnStartBehaviour();
        return UpdateBehaviour();
    }

    public sealed override void BeforeUpdateAction() => (lastFrameActioned, thisFrameActioned) = (thisFrameActioned, false);

    public sealed override void AfterUpdateAction()
    {
        if (!thisFrameActioned && lastFrameActioned)
            OnEndBehaviour();
    }

    public sealed override void ContinueNodeTreeReset() => thisFrameActioned = lastFrameActioned = false;

    /// <summary>The tank begins to do this: in the step before, it did not.</summary>
    protected virtual void OnStartBehaviour() { }

    /// <summary>The tank does this no more: in the step before, it did.</summary>
    protected virtual void OnEndBehaviour() { }

    /// <summary>True if it is done, or there is nothing to do: others may have their turn.</summary>
    protected abstract bool UpdateBehaviour();
}

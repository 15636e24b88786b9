namespace Game.Ai.Trees;

/// <summary>Something that a tank may have noticed.</summary>
public abstract class BTCondition : BTObject
{
    bool thisFrameState, lastFrameState;

    /// <summary>Whether it holds in this step.</summary>
    public bool Check()
    {
        thisFrameState = ConditionCheck();
        if (thisFrameState != lastFrameState)
            OnStateChange(thisFrameState);
        return thisFrameState;
    }

    public sealed override void BeforeUpdateAction() => (lastFrameState, thisFrameState) = (thisFrameState, false);

    protected abstract bool ConditionCheck();

    /// <summary>The condition holds now and did not in the step before, or the other way round.</summary>
    protected virtual void OnStateChange(bool state) { }
}

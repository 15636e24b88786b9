namespace Game.Ai.Trees;

/// <summary>Does all that lies on it, at the same time.</summary>
public sealed class BTBehaviourNode : BTNode
{
    List<BTBehaviour> btBehaviours = [];

    public override void Init(BTTankController controller)
    {
        base.Init(controller);
        btBehaviours = [.. Object.Components.ToArray().OfType<BTBehaviour>()];
        foreach (var behaviour in btBehaviours)
            behaviour.Init(controller, this);
    }

    /// <summary>True while any of it is still busy: then nothing else is decided.</summary>
    public override bool UpdateAction()
    {
        var isBusy = false;
        foreach (var behaviour in btBehaviours)
            isBusy |= !behaviour.Act();
        return isBusy;
    }
}

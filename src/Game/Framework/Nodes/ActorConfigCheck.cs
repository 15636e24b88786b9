namespace Game.Framework.Nodes;

/// <summary>Builds the tree that designers describe in "ActorConfig".</summary>
sealed class ActorConfigCheck : ContentCheck
{
    public override IEnumerable<string> Faults()
    {
        VNodeSturctCreator.Create("ActorConfig");
        return [];
    }
}

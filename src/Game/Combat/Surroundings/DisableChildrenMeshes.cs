namespace Game.Combat.Surroundings;

/// <summary>Hides its object with all below it. What can be touched there still can.</summary>
public sealed class DisableChildrenMeshes : VComponent
{
    protected override void OnCreate()
    {
        foreach (var part in Object.FindAllBelow<ModelView>())
            part.IsEnabled = false;
    }
}

using Game.Combat.Paints;

namespace Game.Combat.FlyOuts;

/// <summary>A part that can leave its tank, such as a drone. On the tank it hides in bushes with it; away from it, it is seen.</summary>
public abstract class TankSubObject : VComponent
{
    HealthColor? healthColor;
    ModelView[] meshes = [];

    /// <summary>The tank has launched it.</summary>
    public void OnFlyOut()
    {
        healthColor.Alive()?.RemoveRenderers(meshes);
        ShowMesh(true);
    }

    /// <summary>The tank has it back.</summary>
    public void OnFlyBack() => healthColor.Alive()?.AddMeshRenderers(meshes);

    public void ShowMesh(bool show)
    {
        foreach (var mesh in meshes)
            mesh.IsEnabled = show;
    }

    protected override void OnStart()
    {
        healthColor = Object.FindAbove<HealthColor>();
        meshes = [.. Object.FindAllBelow<ModelView>()];
    }
}

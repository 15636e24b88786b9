using Game.Combat.Paints;

namespace Game.Combat.FlyOuts;

/// <summary>A part that can leave its tank, such as a drone. On the tank it hides in bushes with it; away from it, it is seen.</summary>
public abstract class TankSubObject : VComponent
{
    HealthColor? healthColor;
    ModelView[] meshes = [];
    SceneObject? mount;
    bool inBush;

    /// <summary>The tank has launched it.</summary>
    public void OnFlyOut() => ShowMesh(true);

    /// <summary>The tank has it back.</summary>
    public void OnFlyBack() => ShowMesh(!inBush);

    public void ShowMesh(bool show)
    {
        foreach (var mesh in meshes)
            mesh.IsEnabled = show;
    }

    protected override void OnStart()
    {
        (healthColor, mount) = (Object.FindAbove<HealthColor>(), Object.Parent);
        meshes = [.. Object.FindAllBelow<ModelView>()];
        if (healthColor == null)
            return;
        healthColor.ignoreMeshRenderers = [.. healthColor.ignoreMeshRenderers, .. meshes];
        healthColor.onGetInBush += Hide;
    }

    protected override void OnDestroy() => healthColor?.onGetInBush -= Hide;

    void Hide(bool inB)
    {
        inBush = inB;
        ShowMesh(!inB || Object.Parent != mount);
    }
}

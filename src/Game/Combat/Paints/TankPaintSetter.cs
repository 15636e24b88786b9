namespace Game.Combat.Paints;

/// <summary>For who makes models and paints: names in the log which materials a model wears, and blackens one part, to tell it from the others.</summary>
public sealed class TankPaintSetter : BaseBehaviour
{
    /// <summary>The part to blacken, if any.</summary>
    public ModelView? meshRenderer { get; init; }

    protected override void OnStart()
    {
        var materials = new List<Material>();
        foreach (var part in Object.FindAllBelow<ModelView>())
            if (materials.Contains(part.Material))
                DLoger.L($"重复材质球{part.Material.Name}", LogLevel.Test);
            else
                materials.Add(part.Material);
        foreach (var material in materials)
            DLoger.L($"材质球{material.Name}", LogLevel.Test);
        if (meshRenderer != null)
            meshRenderer.Color = Color.Black; // and not the material's, which others may share
    }
}

namespace Engine.Drawing;

/// <summary>Shows a shape where its object is.</summary>
public sealed class ModelView : Visual<ModelView>
{
    public required Shape Shape { get; set; }

    /// <summary>What the team-coloured parts of the shape are painted in.</summary>
    public Color TeamColor { get; set; } = Color.White;

    /// <summary>Others may wear it too: see <see cref="OwnMaterial"/>.</summary>
    public Material Material { get; set; } = Material.Plain;

    /// <summary>Multiplies that of the material, for this view alone. What has an alpha below 1 is seen through.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>If given, hatching of this colour shows where it is behind scenery, or behind something as large as that.</summary>
    public Color? HiddenColor { get; set; }

    public bool CastsShadow { get; set; } = true;

    /// <summary>The space in the world that it takes; none while its shape is still on its way.</summary>
    public Bounds Bounds => OwnBounds.In(Object.ToWorld);

    /// <summary>The space that it takes in the measure of its object: however that is turned, it stays as tight.</summary>
    public Bounds OwnBounds => (Shape as Mesh ?? Bakery.GetAny((ModelPiece)Shape) ?? Bakery.Get((ModelPiece)Shape, 1))?.Bounds ?? Bounds.None;

    /// <summary>The space in the world that all below an object takes.</summary>
    public static Bounds RoomOf(SceneObject tree) => tree.FindAllBelow<ModelView>().Aggregate(Bounds.None, static (all, view) => all.With(view.Bounds));

    /// <summary>A copy of the material that nobody else wears. The second call gives the same one.</summary>
    public Material OwnMaterial => own == Material ? own : own = Material = Material.Copy();

    Material? own;
}

namespace Game.Tanks.Kit;

/// <summary>Shows on a mere model how much a tank has been through: soot lies on it, and a wreck glows and has lost its key.</summary>
public sealed class Soot : Component
{
    /// <summary>From 0, as new, to 1, a wreck.</summary>
    public float Share
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
                (view.OwnMaterial.Soot, view.OwnMaterial.Embers) = (field, field < 1 ? 0 : 1);
            Object.FindPart("key")?.SetActive(field < 1);
        }
    }
}

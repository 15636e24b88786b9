namespace Game.Tanks.Kit;

/// <summary>Shows how much a tank has been through: its parts blacken, each in its own way, and a wreck has lost its key.</summary>
public sealed class Soot : Component
{
    static readonly Color Burnt = Color.Hex(0x4B413B);

    /// <summary>From 0, as new, to 1, a wreck.</summary>
    public float Share
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
                view.Color = Color.Lerp(Color.White, Burnt, field * (0.6f + 0.4f * Noise.Pick(view.Object.Name.Length)));
            Object.FindPart("key")?.SetActive(field < 1);
        }
    }
}

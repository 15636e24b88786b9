using Engine.Desktop.Drawing;

namespace Engine.Desktop.Effects;

/// <summary>Draws smoke, fire, sparks, trails and marks on the ground: all that is neither solid nor water.</summary>
sealed class EffectPainter(Lighting lighting) : IDisposable
{
    readonly Lighting lighting = lighting;

    /// <summary>Runs after all solid things and the water of a view.</summary>
    public void Draw(in View view) { }

    public void Dispose() { }
}

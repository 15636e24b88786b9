using System.Runtime.InteropServices;
using Engine.Desktop.Drawing;
using Raylib_cs;

namespace Engine.Desktop.Effects;

/// <summary>Draws smoke, fire, sparks, trails and marks on the ground: all that is neither solid nor water.</summary>
sealed class EffectPainter(Lighting lighting) : IDisposable
{
    readonly LitShader shader = new("effect.vert", "effect.frag");
    readonly EffectBatch batch = new();
    readonly QuadBuffer buffer = new();

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead(Quality quality) => shader.For(quality);

    /// <summary>Runs after all solid things and the water of a view.</summary>
    public void Draw(in View view)
    {
        batch.Gather(view);
        if (batch.Vertices.IsEmpty)
            return;
        var program = lighting.Use(shader, view);
        var toSun = Daylight.Current.ToSun;
        program.Set("sunInView", new Vector3(Vector3.Dot(toSun, view.Right), Vector3.Dot(toSun, view.Up), -Vector3.Dot(toSun, view.Forward)));
        Rlgl.DisableBackfaceCulling();
        buffer.Draw(batch.Vertices);
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>Adds up all that would be drawn.</summary>
    public void AddTo(ref HashCode sum, in View view)
    {
        batch.Gather(view);
        sum.AddBytes(MemoryMarshal.AsBytes(batch.Vertices));
    }

    public void Dispose()
    {
        shader.Dispose();
        buffer.Dispose();
    }
}

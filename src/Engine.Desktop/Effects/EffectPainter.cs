using System.Runtime.InteropServices;
using Engine.Desktop.Drawing;
using Raylib_cs;

namespace Engine.Desktop.Effects;

/// <summary>Draws smoke, fire, sparks, trails and marks on the ground: all that is neither solid nor water.</summary>
sealed class EffectPainter(Lighting lighting) : IDisposable
{
    /// <summary>A quad of no size.</summary>
    static readonly EffectVertex[] Nothing = new EffectVertex[4];

    readonly LitShader groundShader = new("effect.vert", "effect.frag", "ON_GROUND"), airShader = new("effect.vert", "effect.frag");
    readonly EffectBatch batch = new();
    readonly QuadBuffer buffer = new();

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead(Quality quality)
    {
        groundShader.For(quality);
        airShader.For(quality);
    }

    /// <summary>Runs after all solid things and the water of a view.</summary>
    public void Draw(in View view)
    {
        batch.Gather(view);
        if (batch.Vertices.IsEmpty)
            return;
        Rlgl.DisableBackfaceCulling();
        Draw(groundShader, batch.Marks, view);
        Draw(airShader, batch.Air, view);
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
        groundShader.Dispose();
        airShader.Dispose();
        buffer.Dispose();
    }

    void Draw(LitShader shader, ReadOnlySpan<EffectVertex> corners, in View view)
    {
        var program = lighting.Use(shader, view);
        var toSun = Daylight.Current.ToSun;
        program.Set("sunInView", new Vector3(Vector3.Dot(toSun, view.Right), Vector3.Dot(toSun, view.Up), -Vector3.Dot(toSun, view.Forward)));
        buffer.Draw(corners.IsEmpty ? Nothing : corners); // a driver finishes a shader when it first draws, and that should not be at the first shot
    }
}

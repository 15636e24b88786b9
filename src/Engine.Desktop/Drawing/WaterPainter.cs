/*
 * Gathers the water a view can see as instances of its meshes and draws them in batches.
 * Neighbours in Water.All with the same look share a batch, and Flush sets that look and draws.
 * The two shaders and the batches are freed in Dispose; the lighting and meshes passed in are not.
 */
namespace Engine.Desktop.Drawing;

/// <summary>Draws pools and lakes, over what lies in them.</summary>
sealed class WaterPainter(Lighting lighting, MeshStore meshes) : IDisposable
{
    readonly LitShader shader = new("water.vert", "water.frag"), calmShader = new("water.vert", "water.frag", "CALM");
    readonly Batches batches = new();

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead(Quality quality)
    {
        shader.For(quality);
        calmShader.For(quality);
    }

    public void Draw(in View view)
    {
        var frustum = new Frustum(view.ToClip);
        Water? look = null;
        foreach (var water in Water.All)
        {
            var place = water.Object.ToWorld;
            if (!view.Shows(water.Object) || meshes.Find(water.Shape, 1) is not { Indices.Length: > 0 } mesh || !frustum.Sees(mesh.Bounds.In(place)))
                continue;
            // The look is set once per flush, so what is gathered goes out before another look
            // comes in: A, A, B, A makes three flushes.
            if (look != null && (look.Shallow, look.Deep, look.Clearness, look.IsCalm) != (water.Shallow, water.Deep, water.Clearness, water.IsCalm))
                Flush(view, look);
            look = water;
            // Rise goes with each instance, so waters that differ only in it still share a flush.
            batches.Add(meshes.Get(mesh), Instance.At(place) with { Tint = new(water.Rise, 0, 0, 0) });
        }
        if (look != null)
            Flush(view, look);
    }

    public void Dispose()
    {
        shader.Dispose();
        calmShader.Dispose();
        batches.Dispose();
    }

    void Flush(in View view, Water look)
    {
        var program = lighting.Use(look.IsCalm ? calmShader : shader, view);
        program.Set("shallowColor", look.Shallow.ToLight());
        program.Set("deepColor", look.Deep.ToLight());
        program.Set("clearness", look.Clearness);
        batches.Draw();
    }
}

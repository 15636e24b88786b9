using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Shows where things are that scenery or a great toy hides: see <see cref="ModelView.HiddenColor"/>. It draws after these, and before all else.</summary>
sealed unsafe class HiddenPainter : IDisposable
{
    /// <summary>What is drawn compared to what is there.</summary>
    const uint NearerOrAsNear = 0x203, Farther = 0x204;

    /// <summary>Without it, what is hidden stays so.</summary>
    static readonly delegate* unmanaged<uint, void>* CompareDepth = (delegate* unmanaged<uint, void>*)DriverCall.Find("glDepthFunc");

    readonly Lazy<ShaderProgram> shader = new(static () => new("hidden.frag", ShaderCode.Read("hidden.vert"), ShaderCode.Read("hidden.frag")));
    readonly Batches things = new();
    bool hasDrawn;

    /// <summary>Whether it is ready to draw, but never has. A driver finishes a shader only then, which takes as long as a frame: it should begin with something that nobody sees.</summary>
    public bool IsUntried => shader.IsValueCreated && !hasDrawn;

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead() => _ = shader.Value;

    public void Add(GpuMesh mesh, in Matrix4x4 place, Color color)
    {
        if (CompareDepth != null)
            things.Add(mesh, Instance.At(place) with { Tint = new(color.R, color.G, color.B, 1) });
    }

    /// <summary>Draws what has been added for this view, and forgets it.</summary>
    public void Draw(in View view)
    {
        if (things.IsEmpty)
            return;
        var program = shader.Value;
        program.Use();
        program.Set("toClip", view.ToClip);
        program.Set("eye", view.Eye);
        (*CompareDepth)(Farther);
        Rlgl.DisableDepthMask();
        things.Draw();
        hasDrawn = true;
        Rlgl.EnableDepthMask();
        (*CompareDepth)(NearerOrAsNear);
    }

    public void Dispose()
    {
        things.Dispose();
        if (shader.IsValueCreated)
            shader.Value.Dispose();
    }
}

using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Shows where things are that scenery hides: see <see cref="ModelView.HiddenColor"/>. It draws after the scenery, and before all else.</summary>
sealed unsafe class HiddenPainter : IDisposable
{
    /// <summary>What is drawn compared to what is there.</summary>
    const uint NearerOrAsNear = 0x203, Farther = 0x204;

    /// <summary>The library has no word for it. Without it, what is hidden stays so.</summary>
    static readonly delegate* unmanaged<uint, void> compareDepth = Find("glDepthFunc");

    readonly Lazy<ShaderProgram> shader = new(static () => new("hidden.frag", ShaderCode.Read("hidden.vert"), ShaderCode.Read("hidden.frag")));
    readonly Batches things = new();

    /// <inheritdoc cref="Renderer.LookAhead"/>
    public void LookAhead() => _ = shader.Value;

    public void Add(GpuMesh mesh, in Matrix4x4 place, Color color)
    {
        if (compareDepth != null)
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
        compareDepth(Farther);
        Rlgl.DisableDepthMask();
        things.Draw();
        Rlgl.EnableDepthMask();
        compareDepth(NearerOrAsNear);
    }

    public void Dispose()
    {
        things.Dispose();
        if (shader.IsValueCreated)
            shader.Value.Dispose();
    }

    static delegate* unmanaged<uint, void> Find(string function)
    {
        var library = OperatingSystem.IsWindows() ? "opengl32" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        return NativeLibrary.TryLoad(library, out var driver) && NativeLibrary.TryGetExport(driver, function, out var found)
            ? (delegate* unmanaged<uint, void>)found : null;
    }
}

using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Calls of the graphics driver for which Raylib has no word. It makes them itself, though, on each system, and keeps their addresses in variables that others can read.</summary>
static unsafe class DriverCall
{
    /// <summary>The variable with the address of a call such as glFlush, which each new window sets anew; null if this Raylib hides it.</summary>
    public static nint* Find(string name) =>
        NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out var raylib) && NativeLibrary.TryGetExport(raylib, "glad_" + name, out var variable)
            ? (nint*)variable : null;
}

using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>Keeps the input method of Windows away from the game while nobody writes: it would swallow the keys that steer.</summary>
static unsafe partial class InputMethod
{
    const uint Default = 0x10;

    [ThreadStatic] static bool? isOn;

    /// <param name="isWanted">Whether a text field has the keyboard.</param>
    public static void Follow(bool isWanted)
    {
        if (isOn == isWanted || !OperatingSystem.IsWindows())
            return;
        isOn = isWanted;
        AssociateContext((nint)Raylib.GetWindowHandle(), 0, isWanted ? Default : 0);
    }

    [LibraryImport("imm32", EntryPoint = "ImmAssociateContextEx")]
    private static partial int AssociateContext(nint window, nint context, uint flags);
}

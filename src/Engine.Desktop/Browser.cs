using System.ComponentModel;
using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>The program in which the player reads pages of the web.</summary>
static class Browser
{
    public static void Show(Uri link)
    {
        try
        {
            Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception error)
        {
            Log.Warn($"No browser shows {link}: {error.Message}");
        }
    }
}

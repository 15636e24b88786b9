using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Desktop.Notices;

/// <summary>A message by the means of the system, for machines on which the game can open no window.</summary>
static partial class SystemNotice
{
    const string Title = "Clatterfield";
    const uint ErrorMark = 0x10;

    /// <summary>What desktops on Linux have for this, with what stands before the text.</summary>
    static readonly string[][] Programs = [["zenity", "--error", "--no-markup", $"--title={Title}", "--text"], ["kdialog", "--title", Title, "--error"], ["xmessage", "-center"]];

    /// <summary>Waits until the player has read it. Where there is no such means, it does nothing.</summary>
    public static void Show(string text)
    {
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, Title, ErrorMark);
        else
            _ = Array.Exists(Programs, program => TryRun([.. program, text]));
    }

    static bool TryRun(string[] words)
    {
        try
        {
            using var program = Process.Start(new ProcessStartInfo(words[0], words[1..]) { RedirectStandardError = true })!;
            program.StandardError.ReadToEnd();
            program.WaitForExit();
            return true;
        }
        catch (Win32Exception) // there is no such program
        {
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint type);
}

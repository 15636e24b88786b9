using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Lets the window fill its monitor, and puts it back where it was. It only loses its frame: the monitor keeps its resolution, and other windows can lie above.
/// </summary>
sealed class FullScreen
{
    Vector2 place, size;
    bool isOn, wasMaximized;

    /// <summary>Does what is wanted, unless it has been done.</summary>
    public void Follow(bool isWanted)
    {
        if (isWanted == isOn)
            return;
        isOn = isWanted;
        if (isOn)
            Fill();
        else
            GoBack();
    }

    void Fill()
    {
        wasMaximized = Raylib.IsWindowMaximized();
        if (wasMaximized)
            Raylib.RestoreWindow();
        (place, size) = (Raylib.GetWindowPosition(), SizeNow);
        var monitor = Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        Raylib.SetWindowSize(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
    }

    void GoBack()
    {
        Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)place.X, (int)place.Y);
        if (wasMaximized)
            Raylib.MaximizeWindow();
    }

    /// <summary>As the system counts it: only on a Mac not in pixels.</summary>
    static Vector2 SizeNow => OperatingSystem.IsMacOS() ? new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) : new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
}

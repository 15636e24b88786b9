using Engine.Desktop.Drawing;

namespace Engine.Desktop.Ui;

/// <summary>Draws the canvases of the user interface.</summary>
sealed class UiPainter : IDisposable
{
    /// <summary>Draws the canvases that stand in the scene, last of all in a view.</summary>
    public void DrawScene(in View view) { }

    /// <summary>Draws the canvases that lie flat on the screen, when all cameras are done.</summary>
    public void DrawScreen() { }

    public void Dispose() { }
}

namespace Engine.Drawing;

/// <summary>
/// A picture that a <see cref="Camera"/> draws, for a user interface or a file. What nothing covers is see-through if the camera's backdrop is.
/// </summary>
/// <param name="width">Pixels.</param>
/// <param name="height">Pixels.</param>
public sealed class Picture(int width, int height)
{
    readonly List<TaskCompletionSource<byte[]>> orders = [];

    public int Width => width;
    public int Height => height;

    /// <summary>Whether somebody waits for a copy.</summary>
    internal bool IsWanted => orders.Count > 0;

    /// <summary>What a camera has drawn here when the next frame is seen, as a PNG file. Without a window it never comes.</summary>
    public Task<byte[]> ToPng()
    {
        var order = new TaskCompletionSource<byte[]>(TaskCreationOptions.RunContinuationsAsynchronously);
        orders.Add(order);
        return order.Task;
    }

    internal void Deliver(byte[] png)
    {
        foreach (var order in orders)
            order.SetResult(png);
        orders.Clear();
    }
}

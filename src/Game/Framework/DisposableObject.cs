namespace Game.Framework;

/// <summary>Something that has to let go of what it holds, once.</summary>
public abstract class DisposableObject : IDisposable
{
    public bool IsDisposed { get; private set; }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        DoDispose();
    }

    protected abstract void DoDispose();
}

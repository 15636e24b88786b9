namespace Game.Combat;

/// <summary>Something that is kept as it is until this is disposed of. A second time does nothing.</summary>
sealed class Hold(Action letGo) : IDisposable
{
    Action? letGo = letGo;

    public void Dispose()
    {
        var last = letGo;
        letGo = null;
        last?.Invoke();
    }
}

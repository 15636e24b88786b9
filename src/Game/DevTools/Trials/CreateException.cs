namespace Game.DevTools.Trials;

/// <summary>Space makes a fault, to see who hears of it.</summary>
sealed class CreateException : Component
{
    public string exc { get; init; } = "fdafda";

    protected override void OnUpdate()
    {
        if (InputDevices.WasPressed(Key.Space))
            throw new InvalidOperationException(exc);
    }
}

namespace Game.Battle.Chapters.E6;

/// <summary>Lets a plug do what the water of a <see cref="Basin"/> does.</summary>
sealed class Outlet : Component
{
    public required Basin Basin { get; init; }
    public required PlugChain Chain { get; init; }

    protected override void OnUpdate() => (Chain.IsOut, Chain.IsRunning, Chain.Level) = (Basin.IsOpen, Basin.Falls, Basin.Height);
}

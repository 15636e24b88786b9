namespace Game.Framework;

/// <summary>Brings work home to the thread of the game.</summary>
public interface IMainThreadAsync
{
    /// <summary>Does something on the game's thread. Call it from any thread.</summary>
    void Post(Action action);
}

namespace Game.Combat.Cooldowns;

/// <summary>Something that runs out by itself. <see cref="TimeCDController.Join"/> lets it know of every frame.</summary>
public interface ITimed
{
    /// <param name="dt">Game time since the last frame, in seconds.</param>
    void UpdateTime(float dt);
}

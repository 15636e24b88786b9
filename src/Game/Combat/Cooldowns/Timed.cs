namespace Game.Combat.Cooldowns;

/// <summary>Something that runs out by itself, in the game time of the battle.</summary>
public abstract class Timed
{
    protected Timed() => TimeCDController.Join(this);

    /// <param name="dt">Game time since the last frame, in seconds.</param>
    public abstract void UpdateTime(float dt);
}

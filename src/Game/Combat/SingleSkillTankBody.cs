namespace Game.Combat;

/// <summary>A tank with a skill.</summary>
public abstract class SingleSkillTankBody : NetTankBody
{
    /// <param name="touchPos">Where the player points, in pixels.</param>
    public abstract void ActivateFirstSkill(Vector2 touchPos);
}

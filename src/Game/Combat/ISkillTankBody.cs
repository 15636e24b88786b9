namespace Game.Combat;

/// <summary>A tank with a second skill.</summary>
public interface ISkillTankBody
{
    /// <param name="touchPos">Where the player points, in pixels.</param>
    void ActivateSecondSkill(Vector2 touchPos);
}

using Game.Combat;

namespace Game.Battle.Results;

/// <summary>A player's line in the table at the end of a battle.</summary>
/// <param name="result">1 for a victory, 0 for a draw, -1 for a defeat.</param>
/// <param name="tank_type">A <see cref="TankType"/>.</param>
/// <param name="shell_type">An <see cref="ExplosionObjectType"/>.</param>
[Wire]
public partial record struct UnetSimplePVPReport(int id, string? nickname, int result, int tank_type, int shell_type, int team_id, int score, bool mvp,
    int kill_count, int death_count, int coin, int exp, int honor)
{
    /// <summary>As the player knows it from the battle. The computer's ids are below 0, and tell its seats.</summary>
    public string ShownName => id < 0 ? BaseLifeObject.RobotName(-1 - id) : nickname ?? "";
}

using Game.Combat;

namespace Game.Tanks.KongFuTank;

/// <summary>The order of a move.</summary>
/// <param name="move">Its place among the moves of the fighter.</param>
/// <param name="at">Where its player points.</param>
/// <param name="enemy">Whom he means by that, as the server says: his network number, or 0.</param>
[Wire]
public partial record struct Blow(byte move, Vector3 at, uint enemy)
{
    /// <summary>As long as he is there.</summary>
    public readonly BaseTankBody? Enemy => enemy == 0 ? null : Network.Find(enemy)?.Object.Find<BaseTankBody>();

    /// <summary>The same, with whom the fighter takes for the enemy there.</summary>
    public readonly Blow AimedBy(BaseKongFu fighter) => this with { enemy = fighter.EnemyAt(at)?.Net.Id ?? 0 };
}

namespace Game.Account;

/// <summary>What a victory in a level has brought.</summary>
/// <param name="coinBonus">Coins.</param>
/// <param name="levelCubeBonus">Cubes.</param>
/// <param name="unlockTank">Whether there is a new tank, and which.</param>
/// <param name="diamondBonus">Diamonds.</param>
/// <param name="partBonus">Universal parts.</param>
/// <param name="pointBonus">Points, for the end of a chapter.</param>
/// <param name="priceBack">Further coins: what the tank costs that would have come now, if the player has bought it before.</param>
public sealed record FinishLevelCallBack(
    int coinBonus, int levelCubeBonus = 0, bool unlockTank = false, TankType tankType = default, int diamondBonus = 0, int partBonus = 0, int pointBonus = 0,
    int priceBack = 0)
{
    public FinishLevelCallBack() : this(0) { }
}

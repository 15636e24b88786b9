namespace Game.Account;

/// <summary>What a victory in a level has brought.</summary>
/// <param name="coinBonus">Coins.</param>
/// <param name="levelCubeBonus">Cubes.</param>
/// <param name="unlockTank">Whether there is a new tank, and which.</param>
public sealed record FinishLevelCallBack(int coinBonus, int levelCubeBonus = 0, bool unlockTank = false, TankType tankType = default)
{
    public FinishLevelCallBack() : this(0) { }
}

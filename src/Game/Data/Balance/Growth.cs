namespace Game.Data.Balance;

/// <summary>What it takes to make a tank as good as it gets, and how long a player saves up for that.</summary>
public sealed class Growth(TankType tank)
{
    /// <summary>Of his diamonds, for one tank.</summary>
    const float Share = 0.5f;

    public int Diamonds { get; } = Config.TankPropertyCount((int)tank)
        * Enumerable.Range(0, CommonTool.MostSteps(Config.MaxTankLevel)).Sum(step => ValueAlgorithmCommon.GetDiamondCostByTankProperty((int)tank, 0, 0, step));

    public int Parts { get; } = TableReader.TankPropertiesTable[(int)tank].upgrade_cost!.Sum();

    /// <summary>Hours of play. Universal parts are all that he can count on: boxes hold some for any of his tanks.</summary>
    public float HoursWith(Income income) => MathF.Max(Diamonds / (income["diamond"] * Share), Parts / income["common_components"]);
}

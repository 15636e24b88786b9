namespace Game.Data.Identifiers;

/// <summary>Lists what there is, and tells from which version of the game on.</summary>
public static class TankEnumTool
{
    public static TankType[] AllTankTypes { get; } = Enum.GetValues<TankType>();
    public static ExplosionObjectType[] AllExploObjectTypes { get; } = Enum.GetValues<ExplosionObjectType>();
    public static ShellProperty[] AllShellProperties { get; } = Enum.GetValues<ShellProperty>();

    static readonly IReadOnlyDictionary<TankType, int> Versions =
        AllTankTypes.ToDictionary(tank => tank, tank => STool.VersionToInt(tank.Mark<VersionLimitAttribute>()?.limitVersion));

    public static bool ContainExploObjectTypeID(int id) => Enum.IsDefined((ExplosionObjectType)id);

    /// <summary>The lowest version that may offer a tank, as <see cref="STool.VersionToInt"/> counts; 0 for all.</summary>
    public static int GetTankLimitVersion(TankType tank) => Versions.GetValueOrDefault(tank);
}

using Game.Net;

namespace Game.Data;

/// <content>What the names in tables and answers stand for. One that nobody knows is logged, and stands for the most common thing.</content>
public static partial class CommonTool
{
    public static CurrencyType GetCurrentTypeByName(string name) => ByName(name, CurrencyType.coin, "未能解析出货币类型：");

    public static TankType GetTankTypeByName(string name) => ByName(name, TankType.E1, "未能解析出坦克类型：");

    public static TankProperty GetTankPropertyTypeByName(string name) => ByName(name, TankProperty.TankLevel, "未能解析出坦克属性类型：");

    public static ExplosionObjectType GetShellTypeByName(string name) => ByName(name, ExplosionObjectType.SS, "未能解析出炮弹类型：");

    /// <summary>The tank or shell that a task asks for, in the player's language; empty for a task that asks for none.</summary>
    /// <param name="parameter">The task's <see cref="TaskTableData.parameter_limit"/>.</param>
    public static string GetTaskLimitContent(string? parameter, int id) => parameter switch
    {
        S.tank_has => Localization.Get($"{(TankType)id}"),
        S.shell_has => Localization.Get($"{(ExplosionObjectType)id}"),
        _ => "",
    };

    static T ByName<T>(string name, T standard, string complaint) where T : struct, Enum
    {
        if (Enum.TryParse<T>(name, out var known))
            return known;
        DLogError.L(() => complaint + name);
        return standard;
    }
}

using Game.Data.Scenes;

namespace Game.Combat;

// Some players like to back out of a fight with their nose towards it.
public abstract partial class BaseTankBody
{
    const string ReverseMode = "ReverseMode", ReverseModeSub = "ReverseModeSub";

    bool? allowReverse, allowReverseSub;

    /// <summary>Whether it drives backwards to what is behind it, instead of turning round.</summary>
    public virtual bool AllowReverse => allowReverse ??= CanBackOut && GetTankIfOpenReverseMode(tankType);

    /// <summary>Whether it drives backwards to what is behind it in its second form, if it is a tank that transforms.</summary>
    public bool AllowReverseSub => allowReverseSub ??= CanBackOut && GetTankIfOpenReverseModeSub(tankType);

    bool CanBackOut => controledByPlayer && !SceneFacts.Here.IsShow;

    public static bool GetTankIfOpenReverseMode(TankType t) => LocalDBCtrl.GetBool(ReverseKey(ReverseMode, t));
    public static void SetTankIfOpenReverseMode(TankType t, bool b) => LocalDBCtrl.SetBool(ReverseKey(ReverseMode, t), b);
    public static bool GetTankIfOpenReverseModeSub(TankType t) => LocalDBCtrl.GetBool(ReverseKey(ReverseModeSub, t));
    public static void SetTankIfOpenReverseModeSub(TankType t, bool b) => LocalDBCtrl.SetBool(ReverseKey(ReverseModeSub, t), b);

    static string ReverseKey(string mode, TankType t) => $"{mode}_{LocalDBCtrl.Owner}_{t}";
}

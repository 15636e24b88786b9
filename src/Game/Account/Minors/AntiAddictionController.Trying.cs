namespace Game.Account.Minors;

// For developers, who can be of any age.
public sealed partial class AntiAddictionController
{
    public static void TestSetAntiLevel1() => userType = UserType.Unknown;
    public static void TestSetAntiLevel2() => userType = UserType.Child;
    public static void TestSetAntiLevel3() => userType = UserType.Teen;
    public static void TestSetAntiLevel4() => userType = UserType.Young;
    public static void TestSetAntiLevel5() => userType = UserType.Adult;

    /// <summary>Shows what a minor reads when his time is over, whoever plays.</summary>
    public void TestChildrenLimit()
    {
        DLog.L(static () => "打开未成年防沉迷提示");
        arriveTimeLimitView.PresentViewForTestChildrenLimit();
    }
}

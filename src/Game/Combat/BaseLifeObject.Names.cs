using Game.Data.Scenes;

namespace Game.Combat;

// Names that only this device shows.
public abstract partial class BaseLifeObject
{
    /// <summary>Online, the computer's tanks have a name in the player's language. For pictures of the game, players can have made-up ones.</summary>
    void ShowOtherName()
    {
        if (Network.IsServer || !SceneFacts.Here.IsOnline)
            return;
        IsQuiet = true;
        if (LocalDBCtrl.GetBool("fake_name"))
            nickName = FakeName(seatID) ?? nickName;
        else if (!controledByPlayer && nickName != "") // without one, its type is its name
            nickName = RobotName(seatID);
        IsQuiet = false;
    }

    /// <summary>What a tank is called that the computer drives. Those that have places among the players are numbered, to tell them apart.</summary>
    public static string RobotName(int seat) => seat < Config.maxPlayerCount ? $"{Localization.Get("Robot")} {seat + 1}" : Localization.Get("Robot");

    static string? FakeName(int seat) => seat switch
    {
        0 => "Bravik",
        1 => "TigerTank",
        2 => Localization.Get("misfire_leopard"),
        3 => "무적",
        4 => "えもだれ",
        5 => "Тигровая",
        _ => null,
    };
}

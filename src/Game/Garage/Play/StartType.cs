namespace Game.Garage.Play;

/// <summary>What a <see cref="StartGameButton"/> begins.</summary>
enum StartType
{
    /// <summary>The first lesson.</summary>
    TeachStandAlone = 0,

    /// <summary>A battle with others, which the game server finds.</summary>
    OnlineGame = 1,

    /// <summary>A battle that this program leads itself, for those who work on the game.</summary>
    TestLocalHost = 2,
}

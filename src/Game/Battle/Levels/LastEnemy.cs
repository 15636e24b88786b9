using Game.Ai;

namespace Game.Battle.Levels;

/// <summary>Sends the last enemy of a level to the player: nobody has to look for him for long.</summary>
public sealed class LastEnemy : VComponent
{
    /// <summary>Seconds in which he waits at home: that is where the player expects him.</summary>
    const float Patience = 6;

    double aloneSince;

    protected override void OnUpdate()
    {
        if (GameOverDetector.Instance is not { Enemies: [var last] } || NetGameController.instance is not { state: GameState.InGame })
            aloneSince = Time.Now;
        else if (Time.Now - aloneSince > Patience)
            last.Object.Find<BTTankController>()?.IsRestless = true;
    }
}

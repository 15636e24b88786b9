using Game.Ai;
using Game.Ai.Navigation;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Sends the nearest enemy to the player when nobody has seen him for a while: nobody stands about in a level for long, and nobody has to look for the last one.
/// </summary>
public sealed class Scout : VComponent
{
    /// <summary>Seconds that they wait, and that the last one waits at home: that is where the player expects him.</summary>
    const float Patience = 10, LastPatience = 6;

    double seenAt;
    BTTankController? sent;
    IDisposable? alarm;

    protected override void OnUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame } || GameOverDetector.Instance is not { Enemies: var enemies }
            || NetTankBody.Player is not { } player || enemies.Any(static enemy => DriverOf(enemy)?.target != null))
        {
            seenAt = Time.Now;
            if (GameOverDetector.Instance is { Enemies.Count: 1 })
                return; // the last one does not go home again
            alarm?.Dispose();
            sent = null;
        }
        else if (sent.Alive() is not { TankBody.hp: > 0 } && Time.Now - seenAt > (enemies.Count == 1 ? LastPatience : Patience))
        {
            var able = enemies.Where(enemy => CanDrive(enemy) && (enemies.Count == 1 || CanCome(enemy, player)));
            sent = DriverOf(able.MinBy(enemy => Vector3.DistanceSquared(enemy.Object.Position, player.Object.Position)));
            alarm = sent?.Rouse();
        }
    }

    static BTTankController? DriverOf(BaseLifeObject? tank) => tank?.Object.Find<BTTankController>();

    /// <summary>Who fills a gap or sits on a tower would only turn to the player.</summary>
    static bool CanDrive(BaseLifeObject enemy) => enemy is NetTankBody { BuffSpeed.BaseV: > 0 };

    /// <summary>Not those in hiding, behind a gate or on a tower.</summary>
    static bool CanCome(BaseLifeObject enemy, BaseLifeObject player) => DriverOf(enemy) is { IsAwake: true }
        && NavGround.instance is { } ground && ground.IslandAt(enemy.Object.Position) is >= 0 and var island && island == ground.IslandNear(player.Object.Position);
}

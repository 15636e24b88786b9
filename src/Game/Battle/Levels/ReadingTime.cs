using Game.Ai;
using Game.Battle.Hud;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Lets the player read what there is to do: nobody fires until he has driven off or fired, or had the time for it.</summary>
public sealed class ReadingTime : VComponent
{
    /// <summary>Metres that a tank may settle or be pushed without having driven.</summary>
    const float Stir = 1;

    readonly List<IDisposable> holds = [];
    (Vector3 Place, double Until)? reading;

    protected override void OnStart()
    {
        foreach (var enemy in Object.FindAllBelow<BTTankController>())
            holds.Add(enemy.HoldFire());
    }

    protected override void OnUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame } || NetTankBody.Player is not { } player)
            return;
        var (place, until) = reading ??= (player.Object.Position, Time.Now + GameInfoText.TaskTime);
        if (Time.Now < until && Vector3.Distance(player.Object.Position, place) < Stir && player.turret is not { HasJustFired: true })
            return;
        IsEnabled = false;
    }

    protected override void OnDisable()
    {
        foreach (var hold in holds)
            hold.Dispose();
    }
}

using Game.Ai;
using Game.Combat;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>
/// Lets one of the computer's tanks wait without a move until the player is near, its time has come, somebody hits it, or nobody else is left. Then all of its
/// gang come to life.
/// </summary>
public sealed class Lurking : VComponent
{
    [ThreadStatic] static Action<string>? onAlarm;

    IDisposable? idle;
    NetTankBody tank = null!;

    public required string Gang { get; init; }

    /// <summary>How near the player may come, in metres; 0 if it leaves that to the others.</summary>
    public float Range { get; init; }

    /// <summary>Seconds of the fight after which it comes anyway; 0 if it does not.</summary>
    public float Patience { get; init; }

    /// <summary>Seconds for which it leaves the player in peace when nobody else is left.</summary>
    public float Breath { get; init; }

    float waited, calm;

    protected override void OnStart()
    {
        (tank, idle) = (Object.Get<NetTankBody>(), Object.Find<BTTankController>()?.Hold());
        tank.onSerGetDamageFromSource += OnGetDamage;
        onAlarm += OnAlarm;
    }

    protected override void OnDestroy()
    {
        idle?.Dispose();
        tank?.onSerGetDamageFromSource -= OnGetDamage;
        onAlarm -= OnAlarm;
    }

    protected override void OnUpdate()
    {
        calm = GameOverDetector.Instance?.Enemies.All(static enemy => enemy.Object.Find<Lurking>() != null) == true ? calm + Time.Delta : 0;
        if (calm > Breath)
            SoundAlarm();
        else if (Range > 0 && BaseCampObject.localCampObject is { } player && Vector3.DistanceSquared(player.Object.Position, Object.Position) < Range * Range)
            SoundAlarm();
        else if (Patience > 0 && NetGameController.instance is { state: GameState.InGame } && (waited += Time.Delta) > Patience)
            SoundAlarm();
    }

    void OnGetDamage(SceneObject? source) => SoundAlarm();

    void SoundAlarm()
    {
        BattlefieldSounds.Alarm.PlayAt(Object.Position);
        onAlarm.Tell(Gang);
    }

    void OnAlarm(string gang)
    {
        if (gang != Gang)
            return;
        Object.Add(new Pounce());
        if (BushReginController.CheckInBush(Object.Position))
            Template.Make("Props/Leaves", at: Scene.Active.PointToLocal(Object.Position));
        Object.Remove(this);
    }
}

using Game.Ai.Navigation;
using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Battle.Modes;

/// <summary>A zone that two teams fight for. It has the colour of the team that holds it.</summary>
public sealed partial class OccupiedPlace : NetTankEnterDetector
{
    readonly List<BaseTankBody> inside = [];

    public OccupiedPlace() => disableAfterEnter = false;

    /// <summary>Server: a tank has come (true) or gone.</summary>
    [field: ThreadStatic] public static event Action<BaseTankBody, bool>? onTankEnterOccupied;

    /// <summary>The team that holds it; 0 if none does.</summary>
    [Sync] public partial int Holder { get; private set; }

    /// <summary>Server: the tanks in it.</summary>
    public IReadOnlyList<BaseTankBody> Inside => inside;

    protected override void OnTankEnter(NetTankBody tank)
    {
        inside.Add(tank);
        onTankEnterOccupied?.Invoke(tank, true);
    }

    protected override void OnTankExit(NetTankBody? tank)
    {
        inside.RemoveAll(other => other.IsDestroyed || other == tank);
        if (tank != null)
            onTankEnterOccupied?.Invoke(tank, false);
    }

    protected override void OnServerStart()
    {
        base.OnServerStart();
        OccupiedMode.onOccupiedTeamChanged += OnTeamOccupied;
        NavGround.instance?.Goals.Add(Object.Position);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        OccupiedMode.onOccupiedTeamChanged -= OnTeamOccupied;
    }

    void OnTeamOccupied(int teamID) => Holder = teamID;
}

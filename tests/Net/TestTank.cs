namespace Tests.Net;

/// <summary>A tank with one networked member of each kind. Its hooks are written down as those of <see cref="Probe"/>.</summary>
public partial class TestTank : NetComponent
{
    [Sync] public partial string Name { get; set; } = "";
    [Sync] public partial float Health { get; set; } = 100;
    [Sync] public partial Gear Gear { get; set; }
    [Sync] public partial TestTank? Target { get; set; }
    [Sync] public partial int[]? Skills { get; set; }
    [Sync] public partial Payload Launch { get; set; }

    public string Map { get; set; } = "";
    public Movement Movement { get; private set; }

    public void SetQuietly(float health)
    {
        IsQuiet = true;
        Health = health;
        IsQuiet = false;
    }

    partial void OnHealthChanged(float before, float health) => Probe.Write($"{Object.Name}.Health {before}>{health}");

    [Command(Channel.Unreliable)] public partial void Drive(Movement movement);
    void OnDrive(Movement movement) => Move(movement);

    [ClientCall(Channel.Unreliable, SkipOwner = true)] public partial void Move(Movement movement);
    void OnMove(Movement movement)
    {
        if (movement.Frame > Movement.Frame)
            Movement = movement;
    }

    [Command] public partial void Fire(TestTank? target, Payload aim, string[] words);
    protected virtual void OnFire(TestTank? target, Payload aim, string[] words)
    {
        Probe.Write($"{Object.Name}.Fire {target?.Object.Name} {string.Join("+", words)} {aim.TryRead(out Movement _)}");
        Flash(words.Length);
        ShowHit(Net.Owner, 7);
    }

    [ClientCall] public partial void Flash(int times);
    void OnFlash(int times) => Probe.Write($"{Object.Name}.Flash {times}");

    [ClientCall(SkipHost = true)] public partial void Explode();
    void OnExplode() => Probe.Write($"{Object.Name}.Explode");

    [TargetCall] public partial void ShowHit(Connection? driver, int damage);
    void OnShowHit(int damage) => Probe.Write($"{Object.Name}.ShowHit {damage}");

    protected override void OnCreate() => Probe.Write($"{Object.Name}.Create");
    protected override void OnStart() => Probe.Write($"{Object.Name}.Start");
    protected override void OnServerStart() => Probe.Write($"{Object.Name}.ServerStart");
    protected override void OnClientStart() => Probe.Write($"{Object.Name}.ClientStart {Health}");
    protected override void OnLocalPlayerStart() => Probe.Write($"{Object.Name}.LocalPlayerStart");
    protected override void WriteInitial(PacketWriter writer) => writer.WriteText(Map);
    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.ReadText(out var map);
        Map = map;
    }
}

namespace Tests.Net;

[Wire]
public partial record struct Movement(int Frame, Vector3 Position, Quaternion Rotation, short Forward);

[Message]
public partial record struct Enter(string Name, byte Tanks);

public enum Gear : byte { Park, Forward, Reverse }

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

/// <summary>One more level of members.</summary>
public partial class HeavyTestTank : TestTank
{
    [Sync] public partial byte Plates { get; set; } = 4;

    [ClientCall] public partial void DropPlate(byte plate);
    void OnDropPlate(byte plate) => Probe.Write($"{Object.Name}.DropPlate {plate}");

    protected override void OnFire(TestTank? target, Payload aim, string[] words)
    {
        base.OnFire(target, aim, words);
        DropPlate(--Plates);
    }
}

[Resource("Tests/Light")]
public sealed class LightTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new TestTank() };
}

[Resource("Tests/Heavy")]
public sealed class HeavyTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new("body") { new HeavyTestTank() } };
}

/// <summary>A scene with two networked objects, one of them in the middle of the tree.</summary>
[Resource("Tests/NetScene")]
public sealed class NetSceneTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("bunker") { new NetObject(), new TestTank() },
        new("yard") { new("tower") { new NetObject(), new TestTank() } },
    };
}

[Resource("Tests/OtherScene")]
public sealed class OtherSceneTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new("hut") { new NetObject(), new TestTank() } };
}

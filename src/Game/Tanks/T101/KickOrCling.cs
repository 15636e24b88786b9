using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.T101;

/// <summary>The giant's deck leaps up and throws off whoever stands on it. The mouse turns on its magnet, and runs up walls.</summary>
public sealed class KickOrCling : Skill<Change>
{
    /// <summary>Seconds until the deck is on its way up.</summary>
    const float Crouch = 0.32f;

    /// <summary>How far from the middle of the mouse the deck throws, and from which height above the ground up to which; in metres.</summary>
    const float Aside = 1, Along = 2, Lowest = 0.7f, Highest = 4;

    /// <summary>How many times as far as a spring pad it throws, and as high.</summary>
    static readonly Vector3 Strength = new(2, 0.8f, 2);

    /// <summary>Seconds that the magnet holds.</summary>
    readonly float FORCE_DURATION = TableReader.TankConfigTable[0].maus_tank_force_duration;

    Routine? magnet;
    float secondsLeft;

    public required Folding Deck { get; init; }

    /// <summary>The mouse lays them flat while its magnet is on.</summary>
    public required Folding Ears { get; init; }

    /// <summary>Its damage grows with the level of this skill.</summary>
    public required BombDrop Bomb { get; init; }

    /// <summary>The time for which the magnet holds.</summary>
    public TimeCD Force { get; } = new();

    T101Tank Mouse => (T101Tank)Tank;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Bomb.selfDestructBombDamage.damage = ValueAt(level);
    }

    protected override Change Aim(Vector2 touch) => new(Mouse is { IsMouse: true, Clings: false });

    protected override void Do(in Change order)
    {
        if (!Mouse.IsMouse)
            Run(ThrowOff());
        else if (order.isOn)
            magnet ??= Run(Cling(FORCE_DURATION));
        else
            magnet?.Stop();
    }

    protected override void OnStart()
    {
        if (secondsLeft > 0)
            magnet = Run(Cling(secondsLeft));
    }

    public override void WriteWear(PacketWriter writer)
    {
        base.WriteWear(writer);
        writer.Write(Force.cdTime);
    }

    public override void ReadWear(ref PacketReader reader, float age)
    {
        base.ReadWear(ref reader, age);
        reader.Read(out float seconds);
        secondsLeft = seconds - age;
    }

    IEnumerator<Wait> ThrowOff()
    {
        Deck.Play(true);
        yield return Wait.Seconds(Crouch);
        Tank.DumperBodyTrans?.Get<DamperBody>().Bump(2);
        if (!Network.IsServer || Mouse.IsMouse)
            yield break;
        var seat = Tank.turret!.Object;
        var way = Config.GetSpringChangeVelocityByForwardVec(-seat.Forward) * Strength;
        foreach (var life in BaseLifeObject.GetAlivedLifeObjects())
            if (life is NetTankBody other && other != Tank && seat.PointToLocal(other.Object.Position) is var place && Math.Abs(place.X) < Aside
                && Math.Abs(place.Z) < Along && Tank.Object.PointToLocal(other.Object.Position).Y is > Lowest and < Highest)
                other.AddAbsoluteVelocity(way);
    }

    /// <summary>When it lets go again, however that comes, the pause begins anew.</summary>
    IEnumerator<Wait> Cling(float seconds)
    {
        try
        {
            Force.SetTotalCDTime(seconds);
            Force.StartCoolDown();
            Mouse.AdaptiveForceFieldSwitch = true;
            Ears.Play(true);
            yield return Wait.Seconds(seconds);
        }
        finally
        {
            magnet = null;
            Force.FinishCDImmediately();
            Mouse.AdaptiveForceFieldSwitch = false;
            Cooldown.StartCoolDown();
            if (IsActive)
                Ears.Play(false);
        }
    }
}

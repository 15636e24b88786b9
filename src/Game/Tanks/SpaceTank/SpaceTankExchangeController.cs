using Game.Combat;
using Game.Combat.Skills;
using Game.Devices.Wormholes;

namespace Game.Tanks.SpaceTank;

/// <summary>Puts two in each other's place, and lets a wormhole close behind each of them. Before he goes, the pilot waves.</summary>
public sealed class SpaceTankExchangeController : SkillController
{
    /// <summary>Seconds for which he waves when he is there.</summary>
    const float Hello = 1.2f;

    static readonly Vector3 AboveGround = new(0, 0.01f, 0);

    bool isGreeting;
    Routine? arrival;

    /// <summary>Waves once.</summary>
    public required Folding Wave { get; init; }

    /// <summary>The lowest point of what is solid of something, or its own place.</summary>
    public static float GetMinHeightOfTransform(SceneObject t)
    {
        var lowest = float.MaxValue;
        foreach (var part in t.FindAllBelow<Collider>())
            if (!part.IsTrigger)
                lowest = Math.Min(lowest, part.Bounds.Min.Y);
        return lowest == float.MaxValue ? t.Position.Y : lowest;
    }

    /// <summary>On every peer.</summary>
    public void ActiveExchange(SceneObject target, Vector3 targetPos, Quaternion targetRot, SceneObject selfTank, Vector3 selfPos, Quaternion selfRot)
    {
        Put(target, selfPos, selfRot);
        Put(selfTank, targetPos, targetRot);
        foreach (var place in new[] { targetPos, selfPos })
        {
            SpaceTankSounds.Exchange.PlayAt(place);
            if (Config.activateFX)
                Template.Make(Wormhole.Path, at: place + AboveGround).FindBelow<WormHoleFX>()!.StartFX();
        }
        arrival?.Stop();
        arrival = Run(Arrive());
    }

    /// <summary>Whether the pilot waves at somebody.</summary>
    public void Greet(bool on) => isGreeting = on;

    protected override void OnUpdate()
    {
        if (isGreeting && !Wave.IsPlaying)
            Wave.Play(true);
    }

    IEnumerator<Wait> Arrive()
    {
        for (var end = Time.Now + Hello; Time.Now < end;)
        {
            if (!Wave.IsPlaying)
                Wave.Play(true);
            yield return Wait.Frame;
        }
    }

    /// <summary>Where a tank is, the server says.</summary>
    static void Put(SceneObject thing, Vector3 place, Quaternion turn)
    {
        thing.Find<Body>()?.Velocity = default;
        if (thing.Find<NetTankBody>() is not { } tank)
            (thing.Position, thing.Rotation) = (place, turn);
        else if (Network.IsServer)
            tank.ChangePosition(place, up: Vector3.Transform(Vector3.UnitY, turn));
    }
}

using Game.Combat;
using Game.Combat.Driving;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>
/// A mouse has gone into its hole. It looks out of another one before it comes: if somebody waits there, or hits it on the nose, it tries the next. Now and then it
/// does so only to tease.
/// </summary>
sealed class InTheWall : Component
{
    /// <summary>Metres before the place of a hole: where nobody sees it, and where its nose and ears look out.</summary>
    const float Inside = -3.2f, Peeping = -1.15f;

    /// <summary>Seconds in which it creeps in or out, and for which it looks out.</summary>
    const float Creeping = 0.22f, Looking = 0.9f;

    /// <summary>How near to a hole somebody waits for it, in metres.</summary>
    const float Shy = 5;

    /// <summary>Degrees to each side that it looks.</summary>
    const float Glance = 24;

    /// <summary>How often it only teases, of all times that it looks out.</summary>
    const float Teasing = 0.4f;

    NetTankBody mouse = null!;

    public required MouseHole Hole { get; set; }

    protected override void OnStart()
    {
        mouse = Object.Get<NetTankBody>();
        Run(Scurry());
    }

    protected override void OnFixedUpdate()
    {
        if (mouse.hp <= 0)
            Object.Remove(this); // its wreck stays where it is
    }

    IEnumerator<Wait> Scurry()
    {
        using var idle = Object.Find<NPCTankController>()?.Hold();
        using var carried = mouse.PickUp();
        Hole.Tell();
        foreach (var step in Creep(Object.Position, Inside, turn: 180))
            yield return step;
        int health;
        do
        {
            yield return Wait.Seconds(Chance.Between(0.5f, 1.3f));
            Hole = Hole.Other();
            BattlefieldSounds.Squeak.PlayAt(Hole.Object.Position, pitch: 1.9f);
            foreach (var step in Creep(At(Inside), Peeping))
                yield return step;
            health = mouse.hp;
            for (var left = Looking; left > 0 && mouse.hp == health; left -= Time.Step)
            {
                Object.Rotation = Hole.Object.Rotation * Space.Turn(0, Glance * MathF.Sin(left / Looking * MathF.Tau));
                yield return Wait.Step;
            }
            if (mouse.hp == health && !IsAwaited() && Chance.Next() > Teasing)
                break;
            foreach (var step in Creep(At(Peeping), Inside))
                yield return step;
        }
        while (true);
        Hole.Tell();
        foreach (var step in Creep(At(Peeping), 0))
            yield return step;
        Object.Remove(this);
    }

    Vector3 At(float ahead) => Hole.Object.PointToWorld(new(0, 0, ahead));

    /// <param name="turn">180 if it goes in nose first.</param>
    IEnumerable<Wait> Creep(Vector3 from, float ahead, float turn = 0)
    {
        for (var part = 0f; part < 1;)
        {
            part = Math.Min(1, part + Time.Step / Creeping);
            (Object.Position, Object.Rotation) = (Vector3.Lerp(from, At(ahead), part), Hole.Object.Rotation * Space.Turn(0, turn));
            yield return Wait.Step;
        }
    }

    bool IsAwaited()
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && Vector3.Distance(life.Object.Position, Hole.Object.Position) < Shy && mouse.IsRealHostile(life))
                return true;
        return false;
    }
}

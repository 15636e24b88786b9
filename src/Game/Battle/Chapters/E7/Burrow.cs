using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E7;

/// <summary>Holes that hang together below. When a barrel bursts at one of them, the blast runs through the moon, and comes out of all.</summary>
sealed class Burrow : VComponent
{
    /// <summary>Metres: how near to a hole a barrel has to burst, and how near to it nobody may be if somebody is to come up.</summary>
    const float AtHole = 4.5f, Room = 3;

    /// <summary>Metres per second that a blast runs below, and with which it throws up a player who stands on a hole.</summary>
    const float Pace = 34, Throw = 8;

    /// <summary>From a hole to where somebody is who is below: far above the picture, or his name would be read through the ground.</summary>
    public static readonly Vector3 Below = new(0, 200, 0);

    readonly Dictionary<Component, Vector3> guests = [];
    readonly HashSet<NetExplosionBarrel> burst = [];

    /// <summary>How many eruptions are still to come. Until then everybody stays in his hole: else he would slip past the blast.</summary>
    int coming;

    public required Vector3[] Holes { get; init; }

    /// <summary>A blast comes out of this hole.</summary>
    public event Action<Vector3>? Erupted;

    /// <summary>Finds another hole for somebody who lives here. Nobody else comes up there until he has moved on, or left.</summary>
    /// <param name="wish">The one he would like, if it is free: else chance decides.</param>
    public Vector3 Move(Component guest, Vector3? wish = null)
    {
        if (coming > 0 && guests.TryGetValue(guest, out var last))
            return last;
        Vector3[] free = [.. Holes.Where(hole => !guests.ContainsValue(hole) && IsClear(hole))];
        if (free.Length > 0)
            guests[guest] = wish is { } own && free.Contains(own) ? own : free[Chance.Between(0, free.Length - 1)];
        return guests.TryGetValue(guest, out var place) ? place : guests[guest] = Holes.First(hole => !guests.ContainsValue(hole));
    }

    public void Leave(Component guest) => guests.Remove(guest);

    /// <summary>Whether nobody stands there.</summary>
    public static bool IsClear(Vector3 hole)
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (Vector3.DistanceSquared(life.Object.Position, hole) < Room * Room)
                return false;
        return true;
    }

    protected override void OnFixedUpdate()
    {
        foreach (var thing in NetTriggerExplosionObject.AllObjects)
            if (thing is not NetExplosionBarrel barrel)
                continue;
            else if (!barrel.Exploded)
                burst.Remove(barrel);
            else if (burst.Add(barrel) && Holes.MinBy(hole => Vector3.Distance(hole, barrel.Object.Position)) is var entry && Vector3.Distance(entry, barrel.Object.Position) < AtHole)
                Blow(entry);
    }

    void Blow(Vector3 entry)
    {
        coming += Holes.Length;
        HouseSounds.Whump.PlayAt(entry, pitch: 0.7f);
        foreach (var hole in Holes)
        {
            var seconds = Vector3.Distance(hole, entry) / Pace;
            After(seconds, () => Template.Make("Effects/Eruption", at: hole));
            After(seconds + Eruption.Warning, () => Erupt(hole));
        }
        After(Eruption.Warning, static () => CameraController.instance.Alive()?.ShakeCamera());
    }

    void Erupt(Vector3 hole)
    {
        coming--;
        Erupted.Tell(hole);
        if (NetTankBody.Player is { } player && Vector3.Distance(player.Object.Position, hole) < HoleModel.Radius)
            player.AddAbsoluteVelocity(new(0, Throw, 0));
    }
}

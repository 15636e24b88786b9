using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Presentation.Audio;

namespace Game.Battlefield.Stacks;

/// <summary>
/// One disc of a stack. Knocked out of it, it slides over the ground, and flattens whoever of the computer's tanks is in its way. If another one lies there
/// already, it hops onto that: so the stack is built up again elsewhere.
/// </summary>
sealed class Disc : Component, IContactListener
{
    /// <summary>Metres per second: with which it sets off, which it loses each second, and from which on it hurts nobody.</summary>
    const float Start = 19, Slowing = 20, Harmless = 4;

    /// <summary>Seconds of a hop, how high it is in metres, and how far beside the middle of the other one it may end.</summary>
    const float HopTime = 0.5f, HopHeight = 1.6f, Askew = 0.14f;

    /// <summary>How flat a tank is then: its height and its width, compared with before.</summary>
    static readonly Vector3 Flat = new(1.3f, 0.22f, 1.3f);

    float speed, hopped;
    Vector3 way, from, to;

    public required Body Body { get; init; }

    /// <summary>The part that turns as it slides.</summary>
    public required SceneObject Look { get; init; }

    public required float Radius { get; init; }

    /// <summary>Whether it has come to rest somewhere else.</summary>
    public bool IsLying { get; private set; }

    public void KnockOut(Vector3 way)
    {
        Body.IsKinematic = false;
        (this.way, speed) = (way, Start);
    }

    protected override void OnFixedUpdate()
    {
        if (to != default)
            Hop();
        else if (speed > 0 && (speed -= Slowing * Time.Step) <= 0)
            Rest();
        else if (speed > 0)
            Body.Velocity = (way * speed) with { Y = Math.Min(0, Body.Velocity.Y) };
    }

    protected override void OnUpdate()
    {
        if (speed > 0)
            Look.LocalRotation = Space.Turn(0, speed * 25 * Time.Delta) * Look.LocalRotation;
    }

    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (speed <= 0 || to != default || Math.Abs(contact.Normal.Y) > 0.5f)
            return;
        if (contact.Other.Object.Find<Disc>() is { } other)
            HopOnto(other);
        else if (contact.Body == null)
            speed = Time.Step; // a wall stops it
        else if (speed > Harmless && BaseTankBody.Of(contact.Other) is { hp: > 0 } tank && BaseCampObject.localCampObject is { } player && tank.IsHostile(player))
            Flatten(tank, player.Object);
        BattlefieldSounds.Knock.PlayAt(contact.Point, pitch: 0.8f);
    }

    void HopOnto(Disc other)
    {
        if (!other.IsLying)
            return;
        var top = other.Object.Position;
        foreach (var disc in Scene.Active.FindAllBelow<Disc>())
            if (disc.IsLying && disc.Object.Position is var place && Vector2.Distance(new(place.X, place.Z), new(top.X, top.Z)) < Radius && place.Y > top.Y)
                top = place;
        Body.IsKinematic = true;
        (from, to, hopped) = (Object.Position, top + new Vector3(Chance.Between(-Askew, Askew), DiscModel.Height, Chance.Between(-Askew, Askew)), 0);
    }

    void Hop()
    {
        hopped = Math.Min(1, hopped + Time.Step / HopTime);
        Body.MoveTo(Vector3.Lerp(from, to, hopped) + new Vector3(0, 4 * HopHeight * hopped * (1 - hopped), 0));
        if (hopped < 1)
            return;
        to = default;
        Rest();
    }

    void Rest()
    {
        (speed, IsLying, Body.IsKinematic) = (0, true, true);
        BattlefieldSounds.Knock.PlayAt(Object.Position, pitch: 0.6f);
        Template.Make("Effects/Dust", at: Object.Position);
        Object.Add(new SceneObject("ground") { new Obstacle { Size = new(2 * Radius, DiscModel.Height, 2 * Radius), IsThere = false } });
    }

    static void Flatten(BaseTankBody tank, SceneObject culprit)
    {
        if (Network.IsServer)
            tank.SerAPI_ApplyDamage(new() { damage = tank.hp, isRealDamage = true, isFatalDamage = true }, culprit);
        tank.Object.FindBelow<DamperBody>()?.Object.LocalScale = Flat;
    }
}

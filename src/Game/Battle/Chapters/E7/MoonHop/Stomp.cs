using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// Whoever comes down on somebody's head presses him as flat as a coin, and bounces on to where he steers: onto the next head, if there is one.
/// </summary>
sealed class Stomp : VComponent
{
    /// <summary>Metres per second: with which one has to fall, with which he bounces up, and aside if nobody stands there.</summary>
    const float Falling = -2.5f, Bounce = 7, Stride = 4;

    /// <summary>Metres to the side of a head and above its foot where one still hits it, and to the farthest head onto which one can bounce.</summary>
    public const float Aside = 2.9f;
    const float Above = 2.4f, Farthest = 15;

    /// <summary>How well he has to steer for that head: the cosine of the angle.</summary>
    const float Aim = 0.75f;

    /// <summary>Seconds for which he is a coin, before he bursts.</summary>
    const float Lying = 0.9f;

    readonly HashSet<NetTankBody> coins = [];

    /// <summary>Where they stand: when they have gone, that still throws who steers.</summary>
    public required Vector3[] Trampolines { get; init; }

    protected override void OnFixedUpdate()
    {
        if (NetTankBody.Player is not { RigidBody.Velocity.Y: < Falling } player)
            return;
        var place = player.Object.Position;
        if (Foes.Alive.FirstOrDefault(foe => IsOn(foe.Object.Position) && coins.Add(foe)) is { } head)
            Flatten(head);
        else if (player.WantedWay != default && Trampolines.Any(IsOn))
            HouseSounds.Boing.PlayAt(place, pitch: 1.5f);
        else
            return;
        player.ChangeVelocity(WayOn(player), freezeRotate: false);

        bool IsOn(Vector3 foot) => place - foot is { Y: > 0.2f and < Above } way && way.XZ_To_Vector2().Length() < Aside;
    }

    void Flatten(NetTankBody head)
    {
        Flattened.Press(head, isForGood: true);
        Dazzled.Blind(head, Lying + 1);
        Template.Make("Effects/Dust", at: Scene.Active.PointToLocal(head.Object.Position));
        HouseSounds.Boing.PlayAt(head.Object.Position, pitch: 1.3f);
        MoonSounds.Coin.PlayAt(head.Object.Position);
        CameraController.instance.Alive()?.ShakeCamera();
        After(Lying, () => Foes.Hurt(head, head.hp, isFatal: true));
    }

    /// <summary>How fast he bounces on.</summary>
    Vector3 WayOn(NetTankBody player)
    {
        var wish = player.WantedWay.Normalised();
        if (wish == default)
            return new(0, Bounce, 0);
        var heads = from foe in Foes.Alive where !coins.Contains(foe) select foe.Object.Position;
        var next = from place in heads.Concat(Trampolines)
                   let way = (place - player.Object.Position).XZ_To_Vector2()
                   let share = Vector2.Dot(way.Normalised(), wish)
                   where share > Aim && way.Length() < Farthest
                   orderby Trampolines.Contains(place), share descending
                   select way * (-World.Gravity.Y / (2 * Bounce));
        var on = next.FirstOrDefault(wish * Stride);
        return new(on.X, Bounce, on.Y);
    }
}

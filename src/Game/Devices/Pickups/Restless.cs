using Game.Presentation.Audio;

namespace Game.Devices.Pickups;

/// <summary>Something in the box wants out: now and then it rattles, hops and lifts the lid. It comes with a bounce.</summary>
sealed class Restless : Component
{
    /// <summary>Seconds: how long it rattles before it hops, and from hop to hop.</summary>
    const float Rattle = 0.5f, LeastPause = 2.2f, MostPause = 4;

    const float Leap = 3.4f, Pull = 14;

    Spring size = new(220, 12), lidTurn = new(260, 9);
    float seconds, nextHop = 1.5f, height, rise;

    public required SceneObject Lid { get; init; }

    protected override void OnEnable()
    {
        size.Jump(0.2f);
        (height, rise, seconds) = (0, 0, 0);
    }

    protected override void OnUpdate()
    {
        seconds += Time.Delta;
        var waits = nextHop - seconds;
        if (waits <= 0)
        {
            (rise, seconds, nextHop) = (Leap, 0, Chance.Between(LeastPause, MostPause));
            lidTurn.Push(260);
            BattlefieldSounds.Rattle.PlayAt(Object.Position, volume: 0.5f);
        }
        rise -= Pull * Time.Delta;
        height += rise * Time.Delta;
        if (height < 0)
        {
            if (rise < -1)
                size.Push(-2.4f); // it lands, and is squeezed
            (height, rise) = (0, 0);
        }
        size.Follow(1, Time.Delta);
        lidTurn.Follow(0, Time.Delta);
        var shake = waits is > 0 and < Rattle ? 5 * (1 - waits / Rattle) * MathF.Sin(seconds * 70) : 0;
        var wide = 1 + (1 - size.Value) * 0.5f;
        Object.LocalScale = size.Value < 0.6f ? new(size.Value) : new(wide, size.Value, wide);
        Object.LocalPosition = new(0, height, 0);
        Object.LocalRotation = Space.Turn(shake * 0.5f, 20 * MathF.Sin(height * 3), shake);
        Lid.LocalRotation = Space.Turn(Math.Abs(lidTurn.Value), 0, 0);
    }
}

using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Devices.Traps;

/// <summary>
/// What one sees of a mousetrap. It creaks and trembles when somebody comes near, the bar comes down before he knows it, and later it is wound back click by click.
/// </summary>
sealed class TrapSpring : Component
{
    /// <summary>Seconds in which the bar comes down, and in which it is wound back.</summary>
    const float Snap = 0.07f, Winding = 2.4f;

    const int Clicks = 8;

    /// <summary>From how far it feels a tank, in metres.</summary>
    const float Ears = 4;

    Spring cheese = new(260, 11);
    bool isNervous;
    int click;

    public required NetAntiTankMain Trap { get; init; }
    public required SceneObject Board { get; init; }
    public required SceneObject Bar { get; init; }
    public required SceneObject Latch { get; init; }
    public required SceneObject Cheese { get; init; }

    protected override void OnCreate() => cheese.Jump(1);

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        if (Trap.Rested is { } age)
            Rest(age, age - (Trap.RestTime - Winding));
        else
            Wait();
        Cheese.LocalScale = new(cheese.Value);
    }

    void Wait()
    {
        cheese.Follow(1, Time.Delta);
        var wasNervous = isNervous;
        isNervous = IsSomebodyNear();
        if (isNervous && !wasNervous)
            BattlefieldSounds.Creak.PlayAt(Object.Position);
        var shake = isNervous ? MathF.Sin((float)(Time.Now * 70 % MathF.Tau)) : 0;
        Pose(bar: Math.Abs(shake) * 3.5f, latch: shake, hop: 0);
        Cheese.LocalRotation = Space.Turn(0, 0, shake * 4);
    }

    bool IsSomebodyNear()
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && Vector3.Distance(life.Object.Position, Object.Position) < Ears)
                return true;
        return false;
    }

    /// <param name="wound">Seconds since it winds itself up; below 0 before that.</param>
    void Rest(float age, float wound)
    {
        if (wound < 0)
        {
            cheese.Jump(0);
            (click, isNervous) = (0, false);
            var bounce = age < Snap ? 0 : 24 * MathF.Exp(-7 * (age - Snap)) * Math.Abs(MathF.Sin(26 * (age - Snap)));
            Pose(bar: 180 * MathF.Pow(Math.Min(1, age / Snap), 2) - bounce, latch: -125 * Math.Min(1, age / Snap), hop: Math.Max(0, age * (0.4f - age) * 9));
            return;
        }
        var turned = Math.Min(1, wound / (Winding * 0.85f)) * Clicks;
        var (tooth, part) = ((int)turned, Ease.Smooth(Math.Min(1, 2 * (turned % 1))));
        if (tooth > click)
            BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.9f + 0.05f * tooth);
        click = tooth;
        var share = Math.Min(1, (tooth + part) / Clicks);
        Pose(bar: 180 * (1 - share), latch: share < 1 ? -125 : 0, hop: 0);
        if (share >= 1)
            cheese.Follow(1, Time.Delta);
    }

    /// <param name="bar">Degrees from where it lies when the trap is set.</param>
    /// <param name="hop">How high the board is off the ground, in metres.</param>
    void Pose(float bar, float latch, float hop)
    {
        Bar.LocalRotation = Space.Turn(bar, 0);
        Latch.LocalRotation = Space.Turn(latch, 0);
        (Board.LocalPosition, Board.LocalRotation) = (new(0, hop, 0), Space.Turn(-30 * hop, 0, 12 * hop));
    }
}

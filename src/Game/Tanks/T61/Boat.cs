using Game.Combat.Skills;
using Game.Combat.Surroundings;

namespace Game.Tanks.T61;

/// <summary>The Rowing Boat becomes a slow boat with missiles. On water it floats and can be rowed, on land it crawls on its belly.</summary>
public sealed class Boat : FormSkill
{
    /// <summary>Seconds from the end of the clip until it is a boat, or a tank.</summary>
    const float Settling = 0.2f;

    /// <summary>Of the boat and of the tank; water has 1.</summary>
    const float Light = 0.35f, Heavy = 2;

    public required T61Turret Gun { get; init; }

    T61Tank T61 => (T61Tank)Tank;
    FloatObject Floater => field ??= Object.Get<FloatObject>();

    protected override TankForm Other { get; } = new() { Speed = 0.6f, Turn = 0.2f, FirePause = 3 };

    protected override IEnumerator<Wait> Change(bool on)
    {
        T61.State = T61State.Transforming;
        if (on)
            Gun.LevelGuns();
        yield return Wait.Seconds(Folding.Play(on) + Settling);
        Stand(on);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Floater.Density = on ? Light : Heavy;
        T61.State = on ? T61State.Boat : T61State.Tank;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Floater.Density = Heavy;
    }

    /// <summary>A wreck goes down.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        Floater.Density = Heavy;
    }
}

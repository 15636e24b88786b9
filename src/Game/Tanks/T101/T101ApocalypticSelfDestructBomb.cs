using Game.Combat.Bombs;

namespace Game.Tanks.T101;

/// <summary>
/// Hops off the giant's hull, and ticks faster and faster. It goes off when its time is up, or as soon as its giant has burnt: whoever has won that fight
/// should run.
/// </summary>
public sealed class T101ApocalypticSelfDestructBomb : BaseBomb
{
    /// <summary>With how many metres per second it leaves, backwards and up, and what is left of that after each bounce.</summary>
    const float Hop = 2.4f, Leap = 7, Bounce = 0.4f;

    /// <summary>Seconds after which it lies still.</summary>
    const float Hopping = 1.5f;

    /// <summary>Seconds between the first two ticks, and the last two; in which it grows to its full size; and the share by which it swells at each tick.</summary>
    const float Slow = 0.6f, Fast = 0.07f, GrowTime = 0.35f, Swelling = 0.12f;

    /// <summary>Its size while it was carried, as a share.</summary>
    const float Carried = 0.42f;

    T101Tank? tank;
    Vector3 velocity;
    bool start;
    float alreadyUsedTime, nextTick, swelling;

    public required ModelView bombStickRenderer { get; init; }
    public required ModelView bombShellRenderer { get; init; }
    public required SoundSource bombTimerSound { get; init; }

    /// <summary>Seconds that it ticks.</summary>
    public float explosionTime { get; init; } = 5;

    protected override bool UseGravity => true;
    protected override string ExplosionFXPath => ResourcePath.MissileExplosionFXName;

    public override void InitBomb(Vector3 pos, Vector3 forward)
    {
        base.InitBomb(pos, forward);
        (start, alreadyUsedTime, nextTick, swelling) = (true, Time.Late, 0, 0);
        velocity = Time.Late < Hopping ? Vector3.UnitY * Leap - forward * Hop + World.Gravity * Time.Late : default;
        tank = damageSource?.Find<T101Tank>();
        if (tank == null)
            return;
        tank.onSetToMausMode += Detonate;
        if (tank.IsMouse)
            Detonate();
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (!start || velocity == default)
            return;
        velocity += World.Gravity * Time.Step;
        var way = velocity * Time.Step;
        if (way.Y < 0 && World.Ray(Object.Position - way, -Vector3.UnitY, out var hit, Layer.Default, -2 * way.Y, triggers: false))
        {
            Object.Position = hit.Point;
            velocity = velocity.LengthSquared() < 4 ? default : velocity * new Vector3(Bounce, -Bounce, Bounce);
        }
        else
            Object.Position += way;
    }

    public override void MUpdate()
    {
        base.MUpdate();
        if (!start)
            return;
        alreadyUsedTime += Time.Delta;
        Burn(alreadyUsedTime / explosionTime);
        if (alreadyUsedTime > explosionTime)
            Detonate();
    }

    public override void PerformLocalExplosion()
    {
        start = false;
        tank?.onSetToMausMode -= Detonate;
        base.PerformLocalExplosion();
    }

    /// <summary>Nobody sets it off by a touch.</summary>
    protected override void OnTrigger(Collider other) { }

    void Burn(float share)
    {
        bombStickRenderer.Color = Color.Lerp(Color.Black, Color.Hex(0xFF2010), share);
        var shell = bombShellRenderer.OwnMaterial;
        shell.Glow = Color.Hex(0xFF2A08) * (share * (0.25f + swelling));
        if (alreadyUsedTime >= nextTick)
        {
            nextTick = alreadyUsedTime + float.Lerp(Slow, Fast, MathF.Sqrt(share));
            swelling = 1;
            bombTimerSound.PlayOnce(T101Sounds.Tick, 0.6f + 0.4f * share);
        }
        swelling = Math.Max(0, swelling - Time.Delta * 8);
        bombShellRenderer.Object.LocalScale = new(float.Lerp(Carried, 1, Ease.Smooth(Math.Min(1, alreadyUsedTime / GrowTime))) * (1 + Swelling * swelling));
    }
}

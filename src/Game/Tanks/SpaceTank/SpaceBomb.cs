using Game.Combat.Bombs;

namespace Game.Tanks.SpaceTank;

/// <summary>
/// Hangs in the air and spins, slower and slower. When it stands still it goes off, or as soon as anybody touches it but whoever has left it there.
/// </summary>
public sealed class SpaceBomb : BaseBomb
{
    /// <summary>Degrees per second at first.</summary>
    const float Spin = 1000;

    bool start;
    float alreadyUsedTime;

    /// <summary>What spins of it.</summary>
    public required SceneObject model { get; init; }

    /// <summary>Rings run out from it, as far as it hurts.</summary>
    public required SceneObject Warning { get; init; }

    public required SoundSource Whirr { get; init; }

    /// <summary>Seconds.</summary>
    public float explosionTime { get; init; } = 3;

    public override void InitBomb(Vector3 pos, Vector3 forward)
    {
        base.InitBomb(pos, forward);
        (start, alreadyUsedTime) = (true, Time.Late);
        Warning.LocalScale = new(damage.range);
        Whirr.Play();
    }

    public override void MUpdate()
    {
        base.MUpdate();
        if (!start)
            return;
        alreadyUsedTime += Time.Delta;
        model.LocalRotation *= Space.Turn(Time.Delta * Spin * Math.Max(0, 1 - alreadyUsedTime / explosionTime), 0);
        if (alreadyUsedTime > explosionTime)
            Detonate();
    }

    public override void PerformLocalExplosion()
    {
        start = false;
        Whirr.Stop();
        base.PerformLocalExplosion();
    }

    protected override void OnTrigger(Collider other)
    {
        if (other.Body?.Object != damageSource)
            base.OnTrigger(other);
    }
}

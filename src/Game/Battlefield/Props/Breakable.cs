namespace Game.Battlefield.Props;

/// <summary>Goes to pieces after so many hits.</summary>
public sealed class Breakable : ShotProp
{
    int suffered;

    public int Hits { get; init; } = 1;

    /// <summary>The template of what flies off.</summary>
    public required string Debris { get; init; }

    public required Sound Sound { get; init; }

    public override void SerDetonate()
    {
        if (!Network.IsServer || Exploded)
            return;
        if (++suffered >= Hits)
            Detonate();
        else
            damageSource = null; // it is nobody's yet
    }

    public override void ResetSelf()
    {
        base.ResetSelf();
        suffered = 0;
    }

    public override void PlayExplosionFX()
    {
        Template.Make(Debris, at: Object.Position);
        Sound.PlayAt(Object.Position);
    }
}

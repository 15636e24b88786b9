namespace Game.Combat.Damages;

/// <summary>
/// Who has fired something or set it off, kept from then on: he himself or, once he has left the battle, his side. Nobody, as the default is, is everybody's enemy.
/// </summary>
public readonly struct Shooter(SceneObject? who)
{
    readonly BaseCampObject? camp = who.Alive()?.Find<BaseCampObject>();

    /// <summary>As long as he is there.</summary>
    public SceneObject? Object => who.Alive();

    /// <summary>The number of his team; 0 is none.</summary>
    public int Team => camp?.teamID ?? 0;

    /// <summary>Whether the two may hurt each other. Who has no team is hostile even to himself.</summary>
    public bool IsHostile(BaseCampObject to) => camp.Alive() is { } shooter ? to.IsHostile(shooter) : to.forceIndieObject || to.IsHostile(Team);
}

using Game.Combat.Turrets;

namespace Game.Tanks.T50;

/// <summary>Knocks the turret off whom it kills.</summary>
public sealed class GuillotineShell : ArmadaTankShell
{
    Guillotine Blow => field ??= Object.FindBelow<Guillotine>(inactive: true)!;

    protected override void Hurt() => Blow.Strike(this, Victim);
}

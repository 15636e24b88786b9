using Game.Combat.Driving;

namespace Game.Devices.Traps;

/// <summary>For larger guests: who is near when it snaps and lives to tell of it has a new tank.</summary>
[Resource("Devices/Mousetrap/Strong")]
sealed class RatTrap : Mousetrap
{
    protected override int Damage => 2700;

    protected override SceneObject Build(string name)
    {
        var trap = base.Build(name);
        var pedal = trap.Get<NetAntiTankMain>();
        trap.Add(new Bullseye { Height = 0.35f, IsSpent = () => pedal.Exploded });
        return trap;
    }
}

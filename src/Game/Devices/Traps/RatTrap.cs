namespace Game.Devices.Traps;

/// <summary>For larger guests: who is near when it snaps and lives to tell of it has a new tank.</summary>
[Resource("Devices/Mousetrap/Strong")]
sealed class RatTrap : Mousetrap
{
    protected override int Damage => 2700;
}

namespace Game.Devices.Traps;

/// <summary>For larger guests: whoever is near when it snaps has hardly more than a scratch left to lose.</summary>
[Resource("Devices/Mousetrap/Strong")]
sealed class RatTrap : Mousetrap
{
    protected override int Damage => 1900;
}

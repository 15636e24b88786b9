namespace Game.Devices.Traps;

/// <summary>A mousetrap that snaps harder, and the computer's drivers see nothing but the cheese: who is chased by them leads them across.</summary>
[Resource("Devices/Mousetrap/Tempting")]
sealed class TemptingMousetrap : Mousetrap
{
    protected override int Damage => 1300;
    protected override bool IsTempting => true;
}

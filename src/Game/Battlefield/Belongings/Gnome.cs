namespace Game.Battlefield.Belongings;

/// <summary>He has sat down on the lawn, and waves.</summary>
[Resource("Belongings/Gnome")]
sealed class Gnome : Belonging<GnomeModel>
{
    protected override Vector3 Size => new(5, 4, 5);
    protected override bool IsAlive => true;
}

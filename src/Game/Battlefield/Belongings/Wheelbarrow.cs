namespace Game.Battlefield.Belongings;

/// <summary>The <see cref="Gnome"/> has filled it with flowers, and one of them smiles.</summary>
[Resource("Belongings/Wheelbarrow")]
sealed class Wheelbarrow : Belonging<WheelbarrowModel>
{
    protected override Vector3 Size => new(7, 3.5f, 4.6f);
    protected override bool IsAlive => true;
}

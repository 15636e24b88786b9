namespace Game.Battlefield.Belongings;

/// <summary>Three of them, four metres high: beside them a tank is a beetle.</summary>
[Resource("Belongings/Daisies")]
sealed class Daisies : Belonging<DaisiesModel>
{
    protected override Vector3 Size => new(3.4f, 3, 2);
}

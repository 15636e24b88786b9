namespace Game.Battlefield.Belongings;

/// <summary>Two rabbits in which somebody goes to bed. They look at who comes from behind.</summary>
[Resource("Belongings/Slippers")]
sealed class Slippers : Belonging<SlippersModel>
{
    protected override Vector3 Size => new(5.4f, 1.3f, 5);
}

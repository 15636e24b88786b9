namespace Game.Battlefield.Belongings;

/// <summary>Yellow, and empty.</summary>
[Resource("Belongings/EggCup")]
sealed class EggCup : Belonging<EggCupModel>
{
    protected override Vector3 Size => new(3, 4, 3);
}

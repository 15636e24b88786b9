namespace Game.Battlefield.Belongings;

/// <summary>Somebody is in it who would rather not be eaten.</summary>
[Resource("Belongings/EggCup")]
sealed class EggCup : Belonging<EggCupModel>
{
    protected override Vector3 Size => new(3, 4, 3);
}
